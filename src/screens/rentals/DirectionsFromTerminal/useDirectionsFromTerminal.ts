/*
 * Reads the branch named in the route from the store, has it fetched while it is missing, and
 * joins its wayfindings into one string.
 */
import { isNonEmptyObject } from '@/client-library/utils/records';
import { useTryAgain } from '@/hooks/useTryAgain';
import { dismissToDashboard, navigateBack, useLocalRouteParams } from '@/navigation';
import { fetchLocationDetails } from '@/services/calls/booking';
import { selectLocationDetails } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

export function useDirectionsFromTerminal() {
  const { locationId = '', navigateFromGeofence } = useLocalRouteParams<'directionsFromTerminal'>();
  const branch = useAppSelector(selectLocationDetails(locationId));
  useTryAgain(isNonEmptyObject(branch) ? '' : locationId, fetchLocationDetails, { hasLoader: true });

  // The texts are joined without a separator: 'Go left.' and 'Go up.' give 'Go left.Go up.'. A
  // missing branch or list gives ''.
  return {
    wayfindings: (branch?.wayfindings ?? []).map(({ text }) => text).join(''),
    onBackPressed: navigateFromGeofence === 'true' ? dismissToDashboard : navigateBack,
  };
}
