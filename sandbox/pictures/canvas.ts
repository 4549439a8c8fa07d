import { encodePng } from './png';
import type { Point, Shape } from './shapes';

/** "#2f6fde", or with an opacity "#2f6fde80". Two of them fade from the top of a shape to its bottom. */
type Paint = string | readonly [top: string, bottom: string];

/** Shapes are painted one over the other. */
export type Layer = readonly [shape: Shape, paint: Paint];

type Colour = [red: number, green: number, blue: number, opacity: number];

/** Less than a step of one colour. */
const INVISIBLE = 0.002;

/** A transparent sheet that shapes are painted on, with soft edges. */
export class Canvas {
  private readonly pixels: Uint8ClampedArray;
  /** For the shape at work: by how much its cover of a row grows at each pixel, from left to right. */
  private readonly growth: Float32Array;

  /** Shapes are given in units; `scale` pixels make one. */
  constructor(
    private readonly width: number,
    private readonly height: number,
    private readonly scale = 1,
    /** The height, in units, at which the sheet begins. */
    private readonly top = 0,
  ) {
    this.pixels = new Uint8ClampedArray(width * height * 4);
    this.growth = new Float32Array((width + 2) * height);
  }

  paint(layers: Layer[]): void {
    for (const [shape, paint] of layers) this.paintShape(shape, paint);
  }

  png(): Buffer {
    return encodePng(this.width, this.height, this.pixels);
  }

  private paintShape(shape: Shape, paint: Paint): void {
    let [left, right, top, bottom] = [Infinity, -Infinity, Infinity, -Infinity];
    for (const line of shape) {
      let from = this.toPixels(line.at(-1) ?? [0, 0]);
      for (const point of line) {
        const to = this.toPixels(point);
        this.addEdge(from, to);
        left = Math.min(left, to[0]);
        right = Math.max(right, to[0]);
        top = Math.min(top, to[1]);
        bottom = Math.max(bottom, to[1]);
        from = to;
      }
    }
    const colours = typeof paint === 'string' ? [colour(paint)] : paint.map(colour);
    const firstColumn = Math.max(0, Math.floor(left));
    const lastColumn = Math.min(this.width - 1, Math.ceil(right));
    const lastRow = Math.min(this.height - 1, Math.ceil(bottom));
    for (let row = Math.max(0, Math.floor(top)); row <= lastRow; row++) {
      const share = Math.min(1, Math.max(0, (row - top) / (bottom - top)));
      this.paintRow(row, firstColumn, lastColumn, mix(colours, share));
    }
  }

  private toPixels([x, y]: Point): Point {
    return [x * this.scale, (y - this.top) * this.scale];
  }

  /** Notes what lies to the right of an edge: covered when it runs down, uncovered when it runs up. */
  private addEdge([x0, y0]: Point, [x1, y1]: Point): void {
    if (y0 === y1) return;
    const down = y1 > y0 ? 1 : -1;
    const slope = (x1 - x0) / (y1 - y0);
    const end = Math.min(this.height, Math.max(y0, y1));
    let y = Math.max(0, Math.min(y0, y1));
    while (y < end) {
      const next = Math.min(end, Math.floor(y) + 1);
      const x = x0 + (y - y0) * slope;
      this.addPiece(Math.floor(y), x, x + (next - y) * slope, (next - y) * down);
      y = next;
    }
  }

  /** A piece of an edge within one row. A pixel that it crosses is covered as far as it lies to its right. */
  private addPiece(row: number, from: number, to: number, cover: number): void {
    const start = row * (this.width + 2);
    const limit = (x: number) => Math.min(this.width, Math.max(0, x));
    const [left, right] = from < to ? [limit(from), limit(to)] : [limit(to), limit(from)];
    const last = Math.floor(right);
    for (let column = Math.floor(left); column <= last; column++) {
      const enter = Math.max(left, column);
      const leave = Math.min(right, column + 1);
      const part = right > left ? (cover * (leave - enter)) / (right - left) : cover;
      const inside = (enter + leave) / 2 - column;
      this.growth[start + column]! += part * (1 - inside);
      this.growth[start + column + 1]! += part * inside;
    }
  }

  private paintRow(row: number, first: number, last: number, [red, green, blue, opacity]: Colour): void {
    const { pixels, growth } = this;
    let cover = 0;
    let cell = row * (this.width + 2) + first;
    let pixel = (row * this.width + first) * 4;
    for (let column = first; column <= last; column++, cell++, pixel += 4) {
      cover += growth[cell]!;
      growth[cell] = 0;
      const alpha = Math.min(1, Math.abs(cover)) * opacity;
      if (alpha < INVISIBLE) continue;
      if (alpha > 1 - INVISIBLE) {
        pixels[pixel] = red;
        pixels[pixel + 1] = green;
        pixels[pixel + 2] = blue;
        pixels[pixel + 3] = 255;
        continue;
      }
      const below = (pixels[pixel + 3]! / 255) * (1 - alpha);
      const share = alpha / (alpha + below);
      pixels[pixel] = pixels[pixel]! + (red - pixels[pixel]!) * share;
      pixels[pixel + 1] = pixels[pixel + 1]! + (green - pixels[pixel + 1]!) * share;
      pixels[pixel + 2] = pixels[pixel + 2]! + (blue - pixels[pixel + 2]!) * share;
      pixels[pixel + 3] = (alpha + below) * 255;
    }
    growth.fill(0, cell, cell + 2);
  }
}

function colour(text: string): Colour {
  const [red = 0, green = 0, blue = 0, opacity = 255] = (text.match(/[\da-f]{2}/gi) ?? []).map(part =>
    Number.parseInt(part, 16),
  );
  return [red, green, blue, opacity / 255];
}

function mix([from = colour(''), to = from]: Colour[], share: number): Colour {
  const between = (index: 0 | 1 | 2 | 3) => from[index] + (to[index] - from[index]) * share;
  return [between(0), between(1), between(2), between(3)];
}
