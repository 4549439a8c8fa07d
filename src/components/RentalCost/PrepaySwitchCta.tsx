import { Pressable } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { RentalCostTestIDs, styles } from './styles';

export interface PrepaySwitchCtaProps {
  /** How the booking is paid so far. */
  chargeType: string;
  /** What paying now saves. */
  diffAmount: string;
  paylaterTotalAmount: string;
  onPress: () => void;
}

/** Offers the other way to pay, under the total. */
export const PrepaySwitchCta = ({
  chargeType,
  diffAmount,
  paylaterTotalAmount,
  onPress,
}: PrepaySwitchCtaProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={styles.switch}
    testID={RentalCostTestIDs.prepaySwitch}
  >
    <Text
      accessible={false}
      variant="bodySmLink"
      color={Colors.primary1}
      textAlign="right"
      flexStyle={styles.switchText}
    >
      {chargeType === ChargeTypeConsts.PREPAY
        ? tx('reservation_review_pay_later_na', null, { amount: paylaterTotalAmount }, true)
        : tx('reservation_review_pay_now_na', null, { amount: diffAmount }, true)}
    </Text>
    <Icon name="chevronRight" size={IconSize.xSmall} color={Colors.primary1} />
  </Pressable>
);
