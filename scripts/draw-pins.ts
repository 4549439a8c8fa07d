/** Draws the pins of the map into assets/pins: `npx tsx scripts/draw-pins.ts`. */
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { launchBrowser } from '../journeys/harness/browser';

const GREEN = '#127F4A';
const GREY = '#656565';
const WHITE = '#FFFFFF';

const PALE = '#C3C3C3';

const ASSETS = join(__dirname, '../assets');
const PINS = join(ASSETS, 'pins');
/** The phone takes the fine drawing and scales it down if need be. The web build can only find the plain one. */
const scales = { '': 1, '@3x': 3 };

interface Family {
  /** Colour of its open pins. */
  color: string;
  /** In a square of 24 units, in the colour `currentColor`. */
  sign: string;
}

const solid = (path: string) => `<path fill="currentColor" fill-rule="evenodd" d="${path}"/>`;
/** The letter of a brand, which has 60 units. */
const letter = (shape: string) =>
  `<g transform="translate(3 3) scale(0.3)" fill="none" stroke="currentColor" stroke-width="15">${shape}</g>`;
const mark = readFileSync(join(ASSETS, 'brand/mark.svg'), 'utf8').replace(
  '<svg',
  '<svg width="60" height="60"',
);

const families: Record<string, Family> = {
  Kovara: { color: GREEN, sign: letter(mark) },
  Zorvi: {
    color: '#005DAA',
    sign: letter('<path fill="currentColor" stroke="none" d="M3 0H57V13L25 45H57V60H3V47L35 15H3Z"/>'),
  },
  Pellmark: { color: '#8A2346', sign: letter('<path d="M11 0V60M25 7.5H33A15.5 15.5 0 0 1 33 38.5H25"/>') },
  Airport: {
    color: GREEN,
    sign: solid(
      'M12 1.5C13 1.5 13.7 2.8 13.7 4.5V9L22 14V16.3L13.7 13.8V18.3L16.4 20.4V22.2L12 21L7.6 22.2V20.4L10.3 18.3V13.8L2 16.3V14L10.3 9V4.5C10.3 2.8 11 1.5 12 1.5Z',
    ),
  },
  Port: {
    color: GREEN,
    sign: solid(
      'M10 2H14V5H18V10.2L21.5 11.5L18.6 18H5.4L2.5 11.5L6 10.2V5H10ZM8.5 7.5V9.4L12 8.1L15.5 9.4V7.5ZM3 19.8H21V22.2H3Z',
    ),
  },
  Train: {
    color: GREEN,
    sign: solid(
      'M8 2H16A3 3 0 0 1 19 5V14.5A3 3 0 0 1 16 17.5L18.5 22H15.8L14.6 19.8H9.4L8.2 22H5.5L8 17.5A3 3 0 0 1 5 14.5V5A3 3 0 0 1 8 2ZM7.5 5V10.5H16.5V5ZM8.8 12.6A1.3 1.3 0 1 0 8.8 15.2A1.3 1.3 0 1 0 8.8 12.6ZM15.2 12.6A1.3 1.3 0 1 0 15.2 15.2A1.3 1.3 0 1 0 15.2 12.6Z',
    ),
  },
  Exotics: {
    color: GREEN,
    sign: solid(
      'M6.5 3H11L8.7 8.2H2.2ZM13 3H17.5L21.8 8.2H15.3ZM12 3.6L14 8.2H10ZM2.4 10H8.6L10.9 20.3ZM10.4 10H13.6L12 18.4ZM15.4 10H21.6L13.1 20.3Z',
    ),
  },
  Truck: {
    color: GREEN,
    sign: solid(
      'M1.5 5H14V8H18.5L22.5 12.5V17.5H20.4A2.9 2.9 0 0 1 14.6 17.5H9.4A2.9 2.9 0 0 1 3.6 17.5H1.5ZM15.8 9.8V12.8H20.2L17.6 9.8Z',
    ),
  },
  Favorite: {
    color: '#B35900',
    sign: solid('M12 1.8L15.1 8.6L22.5 9.4L17 14.4L18.5 21.7L12 18L5.5 21.7L7 14.4L1.5 9.4L8.9 8.6Z'),
  },
};

/** Colours of each state: ground, sign and edge. Without colours, too, they look different. */
const states: Record<string, (color: string) => [ground: string, sign: string, edge: string]> = {
  '': color => [color, WHITE, WHITE],
  Closed: () => [GREY, PALE, WHITE],
  SoldOut: color => [WHITE, color, color],
};

/** In a square of 44 units, with its tip in the middle of the lower edge. */
const drawPin = (sign: string, [ground, signColor, edge]: [string, string, string]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 44 44">
    <path fill="${ground}" stroke="${edge}" stroke-width="2" d="M22 43C18 36.5 6 29 6 17A16 16 0 0 1 38 17C38 29 26 36.5 22 43Z"/>
    <g transform="translate(12.5 7.5) scale(0.79)" color="${signColor}">${sign}</g>
  </svg>`;

const SELECTED_SIZE = 44;
const SIZE = 32;

async function draw(): Promise<void> {
  mkdirSync(PINS, { recursive: true });
  const browser = await launchBrowser();
  const page = await browser.newPage();
  const save = async (name: string, size: number, pin: string) => {
    for (const [suffix, scale] of Object.entries(scales)) {
      await page.setViewportSize({ width: size * scale, height: size * scale });
      await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${pin}`);
      await page.screenshot({ path: join(PINS, `${name}${suffix}.png`), omitBackground: true });
    }
  };

  for (const [family, { color, sign }] of Object.entries(families)) {
    for (const [state, colorsOf] of Object.entries(states)) {
      const pin = drawPin(sign, colorsOf(color));
      await save(`large${family}${state}`, SELECTED_SIZE, pin);
      await save(`${state === 'SoldOut' ? 'small' : 'medium'}${family}${state}`, SIZE, pin);
    }
  }
  await save('empty', SIZE, drawPin('', [GREY, WHITE, WHITE]));
  await browser.close();
}

void draw();
