/*
 * Draws check boxes and radio buttons in their states, on the usual 24 units. Check boxes and the
 * disabled and failed radio buttons have fixed colours, while the two ordinary radio buttons are
 * lines that follow the `color` of the icon.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Colors } from '../theme';
import { artwork, line } from './drawing';

// Check boxes are asked for in white everywhere, also on white pages: they bring their own colours.
const box = (frame: string, fill: string, mark?: React.ReactNode) =>
  artwork(
    <>
      <Rect x={3} y={3} width={18} height={18} rx={3} fill={fill} stroke={frame} strokeWidth={2} />
      {mark}
    </>,
  );

/**
 * Frame and fill share a colour, so the box reads as one solid square. The tick is drawn after it,
 * on top.
 */
export const checkboxChecked = box(
  Colors.primary1,
  Colors.primary1,
  <Path
    d="M7.5 12.4L10.6 15.5L16.5 8.8"
    fill="none"
    stroke={Colors.white}
    strokeWidth={2.4}
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
);
export const checkboxUnchecked = box(Colors.secondary7, Colors.white);
export const checkboxDisabled = box(Colors.secondary5, Colors.secondary4);
export const checkboxError = box(Colors.utilityError, Colors.white);

const ring = <Circle cx={12} cy={12} r={9} />;

export const radioUnselected = line(ring);
/**
 * Lines have no fill, so the dot is all stroke: 5 units wide around a radius of 2.5, it covers
 * everything from the centre out to 5.
 */
export const radioSelected = line(
  <>
    {ring}
    <Circle cx={12} cy={12} r={2.5} strokeWidth={5} />
  </>,
);
/**
 * Radius and line width match the plain ring, so a button keeps its size when its state changes.
 */
export const radioDisabled = artwork(
  <Circle cx={12} cy={12} r={9} fill={Colors.secondary4} stroke={Colors.secondary5} strokeWidth={2} />,
);
export const radioError = artwork(
  <Circle cx={12} cy={12} r={9} fill={Colors.white} stroke={Colors.utilityError} strokeWidth={2} />,
);
