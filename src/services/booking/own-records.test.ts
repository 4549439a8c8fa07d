/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { usualHeaders } from '../../../sandbox/testing';
import { CONFIG } from '@/client-library/config/config';
import type { CheckInTicket } from '@/client-library/records';
import { httpClient } from '@/client-library/request/http-client';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { hideModal } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { changePerson, forSomebodyElse } from '@/state/person';
import { refuseCheckIn } from '@/state/session-gate';
import {
  fetchAnotherReservationFields,
  prepayFlop,
  retrieveReservation,
  startAnotherReservation,
} from '../calls/booking';
import { initiateCheckin } from '../calls/check-in';
import { validateDeeplink } from '../calls/content';
import { getCurrentSession } from '../calls/session';
import { mayStillHappen } from '../in-doubt';
import { cancelBooking } from './cancel';
import { cancelCheckedIn } from './cancel-checked-in';
import { isChangingCheckIn, startCheckInChange } from './check-in-commit';
import { ofBooking, ofCheckIn, openTicket } from './own-records';
import { modifyStart } from './reservation';

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

const ofAnn = (confirmationNumber: string) => ({ confirmationNumber, firstName: 'Ann', lastName: 'Lee' });
const own = ofAnn('70001');
const checkedIn = ofAnn('70010');

/** Each call, and the booking that it is about. */
const calls: [string, typeof own, (booking: typeof own) => Promise<unknown>][] = [
  ['reservations/modify/start', own, booking => modifyStart({ of: ofBooking(booking) })],
  ['reservations/cancel', own, cancelBooking],
  [
    'startAnotherReservation/fields',
    own,
    booking => fetchAnotherReservationFields({ of: ofBooking(booking) }),
  ],
  [
    'startAnotherReservation/selections',
    own,
    booking => startAnotherReservation(['contact_details'], { of: ofBooking(booking) }),
  ],
  ['ticket/initiate', own, booking => initiateCheckin({ of: ofCheckIn(booking) })],
  ['ticket/modify/start', checkedIn, startCheckInChange],
  ['ticket/cancel', checkedIn, booking => cancelCheckedIn(ticketOf(booking), question => question)],
];

const ticketOf = ({ confirmationNumber, firstName, lastName }: typeof own) =>
  ({
    confirmation_number: confirmationNumber,
    driver_info: { first_name: firstName, last_name: lastName },
  }) as CheckInTicket;

describe.each(calls)('%s', (path, booking, call) => {
  const [question, open] = path.startsWith('ticket')
    ? ['ticket/retrieve', openTicket]
    : ['reservations/retrieve', retrieveReservation];

  test.each<[string, () => Promise<unknown>, string[]]>([
    ['goes out at once while its own record is open', () => open(booking), [path]],
    ['opens its own record when another one is open', () => open(ofAnn('70007')), [question, path]],
    [
      'opens it, and goes out again, when the session had ended while nobody looked',
      () => open(booking).then(endSession),
      [path, question, path],
    ],
  ])('%s', async (_, happen, expected) => {
    await happen();
    const before = (await sandbox.log()).length;
    await call(booking);
    // Who changes a booking also needs the hours of its branch.
    const sent = (await sandbox.log()).slice(before).filter(entry => !entry.path.startsWith('hours'));
    expect(sent.map(entry => entry.path)).toEqual(expected);
    expect(sent.at(-1)?.answer).toBe('ok');
  });
});

const endSession = () =>
  httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });

const retrieve = { method: 'GET', path: 'reservations/retrieve' } as const;
const other = ofAnn('70007');
const changeOwn = () => modifyStart({ of: ofBooking(own) });
const askFields = (booking: typeof own) => fetchAnotherReservationFields({ of: ofBooking(booking) });

test.each<[string, () => Promise<unknown>]>([
  [
    'another one was opened, and the answer was lost',
    async () => {
      await sandbox.plan({ ...retrieve, drop: true, apply: true });
      await retrieveReservation(other).catch(() => undefined);
      await changeOwn();
    },
  ],
  [
    'another one is being opened',
    async () => {
      await sandbox.plan({ ...retrieve, delayMs: 300 });
      await Promise.all([retrieveReservation(other), changeOwn()]);
    },
  ],
  [
    'a call about another one follows at once',
    async () => {
      await retrieveReservation(ofAnn('70003'));
      await Promise.all([changeOwn(), askFields(other)]);
    },
  ],
])('a call acts on its own booking although %s', async (_, happen) => {
  await retrieveReservation(own);
  await happen();
  const sent = await sandbox.log();
  const before = sent.slice(
    0,
    sent.findIndex(({ path }) => path === 'reservations/modify/start'),
  );
  expect(before.findLast(({ path }) => path === retrieve.path)?.query).toMatchObject(own);
});

