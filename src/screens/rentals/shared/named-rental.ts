import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { findSavedRental } from '@/components/ActiveRental/find-saved-rental';
import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import { defaultCatcher } from '@/services/errors';
import { resetConfirmModify } from '@/services/booking/unfinished-flows';
import { getCurrentTrips } from '@/services/calls/trips';
import type { CallOptions } from '@/services/request';
import { untilAnswered } from '@/services/until-answered';
import { globalDispatch, globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { createSelector, key, valueAt } from '@/state/selecting';
import { selectLookUpRental } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import {
  selectActiveRental,
  selectTripWithTicketNumber,
  type ActiveRentalSummary,
} from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

interface NamedRental {
  /** None when no rental has the number. */
  rental?: ActiveRentalSummary;
  /** It was looked up: its calls are those for such rentals, also when a member is signed in. */
  isLookedUp: boolean;
}

/** Of the rental whose ticket is open. */
export const selectHeldNumber = valueAt(key('nuvi.session.rental.ticket.ticket_number'), '');

/**
 * The rental with this number and no other; `selectActiveRental` also gives the one whose ticket is open, or the member's
 * first. Without a number it is the one that `selectActiveRental` chooses.
 */
export const selectNamedRental = (ticketNumber: string, fromLookup = false): Selector<NamedRental> =>
  createSelector(
    [selectActiveRental(ticketNumber, fromLookup), selectActiveRental(ticketNumber, true)],
    (rental, lookedUp) => {
      const isNamed = ({ ticketNumber: found }: ActiveRentalSummary) =>
        found !== '' && (ticketNumber === '' || found === ticketNumber);
      if (isNamed(rental)) return { rental, isLookedUp: fromLookup };
      // Members can look up rentals too, such as those of their family.
      return isNamed(lookedUp) ? { rental: lookedUp, isLookedUp: true } : { isLookedUp: fromLookup };
    },
  );

/** Whether a rental whose ticket is open is changed by the member's own calls, or by those for rentals that were looked up. */
export const isOwnRental = (ticketNumber: string): boolean => {
  const state = globalState();
  const isKnown = selectTripWithTicketNumber(ticketNumber)(state) !== undefined;
  return tovoLoginStatus(state) && (isKnown || !selectLookUpRental(ticketNumber)(state));
};

const isOtherHeld = (held: string | null, ticketNumber: string): boolean =>
  Boolean(held && ticketNumber && held !== ticketNumber);

/** Gives up the open ticket when it is another rental's: whatever is confirmed or changed would be that one. */
export async function discardOtherTicket(ticketNumber: string): Promise<void> {
  const isHeld = () => isOtherHeld(selectHeldNumber(globalState()), ticketNumber);
  if (!isHeld()) return;
  await resetConfirmModify().catch(defaultCatcher('discardOtherTicket'));
  // Without a network the server keeps it, but the screen can go on.
  if (isHeld()) globalDispatch(deleteNuviState(key('nuvi.session.rental.ticket')));
}

/**
 * The rental that a screen is opened for. While it is being looked for, or the ticket of another one is given up, it is not
 * ready, and nothing may be shown or pressed.
 */
export function useNamedRental(ticketNumber: string, fromLookup = false): NamedRental & { isReady: boolean } {
  const named = useAppSelector(selectNamedRental(ticketNumber, fromLookup));
  const hasOther = isOtherHeld(useAppSelector(selectHeldNumber), ticketNumber);
  // A link may open another rental above this screen.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (hasOther && isFocused) void discardOtherTicket(ticketNumber);
  }, [hasOther, isFocused, ticketNumber]);
  const isSearching = useSearch(ticketNumber, named.rental !== undefined);
  return { ...named, isReady: !hasOther && !isSearching };
}

const selectKnowsTrips: Selector<boolean> = createSelector(
  [valueAt(key('nuvi.tovo.trips.current.trip_summaries'))],
  trips => trips !== undefined,
);

/**
 * Right after the start, and when a session has ended, a rental can be unknown here that the server finds. Only the
 * server can say that there is none.
 */
function useSearch(ticketNumber: string, isKnown: boolean): boolean {
  const isMember = useAppSelector(tovoLoginStatus);
  const knowsTrips = useAppSelector(selectKnowsTrips);
  const isSaved = useAppSelector(readSavedRentalNumber) === ticketNumber;
  const [hasAnswer, setHasAnswer] = useState(false);
  if (isKnown && hasAnswer) setHasAnswer(false);

  const isMissing = ticketNumber !== '' && !isKnown && !hasAnswer;
  const isSearching = isMissing && (isMember ? !knowsTrips : isSaved);
  useEffect(() => {
    if (!isSearching) return undefined;
    const search = new AbortController();
    const find = (options?: CallOptions): Promise<unknown> =>
      isMember ? getCurrentTrips(false, options) : findSavedRental(options);
    untilAnswered(find, search.signal)
      .catch(defaultCatcher('useSearch'))
      .finally(() => {
        if (!search.signal.aborted) setHasAnswer(true);
      });
    return () => search.abort();
  }, [isSearching, isMember]);
  return isSearching;
}
