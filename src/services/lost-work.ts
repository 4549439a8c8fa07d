import type { State } from '@/client-library';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { ports } from '@/foundation/ports';
import { onAppStateChange } from '@/platform/app';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { isCMStarted, isPostOrCheckInStarted, isReservationStarted } from '@/state/selectors/app-ui';
import { selectSessionCheckIn } from '@/state/selectors/check-in-session';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectReservationData } from '@/state/selectors/reservation-session';
import { setCMFlowStart, setPostOrCheckInFlowStart } from '@/state/slices/account';
import { setReservationFlowStart } from '@/state/slices/booking';
import { inTurn } from './turns';

/** Whether people have come by a link or a reminder since they were last away. */
let isWorkLeft = false;
onAppStateChange(state => {
  if (state === 'background') isWorkLeft = false;
});

/** What can be under way: whether it has begun, whether the server still has it, and what ends it here. */
const works = [
  {
    isStarted: isCMStarted,
    isHeld: (state: State) => !!selectRentalTicket(state),
    end: () => setCMFlowStart(false),
  },
  {
    isStarted: isReservationStarted,
    isHeld: (state: State) => !!selectReservationData(state)?.size,
    end: () => {
      setReservationFlowStart(false);
      // Its pages would show nothing to who comes back there.
      ports.closeBookingBelow();
    },
  },
  {
    isStarted: isPostOrCheckInStarted,
    isHeld: (state: State) => !!selectSessionCheckIn(state)?.size,
    end: () => setPostOrCheckInFlowStart(false),
  },
];

const findLostWork = () => {
  const state = globalState();
  return works.filter(({ isStarted, isHeld }) => isStarted(state) && !isHeld(state));
};

/**
 * Tells the user when the server has lost what they were working on. A booking in doubt may stand all the same, and its
 * pages go with the answer that shows it. So that is told first, and without an answer the next try asks again.
 */
export function tellLostWork(): void {
  const tell = async () => {
    const lost = findLostWork();
    if (isWorkLeft) lost.forEach(({ end }) => end());
    else if (lost.length > 0) showModal(ModalIds.sessionTimeout);
  };
  inTurn('booking', tell, {}, { changesNothing: true }).catch(() => undefined);
}

/**
 * For a link or a reminder whose page shows now: people have left their work themselves, and the only way on from the news
 * would lead past that page. On some phones they have read it by the time that the press arrives.
 */
export function leaveWork(): void {
  isWorkLeft = true;
  hideModalIfShown(ModalIds.sessionTimeout);
  if (findLostWork().length > 0) tellLostWork();
}
