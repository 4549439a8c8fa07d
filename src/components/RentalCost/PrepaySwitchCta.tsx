import { TextButtonWithIcon } from '@/design-system';
import { tx } from '@/localization';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { RentalCostTestIDs, styles } from './styles';

interface PrepaySwitchCtaProps {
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
  <TextButtonWithIcon
    title={
      chargeType === ChargeTypeConsts.PREPAY
        ? tx('reservation_review_pay_later_na', null, { amount: paylaterTotalAmount }, true)
        : tx('reservation_review_pay_now_na', null, { amount: diffAmount }, true)
    }
    textSize="small"
    rightIconName="chevronRight"
    style={styles.switch}
    testID={RentalCostTestIDs.prepaySwitch}
    onPress={onPress}
  />
);
