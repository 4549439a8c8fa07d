import { day } from '@/client-library/utils/day';
import {
  setRenterAge,
  setReservationDate,
  setReservationInitiateLocation,
  setReservationTimeString,
} from '@/services/booking/reservation';
import { fetchLocationDetails } from '@/services/calls/booking';

/** When the trips of the tests begin. */
export const monday = day().add(2, 'week').day(1);

export interface Trip {
  from?: string;
  to?: string;
  age?: string;
}

/** Fills in a booking for three days, as its first screen does. */
export async function fillInTrip({ from = '1001', to = from, age = '30' }: Trip = {}): Promise<void> {
  for (const [side, id, date] of [
    ['pickup', from, monday],
    ['return', to, monday.add(3, 'day')],
  ] as const) {
    await setReservationInitiateLocation((await fetchLocationDetails(id)).location, side);
    setReservationDate(date.toDate(), side);
    setReservationTimeString('10:00', side);
  }
  setRenterAge(age);
}
