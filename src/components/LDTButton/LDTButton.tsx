/*
 * Draws a row with a pressable title, an optional icon before it and an optional icon button after
 * it. The two pressable parts are siblings and not nested, so each has its own handler and
 * disabling the row leaves the icon button working.
 */
import { Pressable, StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, IconButton, Text, type IconButtonProps, type IconProps } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const LDTButtonTestIds = {
  ldtButtonTestId: 'ldtButtonTestId',
} as const;

interface LDTButtonProps {
  /**
   * Also what a screen reader says for the row.
   */
  title: string;
  onPress: () => void;
  /** Of the whole row. */
  style?: StyleProp<ViewStyle>;
  /** The brand's green when absent. */
  labelColor?: ColorValue;
  /**
   * Spread after the defaults, so a size or testID given here wins.
   */
  leftIconProps?: IconProps;
  /** A button of its own, which works also while the row is disabled. */
  rightIconProps?: IconButtonProps;
  /**
   * Has no effect without rightIconProps, and gives way to a buttonAccessibilityLabel inside them.
   */
  rightIconAccessibilityLabel?: string;
  /**
   * Blocks presses and is announced, but doesn't change the colours; a caller that wants a paler
   * title passes labelColor.
   */
  disabled?: boolean;
  accessibilityHint?: string;
  /** A line below the row. */
  borderBottom?: boolean;
  /** "ldtButtonTestId" when absent. */
  testID?: string;
}

/** A row that leads on, such as to a filter or to a new card. */
export function LDTButton({
  title,
  onPress,
  style,
  labelColor = Colors.primary1,
  leftIconProps,
  rightIconProps,
  rightIconAccessibilityLabel,
  disabled = false,
  accessibilityHint,
  borderBottom = false,
  testID = LDTButtonTestIds.ldtButtonTestId,
}: LDTButtonProps) {
  return (
    <View style={[styles.row, borderBottom && styles.line, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ disabled }}
        disabled={disabled}
        onPress={onPress}
        style={styles.button}
        testID={testID}
      >
        {leftIconProps && (
          <Icon size={IconSize.large} testID={`leftIcon-${leftIconProps.name}`} {...leftIconProps} />
        )}
        <Text variant="bodyLg" color={labelColor} flexStyle={styles.label} testID={`${testID}-label`}>
          {title}
        </Text>
      </Pressable>
      {rightIconProps && (
        <IconButton
          size={IconSize.medium}
          buttonAccessibilityLabel={rightIconAccessibilityLabel}
          viewStyle={styles.rightIcon}
          {...rightIconProps}
        />
      )}
    </View>
  );
}

/**
 * The button takes the width that the right icon leaves, so the row can be pressed beyond its
 * words. The label may shrink, which keeps a long title inside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.secondary3 },
  line: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xSmall,
  },
  label: { flexShrink: 1, marginHorizontal: Spacing.xxSmall },
  rightIcon: { paddingHorizontal: Sizes.xLarge, paddingVertical: Sizes.large },
});
