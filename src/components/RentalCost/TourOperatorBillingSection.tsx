import { View } from 'react-native';

import { Text } from '@/design-system';
import { tx } from '@/localization';
import { styles } from './styles';

export interface TourOperatorBillingSectionProps {
  testID?: string;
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
  <View testID={testID}>
    <LabelledAmount
      label={tx('touroperator_account_message', null, { tourAccount: contractName }, true)}
      amount={tx('reservation_price_unavailable')}
    />
    <LabelledAmount label={tx('touroperator_renter_message')} amount={exclusiveRateAmount} />
  </View>
);

export const LabelledAmount = ({ label, amount }: { label: string; amount: string }) => (
  <View accessible style={styles.amountRow}>
    <Text flexStyle={styles.label}>{label}</Text>
    <Text variant="bodyBold" textAlign="right">
      {amount}
    </Text>
  </View>
);
