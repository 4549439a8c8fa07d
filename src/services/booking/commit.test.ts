/** @jest-environment node */
import { usualHeaders } from '../../../sandbox/testing';
import { CONFIG } from '@/client-library/config/config';
import { httpClient } from '@/client-library/request/http-client';
import { sampleTrip, startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { forgetMemberInSight } from '@/state/session-gate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectCurrentAndUpcomingTrips } from '@/state/selectors/trips';
import { setDelivery } from '@/state/slices/booking';
import { retrieveReservation } from '../calls/booking';
import { loginService } from '../calls/session';
import { fetchAuthUpcomingReservations, retrieveTrips } from '../calls/trips';
import { cancelBooking } from './cancel';
import { commitBooking, makeCommitBody } from './commit';
import { commitAdditionalInfo } from './commit-state-setters';
import * as reservation from './reservation';
import { reservationClean } from './resets';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => {
  sandbox.reset();
  reservationClean();
  forgetMemberInSight();
});
afterAll(() => sandbox.close());

const choose = async (more: object = {}) => {
  await reservation.initiateReservation({ payload: { ...sampleTrip, ...more } });
  await reservation.setCarClass({ code: 'ECAR' });
};
const signIn = () =>
  loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
const booked = () => selectReservationSession(globalState());

const own = { confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' };

const stop = (street: string) => ({
  address: { street_addresses: [street, ''], city: 'Newport', postal: 'NP1 1AA', country_code: 'GB' },
  phone: { phone_number: '01632960000', phone_type: 'HOME', country_code: 'GB' },
  type: 'STANDARD' as const,
});

test('A member who was a guest a moment ago books in their own name', async () => {
  reservation.setDriverFirstName('Bob');
  reservation.setDriverLastName('Hay');
  await signIn();
  await choose();
  await commitBooking(makeCommitBody);
  expect(booked().driverInfo).toMatchObject({ first_name: 'Ann', last_name: 'Lee' });
  // Nothing was in doubt, so nothing was asked.
  expect((await sandbox.log()).map(({ path }) => path)).not.toContain('session/current');
});

test.each([
  ['booked', () => choose().then(() => commitBooking(makeCommitBody))],
  ['cancelled', () => cancelBooking(own)],
])('The trips that lists know are loaded anew once one is %s', async (_, change) => {
  await signIn();
  await fetchAuthUpcomingReservations();
  await retrieveTrips([{ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' }]);
  expect(selectCurrentAndUpcomingTrips()(globalState())).not.toEqual([]);
  await change();
  expect(selectCurrentAndUpcomingTrips()(globalState())).toEqual([]);
});

test('The car comes to the renter only where the company has it brought', async () => {
  setDelivery(stop('1 High Street'));
  await choose();
  expect(makeCommitBody()).not.toHaveProperty('delivery');

  await signIn();
  await choose({ contract_number: 'CORP1', travel_purpose: 'LEISURE' });
  expect(makeCommitBody()).not.toHaveProperty('delivery');
  await choose({ contract_number: 'CORP1', travel_purpose: 'BUSINESS' });
  commitAdditionalInfo({ id: '1', sequence: 1, value: '42' });
  await commitBooking(makeCommitBody);
  expect(booked().vehicleLogistics).toMatchObject({
    delivery_info: {
      address: { street_addresses: ['1 High Street', ''] },
      phone: { phone_number: '+441632960000' },
    },
  });
  expect(booked().vehicleLogistics?.collection_info).toBeUndefined();
});

test.each([
  ['paid later', { prepay_selected: false }],
  ['paid with points', { redemption_day_count: 1 }],
])('A prepaid booking that is now %s is sent without the card that had paid', async (_, payment) => {
  await signIn();
  await retrieveReservation({ confirmationNumber: '70021', firstName: 'Ann', lastName: 'Lee' });
  await reservation.modifyStart();
  expect(makeCommitBody().payment_ids).toEqual(['paid-before']);
  await reservation.setCarClass({ code: 'ICAR', ...payment });
  const { payment_ids, payment_method } = makeCommitBody();
  expect([payment_ids, payment_method]).toEqual([undefined, undefined]);

  // A card that was chosen for the pick-up is another matter.
  reservation.setPaymentIds(['K2-4']);
  expect(makeCommitBody().payment_ids).toEqual(['K2-4']);
});

test('A card that was named for the pick-up stays in a booking that is changed', async () => {
  await signIn();
  await choose({ contract_number: 'CORP1', travel_purpose: 'BUSINESS' });
  commitAdditionalInfo({ id: '1', sequence: 1, value: '42' });
  reservation.setPaymentIds(['K2-4']);
  await commitBooking(makeCommitBody);
  await reservation.modifyStart();
  expect(makeCommitBody().payment_ids).toEqual(['K2-4']);
});

test('A change that is lost on the way leaves the old booking, and the next try changes it', async () => {
  const trip = { confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' };
  await retrieveReservation(trip);
  await reservation.modifyStart();
  reservation.setDriverEmail('new@example.com');
  await sandbox.plan({ method: 'POST', path: 'reservations/commit', drop: true });
  await expect(commitBooking(makeCommitBody)).rejects.toMatchObject({ outcome: 'not done' });
  await commitBooking(makeCommitBody);
  expect(booked()).toMatchObject({
    confirmationNumber: '70001',
    driverInfo: { first_name: 'Ann', email_address: 'n•••@example.com' },
  });
});

test('An answer without the booking is none: the server is asked, and it is booked once', async () => {
  await signIn();
  await choose();
  const answer = { body: { session: { tovo: {} } }, apply: true };
  await sandbox.plan({ method: 'POST', path: 'reservations/commit', ...answer });
  await commitBooking(makeCommitBody);
  expect(booked().confirmationNumber).toBeTruthy();
});

test('Nothing is booked as a guest while nobody knows whether the member can be signed in again', async () => {
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: true });
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });
  await sandbox.plan({ method: 'POST', path: 'profile/login/rememberme', status: 500, times: 9 });
  await choose();
  await expect(commitBooking(makeCommitBody)).rejects.toEqual({ alternativeError: 'ERR_NETWORK' });
  expect((await sandbox.log()).map(({ path }) => path)).not.toContain('reservations/commit');
});
