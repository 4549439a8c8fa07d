// Filled next.
import type { ColorValue, GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '../../icons';
import type { TextButtonSize } from '../button';

export const LocationDateInfoTestID = 'LocationDateInfo';
export const CalendarIconTestID = 'CalendarIcon';

export interface LocationDateInfoProps {
  title?: string;
  /** Name of the branch, a link. */
  location?: string;
  /** In front of the branch. */
  locationIcon?: IconName;
  /** At the right end of the link. */
  locationRightIconName?: IconName;
  onLocationPress?: (event: GestureResponderEvent) => void;
  /** Date and time as people read them. */
  date?: string;
  /** Colour of the calendar icon, near-black when absent. */
  locationIconColor?: ColorValue;
  /** Size of the link, "medium" when absent. */
  textSize?: TextButtonSize;
  /** Takes the place of the block's own style as a whole. */
  style?: StyleProp<ViewStyle>;
  /** "LocationDateInfo" when absent. */
  testID?: string;
}

export function LocationDateInfo(_props: LocationDateInfoProps) {
  return null;
}
