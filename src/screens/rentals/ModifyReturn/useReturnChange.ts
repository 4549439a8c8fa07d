import { useFocusEffect, useNavigation } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { afterAnimations } from '@/foundation/after-animations';
import { RouteConstants } from '@/foundation/constants';
import { dismissToDashboard } from '@/navigation';
import { forgetNewReturn } from '@/services/booking/unfinished-flows';
import { modifyReturnDiscard } from '@/services/calls/booking';
import { defaultCatcher } from '@/services/errors';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { setAgreedReturn, setIsModifyReturn } from '@/state/slices/account';
import { selectHeldNumber } from '../shared/named-rental';

/** Bookings have the same screens for day and time. */
const pickers: readonly string[] = [RouteConstants.calendar, RouteConstants.timePickerScreen];

/** Keeps the change of a return to its own rental and to its own screens, and gives it up when they are left. */
export function useReturnChange(): void {
  const [ticketNumber] = useState(() => selectHeldNumber(globalState()));

  useFocusEffect(
    useCallback(() => {
      // A link may have opened another rental meanwhile.
      if (!isHeld(ticketNumber)) dismissToDashboard();
    }, [ticketNumber]),
  );

  // A link can also lead into a booking while the change lies below it.
  const root = useNavigation<RootStack>();
  useEffect(
    () =>
      root.addListener('state', () => {
        const above = listPagesAbove(root.getState());
        if (above.length > 0) setIsModifyReturn(above.every(page => pickers.includes(page)));
      }),
    [root],
  );

  useEffect(() => {
    const ticket = selectRentalTicket(globalState());
    if (ticket) {
      const { ticket_number, return_time, return_location } = ticket;
      setAgreedReturn({ ticket_number, return_time, return_location });
    }
    return () => giveUp(ticketNumber);
  }, [ticketNumber]);
}

interface RootStack {
  getState(): { routes: OpenGroup[] };
  /** Also for a page that opens in a group. */
  addListener(event: 'state', listener: () => void): () => void;
}

interface OpenGroup {
  name: string;
  /** Until its own navigator stands there is only the page that it opens on. */
  state?: { routes: { name: string }[] };
  params?: { screen?: string };
}

function listPagesAbove({ routes }: ReturnType<RootStack['getState']>): string[] {
  const own = routes.findLastIndex(({ name }) => name === RouteConstants.confirmModifyStack);
  return routes
    .slice(own + 1)
    .flatMap(({ name, state, params }) => state?.routes.map(page => page.name) ?? params?.screen ?? name);
}

const isHeld = (ticketNumber: string | null): boolean =>
  Boolean(ticketNumber) && selectHeldNumber(globalState()) === ticketNumber;

/** Whichever way people leave: the open ticket can have a return that nobody has agreed to, which the dashboard would show. */
function giveUp(ticketNumber: string | null): void {
  forgetNewReturn();
  afterAnimations(() => {
    if (!isHeld(ticketNumber)) return;
    setAgreedReturn();
    // At once, since a press may open the rental again before the server answers.
    globalDispatch(deleteNuviState(key('nuvi.session.rental.ticket')));
    modifyReturnDiscard().catch(defaultCatcher('modifyReturnDiscard'));
  });
}
