/*
 * Draws the section for vehicle classes on the filters page. With no class chosen it is one wide
 * button, otherwise it shows the chosen classes with a way to clear them. It keeps no state: the
 * count, the name and both handlers come from the page.
 */
import { View } from 'react-native';

import { ChosenClasses } from '@/components/ChosenClasses';
import { Button } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { FilterCount } from '@/state/constants/booking';
import { FilterVehicleByClassSectionTestID } from './constants';
import { styles } from './styles';

interface LocationFilterByVehicleSectionProps {
  /** How many classes are chosen. */
  totalSelected: number;
  /** Name of the class, when only one is chosen. */
  firstFilterName?: string;
  /**
   * Runs from the button and from the chosen classes alike, so it must work with none chosen as
   * well as with some.
   */
  onPressFilterVehicle: () => void;
  /**
   * Can be reached only while at least one class is chosen, as the plain button offers no
   * clearing.
   */
  onClearVehicleClassFilter: () => void;
}

/** The vehicle classes that a branch should have, and the way to their page. */
export const LocationFilterByVehicleSection = ({
  totalSelected,
  firstFilterName,
  onPressFilterVehicle,
  onClearVehicleClassFilter,
}: LocationFilterByVehicleSectionProps) => (
  <ReservationSection
    title={tx('reservation_confirmation_car_class_section_title')}
    testID={FilterVehicleByClassSectionTestID}
  >
    <View style={styles.classes}>
      {totalSelected === FilterCount.ZERO_FILTER_COUNT ? (
        <Button
          variant="secondary"
          label={tx('vehicle_class_filter_any')}
          width="100%"
          onPress={onPressFilterVehicle}
        />
      ) : (
        <ChosenClasses
          firstFilterName={firstFilterName}
          totalSelected={totalSelected}
          onPress={onPressFilterVehicle}
          onClear={onClearVehicleClassFilter}
        />
      )}
    </View>
  </ReservationSection>
);
