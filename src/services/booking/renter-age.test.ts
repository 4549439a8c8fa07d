/** @jest-environment node */
import { fillInTrip } from '@/screens/booking/testing';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { forgetMemberInSight } from '@/state/session-gate';
import { selectFilteredVehicleList } from '@/state/selectors/content';
import { selectVehicleClasses } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setCidAuthPin } from '@/state/slices/booking';
import { loginService } from '../calls/session';
import { priceChosenExtras } from './car-changes';
import { commitBooking, makeCommitBody } from './commit';
import { bookAtMembersAge, selectIsAgeOpen } from './renter-age';
import * as reservation from './reservation';
import { clearAfterInitiate, reservationClean } from './resets';
import { createVehicleFilter } from './vehicle-list-filter';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(async () => {
  sandbox.reset();
  reservationClean();
  forgetMemberInSight();
  // A guest of 22 pays now for a car with a child seat, with an account that asks for a PIN. Ann, who is older, signs in.
  await fillInTrip({ age: '22' });
  reservation.setResInitiateContractNumber('PIN001');
  setCidAuthPin('ABC');
  await reservation.initiateReservation({ fullyReset: true });
  clearAfterInitiate();
  await reservation.setCarClass({ code: 'ICAR', prepay_selected: true });
  reservation.updateExtras({ code: 'CST', name: 'Child seat', quantity: 1 });
  await priceChosenExtras();
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
});
afterAll(() => sandbox.close());

const refuse = (path: string) =>
  sandbox.plan({
    method: 'POST',
    path,
    messages: [{ code: 'NO', message: 'No', priority: 'ERROR', display_as: 'alert' }],
  });

test('Nothing is booked with the age of a guest once a member has signed in', async () => {
  // Chosen on the way, and never sent.
  reservation.setRenterAge(30);
  await expect(commitBooking(makeCommitBody)).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  await refuse('reservations/initiate');
  await expect(bookAtMembersAge()).rejects.toMatchObject({ code: 'NO' });
  await expect(commitBooking(makeCommitBody)).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect((await sandbox.log()).map(({ path }) => path)).not.toContain('reservations/commit');
});

test.each([
  ['car, extras and way to pay', undefined, []],
  ['no car that is refused', 'reservations/selectCarClass', ['Intermediate']],
  ['no extras that are refused', 'reservations/extras/update', ['Child seat']],
])('With the age of the member the booking keeps %s', async (_, refused, lost) => {
  if (refused) await refuse(refused);
  const { carClassDetails } = selectReservationSession(globalState());
  expect(await bookAtMembersAge()).toMatchObject({ lost });
  expect(selectIsAgeOpen(globalState())).toBe(false);
  if (refused) return;
  expect(selectReservationSession(globalState())).toMatchObject({
    carClassDetails: { code: carClassDetails?.code },
    prepaySelected: true,
  });
});

test('The list of cars shows those that the member can have', async () => {
  const cars = () => selectVehicleClasses(globalState());
  const listed = () => selectFilteredVehicleList(globalState()).map(({ code }) => code);
  createVehicleFilter(cars().slice(1));
  await bookAtMembersAge();
  expect(listed()).toEqual(cars().map(({ code }) => code));
});
