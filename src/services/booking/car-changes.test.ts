/** @jest-environment node */
import { setNuviState } from '@/client-library/actions/nuvi-state';
import { CONFIG } from '@/client-library/config/config';
import { sendRequest } from '@/client-library/request/send-request';
import { sampleTrip, startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectExtras, selectVehicleClasses } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectVehicleAndUpdateRes } from '../calls/booking';
import { isOutcomeUnknown, priceChosenExtras, switchPayment, takeUpgrade } from './car-changes';
import { onKeptTerms } from './choose-class';
import { listLostExtras } from './lost-extras';
import { clearExtras, initiateReservation, updateExtras } from './reservation';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

const UPDATE = { method: 'POST', path: 'reservations/extras/update' };
const RATES = key('nuvi.session.prax.reservation.car_class_details.vehicle_rates');
/**
 * The question that follows a lost answer.
 */
const ASK = { method: 'GET', path: 'session/current' };

beforeEach(async () => {
  sandbox.reset();
  clearExtras();
  await initiateReservation({ payload: sampleTrip });
  // The sums below start from this car without extras, at £100.00. CDW adds 30 and PAI 12.
  await selectVehicleAndUpdateRes({ code: 'ECAR' }, false);
});

/** The total, with the extras that the user sees as chosen. */
const shown = () => {
  const chosen = Object.entries(selectExtras(globalState())).filter(([, quantity]) => quantity > 0);
  // TPL comes with the car, so it would turn up in the results without anybody having chosen it.
  const codes = chosen.map(([code]) => code).filter(code => code !== 'TPL');
  return [selectReservationSession(globalState()).reservationTotalAmount, ...codes].join(' ');
};
const choose = (code: string) => {
  // The choice has to be in the state first, because priceChosenExtras reads it from there as soon
  // as it is called.
  updateExtras({ code, name: code, quantity: 1 });
  // This never rejects, so a test can compare plain words. A lost answer that the question
  // couldn't clear up is "unknown", another failure gives its code, and one without a code is "not
  // done".
  return priceChosenExtras().then(
    () => 'done',
    failure => (isOutcomeUnknown(failure) ? 'unknown' : (failure.code ?? 'not done')),
  );
};
/** Waits until the server has got the newest call. */
const arrived = async (path: string) => {
  // Only the last entry of the log counts: if a call to another path came after the awaited one,
  // this would go on until the test times out.
  while ((await sandbox.log()).at(-1)?.path !== path);
};

const messages = [{ code: 'NO', message: 'Not today', priority: 'ERROR', display_as: 'alert' } as const];

// With `drop` the answer is lost, and with `apply` the server makes the change all the same. So in
// the second row the question finds CDW, and the choice counts. In the last row the server has CDW
// too, but nobody can find out, and the app falls back to the last booking it knows, at £100.00.
test.each<[string, object[], object[], outcome: string, after: string]>([
  ['refused', [{ messages }], [], 'NO', '£100.00'],
  ['lost after it took effect', [{ drop: true, apply: true }], [], 'done', '£130.00 CDW'],
  ['lost before', [{ drop: true }], [], 'not done', '£100.00'],
  ['lost, as is the question', [{ drop: true, apply: true }], [{ drop: true }], 'unknown', '£100.00'],
])('A choice whose call is %s', async (_, updates, questions, outcome, after) => {
  for (const plan of updates) await sandbox.plan({ ...UPDATE, ...plan });
  for (const plan of questions) await sandbox.plan({ ...ASK, ...plan });
  expect(await choose('CDW')).toBe(outcome);
  expect(shown()).toBe(after);
});

test.each([
  ['refused', { messages }],
  ['lost', { drop: true }],
])('Another car is chosen, and the call with the extras is %s: people hear what is gone', async (_, plan) => {
  expect(await choose('CST')).toBe('done');
  await sandbox.plan({ ...UPDATE, ...plan });
  // This completes although the call with the extras fails. The modal is what tells of the loss.
  await selectVehicleAndUpdateRes({ code: 'ICAR' });
  // Nothing takes the place of that.
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(selectModalVisible(globalState())).toBe('extrasLost');
});

test('What comes with the car is not lost, whatever quantity the server tells of it', () => {
  const [rate] = selectReservationSession(globalState()).carClassDetails?.vehicle_rates ?? [];
  // With each insurance at 0, the quantity can't be what tells TPL from CDW.
  const insurance = rate?.extras.insurance.map(extra => ({ ...extra, selected_quantity: 0 }));
  const rates = [{ ...rate, extras: { ...rate?.extras, insurance } }];
  globalDispatch(setNuviState(RATES, rates as never));
  const chosen = ['TPL', 'CDW'].map(code => ({ code, quantity: 1 }));
  expect(listLostExtras(chosen)).toEqual(['CDW']);
});

