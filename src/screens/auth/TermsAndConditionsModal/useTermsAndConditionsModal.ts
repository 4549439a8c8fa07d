/*
 * Handles the presses in the terms modal. Accepting, declining and closing all end in answer,
 * which tracks the press and hides the modal; following the link leaves the modal open. Only
 * accepting writes to the store, and that flag is what makes useAcceptedTerms send the request
 * again.
 */
import { useEffect } from 'react';

import {
  AnalyticsActionValues,
  AnalyticsState,
  BaseContext,
  trackActionForAdobe,
  type AnalyticsContext,
} from '@/analytics';
import { ModalIds, RouteConstants, WebViewOptions } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { hideModalIfShown } from '@/state/app-slices';
import { setUpdatedTermsAndConditionsAccepted } from '@/state/slices/account';

const modalPage: AnalyticsContext = {
  [BaseContext.screenName]: AnalyticsState.signIn + AnalyticsState.termsAndConditionsModal,
};

export function useTermsAndConditionsModal() {
  // The back key can close the screen below. Left visible, the modal would hide all other screens from screen readers.
  useEffect(() => () => hideModalIfShown(ModalIds.termsAndConditionsModal), []);

  // Tracks under the modal's own page name, since the modal is no route of its own.
  const answer = (action: string) => {
    trackActionForAdobe({ action, optionalContext: modalPage });
    hideModalIfShown(ModalIds.termsAndConditionsModal);
  };

  return {
    onLinkPress: () => {
      trackActionForAdobe({ action: AnalyticsActionValues.termsAndConditionsLink });
      navigateTo({
        pathname: RouteConstants.webViewModal,
        params: {
          option: WebViewOptions.updateTermsAndConditions,
          title: tx('kplus_terms_and_conditions_navigation_title'),
          bottomButtonTitle: tx('kplus_terms_and_conditions_accept_button'),
          rightIconName: 'x2',
        },
      });
    },
    onAcceptPress: () => {
      // Hiding the modal sends nothing. Declining and closing leave this flag alone, so the
      // refused request is not repeated.
      setUpdatedTermsAndConditionsAccepted(true);
      answer(AnalyticsActionValues.termsAndConditionsAccept);
    },
    onDeclinePress: () => answer(AnalyticsActionValues.termsAndConditionsDecline),
    onClosePress: () => answer(AnalyticsActionValues.termsAndConditionsClose),
  };
}
