// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { TextProps } from '../text';

/** All other inputs go to the text beside the bullet. */
export interface BulletTextProps extends Omit<TextProps, 'children'> {
  /** What a screen reader reads, once and without the bullet. */
  children?: string;
  /** Layout of the row. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function BulletText(_props: BulletTextProps) {
  return null;
}
