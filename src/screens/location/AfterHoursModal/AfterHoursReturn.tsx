import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';

interface AfterHoursReturnProps {
  /** Explains such returns. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Says that a branch takes cars back while it is closed. */
export function AfterHoursReturn({ onPress, style, testID }: AfterHoursReturnProps) {
  const link = (
    <Text key="link" variant="bodySmLink" color={Colors.primary1} textDecorationLine="underline">
      {tx('locations_map_after_hours_about_button')}
    </Text>
  );
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.line, style]}
      testID={testID}
    >
      <Icon name="afterHours" size={IconSize.small} />
      <Text variant="bodySm" flexStyle={styles.text}>
        {txWithComponents('locations_map_after_hours_return_label', null, { about: link })}
      </Text>
    </Pressable>
  );
}

/** Makes the line a target of 48. Right above it stands another one. */
const hitSlop = { bottom: 15 };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
  text: { flex: 1 },
});
