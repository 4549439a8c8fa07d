/** @jest-environment node */
import { getSavedRentalDetail, setSavedRentalDetails } from '@/foundation/saved-rentals';
import { setStorageArray } from '@/foundation/storage';
import { getCurrentTripTicket } from '@/services/calls/booking';
import { loginService, logout } from '@/services/calls/session';
import { clearSessionInfo, signOutCleanupServices } from '@/services/session';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectLocationName } from '@/state/selectors/content';
import { findPage } from './find-page';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
// Session and saved rentals are cleared as well, so that a rental saved by one test cannot answer
// for the next.
beforeEach(() => {
  sandbox.reset();
  clearSessionInfo();
  signOutCleanupServices();
  setSavedRentalDetails([]);
});
afterAll(() => sandbox.close());

const signIn = () =>
  loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
/**
 * The names are sent to the server together with the number when a guest's rental is looked up.
 */
const ann = (confirmationNumber: string) => ({ confirmationNumber, firstName: 'Ann', lastName: 'Lee' });

/** "confirmMyReturn RA1"; "home". */
async function open(type: string, trip: string): Promise<string> {
  // Param values are joined in the order in which findPage writes them: { locationId: '1001',
  // navigateFromGeofence: 'true' } reads 'directionsFromTerminal 1001 true'.
  const page = await findPage(type, trip);
  return page ? [page.pathname, ...Object.values(page.params ?? {})].join(' ') : 'home';
}

describe("A member's reminder", () => {
  beforeEach(signIn);
  afterEach(() => logout(true));

  test('leads to its own rental right after the start, or home', async () => {
    expect(await open('cmReturnReminder', 'RA2')).toBe('confirmMyReturn RA2');
    // The name comes from the store, which shows that findPage loads the branch besides naming the
    // page.
    expect(selectLocationName('1002')(globalState())).toBe('Northport City');
    expect(await open('cmReturnReminder', 'RA3')).toBe('home');
    // Without a number findReturn gives up before it reads or asks anything.
    expect(await open('cmReturnReminder', '')).toBe('home');
  });

  test('does not take the rental whose ticket is open', async () => {
    await getCurrentTripTicket('RA1', true);
    expect(await open('cmReturnReminder', 'RA2')).toBe('confirmMyReturn RA2');
  });
});

// The columns after the title are the saved number, the number in the notification, the expected
// page and the number still saved afterwards. RA99 is not found, so its saved copy is dropped. In
// the last row RA99 is asked for while RA5 is saved, and RA5 has to survive.
test.each([
  ['that the phone keeps', 'RA5', 'RA5', 'confirmMyReturn RA5', 'RA5'],
  ['that is gone', 'RA99', 'RA99', 'home', undefined],
  ['in whose place another one was saved', 'RA5', 'RA99', 'home', 'RA5'],
])("A guest's reminder of a rental %s", async (_, saved, trip, page, kept) => {
  setSavedRentalDetails([ann(saved)]);
  expect(await open('cmReturnReminder', trip)).toBe(page);
  expect(getSavedRentalDetail()?.confirmationNumber).toBe(kept);
});

test('A notice on arrival leads to the directions of its branch', async () => {
  const notice = 'geofenceAirportAssistance';
  expect(await open(notice, '70013')).toBe('home');
  // The id joins notice type and trip id with an underscore. The null in front has to be skipped
  // by the search for it.
  setStorageArray('registeredGeofences', [null, { id: `${notice}_70013`, locationId: '1001' }]);
  expect(await open(notice, '70013')).toBe('directionsFromTerminal 1001 true');
  // This type ends on the dashboard even for a known branch, as prepareInstructions returns no
  // page.
  expect(await open('geofenceAfterHourReturn', '70013')).toBe('home');
});

// An unknown type and an empty one both fall to the default case of findPage.
test('Other notices lead home without a question to the server', async () => {
  expect([await open('pickupReminder', 'RA1'), await open('', '')]).toEqual(['home', 'home']);
  expect(await sandbox.log()).toEqual([]);
});
