/*
 * Builds small store states, passes them to the context builders and compares the normalized
 * result as plain texts. Normalization decides much of what is expected here: numbers and true
 * arrive as texts, while undefined and false leave no key at all. A missing key in an exact match
 * is therefore as much a statement as a present one. State is never changed in place by the
 * helpers; they chain by handing the state returned by one write to the next. Lead times rest on a
 * frozen clock.
 */
import type { State } from '@/client-library';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import { write } from '@/state/create-slice';
import { key } from '@/state/selecting';
import { emptyState, stateWith, stateWithCheckIn, stateWithReservation } from '@/state/selectors/testing';
import { normalizeContext } from './helpers';
import * as contexts from './reservation-contexts';
import type { AnalyticsContext } from './types';

// Lead time is counted from the present moment, so the clock stands at 09:00 on 10 June. A pickup
// at 10:00 on 12 June is then two days ahead, whenever the tests run.
beforeAll(() => void jest.useFakeTimers({ now: new Date('2025-06-10T09:00') }));
afterAll(() => void jest.useRealTimers());

/** Without the first word of the keys, which all hits about bookings share. */
const sent = (context: AnalyticsContext) =>
  Object.fromEntries(
    Object.entries(normalizeContext(context)).map(([name, value]) => [
      name.replace(/^reservation\./, ''),
      value,
    ]),
  );

const initiate = key('nuvi.ui.reservations.initiate');
const reservation = key('nuvi.session.prax.reservation');
/**
 * From 10:00 on the 12th to 11:30 on the 14th are 49.5 hours, deliberately not a whole number of
 * days, so that the handling of a part of a day shows in the expected length.
 */
const times = { pickup_time: '2025-06-12T10:00', return_time: '2025-06-14T11:30' };
/**
 * Writes the booking that is being filled in. A change may blank one of the default times by
 * naming it as undefined, since it is spread after them.
 */
const starting = (change: object = {}, before: State = emptyState) =>
  write(before, initiate, { ...times, ...change });
/**
 * Writes the booking as the session holds it, a different slice from the one being filled in. The
 * cast lets a test give just the fields it is about.
 */
const booked = (record: object, before: State = emptyState) => write(before, reservation, record as never);

/**
 * An open ticket whose pickup lies one day before the frozen clock and whose return lies one day
 * after it. Its times and branches differ from those of the booking, so a result shows which
 * source it came from.
 */
const rental = (change: object = {}) =>
  write(emptyState, key('nuvi.session.rental'), {
    ticket: {
      ticket_number: 'RA5',
      pickup_time: '2025-06-09T10:00',
      return_time: '2025-06-11T10:00',
      pickup_location: { id: '7001' },
      return_location: { id: '7002' },
      one_way_rental: true,
      ...change,
    },
  } as never);

