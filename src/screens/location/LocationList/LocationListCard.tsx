/*
 * Draws one branch as a row with its texts at the left and a square button at the right, plus
 * optional slots below them. onPress belongs to the button alone; the texts react when onTextPress
 * is given, and take the button role and the hint with it. The look of the button comes from one
 * table, whose color goes to the icon and whose other entries style the box. The column around the
 * button is sized from BUTTON_MIDDLE, so importers of that number can line up with the button.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  TouchableOpacity,
  View,
  type GestureResponderEvent,
  type LayoutChangeEvent,
} from 'react-native';

import { Text } from '@/design-system/components/text';
import { Icon } from '@/design-system/icons';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';

interface LocationListCardProps {
  name: string;
  address: string;
  /** The square button at the right. */
  onPress: (event: GestureResponderEvent) => void;
  /** Makes a button of name and address, which tells more. */
  onTextPress?: () => void;
  /** Filled when absent. */
  buttonLook?: keyof typeof looks;
  /**
   * Stops the square button alone; name and address still react when onTextPress is given.
   */
  disabled?: boolean;
  /**
   * Stands outside the pressable of name and address, so a press here does not count as
   * onTextPress.
   */
  belowAddress?: ReactNode;
  /**
   * Gets a row of its own across the card, set to the right.
   */
  belowButton?: ReactNode;
  /** Notices across the card. */
  children?: ReactNode;
  /**
   * Reports the whole card, with the slots and notices that it shows at the time.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Middle of the button, seen from the right edge of the card. */
export const BUTTON_MIDDLE = 44;

export function LocationListCard({
  name,
  address,
  onPress,
  onTextPress,
  buttonLook = 'filled',
  disabled = false,
  belowAddress,
  belowButton,
  children,
  onLayout,
}: LocationListCardProps) {
  // Icon takes its color as a prop, while the rest is a plain view style: for 'outlined' the
  // background and the border.
  const { color, ...box } = looks[buttonLook];
  return (
    <View style={styles.card} onLayout={onLayout}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Pressable
            accessibilityRole={onTextPress && 'button'}
            accessibilityLabel={`${name}, ${address}`}
            accessibilityHint={onTextPress && tx('location_details_title')}
            onPress={onTextPress}
            style={styles.branch}
          >
            <Text variant="bodyLg" color={Colors.primary1}>
              {name}
            </Text>
            <Text variant="bodySm">{address}</Text>
          </Pressable>
          {belowAddress}
        </View>
        <View style={styles.side}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${tx('location_details_select_location_title')}, ${name}`}
            accessibilityState={{ disabled }}
            disabled={disabled}
            onPress={onPress}
            style={[styles.button, box]}
          >
            <Icon name="chevronRight" size={IconSize.large} color={color} />
          </TouchableOpacity>
        </View>
      </View>
      {belowButton && <View style={styles.belowRow}>{belowButton}</View>}
      {children}
    </View>
  );
}

/**
 * The keys are the values that buttonLook accepts, so an entry added here is a new look at once.
 * It needs a color, which is taken out for the icon.
 */
const looks = {
  filled: { color: Colors.primaryWhite, backgroundColor: Colors.primary1 },
  outlined: {
    color: Colors.primary1,
    backgroundColor: Colors.primaryWhite,
    borderWidth: Strokes.thin,
    borderColor: Colors.primary1,
  },
  dark: { color: Colors.secondary5, backgroundColor: Colors.secondary8 },
} as const;

/**
 * The side column is 2 * 44 = 88 wide and centres the button, which puts its middle 44 from the
 * right edge. A padding at the right of the row would break that.
 */
const styles = StyleSheet.create({
  card: {
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
    backgroundColor: Colors.primaryWhite,
  },
  row: { flexDirection: 'row', gap: Spacing.nano, paddingLeft: Padding.xxSmall },
  texts: { flex: 1, justifyContent: 'center' },
  branch: { flexGrow: 1, justifyContent: 'center', gap: Spacing.quark, paddingVertical: Padding.xxSmall },
  side: { width: 2 * BUTTON_MIDDLE, alignItems: 'center', paddingVertical: Padding.xxSmall },
  /** The column of the button is too narrow for words. */
  belowRow: { alignItems: 'flex-end', paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxSmall },
  button: {
    width: Sizes.xxLarge,
    height: Sizes.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
