/*
 * Draws the filters page from what useLocationFiltersScreen gives back, and keeps no state of its
 * own. The trip decides which sections appear, and complete dates and times decide whether Apply
 * and the availability tick can be used. The modals are mounted along with the page and wait there
 * until their id is shown.
 */
import { LDTPickupReturnDate } from '@/components/LDTPickupReturnDate/LDTPickupReturnDate';
import { OneWayCheckbox } from '@/components/OneWay/OneWayCheckbox';
import { Button, Checkbox, Header, Screen } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { LocationFilterOneWayCheckbox, LocationVehicleAvailabiltySectionTestID } from './constants';
import { OneWayFilterModal, RequiredDatesModals } from './FilterModals';
import { LocationFilterByVehicleSection } from './LocationFilterByVehicleSection';
import { LocationTypeSection } from './LocationTypeSection';
import { styles } from './styles';
import { useLocationFiltersScreen } from './useLocationFiltersScreen';

/** Says which branches the map should show. */
export function LocationFiltersScreen() {
  // Ticks stay in this hook until applyFilters puts them into the store. Dates, times and classes
  // change in the store right away, which is why leaving goes through onPressBack: it restores
  // them.
  const filters = useLocationFiltersScreen();
  // isOneWayReturn speaks of the branch being looked for, and isOneWayTrip further down of the
  // whole trip. For the pick-up of a one-way trip the first is false and the second true, so
  // availability is offered but vehicle classes are not.
  const { selected, isOneWayReturn, hasTimes } = filters;
  // Route parameters are text, so the boolean becomes "true" or "false". Both pickers get it and
  // hand it back when they return to the filters.
  const params = { isOneWay: String(isOneWayReturn) };
  // Counts only while there are dates and times. Without them the checkbox shows as disabled, even
  // when the tick is set.
  const availability = selected.vehicleAvailability ? 'checked' : 'unchecked';
  // For a round trip this gives dates, availability, classes and kinds of branches. For the return
  // of a one-way trip, availability and classes give way to the one-way checkbox. While hasTimes
  // is false, a press on Apply goes to onDisabledApply, which asks for the dates and times instead
  // of applying anything.
  return (
    <Screen
      hasFields={false}
      header={
        <Header
          title={tx(isOneWayReturn ? 'return_location_filter_title' : 'filter_view_navigation_title')}
          leftIconProps={{
            name: 'chevronLeft',
            buttonAccessibilityLabel: 'Go Back Button',
            onPress: filters.onPressBack,
          }}
          rightIconLabel={tx('filter_reset_button_title')}
          onPressRightLabel={filters.onPressReset}
        />
      }
      footer={
        <Button
          label={tx('location_filter_apply_filters_button_title_prefix')}
          width="100%"
          disabled={!hasTimes}
          onPress={filters.applyFilters}
          onDisabledPress={filters.onDisabledApply}
        />
      }
      modals={
        <>
          <RequiredDatesModals />
          <OneWayFilterModal
            currentPickupLocationName={filters.currentPickupLocationName}
            onChangePickup={filters.handleNavigateToLDT}
          />
        </>
      }
    >
      <LDTPickupReturnDate
        pickupDateString={filters.pickupDateString}
        pickupTimeString={filters.pickupTimeString}
        returnDateString={filters.returnDateString}
        returnTimeString={filters.returnTimeString}
        calendarPath={{ pathname: RouteConstants.filtersCalendar, params }}
        timePickerPath={{ pathname: RouteConstants.filtersTimePicker, params }}
        setSelectedDateTimeOption={setSelectedDateTimeOption}
      />
      {!isOneWayReturn && (
        <ReservationSection
          title={tx('filter_details_vehicle_availability_section_title')}
          testID={LocationVehicleAvailabiltySectionTestID}
        >
          <Checkbox
            title={tx('location_filter_locations_with_availability_title')}
            status={hasTimes ? availability : 'disabled'}
            onPress={filters.toggleAvailability}
            rightIconName="car5"
            style={styles.row}
          />
        </ReservationSection>
      )}
      {!filters.isOneWayTrip && (
        <LocationFilterByVehicleSection
          totalSelected={filters.totalSelected}
          firstFilterName={filters.firstFilterName}
          onPressFilterVehicle={filters.onPressFilterVehicle}
          onClearVehicleClassFilter={filters.onClearVehicleClassFilter}
        />
      )}
      <LocationTypeSection
        selected={selected}
        toggleCheckbox={filters.toggleCheckbox}
        isTruckMapFilterEnabled={filters.isTruckMapFilterEnabled}
      />
      {filters.showOneWayCheckbox && (
        <ReservationSection title={tx('pickup_location_filter_one_way_rental_section')}>
          <OneWayCheckbox
            isChecked={filters.showLocalOneWayFilter}
            onChange={filters.handleOneWayCheckbox}
            onIconPress={filters.onOneWayInfoIconPress}
            label={tx(
              isOneWayReturn
                ? 'eligible_with_my_pickup_location_checkbox'
                : 'return_different_location_checkbox',
            )}
            testID={LocationFilterOneWayCheckbox}
          />
        </ReservationSection>
      )}
    </Screen>
  );
}
