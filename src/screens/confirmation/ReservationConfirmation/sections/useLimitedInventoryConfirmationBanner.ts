/*
 * Builds the text of the limited inventory banner as a list of styled segments. Extras on request
 * or a pending rental state give a bold callout with a description; adaptive equipment gives a
 * text with a phone number that can be pressed. The banner's look is left to whoever renders the
 * segments.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { Extra, RentalState } from '@/client-library/records';
import { textAround, type MessageSegment } from '@/components/LimitedInventoryNotice';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { RentalStateValues } from '@/state/constants/booking';
import { ExtrasItemAllocation } from '@/state/constants/extras';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

export interface LimitedBooking {
  rentalState: RentalState | undefined;
  selectedExtras: readonly Pick<Extra, 'allocation' | 'adaptive_equipment'>[];
  /** Whom to call about adaptive equipment. */
  supportContact: string;
}

export function useLimitedInventoryConfirmationBanner({
  rentalState,
  selectedExtras,
  supportContact,
}: LimitedBooking): MessageSegment[] {
  const { isPickUpLimitedAdvanceNotice } = useAppSelector(selectReservationSession);
  const hasAdaptive = selectedExtras.some(({ adaptive_equipment }) => adaptive_equipment);
  const hasOnRequest = selectedExtras.some(
    ({ adaptive_equipment, allocation }) =>
      !adaptive_equipment && allocation === ExtrasItemAllocation.ON_REQUEST,
  );
  const isPending = rentalState === RentalStateValues.PENDING_CONFIRMATION;
  // Adaptive equipment outranks the other two reasons: with an adaptive extra and another on
  // request, the phone text below is used. If an extra is on request and the state is pending as
  // well, the callout about extras wins over the one about the vehicle. A booking with none of
  // these reasons also gets the phone text, so the list is not empty and does not tell whether a
  // banner is due.
  if (!hasAdaptive && (hasOnRequest || isPending)) {
    const callout = hasOnRequest
      ? 'confirmation_limited_inventory_callout'
      : 'confirmation_limited_inventory_vehicle_callout';
    return [
      { variant: 'bodySmBold', text: tx(callout) },
      { variant: 'bodySm', text: ` ${tx('confirmation_limited_inventory_callout_description')}` },
    ];
  }
  // The second argument is spelled differently for the two texts, phone_number and phone number.
  // The two parts go round the number, which is a segment of its own so that it alone can be
  // pressed.
  const [before, after] = isPickUpLimitedAdvanceNotice
    ? textAround('confirmation_limited_advance_notice_banner_description', 'phone_number')
    : textAround('confirmation_ada_callout_description', 'phone number');
  return [
    { variant: 'bodySmBold', text: tx('confirmation_ada_callout') },
    { variant: 'bodySm', text: ` ${before}` },
    {
      variant: 'bodySmLink',
      text: supportContact,
      onPress: () => {
        trackActionForAdobe({ action: AnalyticsAction.adaMessagingTapOnPhone });
        // dialNumber returns a function, hence the second pair of brackets.
        void dialNumber(supportContact)();
      },
    },
    { variant: 'bodySm', text: after },
  ];
}
