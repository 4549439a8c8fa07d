/** @jest-environment node */
import type { ServiceMessage } from '@/client-library/records';
import { momentAt } from '@/foundation/dates';
import { getSavedRentalDetail, setSavedRentalDetails } from '@/foundation/saved-rentals';
import { loginService, logout } from '@/services/calls/session';
import { getStorageString, setStorageString } from '@/foundation/storage';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { FIRST_RESERVATION_KEY } from '@/services/saved-reservations';
import { watchTurns } from '@/services/turns';
import { globalState } from '@/state/global-store';
import { selectDashboardManualLoadingOverride } from '@/state/selectors/app-ui';
import { tovoDashboardFetchingStatus } from '@/state/selectors/fetching-status';
import { selectRetrieved, selectUnauthCurrentAndUpcomingTrips } from '@/state/selectors/trips';
import { setCMFlowStart } from '@/state/slices/account';
import { store } from '@/state/store';
import { refreshGuestTrips, unseen } from './refresh-guest-trips';
import { refreshMemberTrips } from './refresh-member-trips';

/** What the reminders were told, in order. */
const told: string[] = [];

// Stands in for the whole of KNotification: the proxy answers whatever method name is asked for
// with a function that notes the call in told. New reminder methods therefore need no change here,
// but they do show up in the expected lists.
jest.mock('@/notifications', () => ({
  KNotification: new Proxy(
    {},
    {
      get: (_, name: string) => async (trips: unknown) => {
        // Looks at the first argument alone, and keeps strings or a list of strings. Thus
        // ['70091'] given to takeBackReminders is noted as "takeBackReminders 70091", while a call
        // with trip objects leaves just its name.
        const numbers = [trips].flat().filter(trip => typeof trip === 'string');
        told.push([name, ...numbers].join(' '));
      },
    },
  ),
}));

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
// Storage and told outlive a single test, so both are emptied here. The array is cleared in place
// because the mock writes to this same one.
beforeEach(() => {
  sandbox.reset();
  told.length = 0;
  setStorageString('saveReservation', '');
  setSavedRentalDetails([]);
});
afterAll(() => sandbox.close());

const ann = { username: 'ann@example.com', password: 'Secret123', remember_credentials: false };
const refusal: ServiceMessage = { code: 'NO', message: 'No', priority: 'ERROR', display_as: 'alert' };
/**
 * Plans a refusal for one method and path. Await it before the call under test starts, or the plan
 * may come too late.
 */
const refuse = (method: 'GET' | 'POST', path: string) => sandbox.plan({ method, path, messages: [refusal] });

describe('The trips of a member', () => {
  // Both lists follow the order in which refreshMemberTrips makes the calls, since toEqual
  // compares order too.
  const ofRentals = ['handleCMReturnReminder', 'handleReturnReminder', 'setupAuthAfterHourReturnGeofence'];
  const ofBookings = ['handleCheckInAlerts', 'handlePickupReminder', 'setupGeofenceForAirport'];

  beforeEach(async () => void (await loginService(ann)));
  afterEach(() => logout(true));

  test('take back the reminders that are still to come, and get new ones', async () => {
    await refreshMemberTrips();
    // This call comes from forgetOthers, which runs after the old reminders were cancelled and
    // before new ones are set.
    const kept = 'keepOnly RA1 RA2 70013';
    expect(told).toEqual(['cancelScheduledNotification', kept, ...ofRentals, ...ofBookings]);
  });

  // In each row one of the two answers is missing, so nothing may be cancelled and only the
  // reminders of the known half are set. With trips/upcoming refused, for example, the three calls
  // for rentals remain and the refusal comes out with its code "NO". The other rows end without an
  // error.
  test.each([
    ['trips/current is refused', 'trips/current', { messages: [refusal] }, ofBookings, undefined],
    ['trips/upcoming is refused', 'trips/upcoming', { messages: [refusal] }, ofRentals, 'NO'],
    ['the server is in trouble', 'trips/upcoming', { status: 500 }, ofRentals, undefined],
    ["an answer can't be read", 'trips/upcoming', { body: [] }, ofRentals, undefined],
  ])('keep their reminders when %s', async (_, path, answer, known, failure) => {
    await sandbox.plan({ method: 'GET', path, ...answer });
    // Gives undefined on success and the code on failure, so one comparison covers both outcomes.
    const code = await refreshMemberTrips().catch((error: { code: string }) => error.code);
    expect([told, code]).toEqual([known, failure]);
  });
});

