/*
 * Draws a row of a box, its label and a help icon. It holds no state: a press hands the opposite
 * of isChecked to onChange, and the box changes only when the owner passes the new value back.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

export const oneWayCheckTestIds = {
  helpIcon: 'helpIcon',
} as const;

interface OneWayCheckboxProps {
  isChecked: boolean;
  /** Takes the new state. */
  onChange: (isChecked: boolean) => void;
  /** Explains one-way trips. */
  onIconPress: () => void;
  /** "Return to a different location" when absent. */
  label?: string;
  /**
   * Of the whole row; the box and the help icon have their own.
   */
  testID?: string;
}

export function OneWayCheckbox({
  isChecked,
  onChange,
  onIconPress,
  label = tx('return_different_location_checkbox'),
  testID,
}: OneWayCheckboxProps) {
  // Both the icon's name and the box's test id, so the id a test finds also tells the state.
  const box = isChecked ? 'checkboxChecked' : 'checkboxUnchecked';
  // The box already carries the label for screen readers. Without importantForAccessibility="no"
  // on the text, Android would read it a second time.
  return (
    <View style={styles.row} testID={testID}>
      <IconButton
        name={box}
        size={IconSize.large}
        buttonAccessibilityRole="checkbox"
        buttonAccessibilityLabel={label}
        buttonAccessibilityState={{ checked: isChecked }}
        viewStyle={styles.icon}
        testID={box}
        onPress={() => onChange(!isChecked)}
      />
      <Text importantForAccessibility="no" variant="bodyLg" flexStyle={styles.label}>
        {label}
      </Text>
      <IconButton
        name="help"
        size={IconSize.large}
        color={Colors.primary1}
        buttonAccessibilityLabel={tx('one_way_modal_title')}
        viewStyle={styles.icon}
        testID={oneWayCheckTestIds.helpIcon}
        onPress={onIconPress}
      />
    </View>
  );
}

/**
 * The label takes the width that is left, which keeps the help icon at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Padding.quark },
  label: { flex: 1, paddingVertical: Spacing.nano },
  icon: { padding: Padding.xxxSmall },
});
