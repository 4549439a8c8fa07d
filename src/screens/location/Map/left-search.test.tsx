/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { watchTurns } from '@/services/turns';
import { globalState } from '@/state/global-store';
import { selectUnavailableLocations } from '@/state/selectors/app-ui';
import { setFilterLocations } from '@/state/slices/location';
import { end, start } from '../testing';
import { useBranchSearch } from './useBranchSearch';

/**
 * Shared by the whole file: started once before the tests and closed after them.
 */
let sandbox: AppSandbox;
beforeAll(async () => {
  sandbox = await startAppSandbox();
});
afterAll(() => sandbox.close());

test('The map learns which branches have cars although somebody leaves a wait meanwhile', async () => {
  const [pickupDate, pickupTime] = start.split('T');
  const [returnDate, returnTime] = end.split('T');
  setFilterLocations({ pickupDate, pickupTime, returnDate, returnTime });
  // The availability answer is held back for a second, which leaves time to give up the wait while
  // that call is still under way.
  await sandbox.plan({ method: 'POST', path: 'vehicles/availability', delayMs: 1000 });
  const place = { countryCode: 'GB', isOneWayReturn: false, startKey: 'start', isReady: true };
  const { result } = renderHook(() => useBranchSearch(place), { wrapper });
  await act(async () => undefined);

  const giveUp = watchTurns();
  // Loops until the sandbox has logged the availability request, so that giveUp runs after the
  // call has gone out and not before.
  while (!(await sandbox.log()).some(({ path }) => path === 'vehicles/availability')) await undefined;
  giveUp();
  await waitFor(() => expect(result.current.isSettled).toBe(true), { timeout: 4000 });
  // The unavailable branches come from the second call of the search, so a filled list shows that
  // its answer was still stored.
  expect(selectUnavailableLocations(globalState())).not.toEqual([]);
});
