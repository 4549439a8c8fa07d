/*
 * Compares a booking screen whose place and times are already chosen with an empty screen of the
 * same app.
 */
import { compareWithEmptyScreen } from '../booking-screens';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'booking start, all chosen',
    unit: '× empty screen',
    goal: 2,
    // The age is the last thing to load.
    measure: () =>
      compareWithEmptyScreen({
        route: 'ldtScreen',
        screen: 'booking/LDTScreen/LDTScreen',
        text: "RENTER'S AGE",
        first: CHOICE,
      }),
  },
];

/**
 * Runs ahead of the router's entry, so the store holds the choice before any screen is drawn.
 * Pick-up and return share one branch, in line with one_way_rental.
 */
const CHOICE = `
  import { actions } from '@/client-library';
  import { store } from '@/state/store';

  const branch = { id: '1001', name: 'Northport Airport', address: { country_code: 'GB' } };
  store.dispatch(actions.setNuviState(['nuvi', 'ui', 'reservations', 'initiate'], {
    pickup_location: branch,
    pickup_location_id: branch.id,
    pickup_time: '2099-01-05T10:00',
    return_location: branch,
    return_location_id: branch.id,
    return_time: '2099-01-09T10:00',
    one_way_rental: false,
  }));`;
