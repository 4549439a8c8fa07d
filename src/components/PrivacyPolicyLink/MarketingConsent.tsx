/*
 * Puts the privacy policy link into the translated consent sentence, at the place that the
 * translation names `policies`.
 */
import { Text } from '@/design-system';
import { txWithComponents } from '@/localization';
import { PrivacyPolicyLink } from './PrivacyPolicyLink';

interface MarketingConsentProps {
  /**
   * Goes to the link, not to the text around it.
   */
  linkTestID?: string;
}

/** What signing up for e-mails means. */
export const MarketingConsent = ({ linkTestID }: MarketingConsentProps) => (
  <Text variant="bodySm">
    {txWithComponents('gdpr_marketing_optin_lang', null, {
      policies: <PrivacyPolicyLink testID={linkTestID} />,
    })}
  </Text>
);
