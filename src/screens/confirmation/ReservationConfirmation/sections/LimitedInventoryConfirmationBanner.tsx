import { LimitedInventoryNotice } from '@/components/LimitedInventoryNotice/LimitedInventoryNotice';
import { tx } from '@/localization';
import {
  useLimitedInventoryConfirmationBanner,
  type LimitedBooking,
} from './useLimitedInventoryConfirmationBanner';

export interface LimitedInventoryConfirmationBannerProps extends LimitedBooking {
  /** The branch needs a call before it prepares the car. */
  showBannerHeader: boolean;
}

/** Says what of the booking is not certain yet. */
export const LimitedInventoryConfirmationBanner = ({
  showBannerHeader,
  ...booking
}: LimitedInventoryConfirmationBannerProps) => (
  <LimitedInventoryNotice
    title={showBannerHeader ? tx('confirmation_limited_advance_notice_banner_title') : undefined}
    messageArray={useLimitedInventoryConfirmationBanner(booking)}
  />
);
