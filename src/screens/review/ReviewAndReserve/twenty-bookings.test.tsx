/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import type { RouteDestination } from '@/foundation/destinations';
import { badLine, liveThrough, pressTwice, type BadDay } from '@/hooks/testing';
import { enterDriver, fillInTrip, held, numberOf, signInAlice, summary } from '@/screens/booking/testing';
import { priceChosenExtras } from '@/services/booking/car-changes';
import { initiateReservation, updateExtras } from '@/services/booking/reservation';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useReviewAndReserve } from './useReviewAndReserve';

/**
 * Gathers the path of each stack reset in the order it happens. It is one array for all twenty
 * bookings and is handed to liveThrough as the ways taken.
 */
const mockWays: string[] = [];
// The factory replaces the whole module, so code under this test finds just these two functions in
// it.
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => ({ lastPage: 'vehicleExtras' }),
  resetStack: (_: unknown, [{ pathname }]: [RouteDestination]) => void mockWays.push(pathname),
}));
jest.mock('@/navigation/useNativeBackHandler', () => ({ useNativeBackHandler: () => {} }));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

/**
 * These two name the requests that a fault can hit. Spreading a fault from badLine beside them
 * makes one entry of a bad day.
 */
const BOOK = { method: 'POST', path: 'reservations/commit' };
const ASK = { method: 'GET', path: 'session/current' };
const { lost, lostAfterwards, late, refused, broken, brokenAfterwards } = badLine;
const offline = 'networkErrorModal';
const done = ' reservationConfirmation';

/**
 * Each pair holds the faults of the line and then the outcomes expected, in order. When the commit
 * is lost, the offline modal comes before the confirmation. When it is lostAfterwards, the
 * confirmation comes at once, unless the question for the session is lost as well, which brings
 * the offline modal first.
 */
const days: BadDay[] = [
  [[], [done]],
  [[{ ...BOOK, ...lost }], [offline, done]],
  [[{ ...BOOK, ...lostAfterwards }], [done]],
  [[{ ...BOOK, ...refused }], ['defaultError', done]],
  [[{ ...BOOK, ...late }], [done]],
  [[{ ...BOOK, ...brokenAfterwards }], [done]],
  [[{ ...BOOK, ...broken }], [offline, done]],
  [
    [
      { ...BOOK, ...lostAfterwards },
      { ...ASK, ...lost },
    ],
    [offline, done],
  ],
  [
    [
      { ...BOOK, ...lost },
      { ...ASK, ...lost },
      { ...ASK, ...lost },
    ],
    [offline, offline, done],
  ],
  [
    [
      { ...BOOK, ...refused },
      { ...BOOK, ...lostAfterwards },
    ],
    ['defaultError', done],
  ],
];

/**
 * The index picks car and extra by remainder, so a run can be repeated exactly: index 5 takes NCAR
 * (5 % 3 = 2) and PAI (5 % 4 = 1). The order matters, as the trip has to be there before the
 * reservation, the car before its extras, and the extras before they are priced.
 */
async function choose(index: number): Promise<void> {
  await fillInTrip();
  await initiateReservation({ fullyReset: true });
  await selectVehicleAndUpdateRes({ code: ['ECAR', 'ICAR', 'NCAR'][index % 3] ?? '' }, false);
  updateExtras({ code: ['CDW', 'PAI', 'GPS', 'CST'][index % 4] ?? '', quantity: 1 });
  await priceChosenExtras();
}

test('Of 20 bookings on a bad line each is made once, as the screen said', async () => {
  const said: string[] = [];
  for (let index = 0; index < 20; index += 1) {
    // The second half is booked by a member.
    if (index === 10) await signInAlice();
    await choose(index);
    // The first ten bookings are made by guests, who have to name a driver. From index 10 on the
    // member is signed in.
    if (index < 10) enterDriver(index);
    // Taken before the press, so it records what the screen said and not what the booking leaves
    // in the store.
    const shown = summary(selectBookingDriver(globalState()));
    const { result, unmount } = renderHook(useReviewAndReserve, { wrapper });
    // Reads the handler anew on each call, so a repeated attempt uses the one from the latest
    // render.
    const press = () => pressTwice(result.current.handleOnPressButton);
    // There are ten days, so twenty bookings meet each day twice, once as a guest and once as a
    // member: index 3 and index 13 are both refused at first.
    await liveThrough(days[index % days.length]!, { sandbox, ways: mockWays, press });
    said.push(`${selectReservationSession(globalState()).confirmationNumber} ${shown}`);
    // Without this the screens of earlier bookings would stay mounted and react to the store while
    // the next one is made.
    unmount();
  }
  // The server counts on with each booking, also with one that nobody was told of.
  expect(said.map(numberOf)).toEqual(said.map((_, index) => String(80001 + index)));
  expect(await held(said)).toEqual(said);
  // Twenty bookings take the numbers 80001 to 80020. If 80021 existed, a double press or a
  // repeated attempt would have booked twice.
  expect(await held(['80021 Alice Jones'])).toEqual(['80021 is not there']);
}, 180_000);
