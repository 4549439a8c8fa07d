/** @jest-environment node */
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { startAppSandbox } from '@/services/testing';
import { leaveToReservation } from './leave-to-reservation';

test('where no check-in is open, none is ended on the way to the reservation', async () => {
  const sandbox = await startAppSandbox();
  const underLoader: CallUnderLoader = async task => void (await task(call => call));
  await leaveToReservation({ confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' }, underLoader);
  expect((await sandbox.log()).map(({ path }) => path)).toEqual(['reservations/retrieve']);
  sandbox.close();
});
