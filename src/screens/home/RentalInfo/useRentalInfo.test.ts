/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import { clearCurrentTrips } from '@/services/booking/reservation';
import { validateDeeplink } from '@/services/calls/content';
import { loginService } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { useRentalInfo } from './useRentalInfo';

jest.mock('@/hooks/useTryAgain');

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

test.each([
  ['RA1', 'is among the trips of the member', true],
  ['', 'is not', false],
])('home shows %p for the rental of a link when it %s', async (shown, _, hasTrips) => {
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  if (hasTrips) await getCurrentTrips();
  else clearCurrentTrips();
  await validateDeeplink({ path: 'rental-details', token: 'T-RA1' });
  const { result } = renderHook(() => useRentalInfo(), { wrapper });
  expect(result.current.rentalAgreement).toBe(shown);
});
