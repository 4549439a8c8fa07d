/*
 * Draws a card that is pressed as a whole: an optional badge on top, then a row with the texts on
 * the left and an icon at the right end. The props go straight into the tree, and the card keeps
 * no state of its own. Its looks and its default test IDs come from the styles beside it.
 */
import type { ReactElement } from 'react';
import {
  TouchableOpacity,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconProps } from '../../icons';
import type { TextVariant } from '../../theme';
import { CheckedInBadge } from '../checked-in-badge';
import { Text } from '../text';
import {
  pressableCardStyles,
  PressableCardWithRightIconTestID,
  PressableCardWithRightIconTitleID,
} from './styles';

export interface PressableCardWithRightIconProps {
  title: string;
  /** "headingMd" when absent. */
  titleTextVariant?: TextVariant;
  /**
   * Left to `Text` when absent.
   */
  titleTextColor?: ColorValue;
  /** Under the title, unless there is a `subtitleComponent`. */
  subtitle?: string;
  /** "headingMd" when absent. */
  subtitleTextVariant?: TextVariant;
  /**
   * Has no effect on a `subtitleComponent`, which brings its own colours.
   */
  subTitleTextColor?: ColorValue;
  /** Under the title. */
  subtitleComponent?: ReactElement;
  /** At the right end. */
  iconProps: IconProps;
  /** The whole card is one button. */
  onCardPress?: (event: GestureResponderEvent) => void;
  /** Puts the checked-in badge above the title. */
  checkedIn?: boolean;
  /**
   * Comes after the card's own style, so its entries win. A `padding` given here still leaves the
   * card's `paddingBottom`, which is the more specific of the two.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** "PressableCardWithRightIcon" when absent. */
  testID?: string;
}

export function PressableCardWithRightIcon({
  title,
  titleTextVariant = 'headingMd',
  titleTextColor,
  subtitle,
  subtitleTextVariant = 'headingMd',
  subTitleTextColor,
  subtitleComponent,
  iconProps,
  onCardPress,
  checkedIn = false,
  containerStyle,
  testID = PressableCardWithRightIconTestID,
}: PressableCardWithRightIconProps) {
  // A `subtitleComponent` is passed over only when it is null or undefined; otherwise it hides the
  // subtitle. An empty subtitle draws nothing.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onCardPress}
      testID={testID}
      style={[pressableCardStyles.container, containerStyle]}
    >
      {checkedIn && (
        <View style={pressableCardStyles.checkedInBadge}>
          <CheckedInBadge />
        </View>
      )}
      <View style={pressableCardStyles.rowContainer}>
        <View style={pressableCardStyles.textWrapper}>
          <Text variant={titleTextVariant} color={titleTextColor} testID={PressableCardWithRightIconTitleID}>
            {title}
          </Text>
          {subtitleComponent ??
            (subtitle ? (
              <Text variant={subtitleTextVariant} color={subTitleTextColor}>
                {subtitle}
              </Text>
            ) : null)}
        </View>
        <Icon {...iconProps} />
      </View>
    </TouchableOpacity>
  );
}
