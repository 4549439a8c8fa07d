import { RouteConstants } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { numberWithCommas } from '@/foundation/texts';
import { navigateTo } from '@/navigation';
import { selectContactUs } from '@/state/selectors/content';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useAboutPoints() {
  return {
    loyaltyPoints: numberWithCommas(useAppSelector(getMemberLoyaltyPoints)),
    handleStartReservation: () =>
      navigateTo({
        pathname: RouteConstants.locationSearch,
        params: { lastPage: RouteConstants.aboutPoints, isOneWay: 'false' },
      }),
    handleContactUs: dialNumber(useAppSelector(selectContactUs)),
    navigateToKovaraPlusProgramDetails: () =>
      navigateTo({ pathname: RouteConstants.kovaraPlusProgramDetails }),
  };
}
