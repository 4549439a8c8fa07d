/*
 * Shows the active filters above the list, with a button that clears them, and draws nothing when
 * there are none. The labels come from the store, so clearing the filters there updates the banner
 * too. Only the first few are named; the rest are counted in a link to the filter page.
 */
import { StyleSheet, View } from 'react-native';

import { Button, Icon, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { splitPlaceholderTextInMiddle } from '@/foundation/texts';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { resetVehicleFilters } from '@/services/booking/resets';
import { selectVehicleFiltersLabel } from '@/state/selectors/vehicle-filters';
import { useAppSelector } from '@/state/use-app-selector';

export const FilterBannerTestId = { clearButton: 'filterBannerClearButton' } as const;

/**
 * Labels beyond this number are only counted. Seven filters give five names and a remainder of 2;
 * three give three names and 0, as Math.max stops the difference from going negative.
 */
const MOST_LABELS = 5;

function useFilterBanner() {
  const labels = useAppSelector(selectVehicleFiltersLabel);
  return {
    filtersLabel: labels.slice(0, MOST_LABELS).join(','),
    remainingLabelLength: Math.max(0, labels.length - MOST_LABELS),
    // Used by the count link alone, so the full selection can be seen when some labels are left
    // out.
    navigateToVehicleFilterScreen: () => navigateTo({ pathname: RouteConstants.vehicleFilters }),
  };
}

/** Says what the list is filtered by. */
export function FilterBanner() {
  // For a translation like "and #{total} more", the parts before and after the number are kept
  // apart, because only the number and what follows it belong to the link. With seven filters the
  // link starts with 2.
  const { filtersLabel, remainingLabelLength, navigateToVehicleFilterScreen } = useFilterBanner();
  // The placeholder stays, so that the text can be cut there.
  const [beforeCount = '', afterCount = ''] = splitPlaceholderTextInMiddle(
    tx('car_select_applied_filter_total', null, { total: '#{total}' }),
    'total',
  );
  // No labels join to an empty text, which is falsy. The return stands after the hook call, as
  // hooks have to run in the same order on each render.
  if (!filtersLabel) return null;
  return (
    <View style={styles.row}>
      <Icon name="filter3" size={IconSize.large} color={Colors.primary1} />
      <Text variant="bodySm" flexStyle={styles.labels}>
        <Text variant="bodySmBold">{tx('filter_details_title')}: </Text>
        {filtersLabel}
        {remainingLabelLength > 0 && ` ${beforeCount}`}
        {remainingLabelLength > 0 && (
          <TextLink
            variant="bodySmLink"
            text={`${remainingLabelLength}${afterCount}`}
            onClick={navigateToVehicleFilterScreen}
          />
        )}
      </Text>
      <Button
        variant="secondary"
        size="medium"
        containerStyle={styles.clear}
        label={tx('standard_button_clear')}
        onPress={resetVehicleFilters}
        testID={FilterBannerTestId.clearButton}
      />
    </View>
  );
}

/**
 * The labels take the width that the icon and the clear button leave, so a long list wraps between
 * them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano, padding: Padding.xxSmall },
  labels: { flex: 1 },
  clear: { width: 'auto' },
});
