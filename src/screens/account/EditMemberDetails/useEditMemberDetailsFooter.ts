import { RouteConstants } from '@/foundation/constants';
import { FallbackPrivacyPolicyUrl } from '@/foundation/constants/web-urls';
import { useSupportContactData } from '@/hooks/useSupportContactData';
import { navigateTo } from '@/navigation';

export function useEditMemberDetailsFooter() {
  const { privacyPolicyUrl: uri = FallbackPrivacyPolicyUrl } = useSupportContactData() ?? {};
  return {
    openPrivacyPolicy: () =>
      navigateTo({ pathname: RouteConstants.reservationPrivacyWebViewModal, params: { uri } }),
  };
}
