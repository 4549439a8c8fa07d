import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { getRegionCode } from '@/foundation/locale';
import { navigateTo } from '@/navigation';
import { getCountryByCountryCode } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

export function useAppPreferencesLocation() {
  const [region, setRegion] = useState(getRegionCode);
  // The user comes back from the choice of another one.
  useFocusEffect(useCallback(() => setRegion(getRegionCode()), []));
  const country = useAppSelector(getCountryByCountryCode(region));

  return {
    countryOfResidence: country?.country_name ?? '',
    handleLocationPresed: () => {
      trackActionForAdobe({ action: AnalyticsAction.appPreferenceCOR });
      navigateTo({ pathname: RouteConstants.countrySelector, params: { updateAppPreference: 'true' } });
    },
  };
}
