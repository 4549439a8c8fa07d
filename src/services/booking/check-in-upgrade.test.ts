/** @jest-environment node */
import { startSandbox } from '@/client-library/testing';
import { globalState } from '@/state/global-store';
import { selectCheckInVehicleUpgrade } from '@/state/selectors/check-in-session';
import '@/state/store';
import { fetchCheckin } from '../calls/booking';
import { initiateCheckin } from '../calls/check-in';
import { setUpgraded } from './check-in-changes';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
afterAll(() => sandbox.close());

const isUpgraded = () => !!selectCheckInVehicleUpgrade(globalState())?.undo_upgrade_car_class_code;
const sent = async () => (await sandbox.log()).filter(({ path }) => path.endsWith('radeCarClass')).length;

test('an upgrade counts once, also when its answer is lost', async () => {
  sandbox.reset({ HTTP_ENABLE_RETRY: false, ERROR_HANDLING_AVOID_STATUS_CALL: true });
  await fetchCheckin({ confirmation_number: '70007', first_name: 'Ann', last_name: 'Lee' });
  await initiateCheckin();
  expect(isUpgraded()).toBe(false);

  await sandbox.plan({ method: 'POST', path: 'ticket/upgradeCarClass', drop: true, apply: true });
  await setUpgraded(true);
  expect([isUpgraded(), await sent()]).toEqual([true, 1]);

  // This time the server never heard of it: the next press sends it again.
  await sandbox.plan({ method: 'POST', path: 'ticket/undoUpgradeCarClass', drop: true });
  await expect(setUpgraded(false)).rejects.toMatchObject({ outcome: 'not done' });
  expect(isUpgraded()).toBe(true);
  await setUpgraded(false);
  expect(isUpgraded()).toBe(false);
});
