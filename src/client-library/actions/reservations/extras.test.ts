/** @jest-environment node */
import { STATE } from '../../constants';
import type { Extra, VehicleClassDetails, VehicleRate } from '../../records';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { reservationPath } from '../../utils/reservation-details';
import { setNuviState } from '../nuvi-state';
import { extrasState, extrasUpdate, getBookedExtras } from './extras';

const { set, unset } = extrasState;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

/**
 * Reads the store anew on each call, so it can be used before and after a dispatch.
 */
const chosen = () => readPlain(store.getState(), STATE.UI.RESERVATIONS.EXTRAS);

const GPS = { code: 'GPS', name: 'Navigation' };
const SEAT = { code: 'CST', name: 'Child seat' };

/**
 * The child seat has quantity 1 under PREPAY and 2 under any other type, so the quantity in a
 * result tells which rate was read. The GPS has quantity 0 and must not turn up among the booked
 * extras.
 */
function withRates(...chargeTypes: VehicleRate['charge_type'][]) {
  const vehicle_rates = chargeTypes.map(charge_type => ({
    charge_type,
    extras: {
      equipment: [
        { ...SEAT, selected_quantity: charge_type === 'PREPAY' ? 1 : 2 } as Extra,
        { ...GPS, selected_quantity: 0 } as Extra,
      ],
    },
  }));
  return { car_class_details: { vehicle_rates } as VehicleClassDetails };
}

test('has one entry for each extra, also for none of it', () => {
  store.dispatch(set('extra', { extra: GPS, quantity: 1 }));
  store.dispatch(set('extra', { extra: SEAT, quantity: 2 }));
  // The code is known by now, so just the quantity changes: the entry keeps its place and its
  // first name, "Navigation".
  store.dispatch(set('extra', { extra: { ...GPS, name: 'GPS' }, quantity: 0 }));
  // No entry has this code, so the list must come through unchanged.
  store.dispatch(unset('extra', { code: 'BST' }));
  expect(chosen()).toEqual([
    { ...GPS, quantity: 0 },
    { ...SEAT, quantity: 2 },
  ]);
  store.dispatch(unset('extra', { code: 'GPS' }));
  expect(chosen()).toEqual([{ ...SEAT, quantity: 2 }]);
  store.dispatch(unset());
  expect(chosen()).toEqual([]);
});

test('a booking has the extras of the rate that is paid later, else of its first', () => {
  // The PAYLATER rate stands second and still wins, hence quantity 2. With PREPAY alone, the first
  // rate gives 1.
  expect(getBookedExtras(withRates('PREPAY', 'PAYLATER'))).toEqual([{ ...SEAT, quantity: 2 }]);
  expect(getBookedExtras(withRates('PREPAY'))).toEqual([{ ...SEAT, quantity: 1 }]);
  expect(getBookedExtras({})).toEqual([]);
});

describe('sent to the server', () => {
  const CHOSEN = [{ ...GPS, quantity: 3 }];
  const refuse = (code: string) => ({
    messages: [{ code, message: 'Too many', priority: 'ERROR' as const }],
  });

  // Each row starts with three GPS chosen and one child seat booked, so the expected list shows
  // whether the choice stayed or gave way to the booking.
  test.each([
    ['stay after a success', { body: {} }, CHOSEN],
    ['go back after a refusal', refuse('X'), [{ ...SEAT, quantity: 1 }]],
    ['go back after an error', { status: 500 }, [{ ...SEAT, quantity: 1 }]],
  ])('%s', async (_, plan, expected) => {
    // A refusal restores the list only when a booking is stored, so it has to be there before the
    // update.
    store.dispatch(setNuviState<unknown>(reservationPath(), withRates('PREPAY')));
    store.dispatch(set(null, CHOSEN));
    await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', ...plan });
    // The refusal would bring the sandbox's own session along.
    await store.dispatch(extrasUpdate({ updateSessionOnResp: false }));
    expect(chosen()).toEqual(expected);
    // For arrays, toMatchObject also compares the length, so this checks that exactly one call was
    // logged.
    expect(await sandbox.log()).toMatchObject([{ body: { extras: [{ code: 'GPS', quantity: 3 }] } }]);
  });

  test('stay when the call is cancelled, or when there is no booking', async () => {
    // The test stores no booking before this first call, so the refusal has nothing to restore
    // from and the choice stays.
    store.dispatch(set(null, CHOSEN));
    await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', ...refuse('X') });
    await store.dispatch(extrasUpdate());
    expect(chosen()).toEqual(CHOSEN);

    store.dispatch(setNuviState<unknown>(reservationPath(), withRates('PREPAY')));
    // The cancel function is called as soon as it is handed over. A booking is stored by now, so
    // it is the cancellation alone that keeps the list from going back.
    const result = await store.dispatch(extrasUpdate({ cancelFn: cancel => cancel() }));
    expect(result.cancelled).toBe(true);
    expect(chosen()).toEqual(CHOSEN);
  });
});
