import { useEffect, useEffectEvent } from 'react';

import { AnalyticsState, getContextForRentalDetails, trackStateForAdobe } from '@/analytics';
import { afterAnimations } from '@/foundation/after-animations';
import { isRentalSavedLocally } from '@/foundation/saved-rentals';
import { dismissToDashboard, useLocalRouteParams } from '@/navigation';
import { resetConfirmModify } from '@/services/booking/unfinished-flows';
import { clearSavedRental } from '@/services/session';
import { selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectContactUs } from '@/state/selectors/content';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { useNamedRental } from '../shared/named-rental';

export function useMyRentalDetails() {
  const { ticketNumber = '' } = useLocalRouteParams<'myRentalDetails'>();
  const isFromDeeplink = useAppSelector(selectIsAppOpenFromCMDeeplink) ?? false;
  const { rental, isLookedUp, isReady } = useNamedRental(ticketNumber, isFromDeeplink);

  const trackPage = useEffectEvent(() =>
    trackStateForAdobe({
      state: AnalyticsState.myRentalDetails,
      optionalContext: rental && getContextForRentalDetails(ticketNumber, isLookedUp),
    }),
  );
  useEffect(() => {
    if (isReady) trackPage();
  }, [isReady]);

  // A ticket that stays open would take the place of the member's first rental on the dashboard.
  useEffect(() => () => afterAnimations(() => void resetConfirmModify()), []);

  return {
    isReady,
    rental,
    isLookedUp,
    opening: { ticketNumber, isFromDeeplink },
    isLoggedIn: useAppSelector(tovoLoginStatus),
    contactUs: useAppSelector(selectContactUs),
    onBackPressed: () => {
      // The dashboard shows the one that the phone keeps, also without a network.
      if (!rental || !isRentalSavedLocally(rental.ticketNumber)) clearSavedRental();
      dismissToDashboard();
    },
  };
}
