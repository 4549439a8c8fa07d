/*
 * Shows the branch where the car is to be returned, with an icon chosen from its indicator and
 * type, and beneath it a link to call support. Nothing here changes the branch; the link just runs
 * the handler it is given.
 */
import { View } from 'react-native';

import type { Branch } from '@/client-library/records';
import { Icon, Text, TextButton } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { getLocationIcon } from '@/state/formatters/location-icon';
import { styles } from './styles';

interface ModifyReturnLocationInfoProps {
  /**
   * Partial, because the ticket's own return location stands in until the branch details are in
   * the store.
   */
  location: Partial<Branch>;
  onCallSupportClicked: () => void;
}

/**
 * Icons drawn in primary1 instead of black. Typed as unknown so that includes takes any icon name.
 */
const iconsInColor: readonly unknown[] = ['city', 'exotics'];

/** Where the car comes back. Another branch can only be agreed on by phone. */
export function ModifyReturnLocationInfo({ location, onCallSupportClicked }: ModifyReturnLocationInfoProps) {
  // Only the first indicator counts. Without one the code is undefined, which leaves the location
  // type to go by.
  const icon = getLocationIcon({
    indicator: location.indicators?.[0]?.code,
    locationDetailsType: location.location_type,
  });
  return (
    <ReservationSection title={tx('modify_return_location')}>
      <View style={styles.branch}>
        {icon && (
          <Icon
            name={icon}
            size={IconSize.large}
            color={iconsInColor.includes(icon) ? Colors.primary1 : Colors.primaryBlack}
          />
        )}
        <Text variant="headingMd" flexStyle={styles.fill}>
          {location.name}
        </Text>
      </View>
      <CallToReturn onCallClicked={onCallSupportClicked} />
    </ReservationSection>
  );
}

/**
 * Only the link can be pressed, not the icon or the text below it.
 */
const CallToReturn = ({ onCallClicked }: { onCallClicked: () => void }) => (
  <View style={styles.call}>
    <Icon name="phone1" size={IconSize.large} color={Colors.primary1} />
    <View style={styles.fill}>
      <TextButton
        title={tx('call_customer_support')}
        textSize="medium"
        underlined
        style={styles.link}
        onPress={onCallClicked}
      />
      <Text variant="bodySm">{tx('call_to_modify_return_location')}</Text>
    </View>
  </View>
);
