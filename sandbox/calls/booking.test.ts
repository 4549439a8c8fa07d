import { createSandbox } from '..';
import type {
  ClassDetailsAnswer,
  Reservation,
  ServiceMessage,
  SessionAnswer,
  UpcomingTrips,
  WholeSessionAnswer,
} from '../../src/client-library/records';
import { createClient, serve } from '../testing';

let server: Awaited<ReturnType<typeof serve>>;
let client: ReturnType<typeof createClient>;

beforeAll(async () => {
  server = await serve(createSandbox());
});
beforeEach(async () => {
  client = createClient(server.origin);
  // A Tuesday.
  await client.ask('PUT', '/sandbox/phone', { now: '2025-06-10T09:00:00Z' });
});
afterAll(() => server.close());

type Answer = SessionAnswer & { messages?: ServiceMessage[] };

const get = async <Body = Answer>(endpoint: string) =>
  (await client.ask<Body>('GET', `/kovara-kwt/${endpoint}`)).body;
const post = async <Body = Answer>(endpoint: string, body: unknown = {}) =>
  (await client.ask<Body>('POST', `/kovara-kwt/${endpoint}`, body)).body;
const logIn = (name: string) =>
  post('profile/login', { username: `${name}@example.com`, password: 'Secret123' });

const refusalOf = ({ messages = [] }: Answer) => messages[0]?.code;
const reservation = (answer: Answer): Reservation => {
  expect(answer.messages ?? []).toEqual([]);
  return answer.session.prax.reservation as Reservation;
};
const totals = ({ car_class_details: details }: Reservation) =>
  details?.vehicle_rates.map(rate => rate.price_summary.estimated_total_view.amount);

const rental = {
  pickup_location_id: '1002',
  return_location_id: '1002',
  pickup_time: '2025-06-17T10:00',
  return_time: '2025-06-20T10:00',
  one_way_rental: false,
  renter_age: '30',
};
const driver = {
  first_name: 'Gil',
  last_name: 'Moss',
  email_address: 'gil@example.com',
  phone: { phone_number: '07700900555', country_code: 'GB', phone_type: 'MOBILE' },
  request_email_promotions: true,
};
const initiate = (more: object = {}) => post('reservations/initiate', { ...rental, ...more });
const select = (code: string, more: object = {}) =>
  post('reservations/selectCarClass', { car_class_code: code, ...more });
const commit = (more: object = {}) => post('reservations/commit', { driver_info: driver, ...more });

/** Enters a card on the hosted page, with one of its buttons. */
async function enterCard(button: string): Promise<string> {
  const answer = await post<{ submission_context_data: { session_id: string } }>(
    'reservations/cardSubmissionSession',
    {
      success_url: `${server.origin}/success.html`,
      failure_url: `${server.origin}/failure.html`,
      renter_first_name: 'Gil',
      renter_last_name: 'Moss',
    },
  );
  const { session_id: id } = answer.submission_context_data;
  const entry = { button, number: '4111 1111 1111 1111' };
  await client.ask('POST', `/web/card/${id}`, entry, { headers: { 'Content-Type': 'application/json' } });
  return id;
}

test('a guest books a car with extras and an upgrade', async () => {
  const started = reservation(await initiate());
  expect(started.car_classes.map(({ code }) => code)).toContain('XCAR');
  expect(started).not.toHaveProperty('car_class_details');

  expect(totals(reservation(await select('ECAR')))).toEqual(['100.00']);
  const extras = [
    { code: 'GPS', quantity: 1 },
    { code: 'CST', quantity: 2 },
  ];
  expect(totals(reservation(await post('reservations/extras/update', { extras })))).toEqual(['163.00']);

  const offered = reservation(await get('reservations/upgrade/rates'));
  expect(offered.upgrade_car_class_details).toMatchObject([{ code: 'ICAR' }]);
  const upgraded = await post<WholeSessionAnswer>('reservations/upgrade/select', { car_class_code: 'ICAR' });
  expect(upgraded.tovo.reservation.upgrade_selected).toBe(true);
  expect(totals(upgraded.prax.reservation as Reservation)).toEqual(['178.00', '168.50']);

  const booked = reservation(await commit());
  expect(booked).toMatchObject({
    confirmation_number: '80001',
    rental_state: 'UPCOMING',
    driver_info: { first_name: 'Gil', email_address: 'g•••@example.com' },
  });
  const found = await get('reservations/retrieve?confirmationNumber=80001&firstName=gil&lastName=moss');
  expect(totals(reservation(found))).toEqual(['178.00', '168.50']);

  // Nothing takes a second request for a repetition.
  expect(reservation(await commit()).confirmation_number).toBe('80002');
});

test('a member books with points, and their own data fill the gaps', async () => {
  await logIn('alice');
  const points = ({ session }: Answer) =>
    session.prax.profile?.profile.basic_profile.loyalty_data.points_to_date;
  await initiate();
  const details = (days: number) =>
    post<ClassDetailsAnswer>(`reservations/carClassDetails?carClassCode=ICAR&redemptionDayCount=${days}`);
  expect(await details(2)).toMatchObject({
    messages: [],
    car_class_details: { kplus_points_used: 2000, no_redemption_original_total_view: { amount: '115.00' } },
    additional_data: { redemption_day_count: 2 },
  });
  expect(refusalOf(await post('reservations/carClassDetails?carClassCode=ICAR&redemptionDayCount=4'))).toBe(
    'SANDBOX_REFUSED',
  );

  expect(reservation(await select('ICAR', { redemption_day_count: 2 }))).toMatchObject({
    charge_type: 'REDEMPTION',
    redemption_day_count: 2,
  });
  const booked = await post('reservations/commit', {
    driver_info: {
      first_name: 'Bob',
      email_address: 'a•••@example.com',
      phone: { phone_number: '•••••0123' },
    },
  });
  expect(reservation(booked)).toMatchObject({
    driver_info: { first_name: 'Bob', last_name: 'Jones', email_address: 'a•••@example.com' },
    profile_details: { loyalty_data: { loyalty_number: 'K1' } },
  });
  expect(points(booked)).toBe(3000);
  const trips = await get<UpcomingTrips>('trips/upcoming');
  expect(trips.upcoming_reservations.map(trip => trip.confirmation_number)).toContain('80001');

  const canceled = await post('reservations/cancel', { confirmation_number: '80001' });
  expect(canceled.session.prax).not.toHaveProperty('reservation');
  expect(points(canceled)).toBe(5000);
});

test('paying now needs a card that was accepted, and some cards fail once', async () => {
  await initiate();
  expect(totals(reservation(await select('ICAR', { prepay_selected: true })))).toEqual(['115.00', '105.50']);
  expect(reservation(await get('reservations/prepay/flop')).charge_type).toBe('PAYLATER');
  expect(reservation(await get('reservations/prepay/flop')).charge_type).toBe('PREPAY');

  expect(refusalOf(await commit())).toBe('SANDBOX_REFUSED');
  expect(refusalOf(await commit({ payment_ids: [await enterCard('decline')] }))).toBe('SANDBOX_REFUSED');
  const payment_ids = [await enterCard('no-transaction')];
  expect(refusalOf(await commit({ payment_ids }))).toBe('TARQ_PREPAY_TRANSACTION_FAILED');
  expect(reservation(await commit({ payment_ids }))).toMatchObject({
    confirmation_number: '80001',
    payments: [{ amount: { amount: '105.50' }, card_details: { card_type: 'VISA', number: '1111' } }],
  });
});
