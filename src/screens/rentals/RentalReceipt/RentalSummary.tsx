/*
 * Shows both ends of the rental side by side in meaning, pick-up and return, and the final total
 * below them. The places and times come from useRentalSummarySection, which reads the trip, so
 * they do not wait for the invoice; the total does, and is passed in by the parent. TripEnd lays
 * out one end and is used for both.
 */
import { StyleSheet, View } from 'react-native';

import { Text, TextButton } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors, IconSize, Spacing, Strokes } from '@/design-system/theme';
import { formatTimeString } from '@/foundation/dates';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { styles as shared } from './styles';
import { useRentalSummarySection } from './useRentalSummarySection';

interface RentalSummaryProps {
  /** The final total. */
  formattedAmount: string;
}

export function RentalSummary({ formattedAmount }: RentalSummaryProps) {
  // The two phone buttons differ: the pick-up handler records the tap before it dials, the return
  // handler only dials. dialNumber(number) does not dial during render; it returns the function
  // that does so on press.
  const trip = useRentalSummarySection();
  return (
    <ReservationSection title={tx('trip_summary_title')}>
      <View style={[shared.block, styles.ends]}>
        <TripEnd
          title={tx('trip_summary_pick_up')}
          date={trip.pickupDate}
          time={trip.pickupTime}
          location={trip.pickUpLocation}
          streets={trip.pickUpStreetName}
          address={trip.pickupAddress}
          phoneNumber={trip.pickUpPhoneNumber}
          onPressPhone={trip.handleDialNumber}
        />
        <TripEnd
          title={tx('trip_summary_return')}
          date={trip.returnDate}
          time={trip.returnTime}
          location={trip.returnLocation}
          streets={trip.returnStreetName}
          address={trip.returnAddress}
          phoneNumber={trip.returnPhoneNumber}
          onPressPhone={dialNumber(trip.returnPhoneNumber)}
        />
      </View>
      <View style={[shared.block, shared.heavyLineBelow, styles.total]}>
        <Text variant="headingLgBold">{tx('trip_summary_final_total')}</Text>
        <Text variant="headingLgBold">{formattedAmount}</Text>
      </View>
    </ReservationSection>
  );
}

interface TripEndProps {
  title: string;
  date: string;
  /**
   * Not yet formatted; TripEnd passes it through formatTimeString.
   */
  time: string;
  location: string;
  /**
   * Joined with ", " into a single text; an empty array leaves that text empty.
   */
  streets: string[];
  address: string;
  /**
   * When it is '' the button is left out, so there is nothing to press without a number.
   */
  phoneNumber: string;
  onPressPhone: () => void;
}

/**
 * Texts that are missing arrive as '' or [], never as undefined, because the hook fills them in;
 * that is why the streets can be joined without a check.
 */
const TripEnd = ({
  title,
  date,
  time,
  location,
  streets,
  address,
  phoneNumber,
  onPressPhone,
}: TripEndProps) => (
  <View style={styles.end}>
    <Text variant="allCaps">{title}</Text>
    <Text>
      {date} {formatTimeString(time)}
    </Text>
    <Text>{location}</Text>
    <Text>{streets.join(', ')}</Text>
    <Text>{address}</Text>
    {phoneNumber !== '' && (
      <TextButton title={phoneNumber} textSize="medium" style={shared.phone} onPress={onPressPhone} />
    )}
  </View>
);

/**
 * The shared styles are imported under another name, as this file has its own. In total, the
 * amount wraps below its label when both do not fit in one row, and columnGap keeps them apart
 * when they do.
 */
const styles = StyleSheet.create({
  ends: { gap: IconSize.large },
  end: { gap: Spacing.quark },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderTopColor: Colors.secondary3,
  },
});
