/*
 * Draws a car from the side as a list of layers, each a shape with its paint, in units of a fixed
 * field rather than in pixels. The code of a vehicle class settles the look: its first two letters
 * pick the model, the sum of its letters picks the paint, and the code itself is written on the
 * door. The layers run from back to front, so their order matters. They are painted on a canvas of
 * their own or handed over for a larger scene.
 */
import type { Layer } from './canvas';
import { Canvas } from './canvas';
import { lettering } from './lettering';
import type { Point } from './shapes';
import { ellipse, move, outline, rectangle, stroke } from './shapes';

/** A car seen from its right side on a field of 320 by 180. Its wheels stand on the line at 150. */
interface Model {
  /**
   * Ends at a foot of 140, or 138 for offRoad, and has no wheel arches: the dark disc behind each
   * tyre stands in for them.
   */
  body: string;
  /**
   * One outline for each pane. A straight seam between two panes lies in the middle of their gap:
   * 134 and 141 in small give 137.5.
   */
  windows: string[];
  /** Edges of the doors. */
  seams: string;
  /** The line along the side that catches the light. */
  crease: string;
  /**
   * The y is the top edge, the x is near the middle: [126, 104] gives a bar from 120 to 131.
   */
  handles: Point[];
  /** Where the middle of each wheel is. */
  wheels: [rear: number, front: number];
  /**
   * The diameter of a tyre; it is halved before a wheel is drawn.
   */
  wheelSize: number;
  headlight: string;
  tailLight: string;
  mirror: Point;
  /** The middle of the class code on the door. */
  label: Point;
}

const WIDTH = 320;
const HEIGHT = 180;
/**
 * Wheels and shadows are placed from this number, but the bodies have their heights written into
 * their outlines. Changing it alone would part the wheels from the bodies.
 */
const GROUND = 150;
/** What is left out above the cars, so that they stand in the middle. */
const SKY_CUT = 10;

const small: Model = {
  body: 'M46 140 C41 130 41 112 46 100 C50 86 60 70 76 64 C100 56 146 55 166 60 C186 66 204 80 216 94 C240 96 262 100 270 110 C277 118 278 133 274 140 Z',
  windows: [
    'M66 95 C68 84 76 74 88 70 C102 66 118 65 134 65 L134 95 Z',
    'M141 65 C156 65 166 67 172 71 C184 77 196 86 203 95 L141 95 Z',
  ],
  crease: 'M56 103 C110 99 180 99 252 106',
  seams: 'M137.5 62 L137.5 136 M205 96 C208 108 206 124 200 132',
  handles: [[126, 104]],
  wheels: [88, 228],
  wheelSize: 42,
  headlight: 'M254 104 C264 105 271 110 273 118 C264 118 256 112 254 104 Z',
  tailLight: 'M47 98 C54 98 56 102 55 112 L44 112 C44 106 45 102 47 98 Z',
  mirror: [194, 93],
  label: [172, 115],
};

const saloon: Model = {
  body: 'M24 140 C19 130 19 114 24 105 C36 100 54 98 68 96 C82 82 98 70 116 66 C140 61 168 61 184 66 C202 72 218 86 230 97 C256 99 284 103 293 112 C301 120 301 134 298 140 Z',
  windows: [
    'M84 97 C94 85 106 75 120 72 C130 70 138 70 146 70 L146 97 Z',
    'M153 70 C166 70 176 71 182 74 C196 80 208 89 216 97 L153 97 Z',
  ],
  crease: 'M46 106 C110 101 200 101 274 108',
  seams: 'M149.5 68 L149.5 133 M218 98 C221 110 219 124 213 133 M88 98 C90 106 96 112 102 116',
  handles: [
    [138, 106],
    [204, 106],
  ],
  wheels: [76, 246],
  wheelSize: 41,
  headlight: 'M276 107 C287 108 295 113 297 121 C287 121 279 115 276 107 Z',
  tailLight: 'M25 104 C34 102 40 102 44 103 C43 109 40 113 34 115 L21 115 C22 110 23 107 25 104 Z',
  mirror: [207, 96],
  label: [182, 118],
};

