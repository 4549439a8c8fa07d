/*
 * Supplies the rental details page with its rental and reports the page view. The number comes
 * from the route or else from the ticket held in the store, and once known it stays fixed and
 * decides what useNamedRental looks for.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsState, getContextForRentalDetails, trackStateForAdobe } from '@/analytics';
import { isRentalSavedLocally } from '@/foundation/saved-rentals';
import { dismissToDashboard, useLocalRouteParams } from '@/navigation';
import { clearSavedRental } from '@/services/session';
import { selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectContactUs } from '@/state/selectors/content';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { selectHeldNumber, useNamedRental } from '../shared/named-rental';

export function useMyRentalDetails() {
  const { ticketNumber = '' } = useLocalRouteParams<'myRentalDetails'>();
  const isFromDeeplink = useAppSelector(selectIsAppOpenFromCMDeeplink) ?? false;
  // A link opens the ticket only. The next one opens another, and this page stays with its own.
  const held = useAppSelector(selectHeldNumber) ?? '';
  const [ownNumber, setOwnNumber] = useState(ticketNumber || held);
  // The held ticket can arrive after the first render. Setting the state while rendering is fine
  // here, because the condition turns false as soon as a number is known.
  if (!ownNumber && held) setOwnNumber(held);
  const { rental, isLookedUp, isReady } = useNamedRental(ownNumber, isFromDeeplink);

  const trackPage = useEffectEvent(() =>
    trackStateForAdobe({
      state: AnalyticsState.myRentalDetails,
      optionalContext: rental && getContextForRentalDetails(ownNumber, isLookedUp),
    }),
  );
  // Reports when the page becomes ready, not whenever the rental changes. The effect event reads
  // the latest rental and leaves the context out when there is none.
  useEffect(() => {
    if (isReady) trackPage();
  }, [isReady]);

  return {
    isReady,
    rental,
    isLookedUp,
    opening: { ticketNumber, isFromDeeplink },
    isLoggedIn: useAppSelector(selectHasMember),
    contactUs: useAppSelector(selectContactUs),
    onBackPressed: () => {
      // The dashboard shows the one that the phone keeps, also without a network.
      if (!rental || !isRentalSavedLocally(rental.ticketNumber)) clearSavedRental();
      dismissToDashboard();
    },
  };
}
