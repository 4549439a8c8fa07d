/*
 * Draws an offer to change how the booking is paid, beside a help button. PREPAY gets the text
 * about paying later, and any other charge type the one about paying now. The two buttons stand
 * side by side and not inside each other, so each has its own press.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { PaymentHelpButton } from '@/components/Prepay/PaymentHelpButton';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { ChargeTypeConsts } from '@/state/constants/booking';

export const PrepaySwitchBannerTestIds = {
  banner: 'prepaySwitchBanner',
  help: 'prepaySwitchBannerHelp',
} as const;

/**
 * The amount goes into the sentence just as given, so its currency and format are up to the
 * caller.
 */
interface PrepaySwitchBannerProps {
  /** How the booking is paid so far. */
  chargeType: string;
  /** "£10.00" */
  differenceAmount: string;
  /**
   * The banner changes nothing itself; the caller carries out the switch.
   */
  onPress: () => void;
  onPressHelp: () => void;
}

/** Offers the other way to pay. */
export const PrepaySwitchBanner = ({
  chargeType,
  differenceAmount: amount,
  onPress,
  onPressHelp,
}: PrepaySwitchBannerProps) => (
  <View style={styles.banner}>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={styles.offer}
      testID={PrepaySwitchBannerTestIds.banner}
    >
      <Icon name="card" size={IconSize.large} color={Colors.primary1} />
      <Text variant="bodyBold" flexStyle={styles.text}>
        {tx(
          chargeType === ChargeTypeConsts.PREPAY
            ? 'reservation_review_pay_later_savings'
            : 'reservation_review_pay_now_savings',
          null,
          { amount },
          true,
        )}
      </Text>
    </Pressable>
    <PaymentHelpButton testID={PrepaySwitchBannerTestIds.help} onPress={onPressHelp} />
  </View>
);

/**
 * The offer takes the width that the help button leaves, and its text flexes inside it, so a long
 * sentence wraps. A minHeight instead of a height lets it grow.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.primary5 },
  offer: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingVertical: Padding.nano,
    paddingLeft: Padding.xxSmall,
  },
  text: { flex: 1 },
});
