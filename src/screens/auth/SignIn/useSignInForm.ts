/*
 * Runs the sign-in form: its values, its failure count, the forgot links and the requests. A press
 * or an accepted set of terms goes through submit, which validates, and then through handleSignIn,
 * which calls logIn under the loader. Each outcome is turned into a function that the loader gets
 * as the next step, so work that must happen anyway is done before it and navigation or messages
 * wait inside it. A sign-in by biometrics is tried once on mounting and shares the same success
 * path.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { AnalyticsAction, setSignInType, SignInTypes, trackActionForAdobe } from '@/analytics';
import type { TextInputHandle } from '@/design-system';
import { ForgotPasswordRoutingParams, ModalIds, RouteConstants } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { clearStoredCredentials, ENROLLMENT_ENTRY_KEY } from '@/foundation/storage';
import { biometricsSignIn } from '@/hooks/biometrics-sign-in';
import { unlockProfile } from '@/hooks/profile-lock';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { defaultCatcher, isAccessDenied, isApiError } from '@/services/errors';
import { isSigninInvalid, isUserAccountTermsAndConditionsOutdated } from '@/services/session';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectKplusTermsAndConditionsVersion } from '@/state/selectors/content';
import { rememberCredentials, type Credentials } from '../remembered-credentials';
import { askForNewTerms, useAcceptedTerms } from '../TermsAndConditionsModal/new-terms';
import { logIn } from './log-in';

/** What the form asks of its screen, which knows where a signed-in member goes. */
export interface SignInFormActions {
  onSignInSuccess: () => Promise<void>;
  /** Of a member who is known already: only the password is missing. */
  loyaltyNumber?: string;
}

/** From this many failures on, the banner offers ways out. */
const FAILURES_UNTIL_HELP = 3;

