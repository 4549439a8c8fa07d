import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { findSavedRental } from '@/components/ActiveRental/find-saved-rental';
import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import { defaultCatcher } from '@/services/errors';
import { validateDeeplink } from '@/services/calls/content';
import { getCurrentTrips } from '@/services/calls/trips';
import type { CallOptions } from '@/services/request';
import { untilAnswered } from '@/services/until-answered';
import { globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { createSelector, key, valueAt } from '@/state/selecting';
import { selectDeeplinkP1, selectDeeplinkPath, selectDeeplinkToken } from '@/state/selectors/app-ui';
import { selectLookUpRental } from '@/state/selectors/profile-session';
import { selectHasMember } from '@/state/session-gate';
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
 * The rental with this number and no other; `selectActiveRental` also gives the member's first. Without a number it is
 * the one that `selectActiveRental` chooses.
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
  return selectHasMember(state) && (isKnown || !selectLookUpRental(ticketNumber)(state));
};

/** The link that has opened the ticket of this rental. */
function readOwnLink(ticketNumber: string): TripToken | undefined {
  const state = globalState();
  const path = selectDeeplinkPath(state);
  const isOwn = ticketNumber !== '' && selectHeldNumber(state) === ticketNumber && ticketLinks.includes(path);
  return isOwn ? { token: selectDeeplinkToken(state), path, p1: selectDeeplinkP1(state) } : undefined;
}

type TripToken = Parameters<typeof validateDeeplink>[0];

const ticketLinks: readonly string[] = ['modify-rental', 'return-reminder', 'rental-details'];

/** The rental that a screen is opened for. While it is being looked for it is not ready, and there is nothing to show. */
export function useNamedRental(ticketNumber: string, fromLookup = false): NamedRental & { isReady: boolean } {
  const named = useAppSelector(selectNamedRental(ticketNumber, fromLookup));
  const isSearching = useSearch(ticketNumber, named.rental !== undefined);
  return { ...named, isReady: !isSearching };
}

const selectKnowsTrips: Selector<boolean> = createSelector(
  [valueAt(key('nuvi.tovo.trips.current.trip_summaries'))],
  trips => trips !== undefined,
);

/**
 * Right after the start, and when a session has ended, a rental can be unknown here that the server finds. So can one that
 * only its link had opened, once another link has opened the next. Only the server can say that there is none.
 */
function useSearch(ticketNumber: string, isKnown: boolean): boolean {
  const isMember = useAppSelector(selectHasMember);
  const knowsTrips = useAppSelector(selectKnowsTrips);
  const isSaved = useAppSelector(readSavedRentalNumber) === ticketNumber;
  // Two such screens can lie on each other, and the server holds one ticket.
  const isFocused = useIsFocused();
  const [link] = useState(() => readOwnLink(ticketNumber));
  const [hasAnswer, setHasAnswer] = useState(false);
  if (isKnown && hasAnswer) setHasAnswer(false);

  const isMissing = ticketNumber !== '' && !isKnown && !hasAnswer;
  const isSearching = isMissing && (link ? isFocused : isMember ? !knowsTrips : isSaved);
  useEffect(() => {
    if (!isSearching) return undefined;
    const search = new AbortController();
    const find = (options?: CallOptions): Promise<unknown> => {
      if (link) return validateDeeplink(link, options);
      return isMember ? getCurrentTrips(false, options) : findSavedRental(options);
    };
    untilAnswered(find, search.signal)
      .catch(defaultCatcher('useSearch'))
      .finally(() => {
        if (!search.signal.aborted) setHasAnswer(true);
      });
    return () => search.abort();
  }, [isSearching, isMember, link]);
  return isSearching;
}
