/*
 * Draws a pressable row with an optional icon, a title and further lines on the left, and a
 * chevron at the right end. All of it lies in one touchable, so a press anywhere on the row calls
 * onPress. Colours, sizes and borders come from the props, with theme values as defaults, and the
 * caller's styles come after the built-in ones.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { IconName } from '../../icons';
import { Colors, IconSize, Padding, Spacing, Strokes, type TextVariant } from '../../theme';
import { Icon } from '../icon';
import { Text } from '../text';

export const FooterButtonTestIds = { container: 'footerContainer' } as const;

interface FooterButtonProps {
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
  /**
   * Both borders are off by default and independent of each other, so a row can have either, both
   * or none.
   */
  topBorder?: boolean;
  bottomBorder?: boolean;
  /**
   * Comes last in the style list, so it can override the padding, the width and even the borders.
   */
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
export function FooterButton({
  title,
  onPress,
  iconName,
  iconColor = Colors.primary1,
  textColor = Colors.primary1,
  buttonTextVariant = 'bodySmBold',
  underText,
  chevronSize = IconSize.small,
  chevronColor = Colors.primary1,
  topBorder = false,
  bottomBorder = false,
  style,
  innerContainerStyle,
  textContainerStyle,
  chevronContainerStyle,
  testID = FooterButtonTestIds.container,
}: FooterButtonProps) {
  // The chevron is drawn in every case, the icon only with an iconName. Both are decoration inside
  // the button and have no press handler of their own.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={testID}
      onPress={onPress}
      style={[styles.button, topBorder && styles.topBorder, bottomBorder && styles.bottomBorder, style]}
    >
      <View style={[styles.group, innerContainerStyle]}>
        {iconName && <Icon name={iconName} size={IconSize.large} color={iconColor} />}
        <View style={[styles.texts, textContainerStyle]}>
          <Text variant={buttonTextVariant} color={textColor}>
            {title}
          </Text>
          {underText}
        </View>
      </View>
      <View style={chevronContainerStyle}>
        <Icon name="chevronRight" size={chevronSize} color={chevronColor} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The 90% cap on the group keeps room for the chevron. In a row with 300 units inside its padding,
 * the group takes at most 270, which leaves 30 for a chevron of 16. A chevronSize above that
 * remainder would no longer fit beside a long title.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 2 * Padding.xxxSmall,
    paddingHorizontal: Padding.xxSmall,
  },
  topBorder: { borderTopWidth: Strokes.hairline, borderTopColor: Colors.secondary5 },
  bottomBorder: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 },
  group: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall, maxWidth: '90%' },
  // A long title wraps beside the icon.
  texts: { flexShrink: 1 },
});
