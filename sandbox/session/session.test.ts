/*
 * Checks the record that sessionRecord builds from a session: classes and prices of an open
 * reservation, check-in and open rental. Two helpers feed the cases: sessionWith wraps a partial
 * session in a call context, and reservation builds an open booking on top of a stored one. The
 * tests share one state made at a fixed time and put their changes into copies of the session or
 * booking. Expected amounts are formatted strings, so currency, sign and number format are checked
 * together.
 */
import type { CallContext } from '../core/call';
import type { Booking } from '../data/reservations';
import { startCheckIn } from '../data/reservations';
import type { OpenReservation, SessionState } from '../data/state';
import { createState } from '../data/state';
import { sessionRecord } from '.';

const start = new Date('2025-06-10T09:00:00Z');
const state = createState(start);

/**
 * The copy of the state is shallow: the session is new for each call, while reservations and the
 * rest are shared by the tests. The cast lets the context hold just the fields listed here.
 */
function sessionWith(session: Partial<SessionState>, country = 'GB') {
  return sessionRecord({
    state: { ...state, session: { keepLoggedIn: false, ...session } },
    start,
    now: start,
    origin: 'http://sandbox',
    country,
    rememberMe: { value: undefined },
  } as CallContext);
}

/**
 * The changes go over a copy of the stored booking, so the stored one keeps its old class and
 * price to compare with. Fields in the third argument replace the defaults of a new, unmodified
 * reservation.
 */
function reservation(number: string, change: Partial<Booking> = {}, more: Partial<OpenReservation> = {}) {
  const booking = { ...state.reservations[number]?.booking, ...change } as Booking;
  const open = { booking, modifying: false, upgradesShown: false, ...more };
  return sessionWith({ reservation: open }).prax.reservation;
}

const booked = { confirmationNumber: '70001' };

test('a new booking lists the classes of its branch and contract', () => {
  const statuses = (change: Partial<Booking>) =>
    reservation('70001', change)?.car_classes.map(({ code, status }) => `${code} ${status}`);
  expect(statuses({})).toHaveLength(8);
  // The list is joined into one string so that the code is found whatever status follows it.
  expect(statuses({ pickupBranch: '6001' })?.join()).not.toContain('XCAR');
  expect(statuses({ contractNumber: 'CORP1' })).toContain('ECAR AVAILABLE_AT_CONTRACT_RATE');
  expect(statuses({ contractNumber: 'PROMO1' })).toContain('ICAR AVAILABLE_AT_PROMOTIONAL_RATE');

  // At this branch no days can be redeemed, so the smaller of 0 and the affordable days is 0. The
  // second class has no daily price and therefore no charges.
  const [economy, net] = reservation('70001', { pickupBranch: '3001' })?.car_classes ?? [];
  expect(economy).toMatchObject({
    kplus_max_redemption_days: 0,
    kplus_max_redemption_days_reason: 'REDEMPTION_NOT_ALLOWED',
  });
  expect(net?.charges).toBeUndefined();
});

test('prices differ by paying now, by the booked price and by the present class', () => {
  const intermediate = { vehicleClass: 'ICAR' };
  const differences = (record = reservation('70001', intermediate)) =>
    record?.car_class_details?.price_differences.map(
      ({ difference_type: type, difference_amount_view: amount }) => `${type} ${amount.format}`,
    );
  expect(differences()).toEqual(['PREPAY -£9.50']);
  // The difference is the other way of paying minus the chosen one, so the same £9.50 changes its
  // sign here.
  expect(differences(reservation('70021'))).toEqual(['PREPAY £9.50']);
  // The stored booking supplies the old total, and the changed class costs £15.00 more than that.
  expect(differences(reservation('70001', intermediate, { ...booked, modifying: true }))).toEqual([
    'PREPAY -£9.50',
    'PREVIOUS_RESERVATION £15.00',
  ]);

  // The step up to the better class has to come first in the list, before the difference for
  // paying now.
  const [upgrade] = reservation('70001', {}, { upgradesShown: true })?.upgrade_car_class_details ?? [];
  expect(upgrade).toMatchObject({
    code: 'ICAR',
    price_differences: [{ difference_amount_view: { format: '£15.00' } }, { difference_type: 'PREPAY' }],
  });
});

