import { WebViewOptions } from '@/foundation/constants';
import { appSettingsUrls } from '@/foundation/constants/web-urls';
import { PolicyPage } from './PolicyPage';

export const GlobalPrivacyWebviewTestIds = { container: 'GlobalPrivacyWebviewModal' } as const;

/** The form with which people ask for their data, or to have it deleted. */
export const GlobalPrivacyWebviewModal = () => (
  <PolicyPage
    uri={appSettingsUrls.globalPrivacyPortal}
    option={WebViewOptions.privacyPortal}
    testID={GlobalPrivacyWebviewTestIds.container}
  />
);
