/*
 * Connects the terms modal to the store, the analytics and the navigation. Both handlers report
 * the press and hide the modal, but only the dismissing one stores the agreed version and clears
 * the mark that the terms still need to be seen.
 */
import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { FeatureFlags, getJSONFlag } from '@/foundation/feature-flags';
import { navigateTo } from '@/navigation';
import { setTermsModalVisibility, setTOUModalNeedsToBeSeen } from '@/state/app-slices';
import { selectTermsOfUseModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { acknowledgeTermsOfUse } from './acknowledge';

/**
 * Both presses are reported under the home state, whichever screen lies below the modal.
 */
const onHomepage = { [BaseContext.screenName]: AnalyticsState.home };

export function useTermsOfUseUpdatedModal() {
  // The comparison turns a value that is not set into false.
  const isModalVisible = useAppSelector(selectTermsOfUseModalVisible) === true;

  const onDismissTermsOfUseUpdatedModal = () => {
    trackActionForAdobe({
      action: AnalyticsAction.homepageTermsOfUseContinue,
      optionalContext: onHomepage,
    });
    // The flag is read at the press and not when the modal opened, so terms published in between
    // are the ones stored.
    acknowledgeTermsOfUse(getJSONFlag(FeatureFlags.termsOfUseFlag));
    setTOUModalNeedsToBeSeen(false);
    setTermsModalVisibility(false);
  };

  /** The modal comes back with the next screen, since nothing is acknowledged yet. */
  const onLinkPress = () => {
    trackActionForAdobe({ action: AnalyticsAction.homepageTermsOfUse, optionalContext: onHomepage });
    // The modal lies over every screen, so it has to go before the page with the terms can be
    // read.
    setTermsModalVisibility(false);
    navigateTo({ pathname: RouteConstants.termsOfUseWebViewModal });
  };

  return { isModalVisible, onDismissTermsOfUseUpdatedModal, onLinkPress };
}
