// Filled next.
import type { ReactNode } from 'react';
import type { ColorValue, GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '../../icons';
import type { TextVariant } from '../../theme';

export const FooterButtonTestIds = { container: 'footerContainer' } as const;

export interface FooterButtonProps {
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** Before the title. */
  iconName?: IconName;
  /** Brand green when absent. */
  iconColor?: ColorValue;
  /** Brand green when absent. */
  textColor?: ColorValue;
  /** "bodySmBold" when absent. */
  buttonTextVariant?: TextVariant;
  /** Lines under the title. */
  underText?: ReactNode;
  /** 16 when absent. */
  chevronSize?: number;
  /** Brand green when absent. */
  chevronColor?: ColorValue;
  topBorder?: boolean;
  bottomBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Style of the group of icon and texts. */
  innerContainerStyle?: StyleProp<ViewStyle>;
  /** Style of the block of title and lines. */
  textContainerStyle?: StyleProp<ViewStyle>;
  chevronContainerStyle?: StyleProp<ViewStyle>;
  /** "footerContainer" when absent. */
  testID?: string;
}

/** A full-width row that leads somewhere else. */
export function FooterButton(_props: FooterButtonProps) {
  return null;
}
