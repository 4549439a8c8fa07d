// Filled next.
import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconName } from '../../icons';
import type { TextProps } from '../text';

export interface ModalDescriptionProps {
  title?: string;
  /** Below the text. */
  children?: ReactNode;
  /** Leaves the screen reader's focus where it is. */
  noFocus?: boolean;
  /** An icon before the text, 20 units unless it says otherwise. */
  leftIconProps?: { name: IconName; size?: number; color?: ColorValue };
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextFlexStyle?: StyleProp<TextStyle>;
  textColor?: ColorValue;
  textAlign?: TextProps['textAlign'];
  testId?: string;
}

export function ModalDescription(_props: ModalDescriptionProps) {
  return null;
}
