import { SmsPolicyUrl } from '@/foundation/constants/web-urls';
import { usePrivacyPolicyUrl } from '@/hooks/useSupportContactData';
import { useLocalRouteParams } from '@/navigation';
import { WebPage } from './WebPage';

export const ReservationWebViewModalTestID = 'reservationWebViewModal';

/** What happens to phone numbers and other personal data. Any link can open it, so it shows no other addresses. */
export function ReservationWebViewModal() {
  const { uri } = useLocalRouteParams<'reservationPrivacyWebViewModal' | 'reservationSMSWebviewModal'>();
  const policies = [usePrivacyPolicyUrl(), SmsPolicyUrl];
  return <WebPage uri={policies.find(policy => policy === uri)} testID={ReservationWebViewModalTestID} />;
}