test('After a refusal the choice is what the server has of the calls before it', async () => {
  // Each plan serves one call, in the order in which they were made: the first delays CDW, the
  // second refuses PAI.
  await sandbox.plan({ ...UPDATE, delayMs: 1000 });
  await sandbox.plan({ ...UPDATE, messages });
  const first = choose('CDW');
  // The second choice cancels the first call on the phone. Unless the server has got that call by
  // then, there is no CDW for it to keep.
  await arrived(UPDATE.path);
  expect(await choose('PAI')).toBe('NO');
  expect(await first).toBe('ERR_CANCELED');
  // The first call has failed as cancelled, yet the server has carried it out: 100 and 30 for CDW,
  // without the refused PAI.
  expect(shown()).toBe('£130.00 CDW');
});

test('What is chosen while the server is asked stands', async () => {
  await sandbox.plan({ ...UPDATE, drop: true });
  await sandbox.plan({ ...ASK, delayMs: 300 });
  const first = choose('CDW');
  // By the time of the question the failed call has put back the extras of the last known booking,
  // so CDW is out of the choice before PAI is added.
  await arrived(ASK.path);
  expect(await choose('PAI')).toBe('done');
  expect(await first).toBe('not done');
  // 100 and 12 for PAI. When the first call ends, it finds another choice than the one it saw at
  // its question, and so doesn't overwrite it.
  expect(shown()).toBe('£112.00 PAI');
});

test.each<[string, path: string, change: () => Promise<unknown>]>([
  ['An upgrade', 'upgrade/select', () => takeUpgrade('ICAR')],
  ['Another class', 'selectCarClass', () => selectVehicleAndUpdateRes({ code: 'ICAR' })],
])('%s whose answer is lost counts when the server has it', async (_, path, change) => {
  // An extra is chosen beforehand to show that it outlives the change of class.
  await choose('PAI');
  // The order matters: the first round leaves the old class in place, at 112, so that the second
  // still has something to change. ICAR then adds 15, which makes 127.
  for (const [plan, total] of [
    [{ drop: true }, '£112.00 PAI'],
    [{ drop: true, apply: true }, '£127.00 PAI'],
  ] as const) {
    await sandbox.plan({ method: 'POST', path: `reservations/${path}`, ...plan });
    // The lost call without effect fails. Here only what the app shows afterwards counts.
    await change().catch(() => undefined);
    expect(shown()).toBe(total);
  }
});

test.each<[string, plans: object[], expected: string]>([
  ['once', [], 'PREPAY'],
  ['twice at once', [{ delayMs: 100 }], 'PREPAY'],
  ['and its answer is lost', [{ drop: true, apply: true }], 'PREPAY'],
  ['and the call is lost', [{ drop: true }], 'PAYLATER'],
])('The other way to pay is chosen %s', async (name, plans, expected) => {
  await selectVehicleAndUpdateRes({ code: 'ICAR' }, false);
  for (const plan of plans) await sandbox.plan({ method: 'GET', path: 'reservations/prepay/flop', ...plan });
  // Both presses read the way to pay before an answer is there, so both aim at PREPAY. If each of
  // them turned the server, the second would lead back to PAYLATER.
  const presses = name === 'twice at once' ? [switchPayment(), switchPayment()] : [switchPayment()];
  await Promise.allSettled(presses);
  expect(selectReservationSession(globalState()).chargeType).toBe(expected);
  // The next press starts from what the server has.
  await switchPayment();
  expect(selectReservationSession(globalState()).chargeType).not.toBe(expected);
});

test('The other way to pay is chosen though the phone itself has sent the call twice', async () => {
  await selectVehicleAndUpdateRes({ code: 'ICAR' }, false);
  // The server now stands at PREPAY, while the app still believes in PAYLATER. The first call of
  // switchPayment therefore turns the server back to PAYLATER, and only the second turn in payWith
  // reaches PREPAY.
  await sendRequest({ origin: CONFIG.TOVO_ORIGIN_URL, endpoint: 'reservations/prepay/flop' });
  await switchPayment();
  expect(selectReservationSession(globalState()).chargeType).toBe('PREPAY');
});

test('Whoever chooses the same car again goes on paying now, and with another one starts anew', async () => {
  const chooseListed = async (code: string) => {
    const listed = selectVehicleClasses(globalState()).find(vehicle => vehicle.code === code)!;
    await selectVehicleAndUpdateRes(onKeptTerms(listed), false);
    return selectReservationSession(globalState()).chargeType;
  };
  await selectVehicleAndUpdateRes({ code: 'ICAR', prepay_selected: true }, false);
  expect(await chooseListed('ICAR')).toBe('PREPAY');
  expect(await chooseListed('ECAR')).toBe('PAYLATER');
  // It is the car from the beginning, but choosing ECAR in between has ended paying now, so there
  // are no such terms left to keep.
  expect(await chooseListed('ICAR')).toBe('PAYLATER');
});
