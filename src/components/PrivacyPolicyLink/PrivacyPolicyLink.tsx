/*
 * Shows a text link that opens the privacy policy on a web view route inside the app, with the
 * address passed as a route parameter.
 */
import { TextLink } from '@/design-system/components/text-link';
import { RouteConstants } from '@/foundation/constants';
import { usePrivacyPolicyUrl } from '@/hooks/useSupportContactData';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';

interface PrivacyPolicyLinkProps {
  testID?: string;
}

/** Stands inside a small text, and opens the policy of the user's region. */
export function PrivacyPolicyLink({ testID }: PrivacyPolicyLinkProps) {
  // Read while rendering, as a hook must be; a press uses the address of the latest render.
  const uri = usePrivacyPolicyUrl();
  return (
    <TextLink
      variant="bodySmLink"
      text={tx('privacy_policy_link')}
      onClick={() => navigateTo({ pathname: RouteConstants.reservationPrivacyWebViewModal, params: { uri } })}
      testID={testID}
    />
  );
}
