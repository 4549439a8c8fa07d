import { Circle, Path, Rect } from 'react-native-svg';

import { line, solid } from './drawing';

// What the general icons lack, drawn in their manner.

/** A car on its way to somebody. */
export const arrivingCar = line(
  <>
    <Path d="M9.5 17H8.5A1.5 1.5 0 0 1 7 15.5V13.5A2 2 0 0 1 8.6 11.5L11 11L12.8 8A2 2 0 0 1 14.5 7H17A2 2 0 0 1 18.7 8L20.5 11A2 2 0 0 1 22.5 13V15.5A1.5 1.5 0 0 1 21.5 17M13.5 17H17.5M11 11H20.5" />
    <Circle cx={11.5} cy={17} r={2} />
    <Circle cx={19.5} cy={17} r={2} />
    <Path d="M1.5 17H1.51M4.5 17H4.51M3.5 13H3.51" strokeWidth={2} />
  </>,
  { strokeWidth: 1.5 },
);

export const personWithLuggage = line(
  <>
    <Circle cx={8} cy={6} r={3.5} />
    <Path d="M2 21V19A6 6 0 0 1 11 13.8" />
    <Rect x={14} y={12} width={8} height={9} rx={1.5} />
    <Path d="M16 12V9.5A1.5 1.5 0 0 1 17.5 8H18.5A1.5 1.5 0 0 1 20 9.5V12" />
  </>,
);

/** The gears of a gear stick. */
export const gears = line(
  <>
    <Circle cx={5} cy={5} r={2} />
    <Circle cx={12} cy={5} r={2} />
    <Circle cx={19} cy={5} r={2} />
    <Circle cx={5} cy={19} r={2} />
    <Circle cx={12} cy={19} r={2} />
    <Path d="M5 7V17M12 7V17M19 7V10A2 2 0 0 1 17 12H5" />
  </>,
);

const disc = <Circle cx={12} cy={12} r={10} />;

export const numberOne = line(
  <>
    {disc}
    <Path d="M10 9L12.5 7.5V16.5" />
  </>,
);

export const numberTwo = line(
  <>
    {disc}
    <Path d="M9.3 9.5A2.7 2.7 0 1 1 14.2 11.2L9.3 16.5H14.9" />
  </>,
);

/** Empties a field. Filled, because it is shown at half the size of the others. */
export const clear = solid(
  <Path
    fillRule="evenodd"
    d="M12 1A11 11 0 1 0 12 23A11 11 0 1 0 12 1ZM8.2 6.4L12 10.2L15.8 6.4L17.6 8.2L13.8 12L17.6 15.8L15.8 17.6L12 13.8L8.2 17.6L6.4 15.8L10.2 12L6.4 8.2Z"
  />,
);
