/*
 * Holds the carousel's page and handles what can be pressed on the onboarding screen. Signing in,
 * joining and going on as a guest each track the press, record the agreement if the terms are
 * shown, and navigate. The last two also ask whether the data collection notice is due; if so, it
 * opens first and gets the real destination as a parameter.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  BaseContext,
  shouldShowOneTrustBanner,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { images } from '@/design-system/theme';
import { IsFromOptions, RouteConstants, type RouteName } from '@/foundation/constants';
import { FeatureFlags, getJSONFlag } from '@/foundation/feature-flags';
import { setStorageBoolean } from '@/foundation/storage';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { tx } from '@/localization';
import { dismissToDashboard, navigateTo } from '@/navigation';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { acknowledgeTermsOfUse } from '../terms-of-use/acknowledge';

/**
 * Matched by position: the first entry belongs to the first scene in `data`, and so on. A scene
 * added or moved there needs the same change here.
 */
const indexToAnalyticsState = [
  AnalyticsState.welcomeOnboarding1,
  AnalyticsState.welcomeOnboarding2,
  AnalyticsState.welcomeOnboarding3,
  AnalyticsState.welcomeOnboarding4,
] as const;

/** Shows what the app offers, and leads to it as a member, a new member or a guest. */
export function useOnboarding() {
  const [currentIndex, setCurrentIndex] = useState(0);
  const terms = getJSONFlag(FeatureFlags.termsOfUseFlag);
  const page = indexToAnalyticsState[currentIndex];

  // Runs on mount and whenever the page changes, so the first scene is reported without a swipe,
  // and going back to a scene reports it again.
  useEffect(() => trackStateForAdobe({ state: page }), [page]);
  // The inner function is the cleanup, so the entry is written when the screen loses focus or
  // unmounts, not when it appears. Without `useCallback` each render would bring a new effect, and
  // the cleanup of the old one would write the entry while the screen is still in view.
  useFocusEffect(useCallback(() => () => setStorageBoolean('hasOnboarded', true), []));

  /** Each way on agrees to the terms that stand below the buttons. */
  const acknowledge = () => {
    // Terms that aren't shown can't be agreed to, so nothing is recorded then.
    if (terms.show_terms) acknowledgeTermsOfUse(terms);
  };

  return {
    data: [
      { welcomeBanner: true, description: tx('onboarding_scene1_title'), image: images.onboardingScene1 },
      { welcomeBanner: false, description: tx('onboarding_scene2_title'), image: images.onboardingScene2 },
      { welcomeBanner: false, description: tx('onboarding_scene3_title'), image: images.onboardingScene3 },
      { welcomeBanner: false, description: tx('onboarding_scene4_title'), image: images.onboardingScene4 },
    ],
    currentIndex,
    setCurrentIndex,
    indexToAnalyticsState,
    showTerms: terms.show_terms,

    onPressSignIn: () => {
      trackActionForAdobe({ action: AnalyticsAction.onboardSignIn });
      acknowledge();
      navigateTo({
        pathname: RouteConstants.authSignIn,
        params: { lastPage: RouteConstants.onboarding },
      });
    },

    onPressJoin: useOneAtATime(async () => {
      trackActionForAdobe({ action: AnalyticsAction.onboardJoin });
      // Should this check reject, nothing below it runs: no agreement is recorded and no screen
      // opens.
      const mustAsk = await shouldShowOneTrustBanner();
      acknowledge();
      // Stored before navigating, so the origin is already known when the next screen opens.
      setJoinedKPlusFrom(IsFromOptions.onboarding);
      if (mustAsk) askForConsent(RouteConstants.enrollmentStep1);
      else navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    }),

    onContinueAsGuess: useOneAtATime(async () => {
      trackActionForAdobe({ action: AnalyticsAction.onboardContinueGuest });
      acknowledge();
      // With a notice due, the dashboard is only named as the place to go on to; otherwise the app
      // goes there at once.
      if (await shouldShowOneTrustBanner()) askForConsent(RouteConstants.dashboard);
      else dismissToDashboard();
    }),

    // Reading the terms is not a way on, so this doesn't record an agreement. The tracking names
    // the scene from which they were opened.
    onTermsPress: () => {
      trackActionForAdobe({
        action: AnalyticsAction.onboardingTermsOfUse,
        optionalContext: { [BaseContext.screenName]: page },
      });
      navigateTo({ pathname: RouteConstants.termsOfUseWebViewModal });
    },
  };
}

/**
 * Opens the notice in place of the destination, whose route name travels along as `nextPath`.
 */
function askForConsent(nextPath: RouteName): void {
  navigateTo({ pathname: RouteConstants.dataCollectionNotice, params: { nextPath } });
}
