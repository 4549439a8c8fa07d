/*
 * Compares the screen for review and reserve with an empty one, for a booking that is being
 * changed. The steps of `openChange` depend on their order: the booking is retrieved, then the
 * change starts, and only then are the four extras added to it.
 */
import type { World } from '../../journeys/harness/world';
import { compareWithEmptyScreen, retrieveBooking } from '../booking-screens';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'review and reserve, with extras and a delivery',
    unit: '× empty screen',
    goal: 2.5,
    measure: () =>
      compareWithEmptyScreen({
        route: 'reviewAndReserve',
        screen: 'review/ReviewAndReserve/ReviewAndReserve',
        text: '7 Hill Street',
        prepare: openChange,
      }),
  },
];

/** Only a booking that is changed has its address at the server. */
async function openChange(world: World): Promise<void> {
  const { call } = world;
  await retrieveBooking(world, '70024');
  await call('POST', 'reservations/modify/start', {});
  const extras = ['CDW', 'PAI', 'GPS', 'CST'].map(code => ({ code, quantity: 1 }));
  await call('POST', 'reservations/extras/update', { extras });
}
