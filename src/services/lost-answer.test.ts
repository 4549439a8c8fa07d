/** @jest-environment node */
import { services } from '@/client-library/services';
import { day } from '@/client-library/utils/day';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { initiateReservation, setCarClass } from './booking/reservation';
import {
  cancelReservation,
  commitReservation,
  getCurrentTripTicket,
  modifyReturnCommit,
  retrieveReservation,
} from './calls/booking';
import { cloneProfile } from './calls/profile';
import { getCurrentSession, loginService } from './calls/session';
import { fetchAuthUpcomingReservations } from './calls/trips';
import { sendOnce } from './lost-answer';
import { performAppRequest } from './request';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(async () => {
  sandbox.reset();
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
});
afterAll(() => sandbox.close());

type Plan = Omit<Parameters<typeof sandbox.plan>[0], 'method' | 'path'>;
const planCommit = (plan: Plan) => sandbox.plan({ method: 'POST', path: 'reservations/commit', ...plan });
const planQuestion = (plan: Plan) => sandbox.plan({ method: 'GET', path: 'session/current', ...plan });
const sent = async (path: string) => (await sandbox.log()).filter(call => call.path === path).length;

/** What the user would be told: that it is done, or why not. */
const told = (change: Promise<unknown>) =>
  change.then(
    answer => (answer ? 'done' : 'done, says the server'),
    (failure: { outcome?: string; code?: string }) => failure.outcome ?? failure.code,
  );

describe('A booking', () => {
  const wednesday = day().add(14, 'day').day(3).format('YYYY-MM-DD');
  const start = async () => {
    await initiateReservation({
      payload: {
        pickup_location_id: '1001',
        return_location_id: '1001',
        one_way_rental: false,
        pickup_time: `${wednesday}T10:00`,
        return_time: `${wednesday}T16:00`,
        renter_age: 30,
      },
    });
    await setCarClass({ code: 'ECAR' });
  };
  const book = () =>
    sendOnce({
      matter: 'booking',
      name: 'booking',
      send: options => commitReservation({}, undefined, options),
      ask: options => getCurrentSession(true, options),
      isDone: ({ prax, tovo }) => !!prax.reservation?.confirmation_number && !tovo.reservation.modify,
    });
  const trips = async () => (await fetchAuthUpcomingReservations()).upcoming_reservations.length;

  const refusal = { code: 'NO', message: 'No', priority: 'ERROR', display_as: 'alert' } as const;
  const lost = { drop: true };
  const lostAfterwards = { ...lost, apply: true };

  test.each<[string, Plan, Plan | undefined, string[]]>([
    ['the answer is lost', lostAfterwards, undefined, ['done, says the server']],
    [
      'the answer takes too long',
      { delayMs: 60_000, patienceMs: 1000 },
      undefined,
      ['done, says the server'],
    ],
    ['the server stumbles', { status: 502, apply: true }, undefined, ['done, says the server']],
    ['the answer is unreadable', { body: [], apply: true }, undefined, ['done, says the server']],
    ['the answer holds nothing', { body: {}, apply: true }, undefined, ['done, says the server']],
    ['the call is lost', lost, undefined, ['not done', 'done']],
    ['the line stays cut after it', lostAfterwards, lost, ['unknown', 'done, says the server']],
    ['the line was cut before it', lost, lost, ['unknown', 'done']],
    ['it is refused at first', { messages: [refusal] }, undefined, ['NO', 'done']],
  ])('is made once when %s', async (_, commit, question, expected) => {
    const before = await trips();
    await start();
    await planCommit(commit);
    if (question) await planQuestion(question);
    for (const outcome of expected) expect(await told(book())).toBe(outcome);
    expect(await trips()).toBe(before + 1);
  });

  test('is made once by two presses', async () => {
    const before = await trips();
    await start();
    await planCommit({ delayMs: 100 });
    expect(await Promise.all([book(), book()].map(told))).toEqual(['done', 'done, says the server']);
    expect(await trips()).toBe(before + 1);
  });

  test('is made once when a slow server does it after the question', async () => {
    await start();
    await planCommit(lost);
    expect(await told(book())).toBe('not done');
    await commitReservation({});
    const before = await trips();
    expect(await told(book())).toBe('done, says the server');
    expect(await trips()).toBe(before);
  });

  test('waits for the question after it only for a while', async () => {
    await start();
    await planCommit(lostAfterwards);
    await planQuestion({ delayMs: 60_000 });
    const { setTimeout: wait } = globalThis;
    const clock = jest.spyOn(globalThis, 'setTimeout');
    clock.mockImplementation((action, delay) => wait(action, delay === 10_000 ? 200 : delay));
    expect(await told(book())).toBe('unknown');
    clock.mockRestore();
    expect(await told(book())).toBe('done, says the server');
  }, 30_000);

  test('hinders no other one, however it ended', async () => {
    await start();
    await planCommit(lostAfterwards);
    await planQuestion(lost);
    expect(await told(book())).toBe('unknown');
    // The screen tells of it. The road to the server would do so a moment later.
    await new Promise(resolve => setTimeout(resolve, 150));
    expect(selectModalVisible(globalState())).toBe('');

    const before = await trips();
    await start();
    expect(await told(book())).toBe('done');
    expect(await trips()).toBe(before + 1);
  });
});

