/*
 * Draws one settings row: an optional icon button, a title that takes the free width, and a
 * switch. The row keeps no state: the switch shows `toggleStatus`, and a press goes to `onToggle`.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton, Text, Toggle, type IconButtonProps } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

interface AppPreferenceNotificationItemProps {
  title: string;
  toggleStatus: boolean;
  /**
   * Takes no argument, so the caller works out the next state from its own.
   */
  onToggle: () => void;
  /** A button before the title; medium and green unless it says otherwise. */
  leftIconProps?: IconButtonProps;
  /**
   * Left out, the line shows; the notification section drops it where an arrow closes the row
   * instead.
   */
  showBottomBorder?: boolean;
}

/** A choice and its switch. */
export const AppPreferenceNotificationItem = ({
  title,
  toggleStatus,
  onToggle,
  leftIconProps,
  showBottomBorder = true,
}: AppPreferenceNotificationItemProps) => (
  <View style={[styles.row, showBottomBorder && styles.border]}>
    {leftIconProps && <IconButton size={IconSize.medium} color={Colors.primary1} {...leftIconProps} />}
    <Text variant="bodyLg" flexStyle={styles.title}>
      {title}
    </Text>
    <Toggle accessibilityLabel={title} value={toggleStatus} onValueChange={onToggle} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    minHeight: Sizes.xxLarge,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
  },
  border: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  title: { flex: 1 },
});
