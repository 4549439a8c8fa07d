/** @jest-environment node */
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectCheckInTicketObject, selectCheckInVehicleUpgrade } from '@/state/selectors/check-in-session';
import { fetchCheckin } from '../calls/booking';
import { clearCurrentTicketSession, initiateCheckin } from '../calls/check-in';
import { setUpgraded } from './check-in-changes';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

const isUpgraded = () => !!selectCheckInVehicleUpgrade(globalState())?.undo_upgrade_car_class_code;
const sent = async () => (await sandbox.log()).filter(({ path }) => path.endsWith('radeCarClass')).length;

test('an upgrade counts once, also when its answer is lost', async () => {
  sandbox.reset();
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

test('what is on its way does not come back to who gives the check-in up', async () => {
  await sandbox.plan({ method: 'POST', path: 'ticket/upgradeCarClass', delayMs: 50 });
  const change = setUpgraded(true);
  await clearCurrentTicketSession();
  await change;
  expect(selectCheckInTicketObject(globalState())).toBeUndefined();
});
