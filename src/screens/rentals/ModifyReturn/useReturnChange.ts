import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { RouteConstants } from '@/foundation/constants';
import { useAppRouter } from '@/hooks/useAppRouter';
import { dismissToDashboard } from '@/navigation';
import { forgetNewReturn } from '@/services/booking/unfinished-flows';
import { modifyReturnDiscard } from '@/services/calls/booking';
import { defaultCatcher } from '@/services/errors';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { setIsModifyReturn } from '@/state/slices/account';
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
  const { currentRoute, history } = useAppRouter();
  useEffect(() => {
    const above = history.slice(history.lastIndexOf(RouteConstants.modifyMyReturn) + 1);
    if (pickers.includes(currentRoute)) setIsModifyReturn(above.every(route => pickers.includes(route)));
  }, [currentRoute, history]);

  useEffect(() => () => giveUp(ticketNumber), [ticketNumber]);
}

const isHeld = (ticketNumber: string | null): boolean =>
  Boolean(ticketNumber) && selectHeldNumber(globalState()) === ticketNumber;

/** Whichever way people leave: the open ticket can have a return that nobody has agreed to, which the dashboard would show. */
function giveUp(ticketNumber: string | null): void {
  forgetNewReturn();
  requestIdleCallback(() => {
    if (!isHeld(ticketNumber)) return;
    // At once, since a press may open the rental again before the server answers.
    globalDispatch(deleteNuviState(key('nuvi.session.rental.ticket')));
    modifyReturnDiscard().catch(defaultCatcher('modifyReturnDiscard'));
  });
}
