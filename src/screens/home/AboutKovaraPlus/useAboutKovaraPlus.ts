/*
 * Keeps the index of the card in view, reports each change of it to analytics, and supplies the
 * handlers that lead away from the screen.
 */
import { useEffect, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsActionValues,
  AnalyticsState,
  BaseContext,
  trackActionForAdobe,
} from '@/analytics';
import { IsFromOptions, RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { setJoinedKPlusFrom } from '@/state/slices/account';

/** What each card tells when it comes into view. */
const cardActions = [
  {
    action: AnalyticsAction.aboutKplus1,
    value: AnalyticsActionValues.aboutKplus1,
    optionalContext: { [BaseContext.screenName]: AnalyticsState.unauthRewards },
  },
  { action: AnalyticsAction.aboutKplus2, value: AnalyticsActionValues.aboutKplus2 },
  { action: AnalyticsAction.aboutKplus3, value: AnalyticsActionValues.aboutKplus3 },
  { action: AnalyticsAction.aboutKplus4, value: AnalyticsActionValues.aboutKplus4 },
];
/**
 * Stands in for any index without an entry above: index 3 finds the fourth action, index 4 finds
 * nothing and falls back to this.
 */
const lastCardAction = {
  action: AnalyticsAction.aboutKplus5,
  value: AnalyticsActionValues.aboutKplus5,
};

export function useAboutKovaraPlus() {
  const [currentIndex, setCurrentIndex] = useState(0);
  // Runs after the first render too, so card 0 is tracked without a swipe. Setting the same index
  // again tracks nothing.
  useEffect(() => trackActionForAdobe(cardActions[currentIndex] ?? lastCardAction), [currentIndex]);

  return {
    currentIndex,
    setCurrentIndex,
    handleSignIn: () =>
      navigateTo({
        pathname: RouteConstants.authSignIn,
        params: { lastPage: RouteConstants.aboutKovaraPlus },
      }),
    handleLearnMore: () => navigateTo({ pathname: RouteConstants.kovaraPlusProgramDetails }),
    handleEnrollment: () => {
      // The origin is stored before navigation, so that it is in place when the enrollment starts.
      setJoinedKPlusFrom(IsFromOptions.aboutKovaraPlus);
      trackActionForAdobe({ action: AnalyticsAction.aboutKPlusJoin });
      navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    },
  };
}
