import { G, Path, Rect } from 'react-native-svg';

import { Colors } from '../theme';
import { artwork, line, solid } from './drawing';

// The letters of the three brands, each in a square of 60 units. The K is the one of assets/brand/mark.svg.
const K = <Path d="M7.5 0V60M21.5 30A31 30 0 0 0 52.5 0M21.5 30A31 30 0 0 1 52.5 60" />;
const Z = <Path d="M3 0H57V13L25 45H57V60H3V47L35 15H3Z" />;
const P = <Path d="M11 0V60M25 7.5H33A15.5 15.5 0 0 1 33 38.5H25" />;

const PELLMARK = '#8A2346';

/** A letter as large as the other icons, with their margin around it. */
const letterBox = { viewBox: '-7 -7 74 74' };
const thickLines = { strokeWidth: 15, strokeLinecap: 'butt' } as const;

export const brandK = line(K, { ...letterBox, ...thickLines });
export const brandZ = solid(Z, letterBox);
export const brandP = line(P, { ...letterBox, ...thickLines });

export const brandKPlus = line(
  <>
    {K}
    <Path d="M66 13H92M79 0V26" strokeWidth={10} />
  </>,
  { viewBox: '-4 -20 100 100', ...thickLines },
);

/** The K with its roads drawn out, for a band of any width. */
export const brandKWide = line(
  <Path d="M24 0V102M70 51C200 51 300 30 400 -24M70 51C200 51 300 72 400 126" />,
  { viewBox: '0 0 343 102', preserveAspectRatio: 'xMidYMid slice', strokeWidth: 34, strokeLinecap: 'butt' },
);

const logo = (background: string, letter: React.ReactNode) =>
  artwork(
    <>
      <Rect x={2} y={2} width={20} height={20} rx={4} fill={background} />
      <G transform="translate(6.6 6.6) scale(0.18)">{letter}</G>
    </>,
  );

const whiteLines = { ...thickLines, stroke: Colors.white, fill: 'none' };

export const kovaraLogo = logo(Colors.primary1, <G {...whiteLines}>{K}</G>);
export const zorviLogo = logo(Colors.zorvi, <G fill={Colors.white}>{Z}</G>);
export const pellmarkLogo = logo(PELLMARK, <G {...whiteLines}>{P}</G>);
