/** @jest-environment node */
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { leaveToReservation } from './leave-to-reservation';

/**
 * One sandbox serves the whole file, and it is closed at the end.
 */
let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

test('where no check-in is open, none is ended on the way to the reservation', async () => {
  // Stands in for the loader: it runs the task with a guard that hands calls back unchanged, and
  // drops the function the task returns, so the test does not navigate.
  const underLoader: CallUnderLoader = async task => void (await task(call => call));
  const booking = { confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' };
  await leaveToReservation(booking, underLoader);
  expect((await sandbox.log()).map(({ path }) => path)).toEqual(['reservations/retrieve']);
});
