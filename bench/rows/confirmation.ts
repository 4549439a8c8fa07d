/*
 * Compares the confirmation screen of a booking with an empty screen, after `prepare` has
 * retrieved booking 70021 in the world that it is handed.
 */
import { compareWithEmptyScreen, retrieveBooking } from '../booking-screens';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'the confirmation of a prepaid booking',
    unit: '× empty screen',
    goal: 2,
    measure: () =>
      compareWithEmptyScreen({
        route: 'reservationConfirmation',
        screen: 'confirmation/ReservationConfirmation/ReservationConfirmation',
        text: 'A detailed look at your rental.',
        prepare: world => retrieveBooking(world, '70021'),
      }),
  },
];
