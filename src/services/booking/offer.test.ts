/** @jest-environment node */
import { ErrorCode } from '@/foundation/constants/error-codes';
import { i18n } from '@/localization';
import { texts } from '@/localization/testing';
import { sampleTrip, startAppSandbox, type AppSandbox } from '@/services/testing';
import { prepayFlop, selectVehicleAndUpdateRes } from '../calls/booking';
import { getCurrentSession } from '../calls/session';
import { watchTurns } from '../turns';
import { priceChosenExtras } from './car-changes';
import { commitBooking, makeCommitBody } from './commit';
import { checkOffer, isOfferOpen, keepShownOffer } from './offer';
import * as reservation from './reservation';

let sandbox: AppSandbox;

beforeAll(async () => {
  i18n.install('en_GB', texts);
  sandbox = await startAppSandbox();
});
beforeEach(async () => {
  sandbox.reset();
  await reservation.initiateReservation({ payload: sampleTrip });
  await reservation.setCarClass({ code: 'ICAR' });
  keepShownOffer();
});
afterAll(() => sandbox.close());

const driver = {
  first_name: 'Robin',
  last_name: 'Hill',
  email_address: 'robin@example.com',
  phone: { phone_number: '1632960000' },
};
const book = () =>
  commitBooking(() => ({ ...makeCommitBody(), driver_info: driver })).then(
    () => 'booked',
    ({ code, alternativeError }: { code?: string; alternativeError?: string }) => code ?? alternativeError,
  );
const commit = 'reservations/commit';
const count = async (path: string) => (await sandbox.log()).filter(call => call.path === path).length;

test.each([
  ['a lost answer', { drop: true }],
  ['an answer that holds nothing', { body: {} }],
])('What the server has since %s is shown before it is booked', async (_, answer) => {
  reservation.updateExtras({ code: 'CST', quantity: 1 });
  await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', apply: true, ...answer });
  await reservation.updateReservation().catch(() => undefined);

  await sandbox.plan({ method: 'GET', path: 'session/current', drop: true });
  expect([await book(), await count('session/current')]).toEqual(['ERR_NETWORK', 1]);
  expect([await book(), await count(commit)]).toEqual([ErrorCode.APP.OFFER_CHANGED, 0]);
  keepShownOffer();
  expect([await book(), await count(commit)]).toEqual(['booked', 1]);
});

test('What changes on a slow line while somebody books is shown first, too', async () => {
  await sandbox.plan({ method: 'GET', path: 'reservations/prepay/flop', delayMs: 100 });
  const change = prepayFlop();
  expect([await book(), await count(commit)]).toEqual([ErrorCode.APP.OFFER_CHANGED, 0]);
  await change;
});

test.each([
  ['the extras of another car', () => selectVehicleAndUpdateRes({ code: 'ECAR' })],
  ['an extra', priceChosenExtras],
])('Whoever does not wait for %s reads what is missing before they pay', async (_, change) => {
  reservation.updateExtras({ code: 'CST', name: 'Child seat', quantity: 1 });
  await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', drop: true, delayMs: 500 });
  const giveUp = watchTurns();
  const end = change().catch(() => undefined);
  while ((await count('reservations/extras/update')) === 0);
  giveUp();
  await end;
  await getCurrentSession();
  // The page shows that.
  keepShownOffer();
  await expect(checkOffer()).rejects.toMatchObject({
    message: 'No longer included: Child seat. You can choose extras again before you book.',
  });
  expect([await book(), await count(commit)]).toEqual(['booked', 1]);
});

test('Whoever chooses extras faster than the answers come has nothing to read before they pay', async () => {
  await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', delayMs: 300 });
  reservation.updateExtras({ code: 'CST', quantity: 1 });
  const first = priceChosenExtras().catch(() => undefined);
  while ((await count('reservations/extras/update')) === 0);
  reservation.updateExtras({ code: 'GPS', quantity: 1 });
  await Promise.all([first, priceChosenExtras()]);
  keepShownOffer();
  expect(isOfferOpen()).toBe(false);
});
