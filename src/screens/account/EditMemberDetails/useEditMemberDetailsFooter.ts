/*
 * Opens the privacy policy in a web view modal, with the address from the support contact data as
 * its parameter.
 */
import { RouteConstants } from '@/foundation/constants';
import { usePrivacyPolicyUrl } from '@/hooks/useSupportContactData';
import { navigateTo } from '@/navigation';

export function useEditMemberDetailsFooter() {
  const uri = usePrivacyPolicyUrl();
  return {
    openPrivacyPolicy: () =>
      navigateTo({ pathname: RouteConstants.reservationPrivacyWebViewModal, params: { uri } }),
  };
}
