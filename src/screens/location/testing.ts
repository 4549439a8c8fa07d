import { setReservationInitiateLocation } from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import { globalState } from '@/state/global-store';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import { selectInitiateReservation } from '@/state/selectors/initiate';
import { setReservationTripType } from '@/state/slices/booking';
import { setFilterLocations } from '@/state/slices/location';

/** What the map's filter asks for, as a booking writes it. */
export const [start, end] = ['2030-06-12T10:00', '2030-06-14T18:30'];

/** A booking from branch 1001 to 1002, with the times left to the map's filter. */
export async function beginOneWayTrip(): Promise<void> {
  reservationClean();
  await setReservationInitiateLocation({ id: '1001' }, 'pickup');
  await setReservationInitiateLocation({ id: '1002' }, 'return');
  setReservationTripType('ONE_WAY');
  const [pickupDate, pickupTime] = start.split('T');
  const [returnDate, returnTime] = end.split('T');
  setFilterLocations({ pickupDate, pickupTime, returnDate, returnTime });
}

/** Both branches, both times and the type of the trip. */
export function bookedTrip() {
  const state = globalState();
  const { pickup_location_id, return_location_id, pickup_time, return_time } =
    selectInitiateReservation(state);
  return [pickup_location_id, return_location_id, pickup_time, return_time, selectReservationTripType(state)];
}
