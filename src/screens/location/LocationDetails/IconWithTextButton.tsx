/*
 * Draws a touchable tile with an icon above its label. The variant picks a pair of colours, one
 * for the tile and one that icon and label share.
 */
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text, type IconName } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';

/**
 * The first id is a default that testId can replace. Icon and label keep theirs, so several tiles
 * on one screen share these ids.
 */
export const iconWithTextButtonTestIds = {
  iconWithTextButton: 'iconWithTextButton',
  iconWithTextIcon: 'iconWithTextIcon',
  iconWithTextText: 'iconWithTextText',
} as const;

/**
 * The keys are the values that the variant prop accepts, so a new entry here widens the prop. Each
 * entry needs both colours, since the component reads the two together.
 */
export const variantDictionary = {
  primary: { backgroundColor: Colors.primary1, color: Colors.primaryWhite },
  secondary: { backgroundColor: Colors.secondary3, color: Colors.primary1 },
} as const;

interface IconWithTextButtonProps {
  iconName: IconName;
  label: string;
  /** "primary" when absent. */
  variant?: keyof typeof variantDictionary;
  /**
   * Comes last in the list of styles, so it can override the layout of the tile and the background
   * of the variant.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** "iconWithTextButton" when absent. */
  testId?: string;
}

/** A tile with its icon above the label. */
export function IconWithTextButton({
  iconName,
  label,
  variant = 'primary',
  style,
  onPress,
  testId = iconWithTextButtonTestIds.iconWithTextButton,
}: IconWithTextButtonProps) {
  const { backgroundColor, color } = variantDictionary[variant];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.tile, { backgroundColor }, style]}
      testID={testId}
    >
      <Icon
        name={iconName}
        size={IconSize.large}
        color={color}
        testID={iconWithTextButtonTestIds.iconWithTextIcon}
      />
      <Text
        variant="bodySm"
        color={color}
        textAlign="center"
        testID={iconWithTextButtonTestIds.iconWithTextText}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', gap: Spacing.nano, padding: Padding.nano },
});
