import type { Layer } from './canvas';
import { Canvas } from './canvas';
import type { Point, Shape } from './shapes';
import { move, outline, rectangle, stroke, turn } from './shapes';

/** Phones show two pixels and more for each unit of the asked size. Big maps look good enough without. */
const BIG = 200_000;
/** The distance of streets, and every how many of them a main road follows. */
const BLOCK: Point = [46, 34];
const MAIN_ROAD_EVERY = 4;
/** From the middle of a street to its side. */
const KERB = 2.5;

/** A town around a place, without a pin: the app draws its own. Other places get other streets, the same place always the same ones. */
export function drawMap(place: string, width: number, height: number): Buffer {
  const scale = width * height > BIG ? 1 : 2;
  const canvas = new Canvas(width * scale, height * scale, scale);
  const middle: Point = [width / 2, height / 2];
  const seed = [...place].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);
  const shown = (shape: Shape) => turn(move(shape, ...middle), (seed % 50) - 25, middle);
  const reach = Math.hypot(width, height) / 2 + BLOCK[0];
  const shift: Point = [seed % BLOCK[0], seed % BLOCK[1]];
  const area = (column: number, row: number, columns: number, rows: number) =>
    rectangle(
      shift[0] + column * BLOCK[0] + KERB,
      shift[1] + row * BLOCK[1] + KERB,
      columns * BLOCK[0] - 2 * KERB,
      rows * BLOCK[1] - 2 * KERB,
      4,
    );

  const streets = grid(reach, shift, 1);
  const mainRoads = grid(reach, shift, MAIN_ROAD_EVERY);
  const side = seed % 2 ? 1 : -1;
  const river = outline(
    `M${-reach} ${side * 48} C${-reach / 2} ${side * 20} ${-reach / 4} ${side * 84} 0 ${side * 62} C${reach / 3} ${side * 34} ${reach / 2} ${side * 70} ${reach} ${side * 30}`,
  );
  const layers: Layer[] = [
    [stroke(streets, 2 * KERB), '#ffffff'],
    [area(-4, side > 0 ? -3 : 1, 3, 2), '#c9e5c0'],
    [area(2, side > 0 ? -2 : 1, 2, 1), '#c9e5c0'],
    [area(1, side > 0 ? -4 : 3, 1, 1), '#e3dfd3'],
    [stroke(river, 24), '#a9d3ea'],
    [stroke(mainRoads, 10), '#e9c877'],
    [stroke(mainRoads, 7.5), '#fde6a8'],
  ];
  canvas.paint([
    [rectangle(0, 0, width, height), '#efeee8'],
    ...layers.map(([shape, paint]): Layer => [shown(shape), paint]),
  ]);
  return canvas.png();
}

function grid(reach: number, [x, y]: Point, every: number): Shape {
  const steps = (distance: number) => {
    const count = Math.ceil(reach / distance / every);
    return Array.from({ length: 2 * count + 1 }, (_, index) => (index - count) * distance * every);
  };
  return [
    ...steps(BLOCK[0]).map((step): Point[] => [
      [x + step, -reach],
      [x + step, reach],
    ]),
    ...steps(BLOCK[1]).map((step): Point[] => [
      [-reach, y + step],
      [reach, y + step],
    ]),
  ];
}
