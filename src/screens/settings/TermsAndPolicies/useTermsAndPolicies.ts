/*
 * Builds the rows of a terms list, each a title with a press handler. Document rows are tracked by
 * trackDocument as both an action and a state; the licences row sends an action alone, then
 * navigates inside the app. Addresses and the loyalty opener come from hooks, so the list is
 * rebuilt on each render with their present values.
 */
import { AnalyticsAction, AnalyticsState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { RouteConstants, WebViewOptions } from '@/foundation/constants';
import { useLoyaltyTerms } from '@/hooks/useLoyaltyTerms';
import { usePrivacyPolicyUrl, useSupportContactData } from '@/hooks/useSupportContactData';
import { tx } from '@/localization';
import { navigateTo, navigateToWebView } from '@/navigation';

/**
 * Each name must be a key of both AnalyticsAction and AnalyticsState, because trackDocument looks
 * it up in both.
 */
type Document = 'settingsKplusRules' | 'settingsTermsOfUse' | 'settingsPrivacyPolicy';

const trackDocument = (document: Document) => {
  trackActionForAdobe({ action: AnalyticsAction[document] });
  trackStateForAdobe({ state: AnalyticsState[document] });
};

export function useTermsAndPolicies() {
  const openKPlusTermsAndConditions = useLoyaltyTerms(() => trackDocument('settingsKplusRules'));
  const termsOfUseUrl = useSupportContactData()?.termsOfUseUrl;
  const privacyPolicyUrl = usePrivacyPolicyUrl();
  const termsOfUse = tx('settings_about_row_terms_title');
  const privacyPolicy = tx('privacy_policy_navigation_title', '{Privacy Policy}');

  return [
    {
      title: tx('terms_and_conditions_title', '{Kovara Plus Terms & Conditions}'),
      onPress: openKPlusTermsAndConditions,
    },
    {
      title: termsOfUse,
      onPress: () => {
        // Without an address the press ends here, so no visit is tracked for a page that was not
        // opened.
        if (!termsOfUseUrl) return;
        trackDocument('settingsTermsOfUse');
        navigateToWebView(termsOfUseUrl, WebViewOptions.termsOfUse, termsOfUse);
      },
    },
    {
      title: privacyPolicy,
      onPress: () => {
        trackDocument('settingsPrivacyPolicy');
        navigateToWebView(privacyPolicyUrl, WebViewOptions.privacyPolicy, privacyPolicy);
      },
    },
    {
      title: tx('settings_about_row_licenses_title', '{Third Party Licenses}'),
      onPress: () => {
        trackActionForAdobe({ action: AnalyticsAction.settingsThirdPartyLicenses });
        navigateTo({ pathname: RouteConstants.thirdPartyLicenses });
      },
    },
  ];
}
