/** @jest-environment node */
import { httpClient } from '@/client-library/request/http-client';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectAllPaymentMethods } from '@/state/selectors/profile-session';
import { startPaymentMethodSession } from './calls/payment';
import { getProfile } from './calls/profile';
import { loginService } from './calls/session';
import { addCardToProfile, changePaymentMethod, deletePaymentMethod } from './payment-methods';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(async () => {
  sandbox.reset();
  await loginService({ username: 'alice@example.com', password: 'Secret123', remember_credentials: false });
});
afterAll(() => sandbox.close());

/** "1111*" for the preferred one, "1111 Mine" for one with a name. */
const stored = () =>
  selectAllPaymentMethods(globalState()).map(
    method =>
      ('last_four' in method ? method.last_four : '') +
      (method.preferred ? '*' : '') +
      (method.alias === undefined ? '' : ` ${method.alias}`),
  );
const held = async () => {
  await getProfile();
  return stored();
};
const sent = async (path: string) => (await sandbox.log()).filter(call => call.path === path).length;

async function enterCard(instrumentId?: string, number = '5555 5555 5555 4242') {
  const { submission_context_data: page } = await startPaymentMethodSession('Alice', 'Jones', instrumentId);
  await httpClient.post(page.card_submission_url, { button: 'accept', number, expiry: '2090-05' });
  return page.session_id;
}

const asItWas = ['1111*', '4444', '0005'];
const add = async () => {
  const added = await addCardToProfile(await enterCard());
  expect(added).toMatchObject({ last_four: '4242', payment_instrument_id: expect.any(String) });
};

describe.each<[what: string, path: string, change: () => Promise<unknown>, after: string[]]>([
  ['A new card', 'profile/addPayment', add, [...asItWas, '4242']],
  ['A deleted card', 'profile/removePayment/K1-3', () => deletePaymentMethod('K1-3'), asItWas.slice(0, 2)],
  [
    'A preferred card',
    'profile/modify',
    () => changePaymentMethod('K1-2', { preferred: true }),
    ['1111', '4444*', '0005'],
  ],
  [
    'A nickname',
    'profile/modify',
    () => changePaymentMethod('K1-1', { alias: 'Mine' }),
    ['1111* Mine', '4444', '0005'],
  ],
])('%s', (_, path, change, after) => {
  test.each([
    ['is in the answer', {}],
    ['holds although its answer is lost', { drop: true, apply: true }],
  ])('%s', async (_, plan) => {
    if ('drop' in plan) await sandbox.plan({ method: 'POST', path, ...plan });
    await change();
    expect(stored()).toEqual(after);
    expect(await held()).toEqual(after);
    expect(await sent(path)).toBe(1);
  });

  test('fails when it never arrived, and can be tried again', async () => {
    await sandbox.plan({ method: 'POST', path, drop: true });
    await expect(change()).rejects.toMatchObject({ outcome: 'not done' });
    expect(await held()).toEqual(asItWas);
    await change();
    expect(await held()).toEqual(after);
  });
});

test('a card in doubt shows before another one is entered, and none is taken for the other', async () => {
  // A profile holds four.
  await deletePaymentMethod('K1-3');
  await sandbox.plan({ method: 'POST', path: 'profile/addPayment', drop: true, apply: true });
  await sandbox.plan({ method: 'GET', path: 'profile', drop: true });
  const session = await enterCard();
  await expect(addCardToProfile(session)).rejects.toMatchObject({ outcome: 'unknown' });

  await expect(enterCard()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect(stored()).toEqual([...asItWas.slice(0, 2), '4242']);
  const added = await addCardToProfile(await enterCard(undefined, '5555 5555 5555 9999'));
  expect(added).toMatchObject({ last_four: '9999' });
  expect(await held()).toEqual([...asItWas.slice(0, 2), '4242', '9999']);
});

test('a name goes when its field is empty, and what else is on file stays', async () => {
  await changePaymentMethod('K1-1', { alias: 'Mine' });
  await Promise.all([
    changePaymentMethod('K1-1', { alias: '' }),
    changePaymentMethod('K1-2', { preferred: true }),
  ]);
  expect(await held()).toEqual(['1111', '4444*', '0005']);
});

test('a change that still waits when somebody else signs in does not reach their cards', async () => {
  await sandbox.plan({ method: 'POST', path: 'profile/modify', delayMs: 200 });
  const changes = Promise.allSettled([
    changePaymentMethod('K1-1', { alias: 'Mine' }),
    changePaymentMethod('K1-2', { preferred: true }),
  ]);
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  expect((await changes)[1]).toMatchObject({ reason: { code: 'ERR_CANCELED' } });
  expect(await sent('profile/modify')).toBe(1);
});
