import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { ofBooking, type KnownBooking } from '@/services/booking/own-records';
import { ensureOpen } from '@/services/own-record';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** The booking that the page is about. The server can have another one open: calls name this one. */
export function useBookingInSight(): KnownBooking {
  const { confirmationNumber = '', driverInfo } = useAppSelector(selectReservationSession);
  return {
    confirmationNumber,
    firstName: driverInfo.first_name ?? '',
    lastName: driverInfo.last_name ?? '',
  };
}

/** For ways to pages that tell of the booking which the server has open: that has to be the one in sight. */
export function useWhenOpen() {
  const record = ofBooking(useBookingInSight());
  const underLoader = useCallUnderLoader();
  return (leadOn: () => void) => () =>
    record.isOpen()
      ? leadOn()
      : underLoader(async () => {
          await ensureOpen(record);
          return leadOn;
        });
}
