import { appSettingsUrls } from '@/foundation/constants/web-urls';
import { getLanguageCode } from '@/foundation/locale';
import { PolicyPage } from './PolicyPage';

export const ConsumerHealthDataWebviewTestIds = { container: 'ConsumerHealthDataWebviewModal' } as const;

/** What happens to data about people's health. The page exists in English and in Spanish. */
export const ConsumerHealthDataWebviewModal = () => (
  <PolicyPage
    uri={getLanguageCode() === 'es' ? appSettingsUrls.consumerHealthEs : appSettingsUrls.consumerHealthEn}
    testID={ConsumerHealthDataWebviewTestIds.container}
  />
);
