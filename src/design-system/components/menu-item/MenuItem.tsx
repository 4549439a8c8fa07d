// Filled next.
import type { ColorValue, GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconName } from '../../icons';

export interface MenuItemProps {
  title?: string;
  /** A second text under the title. */
  description?: string;
  onPress?: (event: GestureResponderEvent) => void;
  leadingIconName?: IconName;
  trailingIconName?: IconName;
  /** Size of texts and icons, "large" when absent. */
  itemSize?: 'large' | 'small';
  /** Bold texts. */
  highlight?: boolean;
  /** White, for rows on green. */
  onColor?: boolean;
  /** Colour of the title alone. */
  textColor?: ColorValue;
  titleFlexStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function MenuItem(_props: MenuItemProps) {
  return null;
}
