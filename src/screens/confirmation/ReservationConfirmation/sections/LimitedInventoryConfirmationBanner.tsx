/*
 * Gathers the rental state, the chosen extras and a support contact, has a hook turn them into
 * messages, and hands those to the notice.
 */
import { LimitedInventoryNotice } from '@/components/LimitedInventoryNotice';
import { useLocationSupportContact } from '@/hooks/useLocationSupportContact';
import { tx } from '@/localization';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import {
  useLimitedInventoryConfirmationBanner,
  type LimitedBooking,
} from './useLimitedInventoryConfirmationBanner';

/** Says what of the booking is not certain yet. */
export function LimitedInventoryConfirmationBanner({
  selectedExtras,
}: Pick<LimitedBooking, 'selectedExtras'>) {
  const { rentalState, isPickUpLimitedAdvanceNotice } = useAppSelector(selectReservationSession);
  const supportContact = useLocationSupportContact('DISABILITIES');
  const messageArray = useLimitedInventoryConfirmationBanner({ rentalState, selectedExtras, supportContact });
  // Takes both: a pick-up with limited advance notice and at least one adaptive extra. With no
  // extras chosen, some() gives false, and the notice gets no title from here.
  const needsCall =
    isPickUpLimitedAdvanceNotice && selectedExtras.some(({ adaptive_equipment }) => adaptive_equipment);
  return (
    <LimitedInventoryNotice
      title={needsCall ? tx('confirmation_limited_advance_notice_banner_title') : undefined}
      messageArray={messageArray}
    />
  );
}