describe('What all hits about a booking tell', () => {
  const read = (globalState: State, params?: object) =>
    sent(contexts.getReservationContext({ globalState, params: { ...params } }));

  test('is read from the booking that is being filled in', () => {
    // The first coupon is empty on purpose: one filled code is enough to report coupons, and the
    // empty one stays in the joined text as a leading comma.
    const state = starting({
      pickup_location: { id: '101', location_type: 'AIRPORT', address: { country_code: 'GB' } },
      return_location: { id: '102' },
      one_way_rental: false,
      coupons: ['', 'SAVE'],
    });
    // The length of 49.5 hours is told as 2.67, not as the plain quotient 2.06, so the calculation
    // does more than divide by 24. With no contract and no booking in the session, the contract,
    // customer and payment keys still appear with their defaults.
    expect(read(state)).toEqual({
      'location.type': 'airport',
      'coupons.code': ',SAVE',
      'coupon.used': 'true',
      checkin_date: '2025-06-12 10:00',
      checkin_station: '101',
      checkout_date: '2025-06-14 11:30',
      checkout_station: '102',
      corporate_contract: 'NO_CID',
      promotion_contract: 'NO_CID',
      customer_type: 'RETAIL',
      lead_time: '2',
      type: 'Original',
      length_rental: '2.67',
      oneway: 'false',
      booking_country_code: 'GB',
      payment_type: 'PAYLATER',
    });
  });

  test('is little until both times are known', () => {
    expect(read(emptyState)).toEqual({});
    // With the return time missing, the known pickup branch is held back too. The null location
    // type must also pass without an error and leave no key.
    const state = starting({ return_time: undefined, pickup_location: { id: '1', location_type: null } });
    expect(read(state)).toEqual({});
    // The parameter is a text here, and a non-empty text is truthy, so 'false' has to be compared
    // by its content.
    expect(read(state, { isModify: 'false' })).toEqual({});
    expect(read(state, { isModify: 'true' })).toEqual({ type: 'Modify' });
    // The type is told as a change even while the rest of the trip is unknown, whether the
    // parameter or the session says so.
    expect(read(write(state, key('nuvi.session.tovo.modify'), true))).toEqual({ type: 'Modify' });
  });

  test('comes from the ticket, then from the given trip, where the booking says nothing', () => {
    expect(read(rental())).toMatchObject({
      confirmation_number: 'RA5',
      checkin_date: '2025-06-09 10:00',
      checkout_station: '7002',
      oneway: 'true',
    });
    // The booking's pickup time wins, the return branch still comes from the ticket, and the
    // booking's false for one way must beat the ticket's true. A merge that tested for truth
    // instead of null would report true here.
    const started = write(rental(), initiate, { ...times, one_way_rental: false });
    expect(read(started)).toMatchObject({
      checkin_date: '2025-06-12 10:00',
      checkout_station: '7002',
      oneway: 'false',
    });
    // Neither the state nor this trip says whether it is one way, so the key has to be missing
    // rather than false.
    const reservationInfo = { ...times, pickup_location: { id: '9' } };
    const info = contexts.getReservationInfo({ globalState: emptyState, reservationInfo });
    expect(sent(info.context)).toMatchObject({ checkin_date: '2025-06-12 10:00', checkin_station: '9' });
    expect(sent(info.context)).not.toHaveProperty('oneway');
  });

  // A count of zero redeemed days is no redemption, so the first row falls through to the charge
  // type. One day is enough to outrank a prepaid charge type in the second.
  test.each([
    [{ charge_type: 'PREPAY', redemption_day_count: 0 }, 'PAYNOW'],
    [{ charge_type: 'PREPAY', redemption_day_count: 1 }, 'REDEMPTION'],
    [{ charge_type: 'PAYLATER' }, 'PAYLATER'],
  ])('with %j names the payment %s', (record, payment_type) => {
    expect(read(starting({}, booked(record)))).toMatchObject({ payment_type });
  });

  test.each([
    ['CORPORATE', { corporate_contract: 'C1', promotion_contract: 'NO_CID' }],
    ['PROMOTION', { corporate_contract: 'NO_CID', promotion_contract: 'C1' }],
  ])('names a %s contract', (type, contract) => {
    // One contract number lands under the key of its type, and the other key says that there is
    // none.
    const state = starting({}, booked({ contract_details: { contract_type: type, contract_number: 'C1' } }));
    expect(read(state)).toMatchObject({ ...contract, customer_type: type });
  });
});

test('a changed return tells no length', () => {
  // Taking the length out of the full context leaves exactly what the shorter one must equal, so
  // no other key may be lost or added.
  const globalState = starting({ one_way_rental: true });
  const { length_rental, ...rest } = sent(contexts.getReservationContext({ globalState }));
  expect(length_rental).toBe('2.67');
  expect(sent(contexts.getReservationContextForModifyReturn({ globalState }))).toEqual(rest);
});

// The amount is told without its sign, and the key carries the direction: -25.5 with a shortened
// rental becomes 25.5 under the negative key. The text '25.50' is read as a number, which drops
// its last zero. A zero or missing change adds nothing, not even the type.
test.each([
  [
    { revenue_change: -25.5, rental_duration_shortened: true },
    { modify_negative: '25.5', type: 'Modify' },
  ],
  [{ revenue_change: '25.50' }, { modify_positive: '25.5', type: 'Modify' }],
  [{ revenue_change: 0 }, {}],
  [{}, {}],
])('a changed return with %j tells %j', (record, expected) => {
  const globalState = write(emptyState, key('nuvi.session.rental'), record as never);
  const context = {};
  // The same object must come back, because the builder writes into the context it was given. The
  // next check reads that object and not the return value.
  expect(contexts.getReservationContextForModify({ globalState, context })).toBe(context);
  expect(sent(context)).toEqual(expected);
});

