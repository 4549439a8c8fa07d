/** @jest-environment node */
import type { KeyPath, NuviState, RequestResult } from './index';
import { actions, initNuvi, services } from './index';
import { isSuccess } from './request/is-success';
import { readPlain } from './store/state';
import type { Store } from './store/types';
import { startSandbox } from './testing';
import { reservationPath } from './utils/reservation-details';

const RESERVATIONS: KeyPath<NuviState['nuvi']['ui']['reservations']> = ['nuvi', 'ui', 'reservations'];
const { reservations } = actions;
const { initiateState, extrasState, commitState } = reservations;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

// The whole file works on one store and one sandbox, since the booking made first is the one
// changed later.
beforeAll(async () => {
  sandbox = await startSandbox();
  sandbox.reset();
  store = initNuvi({}, {});
});
afterAll(() => sandbox.close());

const booking = () => readPlain(store.getState(), reservationPath());
const filledIn = () => readPlain(store.getState(), RESERVATIONS);
/**
 * The total of the PAYLATER rate, or undefined while there is no booking, class or such rate.
 * Without an argument it reads the booking as it is now.
 */
const totalOf = (reservation = booking()) =>
  reservation?.car_class_details?.vehicle_rates.find(({ charge_type }) => charge_type === 'PAYLATER')
    ?.price_summary.estimated_total_view.amount;
/**
 * The day as the server writes it, in UTC: 86,400,000 milliseconds make one day, and the first ten
 * characters of the ISO form are YYYY-MM-DD.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** Fails with what the server says. */
async function succeed<Answer>(call: Promise<RequestResult<Answer>>): Promise<Answer> {
  // Narrows the result to the answer, so that a refused step stops the test where it happens and
  // not at a later expectation.
  const result = await call;
  if (!isSuccess(result)) throw new Error(JSON.stringify(result.messages));
  return result;
}

test('books a car, and changes the booking', async () => {
  const found = await succeed(
    store.dispatch(
      actions.request({ service: services.solr.text, data: { endpoint: { query: 'Northport' } } }),
    ),
  );
  const [location] = found.airports;
  if (!location) throw new Error('No airport was found.');
  await store.dispatch(initiateState.set('location', { location }));
  // Pickup in two days and return in five, both at 10:00, make a rental of three days.
  for (const [exchangeType, days] of [
    ['pickup', 2],
    ['return', 5],
  ] as const) {
    store.dispatch(initiateState.set('date', { timestamp: inDays(days), exchangeType }));
    store.dispatch(initiateState.set('time', { timestamp: '10:00', exchangeType }));
  }
  await succeed(store.dispatch(reservations.initiate()));

  // The classes to choose from are read from the booking, so this has to come after the initiate
  // step.
  const carClass = booking()?.car_classes.find(({ code }) => code === 'ICAR');
  await succeed(store.dispatch(reservations.selectCarClass(carClass)));
  store.dispatch(extrasState.set('extra', { extra: { code: 'GPS', name: 'Navigation' }, quantity: 1 }));
  await succeed(store.dispatch(reservations.extrasUpdate()));

  store.dispatch(
    commitState.set(null, {
      driver_info: {
        first_name: 'Erin',
        last_name: 'Example',
        email_address: 'erin@example.com',
        phone: { phone_number: '0100 555 1234', country_code: 'GB', phone_type: 'MOBILE' },
      },
    }),
  );
  await succeed(store.dispatch(reservations.commit()));
  // Keeps the booking as it was before the change; the confirmation number and the return time are
  // compared with it below.
  const booked = booking();
  expect(booked).toMatchObject({
    pickup_location: { id: location.id },
    return_time: `${inDays(5)}T10:00`,
    car_class_details: { code: 'ICAR' },
    driver_info: { first_name: 'Erin' },
  });
  expect(booked?.confirmation_number).toEqual(expect.any(String));
  // This total covers three days with the navigation extra. After the change to two days without
  // it, 80.00 is expected.
  expect(totalOf(booked)).toBe('130.00');

  // Something else is begun, which must not get into the change.
  store.dispatch(initiateState.set('contract', { contract_number: 'CORP1' }));
  await succeed(store.dispatch(reservations.modifyStart()));
  // Starting a change fills the forms from the booking. That includes the extra TPL, which the
  // test never chose, and leaves out the contract number entered just before.
  expect(filledIn()).toMatchObject({
    car_class: { code: 'ICAR' },
    commit: { driver_info: { first_name: 'Erin' } },
    extras: [{ code: 'GPS', quantity: 1 }, { code: 'TPL' }],
    initiate: { pickup_location_id: location.id, return_time: booked?.return_time },
  });
  expect(filledIn()?.initiate).not.toHaveProperty('contract_number');

  // Only the date is set again; the time of 10:00 comes from the refilled form.
  store.dispatch(initiateState.set('date', { timestamp: inDays(4), exchangeType: 'return' }));
  // Both flags keep the extras and the driver that were just filled in. The later commit relies on
  // this, as the driver is not entered a second time.
  await succeed(store.dispatch(reservations.initiate({ cleanExtrasState: false, cleanCommitState: false })));
  store.dispatch(extrasState.unset('extra', { code: 'GPS' }));
  await succeed(store.dispatch(reservations.extrasUpdate()));
  await succeed(store.dispatch(reservations.commit()));
  // The same confirmation number shows that the booking was changed and no second one made.
  expect(booking()).toMatchObject({
    confirmation_number: booked?.confirmation_number,
    return_time: `${inDays(4)}T10:00`,
    driver_info: { first_name: 'Erin' },
  });
  expect(totalOf(booking())).toBe('80.00');
});
