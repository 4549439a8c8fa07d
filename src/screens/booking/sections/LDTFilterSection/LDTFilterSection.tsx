import { View } from 'react-native';

import { ChosenClasses } from '@/components/ChosenClasses';
import { LDTButton } from '@/components/LDTButton/LDTButton';
import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { FilterCount } from '@/state/constants/booking';
import { LDTFilterSectionTestIds, styles } from './styles';
import { clearFilter, explainFilter, openFilter } from './vehicle-class-filter';

interface LDTFilterSectionProps {
  /** Name of the class, when only one is chosen. */
  firstFilterName?: string;
  /** How many classes are chosen. */
  totalSelected: number;
  /** Nobody can choose classes for a one-way trip. */
  isVehicleClassDisabled: boolean;
}

/** The vehicle classes that the renter would like, and the way to their page. */
export function LDTFilterSection({
  firstFilterName,
  totalSelected,
  isVehicleClassDisabled,
}: LDTFilterSectionProps) {
  if (totalSelected === FilterCount.ZERO_FILTER_COUNT) {
    const color = isVehicleClassDisabled ? Colors.secondary6 : Colors.primary1;
    return (
      <LDTButton
        title={tx('vehicle_class_ldt')}
        disabled={isVehicleClassDisabled}
        onPress={openFilter}
        borderBottom
        style={styles.button}
        labelColor={color}
        leftIconProps={{ name: 'car', color }}
        rightIconProps={{
          name: 'info',
          color,
          onPress: explainFilter,
          testID: LDTFilterSectionTestIds.vehClassCtaInfoIconId,
        }}
        rightIconAccessibilityLabel="Press for more information"
        testID={LDTFilterSectionTestIds.vehClassCtaNavIconId}
      />
    );
  }
  return (
    <View style={styles.block}>
      <Text variant="bodySmBold">{tx('vehicle_class_filter_ldt')}</Text>
      <ChosenClasses
        firstFilterName={firstFilterName}
        totalSelected={totalSelected}
        onPress={openFilter}
        onClear={clearFilter}
      />
    </View>
  );
}
