/*
 * Checks which parameters a booking puts into a deep link, and their order in its text. A table
 * runs bookings through `getReservationDeepLinkParams` and compares the whole result with a
 * constant base plus what the row adds. A separate test reads the text from
 * `getReservationDeepLinkQs`, because `toEqual` ignores key order. Both rest on the shared
 * `CONFIG`, whose language and country are set before the tests and put back after them.
 */
import { CONFIG } from '../config/config';
import type { LinkedReservation } from './reservation-link';
import { getReservationDeepLinkParams, getReservationDeepLinkQs } from './reservation-link';

/**
 * Copied while the module loads, before `beforeAll` changes the shared object.
 */
const before = { ...CONFIG };
beforeAll(() => Object.assign(CONFIG, { LANGUAGE: 'en', COUNTRY: 'US' }));
afterAll(() => Object.assign(CONFIG, before));

/**
 * Expected even for an empty booking: the two flags go through `Boolean` and are set directly, so
 * false stays in, where `write` would drop it.
 */
const always = { v: '2', one_way_rental: false, prepay_selected: false, locale: 'en_US' };
const extra = { code: 'GPS', status: 'OPTIONAL', selected_quantity: 1 } as const;
/**
 * The second answer is skipped but still counts, so the third lands at `additionalInfo3`; its
 * empty text is kept.
 */
const answers = [{ value: 'a' }, { value: undefined }, { value: '' }];

// An empty expectation means that the booking adds nothing to the base. The return stamp
// `2024-12-31T` lacks its time, so neither a return date nor a return time is expected.
test.each<[string, LinkedReservation, object]>([
  ['nothing', {}, {}],
  [
    'places and times',
    {
      pickup_location: { id: '1', peopleSoftId: '2' },
      return_location: { peopleSoftId: '2' },
      pickup_time: '2024-01-05T09:05',
      return_time: '2024-12-31T',
    },
    { pickup_location_id: '1', return_location_id: '2', pickup_date: '1/5/2024', pickup_time: '09:05' },
  ],
  ['a contract', { contract_details: { contract_number: 'ACME' } }, { contract_number: 'ACME' }],
  ['a contract that was removed', { contract_number: '' }, { contract_number: '' }],
  [
    'no contract on purpose',
    { ignore_contract_from_profile: true },
    { ignore_contract_from_profile: true, contract_number: '' },
  ],
  [
    "the member's own contract",
    { contract_number: 'ACME', contract_details: { default_loyalty_contract: true } },
    {},
  ],
  [
    'coupons by quantity',
    {
      coupons: [
        { code: 'A', quantity: 2 },
        { code: 'B', quantity: 0 },
      ],
    },
    { coupons: 'A,A,B' },
  ],
  ['coupons by code', { coupons: ['B', 'A'] }, { coupons: 'B,A' }],
  ['no coupons', { coupons: [] }, { coupons: '' }],
  ['a name without an agent', { last_name: 'Lee', membership_id: '7' }, {}],
  [
    'the extras of the first rate',
    {
      car_class_details: {
        vehicle_rates: [
          {
            extras: {
              equipment: [extra, { ...extra, code: 'CST', selected_quantity: 0 }],
              insurance: [{ ...extra, code: 'CDW', status: 'MANDATORY' }],
            },
          },
          { extras: { fuel: [extra] } },
        ],
      },
    },
    { 'extras.equipment.GPS': 1 },
  ],
  [
    'answers by their place',
    { additional_information: answers },
    { additionalInfo: 'a', additionalInfo3: '' },
  ],
  ['an account', { billing_account: '12' }, { billingNumber: '12' }],
  [
    'the account of a session',
    { billing_account: { billing_account_number: '12' } },
    { billingNumber: '12' },
  ],
])('puts %s into a link', (_, reservation, expected) => {
  expect(getReservationDeepLinkParams(reservation)).toEqual({ ...always, ...expected });
});

// `ECAR` and `Agent` are written first, then replaced by `CCAR` and `Lee` in the places they
// already hold.
test('keeps the order of a link, also for what is written twice', () => {
  const reservation: LinkedReservation = {
    car_class_code: 'ECAR',
    car_class_details: { code: 'CCAR' },
    booking_agent: 'x',
    last_name: 'Agent',
    driver_info: { first_name: 'Ann', last_name: 'Lee', phone: { phone_number: '5 5' } },
  };
  expect(getReservationDeepLinkQs(reservation, 'extras')).toBe(
    '?v=2&car_class_code=CCAR&booking_agent=x&last_name=Lee&one_way_rental=false&prepay_selected=false' +
      '&firstname=Ann&phoneNumb=5%205&stop=extras&locale=en_US',
  );
});
