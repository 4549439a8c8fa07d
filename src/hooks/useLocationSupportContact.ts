import { useMemo } from 'react';

import type { SupportPhoneType } from '@/client-library/records';
import { fetchSupportContact } from '@/services/calls/content';
import {
  selectPickupLocationRegion,
  selectReturnLocationRegion,
} from '@/state/selectors/reservation-session';
import { selectHasRegionSupportContacts, selectSupportContactsByRegion } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { useTryAgain } from './useTryAgain';

/**
 * Whom to call where a booking begins or, when absent, where it ends. Loads the numbers of that country when they are
 * missing; until then, and where there is none, the number is empty.
 */
export function useLocationSupportContact(phoneType: SupportPhoneType, locationType?: 'PICK_UP'): string {
  const region = useAppSelector(
    locationType === 'PICK_UP' ? selectPickupLocationRegion : selectReturnLocationRegion,
  );
  const { selectIsLoaded, selectNumber } = useMemo(
    () => ({
      selectIsLoaded: selectHasRegionSupportContacts(region),
      selectNumber: selectSupportContactsByRegion(region, phoneType),
    }),
    [region, phoneType],
  );
  const isLoaded = useAppSelector(selectIsLoaded);

  useTryAgain(isLoaded ? '' : region, (country, options) => fetchSupportContact(false, country, options), {
    isQuiet: true,
  });
  return useAppSelector(selectNumber);
}