test('a booked reservation tells its driver and state, and lists classes only while it is modified', () => {
  const record = reservation('70001', {}, booked);
  expect(record).toMatchObject({
    confirmation_number: '70001',
    rental_state: 'UPCOMING',
    driver_info: { email_address: 'a•••@example.com', phone: { phone_number: '•••••0123' } },
    frictionless_data: { universal_check_in_eligible: true },
    car_classes: [],
  });
  expect(reservation('70021', {}, { confirmationNumber: '70021' })?.cancellation_details).toMatchObject({
    cancel_fee_details: [{ fee_amount_view: { format: '£20.00' }, refund_amount_view: { format: '£85.50' } }],
  });
});

test('prices are shown in the currency of the user and paid in that of the branch', () => {
  const open = {
    booking: state.reservations[70016]?.booking as Booking,
    modifying: false,
    upgradesShown: false,
  };
  const summary = (country: string) =>
    sessionWith({ reservation: open }, country).prax.reservation?.car_class_details?.vehicle_rates[0]
      ?.price_summary;
  // The two amounts are the same total at 1.2 euros to the pound: 1,234.56 / 1.2 = 1,028.80.
  expect(summary('GB')).toMatchObject({
    estimated_total_view: { format: '£1,028.80' },
    estimated_total_payment: { format: '€1.234,56' },
  });
  expect(summary('DE')?.estimated_total_view.format).toBe('€1.234,56');
});

test.each<[string, object]>([
  ['70002', { driver_info: undefined }],
  [
    '70003',
    {
      driver_info: { license_profile: { expired: true } },
      ticket: { messages: [{ code: 'TOVO_PROFILE_LICENSE_IS_EXPIRED' }] },
    },
  ],
  [
    '70004',
    {
      national_id_required: true,
      driver_info: { address_profile: { country_subdivision_code: '•••' } },
      ticket: { messages: [{ code: 'TOVO_NATIONAL_ID_MISSING' }] },
    },
  ],
  ['70005', { available_payment_method: undefined, ticket: { debit_card_allowed: true } }],
  [
    '70007',
    {
      ticket: {
        next_upgrade_car_class: {
          car_class_code: 'ICAR',
          estimated_daily_rate_out_of_pocket_difference: { format: '£5.00' },
          rental_total_including_upgraded_car_class: { format: '£121.00' },
        },
      },
    },
  ],
  ['70008', { ticket: { method_of_pickup: { type: 'DELIVER', address: { city: 'Northport' } } } }],
  ['70009', { ticket: { method_of_pickup: { type: 'PICK_UP' } } }],
  ['70016', { analytics_process_scenario: 'Digital signature', european_country: true }],
])('the check-in of %s is what its sample stands for', (number, expected) => {
  // The lookup may find nothing, and the error then names the number instead of failing inside
  // startCheckIn.
  const booked = state.reservations[number];
  if (!booked) throw new Error(`There is no reservation ${number}`);
  const checkIn = { confirmationNumber: number, progress: startCheckIn(booked) };
  expect(sessionWith({ checkIn }).check_in).toMatchObject(expected);
});

test('an open rental is priced with the new return', () => {
  // The day goes into the date as it is, so it needs two digits.
  const rental = (ticket: string, day: number) =>
    sessionWith({
      rental: {
        verified: true,
        found: [ticket],
        ticket,
        newReturn: { branch: '1001', time: `2025-06-${day}T10:00` },
      },
    }).rental?.ticket?.car_class_details.vehicle_rates[0]?.price_summary;
  expect(rental('RA1', 13)?.difference_in_renter_cost_from_retrieve_ticket.format).toBe('£60.00');
  // The company pays 60.00 of the 118.00, which leaves £58.00 for the driver.
  expect(rental('RA4', 12)).toMatchObject({
    estimated_total_view: { format: '£58.00' },
    rental_total_view: { format: '£118.00' },
    bill_to_subtotals: [{ contract_name: 'Acme Ltd', total: '60.00' }],
  });
});
