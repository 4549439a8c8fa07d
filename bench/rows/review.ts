import type { World } from '../../journeys/harness/world';
import { buildSmallApp, ownScreen } from '../builds';
import type { Row } from '../row';
import { compareStarts } from '../starts';

export const rows: Row[] = [
  {
    name: 'review and reserve, with extras and a delivery',
    unit: '× empty screen',
    goal: 2.5,
    measure: compareScreens,
  },
];

/** The same app opens on either, with what stands around all its screens. The address is the last thing on the page. */
async function compareScreens(): Promise<number> {
  const build = await buildSmallApp('review', ownScreen('shell/AppStack/AppStack'), '', {
    _layout: ownScreen('shell/Root/Root'),
    error: ownScreen('shell/Error/Error'),
    '(reservation)/_layout': ownScreen('booking/ReservationLayout/ReservationLayout'),
    // It lies below all others.
    '(reservation)/ldtScreen': ownScreen('shell/StubScreen/StubScreen'),
    '(reservation)/reviewAndReserve': ownScreen('review/ReviewAndReserve/ReviewAndReserve'),
  });
  return compareStarts(
    { build, route: '/reviewAndReserve', text: '7 Hill Street', prepare: openBooking },
    { build, route: '/error', text: 'Try again' },
  );
}

/** Only a booking that is changed has its address at the server. */
async function openBooking({ call }: World): Promise<void> {
  const trip = { confirmationNumber: '70024', firstName: 'Ann', lastName: 'Lee' };
  await call('GET', `reservations/retrieve?${new URLSearchParams(trip).toString()}`);
  await call('POST', 'reservations/modify/start', {});
  const extras = ['CDW', 'PAI', 'GPS', 'CST'].map(code => ({ code, quantity: 1 }));
  await call('POST', 'reservations/extras/update', { extras });
}
