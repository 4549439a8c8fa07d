/*
 * Provides the handlers of the profile's account buttons, each reporting its action to analytics
 * first.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';

export const useCTASection = () => ({
  onChangePassword: () => {
    trackActionForAdobe({ action: AnalyticsAction.profileChangePassword });
    navigateTo({ pathname: RouteConstants.changePasswordScreen });
  },
  // Nothing is deleted here: the dialog asks first and has its own continue button.
  onDeleteAccount: () => {
    trackActionForAdobe({ action: AnalyticsAction.profileDeleteAccount });
    showModal(ModalIds.deleteAccount);
  },
});
