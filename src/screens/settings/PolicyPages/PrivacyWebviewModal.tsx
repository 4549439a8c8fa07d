import { usePrivacyPolicyUrl } from '@/hooks/useSupportContactData';
import { PolicyPage } from './PolicyPage';

export const PrivacyWebviewTestIds = { container: 'PrivacyWebviewModal' } as const;

/** The privacy policy of the user's region. */
export const PrivacyWebviewModal = () => (
  <PolicyPage uri={usePrivacyPolicyUrl()} testID={PrivacyWebviewTestIds.container} />
);
