import { useWindowDimensions } from 'react-native';

const PHONE_WIDTH = 412;

/** How high a picture across the screen has to be, so that a wide one shows as much of it as a phone. */
export const usePictureHeight = (heightOnPhone: number): number =>
  heightOnPhone * Math.max(1, useWindowDimensions().width / PHONE_WIDTH);
