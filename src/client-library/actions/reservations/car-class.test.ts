/** @jest-environment node */
import { STATE } from '../../constants';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { carClassState, selectCarClass, upgradeCarClass } from './car-class';

/**
 * Spread into the plan of a request to make the server turn the choice down.
 */
const REFUSED = { messages: [{ code: 'X', message: 'Sold out', priority: 'ERROR' as const }] };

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
 * Read anew on each call, because every test has its own store.
 */
const chosen = () => readPlain(store.getState(), STATE.UI.RESERVATIONS.CAR_CLASS);
const sentBodies = async () => (await sandbox.log()).map(({ body }) => body);

test('keeps single members, and is always cleared whole', () => {
  // The spy shows that neither the unknown member below nor unsetting a single one logs a warning.
  const warn = jest.spyOn(console, 'warn');
  const { set, unset } = carClassState;
  store.dispatch(set('prepay_selected', { prepay_selected: true }));
  // The cast gets a name past the types that the slice does not have; the state stays without it.
  store.dispatch(set('name' as 'code', { code: 'ECAR' }));
  expect(chosen()).toEqual({ redemption_day_count: false, prepay_selected: true });
  // Naming one member still clears them all, including the prepay choice and the initial
  // `redemption_day_count`.
  store.dispatch(unset('code'));
  expect(chosen()).toEqual({});
  expect(warn).not.toHaveBeenCalled();
  warn.mockRestore();
});

test('sends a class without its empty terms, but keeps them after a success', async () => {
  // False and 0 are the empty terms: they are left out of the request body but stored with the
  // class once the server accepts it.
  const carClass = { code: 'ECAR', name: 'Economy', prepay_selected: false, redemption_day_count: 0 };
  await sandbox.plan({ method: 'POST', path: 'reservations/selectCarClass', ...REFUSED });
  await store.dispatch(selectCarClass(carClass));
  // After the refusal the store still has its initial content, so the class is written only after
  // a success.
  expect(chosen()).toEqual({ redemption_day_count: false });

  await sandbox.plan({ method: 'POST', path: 'reservations/selectCarClass', body: {}, times: 2 });
  await store.dispatch(selectCarClass(carClass));
  expect(chosen()).toEqual(carClass);

  store.dispatch(carClassState.set('prepay_selected', { prepay_selected: true }));
  // Without an argument the stored class is sent. Its code is still 'ECAR', the prepay term is now
  // true and goes along, and the 0 days are left out again.
  await store.dispatch(selectCarClass());
  expect(await sentBodies()).toEqual([
    { car_class_code: 'ECAR' },
    { car_class_code: 'ECAR' },
    { car_class_code: 'ECAR', prepay_selected: true },
  ]);
});

/**
 * The zero day count and the status are here to be dropped: `UPGRADED` expects only code and name.
 */
const prax = {
  reservation: { car_class_details: { code: 'XCAR', name: 'Luxury', redemption_day_count: 0, status: 'X' } },
};
const UPGRADED = { code: 'XCAR', name: 'Luxury' };
/**
 * The initial state of the slice, expected when the answer has no booking to take a class from.
 */
const BEFORE = { redemption_day_count: false };

test.each([
  ['the session', { prax }, UPGRADED],
  ['a record with the session', { session: { prax } }, UPGRADED],
  ['no booking', { prax: {} }, BEFORE],
  ['nothing of use', {}, BEFORE],
])('takes an upgrade from the answer: %s', async (_, body, expected) => {
  await sandbox.plan({ method: 'POST', path: 'reservations/upgrade/select', body });
  expect(await store.dispatch(upgradeCarClass('ICAR'))).toEqual(body);
  // The request asks for 'ICAR' while the answer names 'XCAR', so the stored class can only have
  // come from the answer.
  expect(await sentBodies()).toEqual([{ car_class_code: 'ICAR' }]);
  expect(chosen()).toEqual(expected);
});