describe('A confirmation', () => {
  const confirm = (globalState: State, params?: Record<string, unknown>) =>
    sent(contexts.getReservationContextForConfirmation({ globalState, params }));

  test('tells price, payment and what was added', () => {
    const payment = (amount: string) => ({ code: 'GBP', amount });
    // No trip times are written, so the exact match below holds no dates, stations or type. The
    // total of 120.00 less 20.00 in taxes gives the revenue of 100.00, and the upgrade is
    // recognized by the type of the coupon alone.
    const state = booked({
      confirmation_number: '70001',
      ticket_number: 'RA1',
      prepay_selected: true,
      redemption_day_count: 0,
      coupons: [{ code: 'UP', type: 'UPGRADE' }],
      airline_info: { code: 'BA' },
      selected_payment_method: { payment_session_id: 'secret' },
      analytic_data: { reservation_sub_total: { currencies: [{ code: 'EUR', amount: '116.00' }] } },
      car_class_details: {
        code: 'ECAR',
        rental_duration: 2,
        vehicle_rates: [
          {
            charge_type: 'PREPAY',
            price_summary: {
              estimated_total_payment: payment('120.00'),
              estimated_total_taxes_and_fees_payment: payment('20.00'),
            },
          },
        ],
      },
    });
    const card = write(
      state,
      key('app.reservation.prepayAnalyticsPaymentMethod'),
      'prepay.existing_on_profile',
    );
    // An empty address still counts as a chosen delivery, because just the presence of the
    // delivery record is asked. Collection is absent and is expected as the text 'false'.
    const delivered = write(card, key('app.deliveryCollection'), { delivery: { address: {} } } as never);
    expect(confirm(delivered)).toEqual({
      confirmation_number: '70001',
      purchase: 'true',
      purchase_id: '70001',
      rental_agreement: 'RA1',
      pre_pay: 'true',
      prepay_existing_on_profile: 'true',
      payment_added: 'true',
      revenue: '100.00',
      taxes_amount: '20.00',
      extras_days_booked: '2',
      'coupon.used': 'true',
      reservation_upgraded: 'true',
      days_redeemed: '0',
      flight_added: 'true',
      delivery_status: 'true',
      collection_status: 'false',
      currency_usd: '',
      currency_eur: '116.00',
      currency_gbp: '',
    });
  });

  test('tells no flight for a code that stands for none, and the user’s last word on offers', () => {
    // The airline code is present but must not count as a flight. The three currency keys appear
    // with empty texts although the booking has no amounts.
    const state = booked({ airline_info: { code: 'XX' } });
    expect(confirm(state)).toEqual({
      pay_later: 'true',
      currency_usd: '',
      currency_eur: '',
      currency_gbp: '',
    });
    const offers = key('nuvi.session.prax.profile.preference.email_preference.special_offers');
    const member = write(state, offers, true);
    expect(confirm(member)).toMatchObject({ 'user.email_optin': 'true' });
    // The refusal given while booking must outrank the agreement stored in the profile. It shows
    // as a missing key, since a false is not sent.
    const refused = write(member, key('nuvi.ui.reservations.commit.driver_info'), {
      request_email_promotions: false,
    });
    expect(confirm(refused)).not.toHaveProperty(['user.email_optin']);
  });
});

// Whether the booking is prepaid picks the name of the key, while the charge type picks the rate.
// Both rows therefore expect 110.00 from the PREPAY rate and differ in the name alone.
test.each([
  [false, 'cancellation.canceled_revenue'],
  [true, 'cancellation.canceled_prepaid_revenue'],
])('a cancelled booking, prepaid: %s, tells its own times and what is lost', (prepay_selected, name) => {
  const rate = (charge_type: string, amount: string) => ({
    charge_type,
    price_summary: { estimated_total_payment: { amount } },
  });
  const state = booked({
    ...times,
    confirmation_number: '70001',
    charge_type: 'PREPAY',
    prepay_selected,
    car_class_details: { vehicle_rates: [rate('PAYLATER', '120.00'), rate('PREPAY', '110.00')] },
  });
  // A new booking is under way with a pickup in July. The cancelled one must keep its own date in
  // June.
  const globalState = write(state, initiate, { pickup_time: '2025-07-01T10:00' });
  expect(sent(contexts.getReservationContextForCancel({ globalState }))).toMatchObject({
    checkin_date: '2025-06-12 10:00',
    confirmation_number: '70001',
    type: 'Cancellation',
    [name]: '110.00',
  });
});

