/*
 * Draws the page on which vehicle classes are ticked, leaving state and actions to its hook. The
 * list is split into one section per category, while all sections share one list of ticked names
 * and one toggle. The same page serves the booking and the map; only the map's variant brings its
 * own header, with a button that goes back without applying.
 */
import { Button, Header, Screen, Text } from '@/design-system';
import { tx } from '@/localization';
import { navigateBack } from '@/navigation';
import { ApplyFilterButtonTestID, SelectVehicleTextTestID, styles, VehicleClassFilterTestID } from './styles';
import { useVehicleClassFilter } from './useVehicleClassFilter';
import { VehicleSection } from './VehicleSection';

export function VehicleClassFilter() {
  // The ticked names also decide whether Apply is enabled: with none ticked it is disabled, so an
  // empty choice can't be applied from here.
  const { fromLocationFilters, vehiclesListResponse, selectedPreviewOptions, onToggle, onApplyFilter } =
    useVehicleClassFilter();
  return (
    <Screen
      hasFields={false}
      header={
        // The booking has a header over all its screens.
        fromLocationFilters && (
          <Header
            title={tx('vehicle_class_modal_title')}
            rightIconProps={{
              name: 'x2',
              buttonAccessibilityLabel: tx('one_way_modal_close_cta'),
              onPress: navigateBack,
            }}
          />
        )
      }
      footer={
        <Button
          label={tx('filter_details_apply_filter_button')}
          width="100%"
          disabled={selectedPreviewOptions.length === 0}
          onPress={onApplyFilter}
          testID={ApplyFilterButtonTestID}
        />
      }
      testID={VehicleClassFilterTestID}
    >
      <Text flexStyle={styles.instructions} testID={SelectVehicleTextTestID}>
        {tx('vehicle_class_info')}
      </Text>
      {vehiclesListResponse.map(({ categoryCode, categoryName, subcategories }) => (
        <VehicleSection
          key={categoryCode}
          title={categoryName}
          options={subcategories}
          selectedOptions={selectedPreviewOptions}
          onToggle={onToggle}
        />
      ))}
    </Screen>
  );
}
