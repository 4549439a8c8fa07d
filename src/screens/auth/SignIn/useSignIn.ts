/*
 * Gives the sign-in screen its ways out: back, over to enrolment, and on after a sign-in. The last
 * page from the route steers much of this: it can rule out the step back, hide the joining links
 * and become the origin that is stored for a later return. After a sign-in, onSignInSuccess either
 * offers biometrics or hands over to useSignInSuccess.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { IsFromOptions, ModalIds, RouteConstants } from '@/foundation/constants';
import { getStorageBoolean, setStorageBoolean } from '@/foundation/storage';
import { dismissToDashboard, navigateBack, navigateTo } from '@/navigation';
import { hasBiometricHardware, isBiometricEnrolled } from '@/services/biometrics';
import { defaultCatcher } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/content';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useSignInSuccess } from '../useSignInSuccess';

export function useSignIn() {
  const { loyaltyNumber, lastPage, rentalType, handleSignInSuccess } = useSignInSuccess();
  const contactUs = useAppSelector(selectContactUs);

  // An enrolment that ended with a known address is over: there is no step to go back to.
  const shouldDisableGoBack =
    lastPage === RouteConstants.enrollmentStep3 || lastPage === RouteConstants.enrollmentCombined;
  // The callback tests the flag again, so with the flag off it moves nowhere and answers false.
  useNativeBackHandler(shouldDisableGoBack, () => {
    if (shouldDisableGoBack) dismissToDashboard();
    return shouldDisableGoBack;
  });

  return {
    loyaltyNumber,
    contactUs,
    hideJoinNowCompleteEnrollment: lastPage === RouteConstants.searchForProfile || !!loyaltyNumber,

    onBackPressed: () => (shouldDisableGoBack ? dismissToDashboard() : navigateBack()),

    handleJoinNow: () => {
      trackActionForAdobe({ action: AnalyticsAction.joinKPlus });
      // Stored before leaving, because useSignInSuccess reads it when somebody who began to join
      // turns out to be a member.
      setJoinedKPlusFrom(enrollmentOrigin(lastPage));
      navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    },

    onCompletedEnrollmentPressed: () => {
      trackActionForAdobe({ action: AnalyticsAction.completeEnrollment });
      showModal(ModalIds.signInAboutToLeaveApp);
    },

    onSignInSuccess: async (): Promise<void> => {
      const isFirstTime = getStorageBoolean('firstTimeSignIn') ?? true;
      // A missing flag counts as a first time. Without biometrics the flag is left alone, so the
      // offer can still come at a later sign-in.
      if (!isFirstTime || !(await hasBiometricsSetUp())) return handleSignInSuccess();
      setStorageBoolean('firstTimeSignIn', false);
      // The biometrics screen gets both params because useSignInSuccess reads them from that route
      // too.
      navigateTo({ pathname: RouteConstants.biometrics, params: { lastPage, rentalType } });
    },
  };
}

/** Where joining was begun, and so where its end leads back to. */
function enrollmentOrigin(lastPage: string | undefined) {
  const { driverDetails, ldtScreen, onboarding, authSignIn } = IsFromOptions;
  return [driverDetails, ldtScreen, onboarding].find(origin => origin === lastPage) ?? authSignIn;
}

/** A phone that gives no answer has none. */
async function hasBiometricsSetUp(): Promise<boolean> {
  try {
    // One false answer is enough for false, and a rejected call ends in the catch with the same
    // result.
    const answers = await Promise.all([hasBiometricHardware(), isBiometricEnrolled()]);
    return answers.every(Boolean);
  } catch (error) {
    defaultCatcher('hasBiometricsSetUp')(error);
    return false;
  }
}
