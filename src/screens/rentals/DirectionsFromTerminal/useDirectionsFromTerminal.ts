import { useEffect, useEffectEvent } from 'react';

import { isNonEmptyObject } from '@/client-library/utils/records';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToDashboard, navigateBack, useLocalRouteParams } from '@/navigation';
import { fetchLocationDetails } from '@/services/calls/booking';
import { selectLocationDetails } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

export function useDirectionsFromTerminal() {
  const { locationId = '', navigateFromGeofence } = useLocalRouteParams<'directionsFromTerminal'>();
  const branch = useAppSelector(selectLocationDetails(locationId));
  const underLoader = useCallUnderLoader();

  const load = useEffectEvent(() =>
    underLoader(
      async () => {
        await fetchLocationDetails(locationId);
      },
      { mayLeave: true },
    ),
  );
  const isMissing = locationId !== '' && !isNonEmptyObject(branch);
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing]);

  return {
    wayfindings: (branch?.wayfindings ?? []).map(({ text }) => text).join(''),
    onBackPressed: navigateFromGeofence === 'true' ? dismissToDashboard : navigateBack,
  };
}
