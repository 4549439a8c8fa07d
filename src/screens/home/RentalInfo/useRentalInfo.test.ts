/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import { setSavedRentalDetails } from '@/foundation/saved-rentals';
import { clearCurrentTrips } from '@/services/booking/reservation';
import { validateDeeplink } from '@/services/calls/content';
import { getCurrentSession, loginService } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { clearSessionInfo } from '@/services/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { forgetMemberInSight } from '@/state/session-gate';
import { useRentalInfo } from './useRentalInfo';

jest.mock('@/hooks/useTryAgain');

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

const signIn = () =>
  loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
const keepOther = async () =>
  setSavedRentalDetails([{ confirmationNumber: 'RA5', firstName: 'Ann', lastName: 'Lee' }]);

test.each<[shown: string, who: string, before: () => Promise<unknown>]>([
  ['RA1', 'a member who has it among their trips', () => signIn().then(() => getCurrentTrips())],
  ['', 'one who has not', signIn],
  ['RA1', 'a guest', async () => {}],
  ['RA1', 'a guest who keeps another one on the phone', keepOther],
])('home shows %p, when a link has opened RA1, to %s', async (shown, _, before) => {
  clearCurrentTrips();
  clearSessionInfo();
  forgetMemberInSight();
  await before();
  await validateDeeplink({ path: 'rental-details', token: 'T-RA1' });
  const { result } = renderHook(() => useRentalInfo(), { wrapper });
  expect(result.current.rentalAgreement).toBe(shown);
});

test('home keeps the rental of a member who is being signed in again, though a guest keeps one on the phone', async () => {
  await signIn();
  await getCurrentTrips();
  await keepOther();
  const lapsed = { tovo: { logged_in: false, remember_me_eligible: true }, prax: {} };
  await sandbox.plan({ method: 'GET', path: 'session/current', body: lapsed });
  await getCurrentSession(true, { isCheck: true });
  const { result } = renderHook(() => useRentalInfo(), { wrapper });
  expect(result.current.rentalAgreement).toBe('RA1');
});
