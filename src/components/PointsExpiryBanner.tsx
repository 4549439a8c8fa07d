import { Banner } from '@/components/Banner';
import { Colors } from '@/design-system/theme';
import type { ModalId } from '@/foundation/constants';
import { splitContentKey } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';
import { showModal } from '@/state/app-slices';
import { selectPointsExpirationText } from '@/state/selectors/loyalty';
import { useAppSelector } from '@/state/use-app-selector';

interface PointsExpiryBannerProps {
  /** A text with a place for the date. */
  textKey: TextKey;
  /** The screen's `LoyaltyPointsExpirationModal`. */
  modalId: ModalId;
}

/** Says when the member's points expire, and leads to more about it. */
export function PointsExpiryBanner({ textKey, modalId }: PointsExpiryBannerProps) {
  const date = useAppSelector(selectPointsExpirationText);
  const [message = '', boldMessage] = splitContentKey(tx(textKey, null, { date: `$$$${date}` }, true));
  return (
    <Banner
      iconName="clock"
      iconColor={Colors.primaryBlack}
      message={message.trim()}
      boldMessage={boldMessage}
      onPressText={tx('redemption_future_expiration_banner_cta')}
      onPressIcon="chevronRight"
      onPress={() => showModal(modalId)}
    />
  );
}
