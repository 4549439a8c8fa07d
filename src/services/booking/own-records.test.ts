/** @jest-environment node */
import { usualHeaders } from '../../../sandbox/testing';
import { CONFIG } from '@/client-library/config/config';
import type { CheckInTicket } from '@/client-library/records';
import { httpClient } from '@/client-library/request/http-client';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { refuseCheckIn } from '@/state/session-gate';
import {
  fetchAnotherReservationFields,
  retrieveReservation,
  startAnotherReservation,
} from '../calls/booking';
import { initiateCheckin } from '../calls/check-in';
import { validateDeeplink } from '../calls/content';
import { getCurrentSession } from '../calls/session';
import { cancelBooking } from './cancel';
import { cancelCheckedIn } from './cancel-checked-in';
import { startCheckInChange } from './check-in-commit';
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

test.each([
  ['the same booking', own],
  ['another booking', other],
])('a slow call holds up none about %s', async (_, booking) => {
  await retrieveReservation(own);
  await sandbox.plan({ method: 'GET', path: 'startAnotherReservation/fields', delayMs: 1000 });
  const ended: string[] = [];
  const fields = askFields(own).then(() => ended.push('fields'));
  await modifyStart({ of: ofBooking(booking) }).then(() => ended.push('change'));
  await fields;
  expect(ended).toEqual(['change', 'fields']);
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

test('a check-in that was refused to the member stays away while the server has it open', async () => {
  await openTicket(own);
  refuseCheckIn(own.confirmationNumber);
  await getCurrentSession();
  expect(selectCheckInTicketObject(globalState())).toBeUndefined();
});
