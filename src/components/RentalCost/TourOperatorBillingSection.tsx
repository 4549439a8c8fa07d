/*
 * Shows two rows for a tour booking: the operator's share, with a fixed text in place of its
 * amount, and the sum that the renter pays.
 */
import { View } from 'react-native';

import { tx } from '@/localization';
import { LabelledAmount } from './LabelledAmount';
import { styles } from './styles';

interface TourOperatorBillingSectionProps {
  testID?: string;
  /**
   * Filled into the message of the first row, as in "This amount will be billed to Sunways."
   */
  contractName: string;
  /** "£30.00" */
  exclusiveRateAmount: string;
}

/** What the tour operator pays, and what is left to the driver. */
export const TourOperatorBillingSection = ({
  testID,
  contractName,
  exclusiveRateAmount,
}: TourOperatorBillingSectionProps) => (
  <View style={styles.amounts} testID={testID}>
    <LabelledAmount
      label={tx('touroperator_account_message', null, { tourAccount: contractName }, true)}
      amount={tx('reservation_price_unavailable')}
    />
    <LabelledAmount label={tx('touroperator_renter_message')} amount={exclusiveRateAmount} />
  </View>
);
