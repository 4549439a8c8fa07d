/*
 * Lays out the filter page: the sort orders as radio buttons, then a group of checkboxes for each
 * kind of filter, and a button below that applies them. All state and actions come from
 * useVehicleFilters; this code only pairs each list of options with its title, its ticked values
 * and its setter. The button shows how many vehicles the ticked filters leave, so its label
 * changes with each tick.
 */
import { Button, Screen, Text } from '@/design-system';
import { RadioGroup } from '@/design-system/forms';
import { View } from 'react-native';
import { tx } from '@/localization';
import { styles } from './styles';
import { useVehicleFilters } from './useVehicleFilters';
import { VehicleFilterSubSections } from './VehicleFilterSubSections';

/** In which order the classes stand in the list, and which of them. */
export function VehicleFilters() {
  const filters = useVehicleFilters();
  // At zero the button is disabled, so a choice that leaves no vehicle cannot be applied with it.
  const { numberOfVehicles } = filters;
  // Only the second half of the button's label. The prefix is looked up on its own and put before
  // it with a space.
  const vehicles = tx(
    'class_select_filter_apply_filters_button_title_suffix',
    null,
    { vehicles: String(numberOfVehicles) },
    true,
  );
  // Each entry has exactly the props of VehicleFilterSubSections and is spread into it. The title
  // is also the React key, so two sections must not have the same title. The order here is the
  // order on the page.
  const sections = [
    {
      titleText: tx('class_select_filter_transmission'),
      filterOptions: filters.transmission,
      currentSelections: filters.selectedTransmission,
      updateFilter: filters.setTransmission,
    },
    {
      titleText: tx('car_select_filter_vehicle_type'),
      filterOptions: filters.classes,
      currentSelections: filters.selectedCarClasses,
      updateFilter: filters.setVehicleTypes,
    },
    {
      titleText: tx('car_select_filter_mileage'),
      filterOptions: filters.mileage,
      currentSelections: filters.selectedMileage,
      updateFilter: filters.setMileageTypes,
    },
    {
      titleText: tx('car_select_filter_fuel_type'),
      filterOptions: filters.fuel,
      currentSelections: filters.selectedFuel,
      updateFilter: filters.setFuelTypes,
    },
    {
      titleText: tx('car_select_filter_number_of_passengers'),
      filterOptions: filters.passengers,
      currentSelections: filters.selectedPassengers,
      updateFilter: filters.setPassengers,
    },
    {
      titleText: tx('car_select_filter_drive_type'),
      filterOptions: filters.drive,
      currentSelections: filters.selectedDrive,
      updateFilter: filters.setDriveTypes,
    },
  ];
  // A section without options is left out altogether, so the user does not open an empty group.
  return (
    <Screen
      hasFields={false}
      footer={
        <Button
          label={`${tx('class_select_filter_apply_filters_button_title_prefix')} ${vehicles}`}
          width="100%"
          disabled={numberOfVehicles <= 0}
          onPress={filters.goBackToVehicleSelect}
        />
      }
    >
      <Band title={tx('car_select_filter_sort_header')} />
      <View style={styles.orders}>
        <RadioGroup buttons={filters.radioButtons} />
      </View>
      <Band title={tx('car_select_filter_sub_header')} />
      {sections
        .filter(({ filterOptions }) => filterOptions.length > 0)
        .map(section => (
          <VehicleFilterSubSections key={section.titleText} {...section} />
        ))}
    </Screen>
  );
}

/**
 * The heading over a part of the page. The header role lets a screen reader move from one part to
 * the next.
 */
const Band = ({ title }: { title: string }) => (
  <View style={styles.band}>
    <Text variant="allCaps" accessibilityRole="header">
      {title.toUpperCase()}
    </Text>
  </View>
);
