/** Draws the app's icons and logos from the vectors in assets/brand: `npx tsx scripts/draw-brand.ts`. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { launchBrowser } from '../journeys/harness/browser';

interface Picture {
  /**
   * Path below the assets folder.
   */
  file: string;
  /**
   * Also the name of the SVG file in assets/brand.
   */
  art: 'mark' | 'logo' | 'logo-plus';
  /**
   * Becomes the text colour of the page, which an SVG takes up through currentColor.
   */
  color: string;
  /**
   * Left out, the picture stays transparent around the art.
   */
  background?: string;
  width: number;
  height: number;
  /** How much of the picture's height the art takes. */
  share: number;
}

const ASSETS = join(__dirname, '../assets');
const GREEN = '#127F4A';
const WHITE = '#FFFFFF';
const BLACK = '#181918';

/**
 * The const assertion keeps the art as a literal type, so that spreading it gives a valid Picture.
 */
const LOGO = { art: 'logo', width: 1096, height: 240, share: 1 } as const;
const LOGO_PLUS = { art: 'logo-plus', width: 1280, height: 240, share: 1 } as const;

const PICTURES: Picture[] = [
  {
    file: 'app/icon.png',
    art: 'mark',
    color: WHITE,
    background: GREEN,
    width: 1024,
    height: 1024,
    share: 0.5,
  },
  // Android cuts a circle of two thirds out of the middle.
  { file: 'app/icon-foreground.png', art: 'mark', color: WHITE, width: 1024, height: 1024, share: 0.34 },
  { file: 'app/splash.png', art: 'mark', color: WHITE, width: 768, height: 768, share: 1 },
  { file: 'app/notification.png', art: 'mark', color: WHITE, width: 96, height: 96, share: 0.75 },
  {
    file: 'app/favicon.png',
    art: 'mark',
    color: WHITE,
    background: GREEN,
    width: 64,
    height: 64,
    share: 0.62,
  },
  { file: 'images/kovara-logo.png', ...LOGO, color: GREEN },
  { file: 'images/kovara-logo-white.png', ...LOGO, color: WHITE },
  { file: 'images/kovara-logo-plus.png', ...LOGO_PLUS, color: WHITE },
  { file: 'images/kovara-logo-plus-dark.png', ...LOGO_PLUS, color: BLACK },
  { file: 'images/kovara-plus-white.png', ...LOGO_PLUS, color: WHITE },
  { file: 'images/kovara-plus-black.png', ...LOGO_PLUS, color: BLACK },
  { file: 'images/decorative-k-green.png', art: 'mark', color: GREEN, width: 480, height: 480, share: 1 },
  { file: 'images/decorative-k-white.png', art: 'mark', color: WHITE, width: 480, height: 480, share: 1 },
];

async function draw(): Promise<void> {
  const browser = await launchBrowser();
  const page = await browser.newPage();
  // One page serves all pictures in turn, so each step is awaited before the next picture replaces
  // the content.
  for (const { file, art, color, background = 'transparent', width, height, share } of PICTURES) {
    // The screenshot has the size of the viewport, and the body fills its height, which centres
    // the art. The art's height is a share of it: 0.5 of 1024 gives 512px.
    await page.setViewportSize({ width, height });
    await page.setContent(
      `<style>
        body { margin: 0; height: 100vh; display: grid; place-items: center; color: ${color}; background: ${background} }
        svg { height: ${share * height}px }
      </style>
      ${readFileSync(join(ASSETS, 'brand', `${art}.svg`), 'utf8')}`,
    );
    // Takes away the browser's white default ground, while a background set in the style is still
    // painted.
    await page.screenshot({ path: join(ASSETS, file), omitBackground: true });
  }
  // An open browser could keep the script from ending.
  await browser.close();
}

void draw();
