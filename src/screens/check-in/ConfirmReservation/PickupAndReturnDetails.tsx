/*
 * Lists the pickup, then an arrow, then the return. With a pickup or delivery service it shows the
 * servicing branch and the address from the ticket; otherwise it shows the pickup branch and lets
 * the renter move the arrival time. The blocks share one layout component, which `placeOf` fills
 * from a branch.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Branch, CheckInTicket, ClockText } from '@/client-library/records';
import { Icon, Separator, Text, TextButton } from '@/design-system';
import { Colors, IconSize, Spacing, Strokes } from '@/design-system/theme';
import { reservationMethodOfPickup } from '@/foundation/constants/app';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { ArrivalTimeSelector } from './ArrivalTime/ArrivalTimeSelector';
import { writeDateAndTime } from './ticket-times';

/**
 * Either branch may be absent. The block for it still shows its title and time, while the
 * servicing branch is left out together with the line below it.
 */
interface PickupAndReturnDetailsProps {
  pickupLocation?: Branch;
  returnLocation?: Branch;
  /** Of the ticket, as the clocks at the branches show them. */
  pickupTime: ClockText;
  returnTime: ClockText;
  /** How the car and the renter meet. Absent when the renter comes to the branch. */
  methodOfPickup?: CheckInTicket['method_of_pickup'];
  /** Sends a new time of arrival. False when that failed. */
  onTimeSelected: (time: ClockText) => Promise<boolean>;
}

/** Where and when the rental begins and ends. */
export function PickupAndReturnDetails({
  pickupLocation,
  returnLocation,
  pickupTime,
  returnTime,
  methodOfPickup,
  onTimeSelected,
}: PickupAndReturnDetailsProps) {
  // Undefined when there is no method, and also when its type isn't in the table. Both cases fall
  // through to the branch layout, the only one with the arrival time selector.
  const serviceTitle = methodOfPickup && serviceTitles[methodOfPickup.type];
  // The empty object lets a method without an address through. City and postal code are joined
  // from whichever exist: a city alone gives just its name with no stray space, and neither gives
  // an empty text, which the block leaves out.
  const { street_addresses, city, postal } = methodOfPickup?.address ?? {};
  return (
    <View style={styles.blocks}>
      {serviceTitle ? (
        <>
          {pickupLocation && (
            <>
              <ServicingBranchDetails location={pickupLocation} />
              <Separator style={styles.line} />
            </>
          )}
          <PickupReturnDetails
            title={tx(serviceTitle)}
            locationName={tx('check_in_pickup_delivery_custom_location')}
            streetAddress={street_addresses?.[0]}
            cityAddress={[city, postal].filter(Boolean).join(' ')}
            date={writeDateAndTime(pickupTime)}
            testId="pickupDetails"
          />
        </>
      ) : (
        <>
          <PickupReturnDetails
            title={tx('standard_pickup_title')}
            {...placeOf(pickupLocation)}
            date={writeDateAndTime(pickupTime)}
            testId="pickupDetails"
          />
          <ArrivalTimeSelector
            pickupTime={pickupTime}
            onTimeSelected={onTimeSelected}
            testId="arrivalTimeSelector"
          />
        </>
      )}
      <View style={styles.towardsReturn}>
        <Separator style={[styles.line, styles.half]} />
        <Icon name="arrowDown" size={IconSize.medium} color={Colors.primary1} />
        <Separator style={[styles.line, styles.half]} />
      </View>
      <PickupReturnDetails
        title={tx('standard_return_title')}
        {...placeOf(returnLocation)}
        date={writeDateAndTime(returnTime)}
        testId="returnDetails"
      />
    </View>
  );
}

/**
 * `as const` keeps the values as exact keys, so that `tx` gets a known text key rather than any
 * string. A new kind of service needs an entry here, or it is shown as an ordinary visit to the
 * branch.
 */
const serviceTitles = {
  [reservationMethodOfPickup.PICKUP]: 'check_in_pickup_requested_title',
  [reservationMethodOfPickup.DELIVER]: 'check_in_delivery_title',
} as const;

/**
 * Meant to be spread into `PickupReturnDetails`, so its keys must match that component's props.
 * Without a branch all three are undefined. Of several street lines, the first is used.
 */
const placeOf = (branch: Branch | undefined) => ({
  locationName: branch?.name,
  streetAddress: branch?.address?.street_addresses?.[0],
  cityAddress: branch?.additional_data?.formatted_city_state_zip,
});

/**
 * Street, city and date are each left out when empty, so no gap is left in the column for them.
 */
interface PickupReturnDetailsProps {
  title: string;
  locationName?: string;
  streetAddress?: string;
  cityAddress?: string;
  /**
   * Already written for reading. The servicing branch passes none, as the renter has no
   * appointment there.
   */
  date?: string;
  testId?: string;
  /**
   * Comes below the date. The servicing branch puts its phone number here.
   */
  children?: ReactNode;
}

/** A place, and when the renter is there. */
const PickupReturnDetails = ({
  title,
  locationName,
  streetAddress,
  cityAddress,
  date,
  testId,
  children,
}: PickupReturnDetailsProps) => (
  <View style={styles.block} testID={testId}>
    <Text variant="bodyLgBold" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="bodyBold">{locationName}</Text>
    {Boolean(streetAddress) && <Text>{streetAddress}</Text>}
    {Boolean(cityAddress) && <Text>{cityAddress}</Text>}
    {Boolean(date) && <Text variant="bodySmBold">{date}</Text>}
    {children}
  </View>
);

/** The branch that brings the car, or fetches the renter. */
function ServicingBranchDetails({ location }: { location: Branch }) {
  // Takes the first number listed. Without one the button is left out. `dialNumber` is called
  // while rendering, and what it returns becomes the press handler.
  const phoneNumber = location.phones?.[0]?.formatted_phone_number;
  return (
    <PickupReturnDetails title={tx('check_in_servicing_branch_title')} {...placeOf(location)}>
      {!!phoneNumber && (
        <TextButton
          title={phoneNumber}
          textSize="medium"
          underlined
          onPress={dialNumber(phoneNumber)}
          style={styles.phone}
        />
      )}
    </PickupReturnDetails>
  );
}

/**
 * The two `half` lines share the width left beside the arrow equally, which keeps the arrow in the
 * middle. They need `line` as well, since `half` alone gives no height or colour.
 */
const styles = StyleSheet.create({
  blocks: { gap: Spacing.xxSmall },
  block: { gap: Spacing.quark },
  line: { height: Strokes.hairline, backgroundColor: Colors.loyaltySilver },
  towardsReturn: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  half: { flex: 1 },
  phone: { alignSelf: 'flex-start' },
});