describe('What a guest keeps on the phone', () => {
  const booking = (confirmationNumber: string) => ({ confirmationNumber, firstName: 'Ann', lastName: 'Lee' });
  // Writes the storage text directly and replaces what was kept before.
  const keep = (...numbers: string[]) =>
    setStorageString('saveReservation', JSON.stringify(numbers.map(booking)));
  const kept = () =>
    (JSON.parse(getStorageString('saveReservation')) as { confirmationNumber: string }[]).map(
      ({ confirmationNumber }) => confirmationNumber,
    );
  // The booking 70001 as the server would name its fields, for a planned answer that fails for
  // just this one.
  const trip = { confirmation_number: '70001', customer_first_name: 'Ann', customer_last_name: 'Lee' };
  // The resolved promise means that there are no member's reminders to wait for.
  const refresh = () => refreshGuestTrips(Promise.resolve());

  // Of the four bookings, 70092 is the one picked up: its rental RA5 is looked up and saved first,
  // and only then is the booking forgotten. The return reminders come last, because
  // refreshGuestTrips runs them after loading has ended.
  test('loses the bookings that are gone, and gets a rental for one that was picked up', async () => {
    keep('70001', '70091', '70092', '70094');
    await refresh();
    expect(kept()).toEqual(['70001', '70094']);
    expect(getSavedRentalDetail()).toMatchObject({ ...booking('RA5') });
    expect(told).toEqual([
      'takeBackReminders 70091',
      'takeBackReminders 70092',
      'setUpCMReturnReminder',
      'setupUnauthAfterHourReturnGeofence',
    ]);
  });

  test('turns into the rental also when somebody leaves a wait meanwhile', async () => {
    keep('70092');
    await sandbox.plan({ method: 'POST', path: 'trips/retrieve', delayMs: 100 });
    await sandbox.plan({ method: 'POST', path: 'rentalTicket/searchTrips', delayMs: 1000 });
    const loading = refresh();
    const giveUp = watchTurns();
    // Waits until the search for the rental has reached the sandbox. Its answer is delayed by 1000
    // ms, so giving up now falls into the middle of that call.
    while (!(await sandbox.log()).some(({ path }) => path === 'rentalTicket/searchTrips')) await undefined;
    giveUp();
    await loading;
    expect([kept(), getSavedRentalDetail()]).toEqual([[], expect.anything()]);
  });

  // Saving the rental and forgetting the booking both come after a successful search, so a refusal
  // leaves 70092 in place and no rental behind.
  test('stays whole while the rental of a booking is not found', async () => {
    keep('70092');
    await refuse('POST', 'rentalTicket/searchTrips');
    await refresh();
    expect([kept(), getSavedRentalDetail()]).toEqual([['70092'], undefined]);
  });

  test.each([
    ['to the call', 'trips/retrieve', { messages: [refusal] }],
    [
      'of a booking',
      'trips/retrieve',
      { body: { upcoming: [], failed_retrieves: [{ trip, messages: [refusal] }] } },
    ],
    ['to the search for a rental', 'rentalTicket/searchTrips', { messages: [refusal] }],
  ])('stays in sight after a refusal %s', async (_, path, answer) => {
    keep('70001');
    setSavedRentalDetails([booking('RA5')]);
    await refresh();
    const seen = () => selectUnauthCurrentAndUpcomingTrips(globalState()).map(({ id }) => id);
    expect(seen()).toEqual(['RA5', '70001']);
    // Planned after the first refresh, which has filled the list. The failure thus meets trips
    // already in sight, and the second refresh must leave them there.
    await sandbox.plan({ method: 'POST', path, ...answer });
    await refresh();
    expect(seen()).toEqual(['RA5', '70001']);
  });

  test('is offered for the calendar as it is by now', async () => {
    keep('70001');
    const first = { confirmationNumber: '70001', showModal: false, returnDateTime: 'long ago' };
    setStorageString(FIRST_RESERVATION_KEY, JSON.stringify(first));
    await refresh();
    const [found] = selectRetrieved(globalState());
    // Takes the return time as local time in London and turns it into UTC, the form in which the
    // stored booking keeps it.
    const returnAt = momentAt(found?.trip.return_time ?? '', 'Europe/London').toISOString();
    // The old time "long ago" has to give way to the one from the server, while showModal stays
    // false: a refresh must not make the modal due again.
    expect(JSON.parse(getStorageString(FIRST_RESERVATION_KEY))).toMatchObject({
      ...first,
      returnDateTime: returnAt,
      returnEventDetails: { startDate: returnAt, location: expect.stringContaining('Northport City') },
    });
  });

  test('has reminders, but not before the member has', async () => {
    keep('70001');
    // Notes "member" after 300 ms. The guest's reminders must come behind it in told, however
    // early their trips are loaded.
    const remindMember = async () => {
      await new Promise(resolve => setTimeout(resolve, 300));
      told.push('member');
    };
    await refreshGuestTrips(remindMember());
    expect(told).toEqual(['member', 'handleUnauthCheckInAlert', 'handleUnauthAirportGeofence']);
  });

  test('forgets a rental that the server no longer finds, unless it is another one by now', async () => {
    setSavedRentalDetails([booking('RA99')]);
    // Not awaited on purpose: RA5 takes the place of RA99 while the search for RA99 is under way.
    // Its answer must then neither remove RA5 nor take back reminders.
    const search = refresh();
    setSavedRentalDetails([booking('RA5')]);
    await search;
    expect([getSavedRentalDetail(), told]).toEqual([booking('RA5'), []]);

    setSavedRentalDetails([booking('RA99')]);
    await refresh();
    expect([getSavedRentalDetail(), told]).toEqual([undefined, ['takeBackReminders RA99']]);
  });

  test('is left alone while the return of the rental is being changed', async () => {
    setSavedRentalDetails([booking('RA5')]);
    setCMFlowStart(true);
    await refresh();
    // Reset before the assertion, so that a failing test does not leave the flag set for those
    // that follow.
    setCMFlowStart(false);
    expect(await sandbox.log()).toEqual([]);
  });

  test('can be loaded without a loader', async () => {
    keep('70001', '70094');
    setSavedRentalDetails([booking('RA5')]);
    const looks = new Set<boolean>();
    // Notes at every change of the store whether a loader would show. The expected [false] proves
    // two things: no change showed one, and the store did change, since otherwise the set would be
    // empty.
    const stopWatching = store.subscribe(() => {
      const state = globalState();
      looks.add(tovoDashboardFetchingStatus(state) || Boolean(selectDashboardManualLoadingOverride(state)));
    });
    await refreshGuestTrips(Promise.resolve(), unseen);
    stopWatching();
    expect([...looks]).toEqual([false]);
  });

  test('may have been written by another version', async () => {
    // JSON that breaks off in the middle. The text must survive the refresh unchanged rather than
    // be replaced by an empty list.
    setStorageString('saveReservation', '{"70001":');
    await refresh();
    expect(getStorageString('saveReservation')).toBe('{"70001":');
  });
});
