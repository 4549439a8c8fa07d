import { buildSmallApp, ownScreen } from '../builds';
import type { Row } from '../row';
import { compareStarts } from '../starts';

export const rows: Row[] = [
  { name: 'booking start, all chosen', unit: '× empty screen', goal: 2, measure: compareScreens },
];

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

/** The same app opens on either, with what stands around all its screens. The age is the last thing to load. */
async function compareScreens(): Promise<number> {
  const build = await buildSmallApp('booking', ownScreen('shell/AppStack/AppStack'), CHOICE, {
    _layout: ownScreen('shell/Root/Root'),
    error: ownScreen('shell/Error/Error'),
    '(reservation)/_layout': ownScreen('booking/ReservationLayout/ReservationLayout'),
    '(reservation)/ldtScreen': ownScreen('booking/LDTScreen/LDTScreen'),
  });
  return compareStarts(
    { build, route: '/ldtScreen', text: "RENTER'S AGE" },
    { build, route: '/error', text: 'Try again' },
  );
}
