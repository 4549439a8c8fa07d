// Filled next.
import type { ImageStyle } from 'expo-image';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';

import type { TextVariant } from '../../theme';

export const RentalInfoWithImageTestID = 'RentalInfoWithImage';
export const TitleTestID = 'Title';
export const CarClassTestID = 'CarClass';

export interface RentalInfoWithImageProps {
  title?: string;
  /** "headingXl" when absent. */
  titleTextVariant?: TextVariant;
  titleFlexStyle?: StyleProp<TextStyle>;
  /** The caption of the confirmation number. */
  subtitle?: string;
  /** "allCaps" when absent. */
  subtitleTextVariant?: TextVariant;
  /** Shown behind a "#". */
  confirmationNumberText?: string;
  /** "headingMd" when absent. */
  confirmationNumberTextVariant?: TextVariant;
  carClass?: string;
  /** Address of the vehicle's picture. */
  image?: string;
  /** Replaces entries of the picture's style. */
  imageStyle?: StyleProp<ImageStyle>;
  /** Puts the checked-in badge above the title. */
  checkedIn?: boolean;
  backgroundColor?: ColorValue;
  /** "RentalInfoWithImage" when absent. */
  testID?: string;
}

export function RentalInfoWithImage(_props: RentalInfoWithImageProps) {
  return null;
}
