import { View } from 'react-native';

import { Dropdown } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { hidden, LDTAgeDropdownTestId } from './styles';
import { useLDTScreenAgeDropdown } from './useLDTScreenAgeDropdown';

interface LDTAgeDropdownProps {
  /** Its rules say which ages there are to choose from. */
  countryCode: string;
  /** The branch of the pick-up. */
  locationId: string;
}

/** The age of a guest, which is part of the price. */
export function LDTAgeDropdown({ countryCode, locationId }: LDTAgeDropdownProps) {
  const { isAgeDropDownReady, open, toggle, items, index, label, handleSetValue } = useLDTScreenAgeDropdown(
    countryCode,
    locationId,
  );
  const title = tx('reservation_age_field_title');
  return (
    <>
      {/* Its place is kept while the ages load, so that nothing below it jumps. */}
      <View {...(!isAgeDropDownReady && hidden)}>
        <ReservationSection title={title}>
          <Dropdown
            open={open}
            setOpen={toggle}
            label={label}
            accessibilityLabel={title}
            testID={LDTAgeDropdownTestId.ageDropdownTestId}
          />
        </ReservationSection>
      </View>
      <Dropdown.WheelPickerModal
        isVisible={open}
        title={title}
        wheelProps={{ selectedIndex: index, options: items, onValueChange: handleSetValue }}
        onDonePress={toggle}
      />
    </>
  );
}
