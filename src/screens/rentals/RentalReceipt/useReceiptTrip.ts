import { useState } from 'react';

import { useLocalRouteParams } from '@/navigation';
import { selectPastTrips, type PastTripListItem } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** The past trip that the route names. It stays while the list is loaded anew, as after a new sign-in. */
export function useReceiptTrip(): PastTripListItem | undefined {
  const { tripId } = useLocalRouteParams<'rentalReceipt'>();
  const found = useAppSelector(selectPastTrips).find(trip => trip.rentalAgreementNumber === tripId);
  const [first, setFirst] = useState(found);
  if (!first && found) setFirst(found);
  return first ?? found;
}
