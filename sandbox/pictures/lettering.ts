/*
 * Turns a text into a shape that can be painted like any other, without a font. Each character is
 * looked up as a few open lines, set to the right of the one before, and the whole row is then
 * given its thickness and brought to the asked height. The width comes back along with the shape,
 * so that callers can centre the text, shrink it or put a plate behind it.
 */
import type { Shape } from './shapes';
import { move, outline, stroke } from './shapes';

/** Capital letters and digits as lines, on a field that is 10 high. */
const glyphs: Record<string, readonly [width: number, lines: string]> = {
  A: [8, 'M0 10 L4 0 L8 10 M1.4 6.6 L6.6 6.6'],
  B: [6.6, 'M0 0 L0 10 L3.6 10 C7.6 10 7.6 4.8 3.6 4.8 L0 4.8 M3.6 4.8 C6.9 4.8 6.9 0 3.6 0 L0 0'],
  C: [7.4, 'M7.4 2 C5.6 -0.6 0 -1 0 5 C0 11 5.6 10.6 7.4 8'],
  D: [7.4, 'M0 0 L0 10 L2.8 10 C9 10 9 0 2.8 0 L0 0'],
  E: [5.8, 'M5.8 0 L0 0 L0 10 L5.8 10 M0 4.9 L5 4.9'],
  F: [5.6, 'M5.6 0 L0 0 L0 10 M0 4.9 L4.8 4.9'],
  G: [7.8, 'M7.2 1.8 C5.2 -0.8 0 -0.8 0 5 C0 11 6.4 10.6 7.8 8.4 L7.8 5.4 L4.8 5.4'],
  H: [7, 'M0 0 L0 10 M7 0 L7 10 M0 4.9 L7 4.9'],
  I: [0, 'M0 0 L0 10'],
  J: [4.8, 'M4.8 0 L4.8 7 C4.8 10.8 0.8 10.8 0 8'],
  K: [6.6, 'M0 0 L0 10 M6.2 0 L0 6.2 M2.4 4 L6.6 10'],
  L: [5.4, 'M0 0 L0 10 L5.4 10'],
  M: [8.6, 'M0 10 L0 0 L4.3 6.4 L8.6 0 L8.6 10'],
  N: [7.2, 'M0 10 L0 0 L7.2 10 L7.2 0'],
  O: [8.4, 'M4.2 0 C-1.4 0 -1.4 10 4.2 10 C9.8 10 9.8 0 4.2 0'],
  P: [6.4, 'M0 10 L0 0 L3.4 0 C7.4 0 7.4 5.6 3.4 5.6 L0 5.6'],
  Q: [8.4, 'M4.2 0 C-1.4 0 -1.4 10 4.2 10 C9.8 10 9.8 0 4.2 0 M5.2 7.2 L8.4 10.6'],
  R: [6.6, 'M0 10 L0 0 L3.4 0 C7.4 0 7.4 5.4 3.4 5.4 L0 5.4 M3.4 5.4 L6.6 10'],
  S: [6.2, 'M5.8 1.6 C4.4 -0.6 0.2 -0.4 0.2 2.4 C0.2 5.6 6.2 4.2 6.2 7.4 C6.2 10.6 1.4 10.6 0 8.2'],
  T: [7, 'M0 0 L7 0 M3.5 0 L3.5 10'],
  U: [7, 'M0 0 L0 6.4 C0 11.2 7 11.2 7 6.4 L7 0'],
  V: [7.6, 'M0 0 L3.8 10 L7.6 0'],
  W: [10.8, 'M0 0 L2.8 10 L5.4 1.6 L8 10 L10.8 0'],
  X: [7, 'M0 0 L7 10 M7 0 L0 10'],
  Y: [7, 'M0 0 L3.5 5 L7 0 M3.5 5 L3.5 10'],
  Z: [6.6, 'M0 0 L6.6 0 L0 10 L6.6 10'],
  0: [6.6, 'M3.3 0 C-1.1 0 -1.1 10 3.3 10 C7.7 10 7.7 0 3.3 0'],
  1: [3, 'M0 2.2 L3 0 L3 10'],
  2: [6, 'M0.2 2.4 C0.8 -1 6 -0.8 6 2.8 C6 5.2 3 6.8 0 10 L6 10'],
  3: [
    6,
    'M0.4 1.6 C1.8 -0.8 5.8 -0.4 5.6 2.4 C5.4 4.4 4 4.8 2.4 4.8 C4.4 4.8 6 5.6 6 7.4 C6 10.8 1.2 10.8 0 8.2',
  ],
  4: [6.8, 'M5 10 L5 0 L0 7 L6.8 7'],
  5: [6, 'M5.4 0 L1 0 L0.6 4.6 C2.4 3.2 6 3.6 6 6.8 C6 10.6 1.4 10.8 0 8.4'],
  6: [6.2, 'M5 0 C2 1.6 0 4 0 6.8 C0 11.2 6.2 11 6.2 6.8 C6.2 3 1.2 2.8 0.2 6'],
  7: [6, 'M0 0 L6 0 L2 10'],
  8: [
    6.2,
    'M3.1 4.7 C-0.4 4.7 -0.4 0 3.1 0 C6.6 0 6.6 4.7 3.1 4.7 C-1 4.7 -1 10 3.1 10 C7.2 10 7.2 4.7 3.1 4.7',
  ],
  9: [6.2, 'M1.2 10 C4.2 8.4 6.2 6 6.2 3.2 C6.2 -1.2 0 -1 0 3.2 C0 7 5 7.2 6 4'],
  ' ': [2.2, ''],
  '-': [3.6, 'M0 5.4 L3.6 5.4'],
  "'": [0, 'M0 0 L0 2.4'],
};

const GAP = 2.6;

/** Writes a text in capitals, with its top left corner at 0, and tells how long it gets. */
export function lettering(
  text: string,
  { height, weight = 1.4 }: { height: number; weight?: number },
): { shape: Shape; width: number } {
  const scale = height / 10;
  let pen = 0;
  const lines = letters(text).flatMap(([width, lines]) => {
    const letter = move(outline(lines), pen, 0);
    // Moves on even if nothing is drawn, which is how a space works. In DE the D is 7.4 wide, so
    // the E starts at 7.4 + 2.6 = 10.
    pen += width + GAP;
    return letter;
  });
  // The lines get their thickness before the scaling, so weight grows with the height: 2 at height
  // 15 comes out as 3. The gap after the last letter is taken off again: DE ends at 18.4 - 2.6 =
  // 15.8, which makes 23.7. Without letters that would be negative, hence the 0.
  return { shape: move(stroke(lines, weight), 0, 0, scale), width: Math.max(0, pen - GAP) * scale };
}

/** Accents are left out, and so is what the table doesn't have. */
function letters(text: string) {
  // NFD splits é into e and a separate accent, which has no entry and drops out. Capitals come
  // before the split into letters, because one letter can become two, as ß becomes SS.
  return [...text.normalize('NFD').toUpperCase()].flatMap(letter => (glyphs[letter] ? [glyphs[letter]] : []));
}