/** A packet that is lost and sent again: the call reaches the server later than those that follow it. */
const delay = (path: string) => {
  const id = httpClient.interceptors.request.use(async config => {
    if (config.url?.endsWith(path)) await new Promise(resolve => setTimeout(resolve, 100));
    return config;
  });
  return () => httpClient.interceptors.request.eject(id);
};
const stands = (booking: typeof own) =>
  retrieveReservation(booking).then(
    () => true,
    () => false,
  );

test.each<[string, () => Promise<unknown>]>([
  ['a change of another one', () => startCheckInChange(ofAnn('70020'))],
  ['a link to another one', () => validateDeeplink({ path: 'checkin', token: 'T-70020' })],
  ['a check-in of another one', () => initiateCheckin({ of: ofCheckIn(ofAnn('70020')) })],
  ['a question about another one', () => askFields(ofAnn('70020'))],
])('a late cancellation ends its own booking although %s begins', async (_, begin) => {
  await openTicket(checkedIn);
  const stop = delay('ticket/cancel');
  const end = cancelCheckedIn(ticketOf(checkedIn), question => question);
  await Promise.allSettled([end, new Promise(resolve => setTimeout(resolve, 30)).then(begin)]);
  stop();
  expect([await stands(checkedIn), await stands(ofAnn('70020'))]).toEqual([false, true]);
});

test('a late change opens its own booking although a question about another one follows', async () => {
  await retrieveReservation(own);
  const stop = delay('modify/start');
  const [answer] = await Promise.all([changeOwn(), askFields(other)]);
  stop();
  expect(answer.session.prax.reservation?.confirmation_number).toBe(own.confirmationNumber);
});

test('what has waited for its turn does not go out for the next person', async () => {
  await retrieveReservation(own);
  await sandbox.plan({ method: 'GET', path: 'startAnotherReservation/fields', delayMs: 300 });
  const fields = askFields(own).catch(() => undefined);
  const change = changeOwn();
  changePerson();
  await expect(change).rejects.toBe(forSomebodyElse);
  await fields;
  expect((await sandbox.log()).map(({ path }) => path)).not.toContain('reservations/modify/start');
});

const noNetwork = { alternativeError: 'ERR_NETWORK' };

test('nothing goes out beside a change that takes too long', async () => {
  await retrieveReservation(own);
  await sandbox.plan({ method: 'POST', path: 'reservations/modify/start', delayMs: 1000 });
  const { setTimeout: wait } = globalThis;
  const clock = jest.spyOn(globalThis, 'setTimeout');
  clock.mockImplementation((action, delayMs) => wait(action, delayMs === 10_000 ? 200 : delayMs));
  const change = changeOwn();
  hideModal();
  const late = [cancelBooking(other), prepayFlop()].map(call =>
    expect(call).rejects.toMatchObject(noNetwork),
  );
  await Promise.all(late);
  clock.mockRestore();
  // There is nothing to ask about what never went out.
  expect(mayStillHappen('cancel 70007')).toBe(false);
  await waitFor(() => expect(selectModalVisible(globalState())).toBe('networkErrorModal'));
  await change;
  expect((await sandbox.log()).map(({ path }) => path).at(-1)).toBe('reservations/modify/start');
});

test('a booking that opens slowly is not cancelled in the place of the one in sight', async () => {
  await sandbox.plan({ ...retrieve, delayMs: 300 });
  const opening = retrieveReservation(checkedIn);
  const inSight = ofAnn('70020');
  await validateDeeplink({ path: 'checkin', token: 'T-70020' });
  await cancelCheckedIn(ticketOf(inSight), question => question);
  await opening;
  await retrieveReservation(checkedIn);
  const code = TOVOErrorCode.RENTAL_NOT_FOUND_OR_INVALID;
  await expect(retrieveReservation(inSight)).rejects.toMatchObject({ code });
});

test('the change of a check-in is under way until another one is open', async () => {
  await startCheckInChange(checkedIn);
  await openTicket(ofAnn('none')).catch(() => undefined);
  expect(isChangingCheckIn()).toBe(true);
  await openTicket(own);
  expect(isChangingCheckIn()).toBe(false);
});

test('a check-in that was refused to the member stays away while the server has it open', async () => {
  await openTicket(own);
  refuseCheckIn(own.confirmationNumber);
  await getCurrentSession();
  expect(selectCheckInTicketObject(globalState())).toBeUndefined();
});
