import { useNavigation } from 'expo-router';

import { shouldShowOneTrustBanner } from '@/analytics';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { dismissToScreen, navigateTo, resetRoutesToDashboard, useLocalRouteParams } from '@/navigation';
import { showModal, showToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectJoinedKPlusFrom } from '@/state/selectors/app-ui';
import { selectDNRError } from '@/state/selectors/profile-session';

/** Leads a member who has just signed in back to where signing in was asked for. */
export function useSignInSuccess() {
  const navigation = useNavigation();
  const { loyaltyNumber, lastPage, rentalType = '' } = useLocalRouteParams<'signIn' | 'biometrics'>();

  const handleSignInSuccess = async (): Promise<void> => {
    const isNoticeDue = await shouldShowOneTrustBanner();
    const isSignInStatusChange = 'true';
    const origin = originOf(lastPage);

    switch (origin) {
      case RouteConstants.ldtScreen:
        return dismissToScreen({ pathname: origin, params: { successfullSignIn: 'true' } });

      case RouteConstants.driverDetails: {
        const mayNotRent = selectDNRError(globalState());
        // First of all: the screen that comes back shows a modal of its own, which must stay the last one.
        if (mayNotRent) showModal(ModalIds.dnrError);
        dismissToScreen({ pathname: origin, params: { fromSignIn: 'true' } });
        if (!mayNotRent) showToast(ToastIds.driverDetailSignInSuccess);
        return;
      }

      case RouteConstants.appPreferences:
        return dismissToScreen({ pathname: origin, params: { isSignInStatusChange } });

      case RouteConstants.myRentals:
        return dismissToScreen({ pathname: origin, params: { isSignInStatusChange, rentalType } });

      case RouteConstants.searchForProfile:
        return dismissToScreen({
          pathname: RouteConstants.headStart,
          params: { fromScreen: RouteConstants.checkInSignIn },
        });
    }

    const isFromOnboarding = origin === RouteConstants.onboarding;
    if (isNoticeDue) {
      navigateTo({
        pathname: RouteConstants.dataCollectionNotice,
        params: { nextPath: RouteConstants.dashboard, from: isFromOnboarding ? origin : undefined },
      });
    } else if (isFromOnboarding) {
      resetRoutesToDashboard({ navigation, params: { isSignInStatusChange } });
    } else {
      dismissToScreen({ pathname: RouteConstants.dashboard, params: { isSignInStatusChange } });
    }
  };

  return { loyaltyNumber, lastPage, rentalType, handleSignInSuccess };
}

const enrolment: readonly unknown[] = [
  RouteConstants.enrollmentStep1,
  RouteConstants.enrollmentStep3,
  RouteConstants.enrollmentCombined,
];

/** Who wanted to join, and turns out to be a member, goes back to where joining began: it can be a booking. */
const originOf = (lastPage?: string) =>
  enrolment.includes(lastPage) ? selectJoinedKPlusFrom(globalState()) : lastPage;
