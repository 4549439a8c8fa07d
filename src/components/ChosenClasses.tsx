/*
 * Draws a box with two buttons: the text calls `onPress`, and the icon beside it calls `onClear`.
 * It keeps no state, so the choice and what clearing does to it belong to the caller. The same
 * words serve as the text and, after the word for clearing, as the spoken label of the icon.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { IconButton, Text } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';

export const LDTVehicleFilterTestIds = {
  /** The text, which leads to the filter. */
  ldtVehicleClearButtonTestId: 'ldtVehicleClearButtonTestId',
  ldVehicleClearIconButtonTestId: 'ldVehicleClearIconButtonTestId',
} as const;

interface ChosenClassesProps {
  /** Name of the class, when only one is chosen. */
  firstFilterName?: string;
  totalSelected: number;
  /** Leads to where they are chosen. */
  onPress: () => void;
  onClear: () => void;
}

/** The vehicle classes that a filter leaves. */
export function ChosenClasses({ firstFilterName, totalSelected, onPress, onClear }: ChosenClassesProps) {
  const count = { vehicles: String(totalSelected) };
  // A given name wins over the count, so the caller has to leave it out when several are chosen:
  // with a name and a `totalSelected` of 3, only the name would show. `??` passes over null and
  // undefined alone, so an empty name would be shown as it is.
  const chosen = firstFilterName ?? tx('number_vehicle_classes_filter', null, count, true);
  return (
    <View style={styles.box}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={styles.chosen}
        testID={LDTVehicleFilterTestIds.ldtVehicleClearButtonTestId}
      >
        <Text>{chosen}</Text>
      </Pressable>
      <IconButton
        name="close"
        size={IconSize.small}
        color={Colors.primary1}
        buttonAccessibilityLabel={`${tx('standard_button_clear')} ${chosen}`}
        viewStyle={styles.clear}
        onPress={onClear}
        testID={LDTVehicleFilterTestIds.ldVehicleClearIconButtonTestId}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderWidth: Strokes.hairline, borderColor: Colors.secondary6 },
  chosen: {
    flex: 1,
    justifyContent: 'center',
    minHeight: Sizes.xxLarge,
    paddingHorizontal: Padding.xxxSmall,
    paddingVertical: Padding.nano,
  },
  clear: { justifyContent: 'center', paddingHorizontal: Padding.xxSmall },
});
