/*
 * Paints a landscape for a deal and writes the deal's title over it. The digits in the deal's id
 * choose the scene, so the same id keeps the same picture. Each scene is a function that returns
 * its layers from back to front, built from fixed outlines and small helpers that place clouds,
 * trees or a parasol at a given spot. The title joins the list last, so that nothing covers it.
 */
import type { Layer } from './canvas';
import { Canvas } from './canvas';
import { carLayers } from './cars';
import { lettering } from './lettering';
import type { Shape } from './shapes';
import { ellipse, move, outline, rectangle, stroke } from './shapes';

const WIDTH = 320;
const HEIGHT = 180;
const MARGIN = 16;

/** A scene to dream of, with the title of the deal in its sky. */
export function drawDeal(cid: string, title: string, pixelsWide: number): Buffer {
  const scale = pixelsWide / WIDTH;
  const canvas = new Canvas(pixelsWide, Math.round(HEIGHT * scale), scale);
  // DEAL1 leaves 1, and 1 % 3 picks countryRoad. An id without digits counts as 0 and gets
  // mountains. A row of digits too long for a number becomes Infinity, whose remainder is NaN, and
  // then the fallback applies.
  const scene = scenes[Number(cid.replace(/\D/g, '')) % scenes.length] ?? countryRoad;
  const { shape, width } = lettering(title, { height: 13, weight: 1.8 });
  // Long titles shrink to the 288 units between the margins: one of 360 gets 0.8. Short ones are
  // not enlarged, and a width of 0 gives Infinity, which the 1 caps.
  const fit = Math.min(1, (WIDTH - 2 * MARGIN) / width);
  canvas.paint([...scene(), [move(shape, MARGIN, MARGIN, fit), '#ffffff']]);
  return canvas.png();
}

/**
 * The car is halved and moved down by 88, so its wheels stand at 150 * 0.5 + 88 = 163, level with
 * the top of the dashes. Move both together.
 */
function countryRoad(): Layer[] {
  return [
    [rectangle(0, 0, WIDTH, 106), ['#2f86b5', '#cfe8ee']],
    [ellipse(246, 62, 58), '#fff3c440'],
    [ellipse(246, 62, 38), '#ffe9a0'],
    [cloud(70, 60), '#ffffffb0'],
    [cloud(178, 48, 0.7), '#ffffff90'],
    [outline('M0 104 C50 78 96 84 150 100 C206 74 262 78 320 98 L320 180 L0 180 Z'), ['#8fbf9b', '#6fa97f']],
    [
      outline('M0 122 C70 100 130 108 190 120 C240 108 290 110 320 116 L320 180 L0 180 Z'),
      ['#5f9f6c', '#478556'],
    ],
    [outline('M0 150 L320 142 L320 180 L0 180 Z'), ['#4b5663', '#3a444f']],
    [dashes(163), '#f2e6b8'],
    ...[24, 52, 284, 304].flatMap((x, index) => tree(x, 138 - (index % 2) * 6)),
    ...scaled(carLayers('ECAR'), 92, 88, 0.5),
  ];
}

/**
 * The sea starts 2 above the end of the sky, so no gap shows between them. The foam repeats the
 * upper edge of the sand and comes back 3 lower, so a change to one outline is needed in the
 * other.
 */
function seaside(): Layer[] {
  return [
    [rectangle(0, 0, WIDTH, 96), ['#2a7fa8', '#fbe0c4']],
    [ellipse(92, 84, 74), '#fff6d840'],
    [ellipse(92, 84, 44), '#fff0c0'],
    [cloud(236, 52), '#ffffffa0'],
    [rectangle(0, 94, WIDTH, 60), ['#3c9bb0', '#7fd0cf']],
    [
      stroke(
        outline('M24 106 L60 106 M120 112 L176 112 M214 104 L250 104 M70 121 L112 121 M226 122 L288 122'),
        1.4,
      ),
      '#ffffff80',
    ],
    [outline('M214 74 L214 106 L188 106 Z'), '#ffffff'],
    [outline('M218 66 L218 106 L246 106 Z'), '#f6d9c6'],
    [outline('M186 109 L250 109 L240 118 L196 118 Z'), '#b5544b'],
    [
      outline('M0 134 C60 126 130 146 196 138 C246 132 290 138 320 130 L320 180 L0 180 Z'),
      ['#f3dcae', '#e2bf85'],
    ],
    [
      outline(
        'M0 134 C60 126 130 146 196 138 C246 132 290 138 320 130 L320 133 C290 141 246 135 196 141 C130 149 60 129 0 137 Z',
      ),
      '#ffffffc0',
    ],
    ...parasol(58, 158),
    [move(outline('M0 0 L30 0 L36 -9 L40 -7 L33 5 L0 5 Z'), 76, 158), '#3f7f9c'],
  ];
}