export function useSignInForm(screen: SignInFormActions) {
  const { loyaltyNumber } = screen;
  const { lastPage, emailAddress } = useLocalRouteParams<'signIn'>();
  const { control, handleSubmit, setValue, trigger } = useForm<Credentials>({
    defaultValues: { username: '', password: '' },
  });
  // The region only sets the start value; from then on the toggle alone changes it.
  const [keepSignIn, setKeepSignIn] = useState(isUserRegionInUSCA);
  // Nothing here sets it back to zero, so the banner stays while the form is mounted. With three
  // as the limit, failures one and two show the banner alone and the third adds the forgot links.
  const [failedLoginAttempts, setFailedLoginAttempts] = useState(0);
  const [fieldWithForgotLink, setFieldWithForgotLink] = useState<keyof Credentials>('password');

  const passwordInput = useRef<TextInputHandle>(null);

  // The loyalty number wins over the address from the route. When neither is there the effect
  // leaves the field as it is.
  const knownName = loyaltyNumber || emailAddress;
  useEffect(() => {
    if (knownName) setValue('username', knownName);
  }, [knownName, setValue]);

  const underLoader = useCallUnderLoader();

  /** Whoever went back meanwhile is signed in too, but stays where they are now. */
  const signinSuccess = () => {
    unlockProfile();
    clearStoredCredentials(ENROLLMENT_ENTRY_KEY);
    setSignInType(SignInTypes.manual);
    return () => screen.onSignInSuccess().catch(defaultCatcher('signinSuccess'));
  };

  /** Gives what there is to say of a failure. */
  const explain = async (failure: unknown) => {
    // Outdated terms are not counted as a failure: the name and password were not what the server
    // objected to, so no banner appears.
    if (isApiError(failure) && isUserAccountTermsAndConditionsOutdated(failure)) {
      return askForNewTerms();
    }
    return () => {
      setFailedLoginAttempts(count => count + 1);
      // The banner is enough for a wrong name or password, and the request road tells of a missing network.
      if (!isApiError(failure) || isSigninInvalid(failure) || isAccessDenied(failure)) return;
      showModal(ModalIds.defaultError, failure.message);
    };
  };

  const handleSignIn = (typed: Credentials, acceptsNewTerms: boolean): Promise<void> => {
    const credentials = { ...typed, username: loyaltyNumber || typed.username };
    // Spreading false into an object adds nothing, so a plain sign-in carries no
    // accept_decline_version at all.
    const newTerms = acceptsNewTerms && {
      accept_decline_version: selectKplusTermsAndConditionsVersion(globalState()),
    };
    return underLoader(
      async () => {
        try {
          const { wasRetried } = await logIn({
            ...credentials,
            remember_credentials: keepSignIn,
            ...newTerms,
          });
          // A full storage is caught inside rememberCredentials. Thrown here, it would reach the
          // catch below and be counted as a failed sign-in although the server had accepted it.
          rememberCredentials(credentials);
          const goOn = signinSuccess();
          return async () => {
            await goOn();
            if (wasRetried) trackActionForAdobe({ action: AnalyticsAction.loginReattemptSuccess });
          };
        } catch (failure) {
          return explain(failure);
        }
      },
      { mayLeave: true },
    );
  };

  // handleSubmit only builds a function, so the last pair of brackets is what starts it. It passes
  // on the promise of handleSignIn, which lets useOneAtATime see when the request has ended.
  // Invalid fields end it without a request.
  const submit = useOneAtATime((acceptsNewTerms: boolean) =>
    handleSubmit(typed => handleSignIn(typed, acceptsNewTerms))(),
  );

  const signInByBiometrics = useEffectEvent(() =>
    biometricsSignIn({
      underLoader,
      signInSuccess: signinSuccess,
      callUsModalId: ModalIds.signInContactUs,
      keepSignIn,
    }),
  );
  // The effect event reads the current keepSignIn without making it a dependency, so toggling the
  // box starts no second attempt. The void keeps the promise from being returned to React as a
  // cleanup.
  useEffect(() => void signInByBiometrics(), []);

  // Sends what is still in the fields, so the password need not be typed again.
  useAcceptedTerms(() => submit(true));

  // A change of the layout after the first drawing lets the phone's autofill find the fields.
  const [showAutofillEmptyView, setShowAutofillEmptyView] = useState(false);

  return {
    control,
    trigger,
    showAutofillEmptyView,
    handleFirstLayout: () => setShowAutofillEmptyView(true),
    shouldShowCorporateAccountHint: lastPage === RouteConstants.ldtScreen,

    displayErrorBanner: failedLoginAttempts > 0,
    displayBannerForgotLinks: failedLoginAttempts >= FAILURES_UNTIL_HELP,

    shouldShowForgotForUsername: fieldWithForgotLink === 'username',
    shouldShowForgottenForPassword: fieldWithForgotLink === 'password',
    showForgotForUsername: () => setFieldWithForgotLink('username'),
    showForgotForPassword: () => setFieldWithForgotLink('password'),

    handleForgotUsername: () => {
      setFieldWithForgotLink('password');
      openForgotPassword(ForgotPasswordRoutingParams.forgotUserName);
    },
    handleForgotPassword: () => {
      trackActionForAdobe({ action: AnalyticsAction.forgotPassword });
      openForgotPassword(ForgotPasswordRoutingParams.forgotPassword);
    },

    keepSignIn,
    toggleKeepSignIn: () => {
      // keepSignIn is still the old value here, so only switching it on is tracked.
      if (!keepSignIn) trackActionForAdobe({ action: AnalyticsAction.rememberMe });
      setKeepSignIn(!keepSignIn);
    },

    passwordInputRef: (input: TextInputHandle | null) => {
      passwordInput.current = input;
    },
    // At once: the form's own way waits a moment, in which a fast typist's first letter would still go into the name.
    focusToPasswordInputs: () => passwordInput.current?.focus(),
    handleDismissKeyboard: () => Keyboard.dismiss(),
    handleSignInPress: () => {
      Keyboard.dismiss();
      void submit(false);
    },
  };
}

const openForgotPassword = (openAccordion: string) =>
  navigateTo({ pathname: RouteConstants.authForgotPassword, params: { openAccordion } });
