/*
 * Looks up the country of the user's region and supplies its name, with a handler that opens the
 * country selector.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { getCountryByCountryCode } from '@/state/selectors/content';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

export function useAppPreferencesLocation() {
  const country = useAppSelector(getCountryByCountryCode(useAppSelector(selectUserRegion)));

  return {
    countryOfResidence: country?.country_name ?? '',
    handleLocationPresed: () => {
      trackActionForAdobe({ action: AnalyticsAction.appPreferenceCOR });
      // The selector tests this parameter for truthiness, so even the string 'false' would make it
      // change the residence.
      navigateTo({ pathname: RouteConstants.countrySelector, params: { updateAppPreference: 'true' } });
    },
  };
}