const estate: Model = {
  body: 'M24 140 C19 128 20 108 26 98 C31 84 38 72 48 68 C72 60 158 59 184 64 C202 69 218 84 230 96 C256 98 284 102 293 111 C301 119 301 134 298 140 Z',
  windows: [
    'M42 96 C46 84 50 76 58 73 C66 71 74 70 84 70 L84 96 Z',
    'M91 69 C108 68 128 68 146 68 L146 96 L91 96 Z',
    'M153 68 C166 68 176 69 182 72 C196 78 208 88 216 96 L153 96 Z',
  ],
  crease: 'M38 104 C110 100 200 100 274 107',
  seams: 'M149.5 66 L149.5 133 M218 97 C221 110 219 124 213 133 M87.5 68 L87.5 98 C90 106 96 112 102 116',
  handles: [
    [138, 105],
    [204, 105],
  ],
  wheels: [76, 246],
  wheelSize: 41,
  headlight: 'M276 106 C287 107 295 112 297 120 C287 120 279 114 276 106 Z',
  tailLight: 'M26 98 C33 98 36 101 35 114 L21 114 C22 108 23 102 26 98 Z',
  mirror: [207, 95],
  label: [182, 117],
};

const offRoad: Model = {
  body: 'M30 138 C25 126 25 100 30 88 C34 72 42 58 54 54 C80 47 156 47 180 52 C196 56 210 72 220 86 C246 88 274 92 284 101 C293 110 293 130 290 138 Z',
  windows: [
    'M46 86 C49 74 54 64 62 61 C70 59 78 58 88 58 L88 86 Z',
    'M95 57 C112 56 128 56 144 56 L144 86 L95 86 Z',
    'M151 56 C164 56 173 57 178 60 C190 66 200 77 206 86 L151 86 Z',
  ],
  crease: 'M43 94 C110 90 190 90 264 97',
  seams: 'M147.5 54 L147.5 130 M208 87 C211 102 209 120 204 130 M91.5 56 L91.5 88 C93 98 98 106 104 110',
  handles: [
    [136, 96],
    [196, 96],
  ],
  wheels: [78, 240],
  wheelSize: 50,
  headlight: 'M266 96 C277 97 285 102 287 111 C277 111 269 105 266 96 Z',
  tailLight: 'M31 88 C38 88 41 92 40 106 L27 106 C27 99 28 93 31 88 Z',
  mirror: [198, 85],
  label: [177, 110],
};

const van: Model = {
  body: 'M28 140 C23 122 23 66 28 50 C31 41 38 37 48 36 L196 36 C212 37 222 44 232 58 C240 70 248 80 256 88 C274 92 288 98 293 108 C298 118 298 133 295 140 Z',
  windows: [
    'M40 82 C39 68 40 56 43 50 C45 47 49 46 54 46 L96 46 L96 82 Z',
    'M103 46 L166 46 L166 82 L103 82 Z',
    'M173 46 L196 46 C207 47 215 53 222 63 C228 71 234 78 240 84 L173 82 Z',
  ],
  crease: 'M38 92 C110 89 200 89 268 97',
  seams: 'M169.5 42 L169.5 133 M99.5 42 L99.5 118 M242 86 C246 100 244 120 238 133 M104 87 L164 87',
  handles: [
    [158, 100],
    [180, 100],
  ],
  wheels: [78, 246],
  wheelSize: 42,
  headlight: 'M270 96 C282 98 291 104 293 114 C282 115 273 107 270 96 Z',
  tailLight: 'M26 84 L34 84 L34 108 L25 108 C25 100 25 92 26 84 Z',
  mirror: [232, 83],
  label: [134, 110],
};

const sports: Model = {
  body: 'M21 140 C15 132 14 116 22 107 C34 99 58 97 78 95 C98 82 122 75 146 75 C172 75 194 87 212 98 C240 95 276 101 293 115 C302 123 303 135 299 140 Z',
  windows: [
    'M98 98 C110 88 124 82 138 81.5 L145 81.5 L145 99 Z',
    'M151 81.5 C170 83 186 91 199 100.5 L151 99.5 Z',
  ],
  crease: 'M50 106 C100 104 180 104 262 108',
  seams: 'M201 102 C205 114 203 128 197 137 M124 100 C120 114 122 128 130 137',
  handles: [[136, 109]],
  wheels: [74, 246],
  wheelSize: 44,
  headlight: 'M268 106 C281 108 291 114 296 121 C284 121 273 116 268 106 Z',
  tailLight: 'M23 107 C32 103 42 102 50 102 C46 108 38 112 28 112 L19 112 C20 110 21 108 23 107 Z',
  mirror: [190, 99],
  label: [164, 121],
};

/** The paint of a body at its roof, and at its foot. */
const paints: (readonly [string, string])[] = [
  ['#cfae82', '#a3804f'],
  ['#86b598', '#4e8565'],
  ['#8997ae', '#4f5f7a'],
  ['#74a3cc', '#3f709e'],
  ['#7fb6bb', '#48858c'],
  ['#bd9bb0', '#8b6680'],
  ['#d08079', '#a24a44'],
  ['#a09ac9', '#6a639b'],
];

