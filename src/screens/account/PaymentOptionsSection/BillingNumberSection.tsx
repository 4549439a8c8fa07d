/*
 * Lists the billing numbers under a heading, each with its alias beside it and the preferred tag
 * below when it applies.
 */
import { View } from 'react-native';

import type { BillingPaymentMethod } from '@/client-library/records';
import { PreferredPaymentTag } from '@/components/SavedPayments';
import { Icon, Text } from '@/design-system';
import { IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { styles } from './styles';

/**
 * The heading is drawn for an empty list too, so the caller checks the length first. The payment
 * reference is the React key and must be unique within the list.
 */
export const BillingNumberSection = ({ billingNumbers }: { billingNumbers: BillingPaymentMethod[] }) => (
  <View style={styles.list}>
    <Text variant="allCaps" accessibilityRole="header">
      {tx('profile_payment_options_billing_number_title')}
    </Text>
    {billingNumbers.map(({ payment_reference_id: id, mask_billing_number: number, alias, preferred }) => (
      <View key={id}>
        <View style={styles.row}>
          <Icon name="billingCard" size={IconSize.large} />
          <Text flexStyle={styles.text}>{number}</Text>
          <Text flexStyle={styles.text}>{alias}</Text>
        </View>
        {preferred && <PreferredPaymentTag />}
      </View>
    ))}
  </View>
);
