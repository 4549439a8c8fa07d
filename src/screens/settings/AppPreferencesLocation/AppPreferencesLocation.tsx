/*
 * Draws a titled section with one pressable row: a label, the name of the country and a chevron.
 * The name and the press handler both come from `useAppPreferencesLocation`, so the component
 * keeps no state and knows no route. A new country shows up here when the hook's selectors return
 * it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';
import { useAppPreferencesLocation } from './useAppPreferencesLocation';

export const AppPreferenceLocationTestID = 'AppPreferenceLocationTestID';

/** Where the user lives, and the way to another country. */
export function AppPreferencesLocation() {
  // The name is an empty string when no country is found for the region. The row can still be
  // pressed then.
  const { countryOfResidence, handleLocationPresed } = useAppPreferencesLocation();
  return (
    <SectionContainer
      title={tx('apppref_android_location')}
      titleTextProps={{ variant: 'allCaps' }}
      testId={AppPreferenceLocationTestID}
    >
      <TouchableOpacity accessibilityRole="button" onPress={handleLocationPresed} style={styles.row}>
        <View style={styles.country}>
          <Text variant="allCapsSmall">{tx('settings_item_text_country_of_residence')}</Text>
          <Text variant="bodyLg">{countryOfResidence}</Text>
        </View>
        <Icon name="chevronRight" size={IconSize.large} color={Colors.primary1} />
      </TouchableOpacity>
    </SectionContainer>
  );
}

/**
 * `country` takes the free width, which keeps the chevron at the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
  country: { flex: 1, gap: Spacing.quark },
});
