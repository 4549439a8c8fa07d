/*
 * Draws payment cards as artwork in fixed colours, on a canvas of 48 by 48 units. One helper lays
 * down the coloured card, then the shapes of the brand, then a thin outline over both. Names are
 * set from a small table of stroked letters, which are placed side by side by their widths and
 * then moved, scaled or slanted as a group.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Colors } from '../theme';
import { artwork } from './drawing';

const ORANGE = '#EE7A23';

/**
 * The outline comes last so that it stays visible over the shapes. It is one unit wide and inset
 * by half a unit, so its outer edge meets that of the card: 1.5 - 0.5 = 1, with a corner radius of
 * 3.5 + 0.5 = 4. Shapes aren't clipped and must keep within the card themselves.
 */
const card = (background: string, shapes: ReactNode) =>
  artwork(
    <>
      <Rect x={1} y={8} width={46} height={32} rx={4} fill={background} />
      {shapes}
      <Rect
        x={1.5}
        y={8.5}
        width={45}
        height={31}
        rx={3.5}
        fill="none"
        stroke={Colors.primaryBlackTransparent3}
      />
    </>,
    { viewBox: '0 0 48 48' },
  );

/** Capital letters, 10 units high, with their widths. */
const letters = {
  A: [8, 'M0 10L4 0L8 10M1.6 6.6H6.4'],
  C: [8.8, 'M8.8 1.8A5 5 0 1 0 8.8 8.2'],
  D: [7.5, 'M0 0V10H2.5A5 5 0 0 0 2.5 0Z'],
  E: [6, 'M6 0H0V10H6M0 5H5'],
  I: [0, 'M0 0V10'],
  M: [9, 'M0 10V0L4.5 6L9 0V10'],
  O: [10, 'M5 0A5 5 0 1 0 5 10A5 5 0 1 0 5 0Z'],
  R: [6.6, 'M0 10V0H3.4A2.9 2.9 0 0 1 3.4 5.8H0M3.6 5.8L6.6 10'],
  S: [
    7,
    'M6.7 1.5C5.9 .5 4.7 0 3.5 0C1.7 0 .5 1 .5 2.5C.5 6 6.9 4 6.9 7.4C6.9 9 5.5 10 3.6 10C2.1 10 .8 9.4 0 8.3',
  ],
  V: [8, 'M0 0L4 10L8 0'],
  X: [7.2, 'M0 0L7.2 10M7.2 0L0 10'],
} as const;

/** Each letter stands once in a name. */
function word(name: (keyof typeof letters)[], gap: number) {
  let end = 0;
  return name.map(letter => {
    const [width, shape] = letters[letter];
    const start = end;
    end += width + gap;
    // The letter serves as the React key, so a name with a repeated letter would give two siblings
    // the same key.
    return <Path key={letter} d={shape} transform={`translate(${start} 0)`} />;
  });
}

export const visa = card(
  '#1A3A8F',
  <G
    transform="translate(9.5 19) skewX(-12)"
    stroke={Colors.white}
    strokeWidth={2.4}
    strokeLinejoin="round"
    fill="none"
  >
    {word(['V', 'I', 'S', 'A'], 2.6)}
  </G>,
);

/**
 * The circles cross at x = 24, 7.5 units above and below the middle. The last path fills exactly
 * that lens from 16.5 to 31.5 and has to be drawn after both.
 */
export const mastercard = card(
  '#23262B',
  <>
    <Circle cx={19} cy={24} r={9} fill="#E3232C" />
    <Circle cx={29} cy={24} r={9} fill="#F5A21B" />
    <Path d="M24 16.5A9 9 0 0 1 24 31.5A9 9 0 0 1 24 16.5Z" fill="#F06022" />
  </>,
);

export const americanExpress = card(
  '#1C6FC2',
  <G
    transform="translate(6.5 19.5) scale(0.92)"
    stroke={Colors.white}
    strokeWidth={2.2}
    strokeLinejoin="round"
    fill="none"
  >
    {word(['A', 'M', 'E', 'X'], 2.6)}
  </G>,
);

/**
 * The orange disc covers the letter O, whose centre falls at 4.5 + 37.5 × 0.56 = 25.5. A change to
 * the gap, the scale or the letter widths means moving the disc too.
 */
export const discover = card(
  Colors.white,
  <>
    <Path d="M16 39.5C30 37 41 32 46.5 26V36A3.5 3.5 0 0 1 43 39.5Z" fill={ORANGE} />
    <G
      transform="translate(4.5 16) scale(0.56)"
      stroke={Colors.primaryBlack}
      strokeWidth={1.9}
      strokeLinejoin="round"
      fill="none"
    >
      {word(['D', 'I', 'S', 'C', 'O', 'V', 'E', 'R'], 2.3)}
    </G>
    <Circle cx={25.4} cy={18.8} r={3.4} fill={ORANGE} />
  </>,
);

/** Any other card. */
export const paymentCard = card(
  Colors.secondary3,
  <>
    <Path d="M1 16H47V22H1Z" fill={Colors.secondary7} />
    <Path d="M7 29H19M7 34H14" stroke={Colors.secondary6} strokeWidth={2} strokeLinecap="round" />
  </>,
);
