/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import { fillInTrip } from '@/screens/booking/testing';
import { commitBooking, makeCommitBody } from '@/services/booking/commit';
import { initiateReservation, modifyStart } from '@/services/booking/reservation';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { loginService } from '@/services/calls/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { setSelectedCarCode } from '@/state/slices/booking';
import { SAMPLE_PASSWORD } from '../../../../sandbox/data/people';
import { useSelectPaymentOption } from './useSelectPaymentOption';

/**
 * Filled in beforeAll, so it can be read inside tests and in afterAll but not while the module
 * loads.
 */
let sandbox: AppSandbox;
// The void makes the hook resolve to nothing instead of to the sandbox it assigns.
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

test('Whoever has spent all points on a booking can keep them with its car', async () => {
  await loginService({
    username: 'carl@example.com',
    password: SAMPLE_PASSWORD,
    remember_credentials: false,
  });
  // The order matters from here on. Three days are redeemed for ICAR and the booking is committed,
  // and only then is it opened for a change, so the hook meets a booked car and a spent balance.
  await fillInTrip();
  await initiateReservation({ fullyReset: true });
  await selectVehicleAndUpdateRes({ code: 'ICAR', redemption_day_count: 3 }, false);
  await commitBooking(makeCommitBody);
  await modifyStart();
  // Secures the premise: with points left, the empty message for ICAR could come from the balance
  // and not from the booking.
  expect(getMemberLoyaltyPoints(globalState())).toBe(0);

  const { result } = renderHook(useSelectPaymentOption, { wrapper });
  const obstacleFor = (code: string) => {
    // Without act the hook might not have rendered with the new code before its message is read.
    act(() => setSelectedCarCode(code));
    return result.current.getRedeemOptionErrorMessage();
  };
  expect(obstacleFor('ICAR')).toBe('');
  expect(obstacleFor('ECAR')).not.toBe('');
});
