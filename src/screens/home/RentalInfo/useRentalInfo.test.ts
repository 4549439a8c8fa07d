/** @jest-environment node */
import { renderHook, waitFor } from '@testing-library/react-native';

import { readClock } from '@/client-library/utils/clock';
import { setSavedRentalDetails } from '@/foundation/saved-rentals';
import { clearCurrentTrips } from '@/services/booking/reservation';
import { modifyReturnInitiate } from '@/services/calls/booking';
import { validateDeeplink } from '@/services/calls/content';
import { getCurrentSession, loginService } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { autoLogin, clearSessionInfo } from '@/services/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectActiveRental } from '@/state/selectors/trips';
import { forgetMemberInSight } from '@/state/session-gate';
import { useRentalInfo } from './useRentalInfo';

// Applies to all tests below, so the hook's own code does not run in them.
jest.mock('@/hooks/useTryAgain');

/**
 * One sandbox serves all the tests: it starts once, is reset before each of them and closes after
 * the last.
 */
let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

/**
 * Signs in without asking for the trips. That is what sets the second row of the table apart from
 * the first, which calls getCurrentTrips as well.
 */
const signIn = () =>
  loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
/**
 * Uses another number than RA1, so that the result shows which of the two rentals was chosen.
 */
const keepOther = async () =>
  setSavedRentalDetails([{ confirmationNumber: 'RA5', firstName: 'Ann', lastName: 'Lee' }]);

// The third column is what happened before the link was opened. A member sees RA1 only once it is
// among the loaded trips, while a guest sees it with or without RA5 on the phone.
test.each<[shown: string, who: string, before: () => Promise<unknown>]>([
  ['RA1', 'a member who has it among their trips', () => signIn().then(() => getCurrentTrips())],
  ['', 'one who has not', signIn],
  ['RA1', 'a guest', async () => {}],
  ['RA1', 'a guest who keeps another one on the phone', keepOther],
])('home shows %p, when a link has opened RA1, to %s', async (shown, _, before) => {
  // Rows run one after another on the same global state. Trips, session and member are cleared
  // first, so that each row begins as a guest without trips.
  clearCurrentTrips();
  clearSessionInfo();
  forgetMemberInSight();
  await before();
  // Comes after the preparation, because the rows are about a link that is opened in a state that
  // already exists.
  await validateDeeplink({ path: 'rental-details', token: 'T-RA1' });
  const { result } = renderHook(() => useRentalInfo(), { wrapper });
  expect(result.current.rentalAgreement).toBe(shown);
});

test('home keeps the rental of a member who is being signed in again, though a guest keeps one on the phone', async () => {
  // Member, trips and the guest's rental are all in place before the session lapses, so both RA1
  // and RA5 could be shown afterwards.
  await signIn();
  await getCurrentTrips();
  await keepOther();
  // The session is no longer logged in but may still be remembered, which is the state between
  // lapsing and being signed in again.
  const lapsed = { tovo: { logged_in: false, remember_me_eligible: true }, prax: {} };
  // Planned before getCurrentSession asks, or the check would not meet the lapsed session.
  await sandbox.plan({ method: 'GET', path: 'session/current', body: lapsed });
  await getCurrentSession(true, { isCheck: true });
  const { result } = renderHook(() => useRentalInfo(), { wrapper });
  expect(result.current.rentalAgreement).toBe('RA1');
});

test('home shows a guest the agreed return, when the app was closed over a new one that was only priced', async () => {
  clearCurrentTrips();
  await validateDeeplink({ path: 'rental-details', token: 'T-RA1' });
  // Taken before the new return is priced, since this is the time that has to come back at the
  // end.
  const { return_time: agreed = '', return_location: branch } = selectRentalTicket(globalState()) ?? {};
  // Only the day moves: 10:00 on the 3rd becomes 10:00 on the 4th. The branch stays, so the two
  // returns differ in time alone.
  const later = readClock(agreed).add(1, 'day').format('YYYY-MM-DDTHH:mm');
  await modifyReturnInitiate({ return_location: { id: branch?.id ?? '', date_time: later } });
  // Clearing the session and logging in automatically play the closing and the next start of the
  // app.
  clearSessionInfo();
  await autoLogin(false);
  // The rental may still be on its way when autoLogin is done, so the check is repeated until the
  // agreed time is there or the wait runs out.
  await waitFor(() => expect(selectActiveRental('')(globalState()).returnTime).toBe(agreed));
});
