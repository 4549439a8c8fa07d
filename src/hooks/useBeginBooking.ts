import { ModalIds } from '@/foundation/constants';
import { isInBooking } from '@/navigation';
import { modifyReservationDiscard } from '@/services/booking/resets';
import { learnWhoIsThere } from '@/services/session-check';
import { globalState } from '@/state/global-store';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { isStartOpen } from '@/state/session-gate';
import { setDealSelected, unsetCidAuthPin } from '@/state/slices/booking';
import { useCallUnderLoader } from './useCallUnderLoader';

/**
 * Every press that begins a booking from outside of one runs through this: it gets what fills the booking in and opens
 * its first page. A change that was left half done, as by closing the app, is given up at the server before that. Else
 * the search would go on as that change, and the new trip would replace the old one. When it fails, nothing begins.
 */
export function useBeginBooking(): (begin: () => unknown) => Promise<void> {
  const underLoader = useCallUnderLoader({ loader: ModalIds.beginBookingLoader });
  return async begin => {
    if (isInBooking()) return void (await begin());
    // Both were for a booking that somebody was led away from. Who begins one with a deal chooses it now.
    setDealSelected();
    unsetCidAuthPin();
    if (!isStartOpen() && !selectModifyReservation(globalState())) return void (await begin());
    return underLoader(async () => {
      await learnWhoIsThere();
      if (selectModifyReservation(globalState())) await modifyReservationDiscard();
      return begin;
    });
  };
}
