/*
 * Draws a small flag of fixed size with the country's code on a pale plate in its lower right
 * corner. A table holds the flags that have a drawing, put together from stripes, crosses and
 * outlines; other codes get two stripes with colours worked out from their letters. Either way the
 * result is a list of layers from back to front, and the plate and the code are painted over it.
 */
import type { Layer } from './canvas';
import { Canvas } from './canvas';
import { lettering } from './lettering';
import { ellipse, move, outline, rectangle, stroke } from './shapes';

const WIDTH = 120;
const HEIGHT = 80;
const PIXELS_WIDE = 240;

/** The flag of a country with its code. Countries without a drawing get two colours of their own. */
export function drawFlag(country: string): Buffer {
  const scale = PIXELS_WIDE / WIDTH;
  const canvas = new Canvas(PIXELS_WIDE, HEIGHT * scale, scale);
  const code = lettering(country, { height: 15, weight: 2 });
  // Leaves 6 units on both sides of the code. DE is 23.7 wide, so its plate is 35.7 wide and runs
  // from 79.3 to 115, with the letters starting at 85.3.
  const width = code.width + 12;
  canvas.paint([
    ...(flags[country] ?? plainFlag(country)),
    [rectangle(WIDTH - width - 5, HEIGHT - 30, width, 25, 5), '#ffffffe0'],
    [move(code.shape, WIDTH - width + 1, HEIGHT - 25), '#1c2633'],
  ]);
  return canvas.png();
}

function columns(...colours: string[]): Layer[] {
  const width = WIDTH / colours.length;
  return colours.map((colour, index) => [rectangle(index * width, 0, width, HEIGHT), colour]);
}

function rows(...colours: string[]): Layer[] {
  const height = HEIGHT / colours.length;
  return colours.map((colour, index) => [rectangle(0, index * height, WIDTH, height), colour]);
}

function cross(x: number, width: number, colour: string): Layer {
  return [
    [...rectangle(x - width / 2, 0, width, HEIGHT), ...rectangle(0, (HEIGHT - width) / 2, WIDTH, width)],
    colour,
  ];
}

function diagonals(width: number, colour: string): Layer {
  return [stroke(outline('M0 0 L120 80 M120 0 L0 80'), width), colour];
}

/**
 * Four rows of five, flattened into one shape so that they take a single layer. Index 7 is column
 * 2 in row 1, at 25 and 16.3.
 */
const stars = Array.from({ length: 20 }, (_, index) =>
  ellipse(7 + (index % 5) * 9, 6 + Math.floor(index / 5) * 10.3, 4),
).flat();

const mapleLeaf = outline(
  'M60 18 L65 28 L71 25 L69 37 L76 31 L78 35 L86 34 L83 42 L87 45 L74 54 L75 59 L61.5 57 L61.5 66 L58.5 66 L58.5 57 L45 59 L46 54 L33 45 L37 42 L34 34 L42 35 L44 31 L51 37 L49 25 L55 28 Z',
);

/**
 * Built once on loading, so the constants it uses must stand above it. The layers are shared by
 * all calls and must not be changed.
 */
const flags: Record<string, Layer[]> = {
  AE: [...rows('#00843d', '#ffffff', '#1a1a1a'), [rectangle(0, 0, 30, HEIGHT), '#c8102e']],
  AX: [...rows('#0064ad'), cross(45, 22, '#ffd300'), cross(45, 10, '#da0e15')],
  BR: [
    ...rows('#00953b'),
    [outline('M60 8 L112 40 L60 72 L8 40 Z'), '#fedd00'],
    [ellipse(60, 40, 34), '#17307a'],
  ],
  CA: [
    ...rows('#ffffff'),
    [[...rectangle(0, 0, 30, HEIGHT), ...rectangle(90, 0, 30, HEIGHT)], '#d52b1e'],
    [mapleLeaf, '#d52b1e'],
  ],
  DE: rows('#1a1a1a', '#dd0000', '#ffce00'),
  ES: [...rows('#c60b1e'), [rectangle(0, 20, WIDTH, 40), '#ffc400']],
  FR: columns('#1e3f94', '#ffffff', '#e1374a'),
  GB: [
    ...rows('#1d2f6f'),
    diagonals(16, '#ffffff'),
    diagonals(6, '#c8102e'),
    cross(60, 26, '#ffffff'),
    cross(60, 15, '#c8102e'),
  ],
  IE: columns('#169b62', '#ffffff', '#ff883e'),
  MX: [...columns('#006847', '#ffffff', '#ce1126'), [ellipse(60, 40, 18), '#9a7b4f']],
  US: [
    ...rows(...Array.from({ length: 13 }, (_, index) => (index % 2 ? '#ffffff' : '#b22234'))),
    [rectangle(0, 0, 50, (HEIGHT / 13) * 7), '#3c3b6e'],
    [stars, '#ffffff'],
  ],
};

function plainFlag(country: string): Layer[] {
  const [first = 0, second = 0] = [...country].map(letter => letter.charCodeAt(0));
  const colours = ['#2f6f9f', '#c9504a', '#e0ae3c', '#3f8f68', '#6a5fa3', '#d9793c', '#3b9aa3'];
  const one = first % colours.length;
  // The step from the first colour is between 1 and 6, so with seven colours the second can't be
  // the same. For SE, 83 % 7 is 6, and 69 % 6 is 3, which leads to (6 + 1 + 3) % 7 = 3.
  const other = (one + 1 + (second % (colours.length - 1))) % colours.length;
  return rows(colours[one] ?? '', colours[other] ?? '');
}