/** The side view of a vehicle class, with its code on the door. */
export function drawCar(vehicleClass: string, pixelsWide: number): Buffer {
  // 384 pixels give a scale of 1.2 and a height of 216. Other widths need the rounding: 500 pixels
  // would give a height of 281.25.
  const scale = pixelsWide / WIDTH;
  const canvas = new Canvas(pixelsWide, Math.round(HEIGHT * scale), scale, SKY_CUT);
  canvas.paint(carLayers(vehicleClass));
  return canvas.png();
}

/** The same car as a part of a bigger picture. */
export function carLayers(vehicleClass: string): Layer[] {
  const model = modelOf(vehicleClass);
  // ECAR adds up to 283, and 283 % 8 is 3, so it gets the fourth paint. The order of the letters
  // doesn't matter. Adding or removing a paint changes which code gets which.
  const body = paints[sum(vehicleClass) % paints.length] ?? ['#8997ae', '#4f5f7a'];
  const code = lettering(vehicleClass, { height: 11, weight: 1.9 });
  const [rear, front] = model.wheels;
  const [mirrorX, mirrorY] = model.mirror;
  const [labelX, labelY] = model.label;
  // The dark bar along the foot runs from the middle of one wheel to the middle of the other, so
  // the wheels must come later to hide its ends. The code is centred by its measured width: ECAR
  // is 39.16 wide at height 11, so on small it starts at 172 - 19.58 = 152.42.
  return [
    ...shadow((rear + front) / 2, front - rear + 50),
    [outline(model.body), body],
    [stroke(outline(model.crease), 1.4), '#ffffff4d'],
    [stroke(outline(model.seams), 1), '#1c263340'],
    ...model.windows.map((window): Layer => [outline(window), ['#33475c', '#5d7890']]),
    ...model.handles.map(([x, y]): Layer => [rectangle(x - 6, y, 11, 2.6, 1.3), '#1c263366']),
    [outline(model.headlight), ['#fffbe8', '#f3dfa2']],
    [outline(model.tailLight), ['#d9564a', '#a8332b']],
    [rectangle(mirrorX - 4, mirrorY - 7, 9, 8, 3), body[1]],
    [rectangle(rear, 136, front - rear, 5, 2), '#27313d'],
    ...model.wheels.flatMap(x => wheel(x, model.wheelSize / 2)),
    [move(code.shape, labelX - code.width / 2, labelY - 5.5), '#ffffffe6'],
  ];
}

/** Soft, because several pale ones lie in each other. */
function shadow(middle: number, width: number): Layer[] {
  // Each ellipse is 6 wider and 1.5 higher than the one before. The middle lies under all six and
  // gets darkest, while the rim fades out. For small the widths run from 190 to 220.
  return [0, 6, 12, 18, 24, 30].map(spread => [
    ellipse(middle, GROUND, width + spread, 4 + spread / 4),
    '#1c263312',
  ]);
}

function wheel(x: number, radius: number): Layer[] {
  const y = GROUND - radius;
  // Five holes, 72 degrees apart, joined into one shape for a single layer. As y points down, the
  // start at 54 brings the fourth to 270, which is straight up.
  const holes = [0, 1, 2, 3, 4].flatMap(index => {
    const angle = ((index * 72 + 54) * Math.PI) / 180;
    return ellipse(x + Math.cos(angle) * radius * 0.4, y + Math.sin(angle) * radius * 0.4, radius * 0.3);
  });
  return [
    [ellipse(x, y, radius * 2 + 6), '#161d26'],
    [ellipse(x, y, radius * 2), '#323c49'],
    [ellipse(x, y, radius * 1.34), ['#eef2f6', '#b9c3ce']],
    [holes, '#4a5665'],
    [ellipse(x, y, radius * 0.26), '#8593a2'],
  ];
}

/** The first letter of a code tells the size of a car, the second its kind. */
function modelOf([size = '', kind = '']: string): Model {
  // The kind is asked before the size, so FVAR is a van although its F would lead to estate. A
  // code of one letter leaves kind empty, and includes finds an empty text in any string, hence
  // the second check.
  if ('VK'.includes(kind) && kind) return van;
  if ('FJPQ'.includes(kind) && kind) return offRoad;
  if ('TSEN'.includes(kind) && kind) return sports;
  if (kind === 'W' || 'FG'.includes(size)) return estate;
  if (size === 'X') return sports;
  // ECAR ends here as small, SCAR as saloon, which takes whatever is left. The lists hold
  // capitals, so ecar would be a saloon too.
  return 'MNEHCDZ'.includes(size) ? small : saloon;
}

function sum(text: string): number {
  return [...text].reduce((total, letter) => total + (letter.codePointAt(0) ?? 0), 0);
}
