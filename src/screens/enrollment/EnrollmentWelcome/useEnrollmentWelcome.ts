/*
 * Supplies the welcome page with the membership number and its ways out. The button and the native
 * back key share one exit, which clears what enrolment left behind and then picks the target by
 * the stored origin. The links to the card and the benefits skip that exit, so the origin is still
 * there when the member comes back.
 */
import { useNavigation } from 'expo-router';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { IsFromOptions, RouteConstants } from '@/foundation/constants';
import { dismissToDashboard, dismissToScreen, navigateTo, resetRoutesToDashboard } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { globalState } from '@/state/global-store';
import { selectJoinedKPlusFrom } from '@/state/selectors/app-ui';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { clearJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { forgetDraft } from '../join/forget-draft';

export function useEnrollmentWelcome() {
  const navigation = useNavigation();
  const { loyaltyNumber = '' } = useAppSelector(selectContactInformation);

  /** Back to where joining began, which goes on as after a sign-in. */
  const leave = () => {
    // Has to be read before the clearing below; afterwards it is '', and everybody would land on
    // the dashboard.
    const origin = selectJoinedKPlusFrom(globalState());
    forgetDraft();
    clearJoinedKPlusFrom();
    switch (origin) {
      case IsFromOptions.driverDetails:
        return dismissToScreen({ pathname: origin, params: { fromSignIn: 'true' } });
      case IsFromOptions.ldtScreen:
        return dismissToScreen({ pathname: origin, params: { successfullSignIn: 'true' } });
      case IsFromOptions.onboarding:
        return resetRoutesToDashboard({ navigation });
      // Takes in '' and origins without a case of their own, such as 'signIn'.
      default:
        dismissToDashboard();
    }
  };
  // Below lie the steps, and whoever went back there would join once more.
  useNativeBackHandler(true, () => {
    leave();
    // Tells the system that the key press is dealt with, so it does not go back a page as well.
    return true;
  });

  return {
    loyaltyNumber,
    handleLetsGetStarted: () => {
      trackActionForAdobe({ action: AnalyticsAction.tapLetsGetStarted });
      leave();
    },
    handleViewKPlusCard: () => {
      trackActionForAdobe({ action: AnalyticsAction.tapViewKPlusCard });
      navigateTo({ pathname: RouteConstants.kPlusCardAndBenefits });
    },
    handleAboutKPlus: () => {
      trackActionForAdobe({ action: AnalyticsAction.tapViewKPlusBenefits });
      navigateTo({ pathname: RouteConstants.kovaraPlusProgramDetails });
    },
  };
}
