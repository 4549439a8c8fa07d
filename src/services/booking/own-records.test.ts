/** @jest-environment node */
import { usualHeaders } from '../../../sandbox/testing';
import { CONFIG } from '@/client-library/config/config';
import type { CheckInTicket } from '@/client-library/records';
import { httpClient } from '@/client-library/request/http-client';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import {
  fetchAnotherReservationFields,
  retrieveReservation,
  startAnotherReservation,
} from '../calls/booking';
import { initiateCheckin } from '../calls/check-in';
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

test('a slow call holds up no other one about the same booking', async () => {
  await retrieveReservation(own);
  await sandbox.plan({ method: 'GET', path: 'startAnotherReservation/fields', delayMs: 500 });
  const ended: string[] = [];
  const fields = fetchAnotherReservationFields({ of: ofBooking(own) }).then(() => ended.push('fields'));
  await modifyStart({ of: ofBooking(own) }).then(() => ended.push('change'));
  await fields;
  expect(ended).toEqual(['change', 'fields']);
});
