/*
 * Stores the chosen country as the preferred locale, hands it to the client configuration, clears
 * stored truck locations and starts the fetches last, when the new locale is in place.
 */
import type { Country } from '@/client-library/records';
import { getLanguageCode, getRegionCurrencyCode } from '@/foundation/locale';
import { setPreferredLocale } from '@/foundation/preferences';
import { cleanUpStoredTruckLocations } from '@/services/booking/resets';
import { loadDeals } from '@/services/calls/deals';
import { defaultCatcher } from '@/services/errors';
import { loadSupportContacts } from '@/services/support-numbers';
import { updateNuviLocale } from '@/state/client-config';

/** Makes it the user's country of residence. What differs there is fetched, but nobody has to wait for it. */
export function changeCountryOfResidence({ country_code: regionCode, country_content }: Country): void {
  // The language stays and the region changes: 'en' and 'AL' give 'en_AL'.
  const languageTag = `${getLanguageCode()}_${regionCode}`;
  setPreferredLocale({
    currencyCode: country_content?.currency || getRegionCurrencyCode(),
    regionCode,
    languageTag,
  });
  updateNuviLocale(regionCode, languageTag);
  cleanUpStoredTruckLocations();
  void loadDeals();
  // The catcher takes a failure, which would otherwise be an unhandled rejection.
  loadSupportContacts({ skipShowNetworkErrorModal: true }).catch(defaultCatcher('fetch support contact'));
}
