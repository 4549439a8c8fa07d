export type Point = readonly [number, number];

/** Closed outlines. One that runs against another cuts a hole into it. */
export type Shape = Point[][];

/** Straight pieces that stand for one curve. */
const CURVE_STEPS = 16;
const ARC_STEP = 12;
/** Up to here two pieces of a line meet without a visible corner. */
const GENTLE_TURN = 20;

/** Reads outlines in the notation of SVG: M, L, Q, C and Z with absolute coordinates. */
export function outline(path: string): Shape {
  const lines: Point[][] = [];
  let line: Point[] = [];
  for (const [, command = '', numbers = ''] of path.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const points = pairs(numbers);
    if (command === 'M') {
      line = [];
      lines.push(line);
    }
    if (command === 'M' || command === 'L') line.push(...points);
    if (command === 'Q') eachGroup(points, 2, group => line.push(...curve([...line.slice(-1), ...group])));
    if (command === 'C') eachGroup(points, 3, group => line.push(...curve([...line.slice(-1), ...group])));
    if (command === 'Z') line.push(...line.slice(0, 1));
  }
  return lines;
}

export function rectangle(x: number, y: number, width: number, height: number, radius = 0): Shape {
  const [right, bottom] = [x + width, y + height];
  return [
    [
      ...arc([right - radius, y + radius], radius, -90, 0),
      ...arc([right - radius, bottom - radius], radius, 0, 90),
      ...arc([x + radius, bottom - radius], radius, 90, 180),
      ...arc([x + radius, y + radius], radius, 180, 270),
    ],
  ];
}

export function ellipse(x: number, y: number, width: number, height = width): Shape {
  return [
    Array.from({ length: 64 }, (_, index): Point => {
      const angle = (index / 32) * Math.PI;
      return [x + (Math.cos(angle) * width) / 2, y + (Math.sin(angle) * height) / 2];
    }),
  ];
}

/** Lines of some width, with round ends and corners. */
export function stroke(lines: Shape, width: number): Shape {
  return lines.flatMap(line => {
    const points = line.filter((point, index) => !isSame(point, line[index - 1]));
    const back = points.toReversed();
    // An open line is walked there and back. A closed one has an outer edge, and an inner one that cuts its hole.
    return isSame(points[0], points.at(-1))
      ? [edge(points.slice(1), width / 2), edge(back.slice(1), width / 2)]
      : [edge([...points, ...back.slice(1, -1)], width / 2)];
  });
}

export function move(shape: Shape, x: number, y: number, scale = 1): Shape {
  return shape.map(line => line.map(([px, py]): Point => [px * scale + x, py * scale + y]));
}

export function turn(shape: Shape, degrees: number, [cx, cy]: Point): Shape {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return shape.map(line =>
    line.map(([x, y]): Point => [cx + (x - cx) * cos - (y - cy) * sin, cy + (x - cx) * sin + (y - cy) * cos]),
  );
}

function pairs(numbers: string): Point[] {
  const values = (numbers.match(/-?[\d.]+/g) ?? []).map(Number);
  return values.flatMap((x, index): Point[] => (index % 2 === 0 ? [[x, values[index + 1] ?? 0]] : []));
}

function eachGroup(points: Point[], size: number, take: (group: Point[]) => void): void {
  for (let index = 0; index < points.length; index += size) take(points.slice(index, index + size));
}

/** The points of a curve without its first one, halved towards each other until one is left. */
function curve(controls: Point[]): Point[] {
  return Array.from({ length: CURVE_STEPS }, (_, index) => {
    const share = (index + 1) / CURVE_STEPS;
    let points = controls;
    while (points.length > 1) {
      points = points.slice(1).map(([x, y], place): Point => {
        const [fromX, fromY] = points[place] ?? [x, y];
        return [fromX + (x - fromX) * share, fromY + (y - fromY) * share];
      });
    }
    return points[0] ?? [0, 0];
  });
}

/** What runs to the left of a closed way, at some distance. */
function edge(way: Point[], distance: number): Point[] {
  return way.flatMap((point, index): Point[] => {
    const before = direction(way.at(index - 1), point);
    const turn = between(before, direction(point, way[(index + 1) % way.length]));
    const left = before - 90;
    if (turn > GENTLE_TURN) return arc(point, distance, left, left + turn);
    if (turn > -GENTLE_TURN) return [onCircle(point, distance, left + turn / 2)];
    // Without the corner itself the edge would cross over in a sharp bend, and leave a gap.
    return [onCircle(point, distance, left), point, onCircle(point, distance, left + turn)];
  });
}

/** Points on a circle from one angle to a greater one. Angles are in degrees, clockwise. */
function arc(centre: Point, radius: number, from: number, to: number): Point[] {
  const steps = Math.ceil((to - from) / ARC_STEP);
  return Array.from({ length: steps + 1 }, (_, index) =>
    onCircle(centre, radius, from + ((to - from) * index) / steps),
  );
}

function onCircle([x, y]: Point, radius: number, angle: number): Point {
  const radians = (angle * Math.PI) / 180;
  return [x + Math.cos(radians) * radius, y + Math.sin(radians) * radius];
}

function direction([x0, y0]: Point = [0, 0], [x1, y1]: Point = [0, 0]): number {
  return (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
}

/** The turn from one direction to another: to the right up to 180, to the left less than 0. */
function between(from: number, to: number): number {
  const turn = (to - from + 720) % 360;
  return turn > 180.001 ? turn - 360 : turn;
}

function isSame(one: Point | undefined, other: Point | undefined): boolean {
  return one !== undefined && other !== undefined && one[0] === other[0] && one[1] === other[1];
}