test('A cancelled booking shows by being refused', async () => {
  const trip = { confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' };
  await retrieveReservation(trip);
  const cancel = () =>
    sendOnce({
      matter: 'booking',
      name: 'cancel 70001',
      send: options => cancelReservation({ confirmation_number: '70001' }, options),
      ask: options => retrieveReservation(trip, options),
      isDone: () => false,
      refusalWhenDone: TOVOErrorCode.RENTAL_NOT_FOUND_OR_INVALID,
    });
  await sandbox.plan({ method: 'POST', path: 'reservations/cancel', drop: true });
  expect(await told(cancel())).toBe('not done');
  await sandbox.plan({ method: 'POST', path: 'reservations/cancel', drop: true, apply: true });
  expect(await told(cancel())).toBe('done, says the server');
});

test('What the question makes the server forget is not sent after it', async () => {
  const newReturn = `${day().add(7, 'day').day(3).format('YYYY-MM-DD')}T10:00`;
  const choose = async () => {
    const payload = { return_location: { id: '1001', date_time: newReturn } };
    await performAppRequest('changes rental', {
      service: services.tovo.rentalTicket.modifyInitiate,
      data: { payload },
    });
  };
  const change = () =>
    sendOnce({
      matter: 'rental',
      name: 'return RA1',
      send: modifyReturnCommit,
      ask: options => getCurrentTripTicket('RA1', true, true, options),
      isDone: ({ session }) => session.rental?.ticket?.return_time === newReturn,
      dropsDraft: true,
    });

  await getCurrentTripTicket('RA1', true);
  await choose();
  await sandbox.plan({ method: 'POST', path: 'rentalTicket/commit', drop: true });
  await sandbox.plan({ method: 'GET', path: 'rentalTicket/*', drop: true });
  expect(await told(change())).toBe('unknown');
  expect(await told(change())).toBe('not done');
  expect(await sent('rentalTicket/commit')).toBe(1);

  // Chosen anew, it is sent without a question, which would drop it again.
  await choose();
  await change();
  expect(await sent('rentalTicket/commit')).toBe(2);
});

test('Who wants all messages gets those of the lost call, also from a later try', async () => {
  const join = () =>
    sendOnce({
      matter: 'membership',
      name: 'join',
      send: options => cloneProfile({}, true, false, options),
      ask: options => getCurrentSession(true, options),
      isDone: ({ tovo }) => tovo.logged_in,
    });
  await sandbox.cutLine();
  const failure = { outcome: 'unknown', messages: [{ code: 'ERR_NETWORK' }] };
  await expect(join()).rejects.toMatchObject(failure);
  await expect(join()).rejects.toMatchObject(failure);
});
