import { useNavigation } from 'expo-router';

import { shouldShowOneTrustBanner } from '@/analytics';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { dismissToScreen, navigateTo, resetRoutesToDashboard, useLocalRouteParams } from '@/navigation';
import { showModal, showToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectDNRError } from '@/state/selectors/profile-session';

/** Leads a member who has just signed in back to where signing in was asked for. */
export function useSignInSuccess() {
  const navigation = useNavigation();
  const { loyaltyNumber, lastPage, rentalType = '' } = useLocalRouteParams<'signIn' | 'biometrics'>();

  const handleSignInSuccess = async (): Promise<void> => {
    const isNoticeDue = await shouldShowOneTrustBanner();
    const isSignInStatusChange = 'true';

    switch (lastPage) {
      case RouteConstants.ldtScreen:
        return dismissToScreen({ pathname: lastPage, params: { successfullSignIn: 'true' } });

      case RouteConstants.driverDetails: {
        const mayNotRent = selectDNRError(globalState());
        // First of all: the screen that comes back shows a modal of its own, which must stay the last one.
        if (mayNotRent) showModal(ModalIds.dnrError);
        dismissToScreen({ pathname: lastPage, params: { fromSignIn: 'true' } });
        if (!mayNotRent) showToast(ToastIds.driverDetailSignInSuccess);
        return;
      }

      case RouteConstants.appPreferences:
        return dismissToScreen({ pathname: lastPage, params: { isSignInStatusChange } });

      case RouteConstants.myRentals:
        return dismissToScreen({ pathname: lastPage, params: { isSignInStatusChange, rentalType } });

      case RouteConstants.searchForProfile:
        return dismissToScreen({
          pathname: RouteConstants.headStart,
          params: { fromScreen: RouteConstants.checkInSignIn },
        });
    }

    const isFromOnboarding = lastPage === RouteConstants.onboarding;
    if (isNoticeDue) {
      navigateTo({
        pathname: RouteConstants.dataCollectionNotice,
        params: { nextPath: RouteConstants.dashboard, from: isFromOnboarding ? lastPage : undefined },
      });
    } else if (isFromOnboarding) {
      resetRoutesToDashboard({ navigation, params: { isSignInStatusChange } });
    } else {
      dismissToScreen({ pathname: RouteConstants.dashboard, params: { isSignInStatusChange } });
    }
  };

  return { loyaltyNumber, lastPage, rentalType, handleSignInSuccess };
}
