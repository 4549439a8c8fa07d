/*
 * Signs a member in once more to unlock the profile, by biometrics or by password. Each time the
 * page gets the focus it reports itself, tries biometrics and asks for the current session. The
 * password path logs out first, which empties the store, so the member is kept in a ref. When the
 * focus goes after such a sign-out and nobody has signed in again, the rest of the member's data
 * is cleaned up.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import {
  AnalyticsAction,
  AnalyticsState,
  setSignInType,
  SignInTypes,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { ForgotPasswordRoutingParams, ModalIds, RouteConstants } from '@/foundation/constants';
import { biometricsSignIn, type BiometricsSignIn } from '@/hooks/biometrics-sign-in';
import { unlockProfile } from '@/hooks/profile-lock';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToDashboard, navigateTo } from '@/navigation';
import { getCurrentSession, loginService, logout } from '@/services/calls/session';
import { defaultCatcher } from '@/services/errors';
import { handleSignOut, signOutCleanupServices } from '@/services/session';
import { globalState } from '@/state/global-store';
import { selectContactUs } from '@/state/selectors/content';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { selectKeepsSignedIn } from '@/state/selectors/reservation-session';
import { countSignOuts, setSignOutPending } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';

export function useConfirmPasswordForm() {
  const { control, handleSubmit, trigger, formState } = useForm({ defaultValues: { password: '' } });
  const member = useLockedMember();
  const underLoader = useCallUnderLoader();

  // As an effect event this sees the latest values without being a dependency, so a new loader
  // function or store value does not greet the member again.
  const greet = useEffectEvent(() => {
    trackStateForAdobe({ state: AnalyticsState.profileLocked });
    void confirmByBiometrics(member, {
      underLoader,
      signInSuccess,
      callUsModalId: ModalIds.profileContactUs,
    });
    // For whether they want to stay signed in. The answer comes into the store.
    getCurrentSession().catch(defaultCatcher('the session of the locked profile'));
  });
  // The function itself is passed, so React calls it for the first render and keeps that count for
  // the life of the page.
  const [signOutsBefore] = useState(countSignOuts);
  const isFocused = useIsFocused();
  // The cleanup runs when the focus goes as well as on unmounting, so opening the page for a
  // forgotten password counts as leaving too.
  useEffect(() => {
    if (!isFocused) return;
    greet();
    return () => leave(signOutsBefore);
  }, [isFocused, signOutsBefore]);

  return {
    control,
    trigger,
    isValid: formState.isValid,
    contactUs: useAppSelector(selectContactUs),

    handleSignIn: handleSubmit(({ password }) => {
      Keyboard.dismiss();
      return underLoader(async () => {
        // After a wrong password the member is already signed out, so a second try skips the
        // logout. The name comes from the ref, which still has it when the store is empty.
        if (presentMember()) await logout();
        const { loyaltyNumber: username, keepSignIn } = member.current;
        await loginService({ username, password, remember_credentials: keepSignIn });
        return signInSuccess();
      });
    }),
    handleForgotPassword: () => {
      trackActionForAdobe({ action: AnalyticsAction.forgotPassword });
      navigateTo({
        pathname: RouteConstants.authForgotPassword,
        params: { openAccordion: ForgotPasswordRoutingParams.forgotPassword },
      });
    },
    // While the member is still in the store, cancelling leaves the session alone and goes to the
    // dashboard. After the logout of a failed try there is no member to return to, and
    // handleSignOut takes over.
    onPressCancel: () => (presentMember() ? dismissToDashboard() : void handleSignOut()),
  };
}

interface LockedMember {
  loyaltyNumber: string;
  /** Whether they want to stay signed in. */
  keepSignIn: boolean;
}

/** Whose profile this is. They are signed out on the way, which empties the store. */
function useLockedMember(): RefObject<LockedMember> {
  const { loyaltyNumber } = useAppSelector(selectContactInformation);
  const keepSignIn = useAppSelector(selectKeepsSignedIn);
  const member = useRef({ loyaltyNumber, keepSignIn });
  useEffect(() => {
    // An empty number is ignored, and the preference with it. If the store goes from number 'A1'
    // with true to '' with false, the ref still holds 'A1' and true.
    if (loyaltyNumber) member.current = { loyaltyNumber, keepSignIn };
  }, [loyaltyNumber, keepSignIn]);
  return member;
}

/** Empty once they are signed out. */
const presentMember = (): string => selectContactInformation(globalState()).loyaltyNumber;

/**
 * Both ways of signing in end here. There is no navigation, as the form stands where the unlocked
 * profile belongs.
 */
function signInSuccess(): undefined {
  setSignInType(SignInTypes.rememberMe);
  unlockProfile();
}

/** Whoever gives up after the sign-out leaves nothing of the member to a guest. While only the session is over, all stays. */
function leave(signOutsBefore: number): void {
  // A member in the store means that nobody signed out or that the new sign-in worked. An
  // unchanged count means that no sign-out was counted since the page opened. Cleaning up needs
  // both an empty store and a changed count.
  if (presentMember() || countSignOuts() === signOutsBefore) return;
  signOutCleanupServices();
  // The session has to end too. A sign-in that is still under way goes first.
  setSignOutPending(true);
}

const confirmByBiometrics = (
  member: RefObject<LockedMember>,
  screen: Omit<BiometricsSignIn, 'keepSignIn' | 'loyaltyNumber'>,
): Promise<void> =>
  biometricsSignIn({
    ...screen,
    // A getter, so each read gives the number of that moment: filled while the member is signed
    // in, empty after a sign-out.
    get loyaltyNumber() {
      return presentMember();
    },
    // Read from the ref and not from the store, so the preference outlives the sign-out.
    get keepSignIn() {
      return member.current.keepSignIn;
    },
  });
