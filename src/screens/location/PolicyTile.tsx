/*
 * Draws a pressable row with a title and a hairline below it, and leaves the destination to
 * `onPress`. The title doubles as the accessibility label.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Text, type TextProps } from '@/design-system';
import { Colors, Padding, Strokes } from '@/design-system/theme';

interface PolicyTileProps {
  title: string;
  onPress: () => void;
  /** "bodySmBold" when absent. */
  variant?: TextProps['variant'];
  testID?: string;
}

/** A row that leads to a policy. */
export function PolicyTile({ title, onPress, variant = 'bodySmBold', testID }: PolicyTileProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.row}
      testID={testID}
    >
      <Text variant={variant} color={Colors.primary1}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * A minimum instead of a fixed height lets the row grow when a title wraps or letters are large.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
    backgroundColor: Colors.primaryWhite,
  },
});
