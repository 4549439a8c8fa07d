/*
 * Lists the airlines that match the search and hands the code of the pressed one to the hook,
 * which stores it and goes back.
 */
import { FlatList, TouchableOpacity } from 'react-native';

import { Screen, Text } from '@/design-system';
import { tapsOnList } from '@/platform/taps';
import { FlightDescriptionButtonId, FlightDescriptionTextId, styles } from './styles';
import { useFilterAirlinesScreen } from './useFilterAirlinesScreen';

/** The airlines of the pick-up branch. The header has the field that searches them. */
export function FilterAirlineScreen() {
  // Codes serve as list keys, so they must be unique within a branch. With "handled", a press on a
  // row selects it even while the keyboard is open, instead of only closing the keyboard.
  const { filteredAirlines, onSelectAirline } = useFilterAirlinesScreen();
  return (
    <Screen scrolls={false}>
      <FlatList
        {...tapsOnList}
        data={filteredAirlines}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { code, description } }) => (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={description}
            onPress={() => onSelectAirline(code)}
            style={styles.row}
            testID={FlightDescriptionButtonId}
          >
            <Text testID={FlightDescriptionTextId}>{description}</Text>
          </TouchableOpacity>
        )}
      />
    </Screen>
  );
}
