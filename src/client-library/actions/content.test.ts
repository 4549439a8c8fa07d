/** @jest-environment node */
import { STATE } from '../constants';
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import { startSandbox } from '../testing';
import { getCouponDetails } from './content';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

const A1 = { code: 'A1', percent: 10 };
const B2 = { code: 'B2', percent: 20 };

// The last column is what the state holds afterwards. An empty object means that the answer was
// not kept.
test.each([
  ['coupons', { coupon_details: [A1, B2] }, { A1, B2 }],
  ['coupons with a list of messages, even an empty one', { coupon_details: [A1], messages: [] }, {}],
  ['something else', { coupon_details: 'none' }, {}],
])('an answer with %s', async (_, body, expected) => {
  await sandbox.plan({ method: 'POST', path: 'coupon/details', body });
  const store = makeStore();
  const result = await store.dispatch(getCouponDetails({ payload: { coupons: ['A1', 'B2'] } }));
  expect(readPlain(store.getState(), STATE.TOVO.COUPON.DETAILS)).toEqual(expected);
  // When coupons are kept, the thunk resolves with the batch action it dispatched, otherwise with
  // the answer as it came. A1 in the expected state tells the two apart.
  expect(result).toMatchObject('A1' in expected ? { type: 'BATCH_ACTIONS' } : body);
  // The codes are sent once in each case, since only the answer decides what is kept.
  expect(await sandbox.log()).toMatchObject([{ body: { coupons: ['A1', 'B2'] } }]);
});
