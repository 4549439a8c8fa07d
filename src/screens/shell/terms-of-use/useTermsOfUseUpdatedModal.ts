import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import { setTermsModalVisibility, setTOUModalNeedsToBeSeen } from '@/foundation/app-slices';
import { RouteConstants } from '@/foundation/constants';
import { FeatureFlags, getJSONFlag } from '@/foundation/feature-flags';
import { useAppSelector } from '@/foundation/use-app-selector';
import { navigateTo } from '@/navigation';
import { selectTermsOfUseModalVisible } from '@/state/selectors/app-ui';
import { acknowledgeTermsOfUse } from './acknowledge';

const onHomepage = { [BaseContext.screenName]: AnalyticsState.home };

export function useTermsOfUseUpdatedModal() {
  const isModalVisible = useAppSelector(selectTermsOfUseModalVisible) === true;

  const onDismissTermsOfUseUpdatedModal = () => {
    trackActionForAdobe({
      action: AnalyticsAction.homepageTermsOfUseContinue,
      optionalContext: onHomepage,
    });
    acknowledgeTermsOfUse(getJSONFlag(FeatureFlags.termsOfUseFlag));
    setTOUModalNeedsToBeSeen(false);
    setTermsModalVisibility(false);
  };

  /** The modal comes back with the next screen, since nothing is acknowledged yet. */
  const onLinkPress = () => {
    trackActionForAdobe({ action: AnalyticsAction.homepageTermsOfUse, optionalContext: onHomepage });
    setTermsModalVisibility(false);
    navigateTo({ pathname: RouteConstants.termsOfUseWebViewModal });
  };

  return { isModalVisible, onDismissTermsOfUseUpdatedModal, onLinkPress };
}
