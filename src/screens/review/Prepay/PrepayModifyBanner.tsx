/*
 * Draws one of two notices: a warning with the original amount beneath it, or a default warning
 * alone. It calculates nothing, as the choice and the formatted amount both come from the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { Colors, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

interface PrepayModifyBannerProps {
  /**
   * When false, refundableAmount has to be passed all the same but isn't shown.
   */
  showRefundText: boolean;
  /** "£180.00" */
  refundableAmount: string;
}

/** What a change does to the money that is already paid. */
export const PrepayModifyBanner = ({ showRefundText, refundableAmount }: PrepayModifyBannerProps) => (
  <View style={styles.banner}>
    {showRefundText ? (
      <>
        <Text variant="bodySm">{tx('modify_reservation_prepay_warning_text')}</Text>
        <View accessible style={styles.amount}>
          <Text variant="bodySmBold">{tx('modify_reservation_prepay_original_amount')}</Text>
          <Text variant="bodySmBold">{refundableAmount}</Text>
        </View>
      </>
    ) : (
      <Text variant="bodySm">{tx('modify_reservation_prepay_default_warning_text')}</Text>
    )}
  </View>
);

/**
 * The amount wraps below its label when both don't fit on one line.
 */
const styles = StyleSheet.create({
  banner: { gap: Spacing.nano, padding: Padding.xxSmall, backgroundColor: Colors.secondary2 },
  amount: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.quark },
});
