/*
 * Gathers what a screen about loyalty points shows and does: the points text and the phone number
 * come from the store, and the handlers lead on to booking, a call or the programme details.
 */
import { RouteConstants } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { navigateTo } from '@/navigation';
import { selectContactUs } from '@/state/selectors/content';
import { selectLoyaltyPointsText } from '@/state/selectors/loyalty';
import { useAppSelector } from '@/state/use-app-selector';

export function useAboutPoints() {
  const beginBooking = useBeginBooking();
  return {
    loyaltyPoints: useAppSelector(selectLoyaltyPointsText),
    // Navigation is passed as a callback, so beginBooking decides when it runs. isOneWay is the
    // string 'false', which is truthy, so a reader has to compare it rather than test it.
    handleStartReservation: () =>
      beginBooking(() =>
        navigateTo({
          pathname: RouteConstants.locationSearch,
          params: { lastPage: RouteConstants.aboutPoints, isOneWay: 'false' },
        }),
      ),
    handleContactUs: dialNumber(useAppSelector(selectContactUs)),
    navigateToKovaraPlusProgramDetails: () =>
      navigateTo({ pathname: RouteConstants.kovaraPlusProgramDetails }),
  };
}
