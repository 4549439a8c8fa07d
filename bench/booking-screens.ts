import type { World } from '../journeys/harness/world';
import { buildSmallApp, ownScreen } from './builds';
import { compareStarts } from './starts';

interface BookingScreen {
  route: string;
  /** The path of the screen below "screens". */
  screen: string;
  /** The last thing on the page. */
  text: string;
  /** A script that runs before the app. */
  first?: string;
  /** What the server knows of the user before. */
  prepare?: (world: World) => Promise<unknown>;
}

/** How many times later than an empty screen a screen of the booking stands, in the same app and with what is around it. */
export async function compareWithEmptyScreen(own: BookingScreen): Promise<number> {
  const { route, screen, text, first, prepare } = own;
  const build = await buildSmallApp(route, ownScreen('shell/AppStack/AppStack'), first, {
    _layout: ownScreen('shell/Root/Root'),
    error: ownScreen('shell/Error/Error'),
    // The root stack begins there.
    onboarding: ownScreen('shell/Error/Error'),
    '(reservation)/_layout': ownScreen('booking/ReservationLayout/ReservationLayout'),
    // It lies below all others.
    '(reservation)/ldtScreen': ownScreen('shell/Error/Error'),
    [`(reservation)/${route}`]: ownScreen(screen),
  });
  return compareStarts(
    { build, route: `/${route}`, text, prepare },
    { build, route: '/error', text: 'Try again' },
  );
}

/** Opens a booking of Ann Lee. */
export function retrieveBooking({ call }: World, confirmationNumber: string): Promise<unknown> {
  const trip = new URLSearchParams({ confirmationNumber, firstName: 'Ann', lastName: 'Lee' });
  return call('GET', `reservations/retrieve?${trip.toString()}`);
}