/**
 * The snow caps start at the same three peaks as the ridge and follow its slopes, so they have to
 * change together. The front meadow comes after the firs to cover the feet of the lower ones.
 */
function mountains(): Layer[] {
  return [
    [rectangle(0, 0, WIDTH, 130), ['#3f78b0', '#d5e4ef']],
    [cloud(246, 50, 0.9), '#ffffffa0'],
    [outline('M-20 124 L52 62 L92 96 L146 44 L206 102 L248 70 L340 130 Z'), ['#8fa6bf', '#6d87a3']],
    [
      outline(
        'M146 44 L122 67 L132 73 L142 66 L150 75 L159 67 L170 68 Z M52 62 L33 78 L43 82 L51 76 L60 82 L69 77 Z M248 70 L232 83 L241 87 L249 81 L257 87 L268 80 Z',
      ),
      '#ffffff',
    ],
    [
      outline('M0 118 C60 100 120 112 170 118 C220 106 276 106 320 118 L320 180 L0 180 Z'),
      ['#5b8f76', '#3f7059'],
    ],
    [
      outline('M84 134 C130 126 214 126 252 134 C286 142 262 154 200 156 C130 158 40 148 84 134 Z'),
      ['#8cc6da', '#5aa2bf'],
    ],
    [stroke(outline('M112 138 L150 138 M170 145 L222 145'), 1.2), '#ffffff80'],
    ...[18, 36, 56, 272, 292, 310].flatMap((x, index) => fir(x, 158 - (index % 2) * 8)),
    [outline('M0 160 C90 152 220 166 320 154 L320 180 L0 180 Z'), ['#7fae8d', '#5b8f6d']],
  ];
}

/**
 * The order counts: moving or adding a scene gives existing ids another picture.
 */
const scenes = [mountains, countryRoad, seaside];

/**
 * The parts run the same way round, so they merge where they overlap instead of cutting holes.
 */
function cloud(x: number, y: number, size = 1): Shape {
  const parts = [...rectangle(-30, -6, 60, 14, 7), ...ellipse(-10, -7, 26), ...ellipse(11, -4, 20)];
  return move(parts, x, y, size);
}

function dashes(y: number): Shape {
  return [8, 62, 116, 170, 224, 278].flatMap(x => rectangle(x, y, 30, 2.4));
}

function tree(x: number, foot: number): Layer[] {
  return [
    [rectangle(x - 1.5, foot - 12, 3, 12), '#7a5b41'],
    [ellipse(x, foot - 20, 20, 24), ['#6fb07c', '#3f7f52']],
  ];
}

function fir(x: number, foot: number): Layer[] {
  const boughs = outline('M0 -40 L10 -22 L-10 -22 Z M0 -30 L13 -10 L-13 -10 Z M0 -20 L16 4 L-16 4 Z');
  return [[move(boughs, x, foot), ['#3f7a5f', '#28543f']]];
}

function parasol(x: number, foot: number): Layer[] {
  return [
    [stroke(outline(`M${x} ${foot} L${x + 5} ${foot - 42}`), 2), '#8a6a4c'],
    [move(outline('M-26 6 C-22 -20 22 -20 27 2 Z'), x + 5, foot - 42), ['#d9695c', '#c25146']],
    [move(outline('M-9 5 C-8 -14 -2 -14 1 -14 C6 -14 9 -10 10 3 Z'), x + 5, foot - 42), '#fff3e6'],
  ];
}

function scaled(layers: Layer[], x: number, y: number, size: number): Layer[] {
  return layers.map(([shape, paint]) => [move(shape, x, y, size), paint]);
}
