/*
 * Shows one branch of the booking with its icon, name, address and phone number. The branch comes
 * from the reservation session, and a flag picks between pick-up and return. Presses on the name
 * and on the number go to the parent's handlers.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Sizes } from '@/design-system/theme';
import { getLocationFullAddress } from '@/state/formatters/addresses';
import { getLocationIcon } from '@/state/formatters/location-icon';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { styles } from './styles';

export const ConfirmationLocationTestIds = {
  pressable: 'pressable',
  icon: 'confirmationLocationIcon',
  phone: 'confirmationLocationPhone',
} as const;

interface ConfirmationLocationProps {
  title: string;
  /** Shows the branch where the car is returned. */
  isOneWayReturn?: boolean;
  /**
   * Receives no branch, so the parent has to pass a handler that belongs to the same branch as
   * isOneWayReturn. The same goes for handleCallLocation.
   */
  handlePressLocation: () => void;
  handleCallLocation: () => void;
  /**
   * Falls back to a shared ID, so two branches on one page need their own to be told apart in
   * tests.
   */
  testID?: string;
}

/** A branch of the booking: how to find it, and how to reach it. */
export function ConfirmationLocation({
  title,
  isOneWayReturn = false,
  handlePressLocation,
  handleCallLocation,
  testID = ConfirmationLocationTestIds.pressable,
}: ConfirmationLocationProps) {
  const { locationDetails, returnLocationDetails } = useAppSelector(selectReservationSession);
  // There is no fallback from one branch to the other: without return details, a one-way return
  // shows no name and no phone.
  const branch = isOneWayReturn ? returnLocationDetails : locationDetails;
  // Only the first number counts. A missing branch or an empty list gives undefined, and the phone
  // row is then left out.
  const phone = branch?.phones?.[0]?.formatted_phone_number;
  // Goes by the branch's first indicator and its type. If no icon comes back, the name stands
  // alone in the row.
  const icon = getLocationIcon({
    indicator: branch?.indicators?.[0]?.code,
    locationDetailsType: branch?.location_type,
    byPassTruckIndicator: true,
  });
  return (
    <View style={styles.block}>
      <Text variant="allCaps">{title}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={branch?.name}
        onPress={handlePressLocation}
        style={[styles.row, ownStyles.touchable]}
        testID={testID}
      >
        {icon && (
          <Icon
            name={icon}
            size={IconSize.large}
            color={Colors.primary1}
            testID={ConfirmationLocationTestIds.icon}
          />
        )}
        <Text variant="headingLg" color={Colors.primary1} flexStyle={styles.besideIcon}>
          {branch?.name}
        </Text>
      </TouchableOpacity>
      <Text>{getLocationFullAddress(branch?.address)}</Text>
      {Boolean(phone) && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={phone}
          onPress={handleCallLocation}
          style={[styles.row, ownStyles.touchable]}
          testID={ConfirmationLocationTestIds.phone}
        >
          <Text variant="bodyLink" color={Colors.primary1}>
            {phone}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * Gives both touchables a full-height target, even for a single line of text. It is kept out of
 * the shared row style because ConfirmationCarClass uses that for a row nobody presses.
 */
const ownStyles = StyleSheet.create({ touchable: { minHeight: Sizes.xxLarge } });
