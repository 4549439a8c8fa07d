import { reviewOfChange } from '@/components/BookingRoutes/booking-routes';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { ofBooking, type KnownBooking } from '@/services/booking/own-records';
import { modifyStart } from '@/services/booking/reservation';
import { forgetChoices } from '@/services/booking/resets';
import { setReservationFlowStart, setSelectedCarCode } from '@/state/slices/booking';

/** Begins a change of the booking, on the page where it is reviewed. Until that is sent, the booking stands. */
export const startModification = (booking: KnownBooking, underLoader: CallUnderLoader): Promise<void> =>
  underLoader(async () => {
    const { session } = await modifyStart({ of: ofBooking(booking) });
    const carCode = session.prax?.reservation?.car_class_details?.code;
    return () => {
      // They were made for a trip that somebody was led away from.
      forgetChoices();
      if (carCode) setSelectedCarCode(carCode);
      setReservationFlowStart(true);
      navigateTo(reviewOfChange);
    };
  });