test('the review tells what is offered and agreed to', () => {
  const offers = stateWithReservation('70001', {}, { upgradesShown: true });
  const review = (globalState: State, params = {}) =>
    sent(contexts.getReservationContextForReview({ globalState, params }));
  expect(review(offers)).toMatchObject({
    'user.text_optin': 'no',
    consent_eligible: 'yes',
    pay_later_switch: 'true',
    upgrade_shown: 'true',
  });
  // Consent is not asked when a booking is being changed. The parameter 'false' in the second
  // check overrules the session and brings the key back.
  const modifying = write(offers, key('nuvi.session.tovo.modify'), true);
  expect(review(modifying)).not.toHaveProperty('consent_eligible');
  expect(review(modifying, { isModify: 'false' })).toHaveProperty('consent_eligible');
  // With no rates and no upgrades, the switch and the upgrade are false and so drop out, which
  // leaves two keys in an exact match.
  const agreed = write(emptyState, key('nuvi.ui.reservations.commit'), { auto_comms_consent_opt_in: true });
  expect(review(agreed)).toEqual({ 'user.text_optin': 'yes', consent_eligible: 'yes' });
});

test('the list of classes tells how many can be had', () => {
  const [open, soldOut] = [{ status: 'AVAILABLE_AT_RETAIL_RATE' }, { status: 'SOLD_OUT' }];
  const charges = { PAYLATER: { total_price_payment: { code: 'EUR' } } };
  // Of the three classes one is sold out, which leaves two. The currency is taken from the first
  // class, the only one here that has charges.
  const state = booked({ car_classes: [{ ...open, charges }, open, soldOut] });
  const list = (globalState: State) => sent(contexts.getReservationContextForVehicleClass({ globalState }));
  expect(list(state)).toEqual({
    'car.display_length': '2',
    'car.on_request': 'true',
    'car.select_vehicle': 'true',
    payment_method: 'PAYLATER',
    currency_code: 'EUR',
  });
  const items = ['nuvi', 'ui', 'filters', 'vehicle_select_filter', 'items', 'filtered'];
  // Once a filtered list has entries, it is counted in place of the booking's classes, so the
  // number falls from two to one.
  const filtered = state.setIn(items, casteImmutable([open]));
  expect(list(filtered)).toMatchObject({ 'car.display_length': '1' });
});

test('a rental tells its contract only when its ticket is open', () => {
  const contract_details = { contract_type: 'CORPORATE', contract_number: 'C1' };
  // The dates keep the T between day and time here, unlike those of a booking. The pickup is
  // already past, which gives a lead time of 0 and not a negative one, and a ticket without a
  // charge type is told as PAYLATER.
  expect(sent(contexts.getContextForRentalDetails('RA5', false, rental({ contract_details })))).toEqual({
    confirmation_number: 'RA5',
    checkin_date: '2025-06-09T10:00',
    checkout_date: '2025-06-11T10:00',
    checkin_station: '7001',
    checkout_station: '7002',
    lead_time: '0',
    length_rental: '2',
    type: 'Original',
    oneway: 'true',
    corporate_contract: 'C1',
    promotion_contract: 'NO_CID',
    customer_type: 'CORPORATE',
    payment_type: 'PAYLATER',
  });
  // This rental was found but has no open ticket, so its number and branch are known while the
  // contract, and with it the customer type, is not.
  const lookedUp = stateWith({ rental: { verified: false, found: ['RA4'] } });
  const context = sent(contexts.getContextForRentalDetails('RA4', false, lookedUp));
  expect(context).toMatchObject({ confirmation_number: 'RA4', checkout_station: '1001', type: 'Original' });
  expect(context).not.toHaveProperty('customer_type');
  expect(sent(contexts.getContextForRentalDetails('RA4', false, emptyState))).toEqual({ type: 'Original' });
});

test('a check-in tells its trip without a number, also beside a rental', () => {
  const open = { rental: { verified: true, found: ['RA5'], ticket: 'RA5' } };
  // The second state also holds an open ticket with the number RA5, which must not leak into the
  // hit. The type being present shows that both times were found, because it is set together with
  // them.
  for (const globalState of [stateWithCheckIn('70001'), stateWithCheckIn('70001', {}, open)]) {
    const context = sent(contexts.getReservationContext({ globalState }));
    expect(context).toMatchObject({ 'car.reservation_sipp': 'ECAR', type: 'Original' });
    expect(context).not.toHaveProperty('confirmation_number');
  }
});
