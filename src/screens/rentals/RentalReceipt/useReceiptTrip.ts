import { useLocalRouteParams } from '@/navigation';
import { selectPastTrips, type PastTripListItem } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** The past trip that the route names. */
export function useReceiptTrip(): PastTripListItem | undefined {
  const { tripId } = useLocalRouteParams<'rentalReceipt'>();
  return useAppSelector(selectPastTrips).find(trip => trip.rentalAgreementNumber === tripId);
}
