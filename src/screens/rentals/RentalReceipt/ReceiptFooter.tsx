/*
 * Ends the receipt with a line of thanks and, once the trip is known, one line on the branch where
 * the car was returned.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { tx } from '@/localization';
import type { PastTripListItem } from '@/state/selectors/trips';
import { styles } from './styles';

interface ReceiptFooterProps {
  tripReceipt?: PastTripListItem;
}

/** Thanks the renter, and names the company that the rental was with. */
export const ReceiptFooter = ({ tripReceipt }: ReceiptFooterProps) => (
  <View style={[styles.block, styles.spaced, styles.heavyLineAbove]}>
    <Text variant="bodyBold">{tx('receipt_generic_country_content')}</Text>
    <Text variant="bodySm">{tripReceipt && describeBranch(tripReceipt)}</Text>
  </View>
);

/**
 * Empty parts are filtered out before the join, so no two bullets meet: without a street, join()
 * gives '' and the line reads "Kovara Ltd • City • Troy, NY".
 */
const describeBranch = (trip: PastTripListItem): string =>
  [trip.legalName, trip.returnLocationName, trip.returnStreetAddress.join(), trip.returnAddress]
    .filter(Boolean)
    .join(' • ');
