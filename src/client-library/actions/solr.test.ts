/** @jest-environment node */
import { STATE } from '../constants';
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import { startSandbox } from '../testing';
import { getAllHours } from './solr';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

const A = { peopleSoftId: '1001', data: {} };
const B = { peopleSoftId: '1002', data: {} };

// The thunk's result differs by row: an answer with a list gives the batch action, even for an
// empty list, while a failure gives the request's own result. The state ends up empty in both of
// the last two rows.
test.each([
  ['hours', { body: [A, B] }, { 1001: A, 1002: B }],
  ['no hours', { body: [] }, {}],
  ['an error', { status: 500 }, {}],
])('keeps the hours of several branches: %s', async (_, plan, expected) => {
  await sandbox.plan({ method: 'POST', path: 'hours', ...plan });
  const store = makeStore();
  const result = await store.dispatch(getAllHours({ payload: ['1001', '1002'], params: { from: 'D' } }));
  expect(readPlain(store.getState(), STATE.SOLR.HOURS)).toEqual(expected);
  expect(result).toMatchObject('body' in plan ? { type: 'BATCH_ACTIONS' } : { cancelled: false });
  // Matching the whole log also proves that both branches went out in a single call.
  expect(await sandbox.log()).toMatchObject([{ body: ['1001', '1002'], query: { from: 'D' } }]);
});
