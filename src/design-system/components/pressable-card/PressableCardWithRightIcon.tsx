// Filled next.
import type { ReactElement } from 'react';
import type { ColorValue, GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import type { IconProps } from '../../icons';
import type { TextVariant } from '../../theme';

export interface PressableCardWithRightIconProps {
  title: string;
  /** "headingMd" when absent. */
  titleTextVariant?: TextVariant;
  titleTextColor?: ColorValue;
  /** Under the title, unless there is a `subtitleComponent`. */
  subtitle?: string;
  /** "headingMd" when absent. */
  subtitleTextVariant?: TextVariant;
  subTitleTextColor?: ColorValue;
  /** Under the title. */
  subtitleComponent?: ReactElement;
  /** At the right end. */
  iconProps: IconProps;
  /** The whole card is one button. */
  onCardPress?: (event: GestureResponderEvent) => void;
  /** Puts the checked-in badge above the title. */
  checkedIn?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** "PressableCardWithRightIcon" when absent. */
  testID?: string;
}

export function PressableCardWithRightIcon(_props: PressableCardWithRightIconProps) {
  return null;
}
