/*
 * Plays bookings from the first call to the last against the sandbox's mobile API, with a fixed
 * clock, and checks the answers a client would see. Most steps build on the session left by the
 * steps before, so their order within a test matters. The short helpers send a valid default
 * request that a test overrides in one or two fields, and `reservation` and `refusalOf` read the
 * two kinds of outcome. Several tests expect 80001 as their first confirmation number, so bookings
 * must not carry over from one test to the next.
 */
import type {
  AnotherReservationField,
  ClassDetailsAnswer,
  Reservation,
  UpcomingTrips,
  WholeSessionAnswer,
} from '../../src/client-library/records';
import { mobileApi, type Answer } from './testing';

// A Tuesday.
const { get, post, logIn, client, origin } = mobileApi({ now: '2025-06-10T09:00:00Z' });

/** The code of a refusal; its message when the code says nothing. */
const refusalOf = ({ messages: [first] = [] }: Answer) =>
  first?.code === 'SANDBOX_REFUSED' ? first.message : first?.code;
/**
 * Fails on any message, warnings included, so a bare call of it is already a check that a step
 * went through.
 */
const reservation = (answer: Answer): Reservation => {
  expect(answer.messages ?? []).toEqual([]);
  return answer.session.prax.reservation as Reservation;
};
/**
 * One amount for each rate: a class that can also be paid now has two, the amount for paying later
 * first.
 */
const totals = ({ car_class_details: details }: Reservation) =>
  details?.vehicle_rates.map(rate => rate.price_summary.estimated_total_view.amount);

/**
 * Exactly three days at one branch. Prices and the limit on redeemed days below rest on this
 * length.
 */
const rental = {
  pickup_location_id: '1002',
  return_location_id: '1002',
  pickup_time: '2025-06-17T10:00',
  return_time: '2025-06-20T10:00',
  one_way_rental: false,
  renter_age: '30',
};
/**
 * A complete set of driver data for a guest, who has no profile to fill in what is missing.
 */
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
  // Opens a card session first; its id ties the entry on the page to the later `payment_ids` of
  // the commit.
  const answer = await post<{ submission_context_data: { session_id: string } }>(
    'reservations/cardSubmissionSession',
    {
      success_url: `${origin()}/success.html`,
      failure_url: `${origin()}/failure.html`,
      renter_first_name: 'Gil',
      renter_last_name: 'Moss',
    },
  );
  const { session_id: id } = answer.submission_context_data;
  // The button decides the outcome, not the number, which is the same for each entry.
  const entry = { button, number: '4111 1111 1111 1111' };
  // The page lies outside the API calls, hence the plain client. Its answer is not looked at: the
  // id is returned for a declined card too, and the commit shows whether it counts.
  await client().ask('POST', `/web/card/${id}`, entry, { headers: { 'Content-Type': 'application/json' } });
  return id;
}

test('a guest books a car with extras and an upgrade', async () => {
  const started = reservation(await initiate());
  expect(started.car_classes.map(({ code }) => code)).toContain('XCAR');
  // Before a class is chosen there is a list of classes but no details of one.
  expect(started).not.toHaveProperty('car_class_details');

  expect(totals(reservation(await select('ECAR')))).toEqual(['100.00']);
  const extras = [
    { code: 'GPS', quantity: 1 },
    { code: 'CST', quantity: 2 },
  ];
  // One GPS and two CST add 63.00 to the 100.00 of the car.
  expect(totals(reservation(await post('reservations/extras/update', { extras })))).toEqual(['163.00']);

  const offered = reservation(await get('reservations/upgrade/rates'));
  expect(offered.upgrade_car_class_details).toMatchObject([{ code: 'ICAR' }]);
  // This call answers with the whole session, so `tovo` and `prax` are read from the answer itself
  // and not from its `session`.
  const upgraded = await post<WholeSessionAnswer>('reservations/upgrade/select', { car_class_code: 'ICAR' });
  expect(upgraded.tovo.reservation.upgrade_selected).toBe(true);
  // The extras survive the upgrade: 115.00 and 105.50 for ICAR, each with 63.00 on top.
  expect(totals(upgraded.prax.reservation as Reservation)).toEqual(['178.00', '168.50']);

  // The e-mail address comes back masked although the client has just sent it in full.
  const booked = reservation(await commit());
  expect(booked).toMatchObject({
    confirmation_number: '80001',
    rental_state: 'UPCOMING',
    driver_info: { first_name: 'Gil', email_address: 'g•••@example.com' },
  });
  // The names are in small letters on purpose: finding a booking does not depend on their case.
  // The prices must be those agreed at the commit.
  const found = await get('reservations/retrieve?confirmationNumber=80001&firstName=gil&lastName=moss');
  expect(totals(reservation(found))).toEqual(['178.00', '168.50']);

  // Nothing takes a second request for a repetition.
  expect(reservation(await commit()).confirmation_number).toBe('80002');
});

test('a member books with points, and their own data fill the gaps', async () => {
  await logIn('alice@example.com');
  const points = ({ session }: Answer) =>
    session.prax.profile?.profile.basic_profile.loyalty_data.points_to_date;
  await initiate();
  const details = (days: number) =>
    post<ClassDetailsAnswer>(`reservations/carClassDetails?carClassCode=ICAR&redemptionDayCount=${days}`);
  // Two days at 1000 points each. The original total is the full price of the car without points.
  expect(await details(2)).toMatchObject({
    messages: [],
    car_class_details: { kplus_points_used: 2000, no_redemption_original_total_view: { amount: '115.00' } },
    additional_data: { redemption_day_count: 2 },
  });
  // The member's 5000 points would cover four days, so it is the length of the rental that sets
  // the limit of 3.
  expect(refusalOf(await post('reservations/carClassDetails?carClassCode=ICAR&redemptionDayCount=4'))).toBe(
    'Points can pay for at most 3 days of this rental.',
  );

  expect(reservation(await select('ICAR', { redemption_day_count: 2 }))).toMatchObject({
    charge_type: 'REDEMPTION',
    redemption_day_count: 2,
  });
  // Only the first name is new. The masked e-mail address and phone number are sent as a client
  // was shown them, and the last name is left out, to be filled from the member's own data.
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
  // 5000 less 2000 for the two days; the points go at the commit, and the cancellation below
  // brings them back.
  expect(points(booked)).toBe(3000);
  const trips = await get<UpcomingTrips>('trips/upcoming');
  expect(trips.upcoming_reservations.map(trip => trip.confirmation_number)).toContain('80001');

  const canceled = await post('reservations/cancel', { confirmation_number: '80001' });
  // Cancelling also closes the reservation in the session.
  expect(canceled.session.prax).not.toHaveProperty('reservation');
  expect(points(canceled)).toBe(5000);
});

test('paying now needs a card that was accepted, and some cards fail once', async () => {
  await initiate({ pickup_location_id: '1001', return_location_id: '1001' });
  expect(totals(reservation(await select('ICAR', { prepay_selected: true })))).toEqual(['115.00', '105.50']);
  // The class was chosen with prepayment, so the first switch leads away from it and the second
  // back. The card checks below need the booking to end on PREPAY.
  expect(reservation(await get('reservations/prepay/flop')).charge_type).toBe('PAYLATER');
  expect(reservation(await get('reservations/prepay/flop')).charge_type).toBe('PREPAY');

  expect(refusalOf(await commit())).toBe('payment_ids is missing');
  // A declined entry has an id like any other, but the commit finds no accepted card behind it.
  expect(refusalOf(await commit({ payment_ids: [await enterCard('decline')] }))).toContain(
    'no accepted card',
  );
  // Kept in a variable because the same id is used twice: the first commit fails with this card,
  // the second succeeds.
  const payment_ids = [await enterCard('no-transaction')];
  expect(refusalOf(await commit({ payment_ids }))).toBe('TARQ_PREPAY_TRANSACTION_FAILED');
  const airline_information = { code: 'AA1', flight_number: 'AA 12' };
  // The failed commits have used up no number, so this is still 80001. The amount is the lower one
  // for paying now, and of the card only the last four digits are shown.
  expect(reservation(await commit({ payment_ids, airline_information }))).toMatchObject({
    confirmation_number: '80001',
    airline_info: { description: 'Alpha Air', flight_number: 'AA 12' },
    payments: [{ amount: { amount: '105.50' }, card_details: { card_type: 'VISA', number: '1111' } }],
  });
});

test('a company asks for its own data and is billed', async () => {
  const asked = await initiate({ contract_number: 'FIELD1' });
  expect(refusalOf(asked)).toBe('TARQ_RES_PRE_RATE_ADDITIONAL_FIELD_REQUIRED');
  // Nothing was open before, and the refused start must not leave half a reservation behind.
  expect(asked.session.prax).not.toHaveProperty('reservation');
  const answered = (value: string) => ({
    contract_number: 'FIELD1',
    additional_information: [{ id: '1', sequence: 1, value }],
  });
  expect(refusalOf(await initiate(answered('wrong')))).toBe('TARQ_RES_INVALID_ADDITIONAL_FIELD');
  // Called for its check that the right answer brings no message.
  reservation(await initiate(answered('P-7')));

  // Contract and coupon carry the same code and count as one. The answer given for the former
  // contract is gone, as it belongs to that contract's question.
  expect(reservation(await initiate({ contract_number: 'CORP1', coupons: ['CORP1'] }))).toMatchObject({
    contract_details: { contract_name: 'Acme Ltd' },
    additional_information: [],
    collection_allowed: true,
  });
  await select('ECAR');
  // Used for both ways, so that the collection below can show which address wins.
  const stop = { address: { street_addresses: ['7 Hill Street', ''], city: 'Northport' }, comments: '' };
  // The delivery keeps the address given here, while the collection names a restricted site.
  const order = {
    billing_account: '700200',
    billing_account_type: 'CUSTOM',
    delivery: { ...stop, type: 'STANDARD', phone: { phone_number: '07700900555' } },
    collection: { ...stop, type: 'RESTRICTED', restricted_site_id: 'S2' },
  };
  // This contract asks its question only at the commit, unlike the first one, which asked before
  // any price. The refusal leaves the reservation open for a second try.
  expect(refusalOf(await commit(order))).toBe('additional_information has no "Cost centre"');
  const additional_information = [{ id: '1', sequence: 1, value: 'Sales' }];
  // The billing number is masked down to its last four digits, and the collection address is that
  // of the site, not the one sent along.
  expect(reservation(await commit({ ...order, additional_information }))).toMatchObject({
    additional_information: [{ name: 'Cost centre', value: 'Sales' }],
    billing_account: { billing_account_number: '•••••0200' },
    vehicle_logistics: {
      delivery_info: { address: { street_addresses: ['7 Hill Street', ''] } },
      collection_info: { address: { street_addresses: ['9 Quay'] } },
    },
  });
});

test('a booked reservation changes only when its modification is committed', async () => {
  const retrieve = (number: string) =>
    get(`reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  await retrieve('70024');
  // A booked reservation that was merely retrieved takes no new choices until its modification is
  // started.
  expect(refusalOf(await select('ICAR'))).toBe('409');

  // The session tells the terms of the booking again, so that a client can fill its form with
  // them.
  const changing = await post('reservations/modify/start');
  expect(changing.session.tovo).toMatchObject({
    modify: true,
    reservation: {
      initiate_request: { pickup_location: { name: 'Northport City' }, contract_number: 'CORP1' },
    },
  });
  await post('reservations/extras/update', { extras: [{ code: 'GPS', quantity: 1 }] });
  // Ends one day later than the booking, four days instead of three. The contract code must be
  // repeated, since billing data and answers are kept only for the same code.
  const longer = {
    contract_number: 'CORP1',
    pickup_time: '2025-06-13T10:00',
    return_time: '2025-06-17T10:00',
  };
  expect(reservation(await initiate(longer))).toMatchObject({
    confirmation_number: '70024',
    driver_info: { last_name: 'Lee' },
    // A day more, and the extra for four days.
    car_class_details: { price_differences: [{ difference_amount_view: { amount: '47.00' } }] },
  });

  // Aborting brings back the return time and the price from before, without the GPS that was
  // added.
  const aborted = reservation(await post('reservations/modify/abort'));
  expect(aborted).toMatchObject({ return_time: '2025-06-16T10:00' });
  expect(totals(aborted)).toEqual(['91.00']);
  // A second abort finds no modification and still brings no refusal.
  expect(refusalOf(await post('reservations/modify/abort'))).toBeUndefined();

  // Starts afresh from the booked state; the GPS is not added this time.
  await post('reservations/modify/start');
  await initiate(longer);
  // Masked values stand for what is already stored, so they must not replace it.
  const masked = { driver_info: { email_address: 'a•••@example.com' }, billing_account: '•••••0200' };
  reservation(await post('reservations/commit', masked));
  const changed = await retrieve('70024');
  expect(changed.session.tovo.modify).toBe(false);
  // Neither the new start nor the commit sent the answer "Sales": it was taken over from the
  // booking.
  expect(reservation(changed)).toMatchObject({
    return_time: '2025-06-17T10:00',
    billing_account: { billing_account_number: '•••••0200' },
    additional_information: [{ value: 'Sales' }],
  });

  await post('reservations/cancel', { confirmation_number: '70024' });
  // A cancelled reservation can no longer be found by number and name.
  expect(refusalOf(await retrieve('70024'))).toBe('RENTAL60040');
});

// Each row changes the valid rental just enough to break one rule, and names the code expected, or
// the message where the code is the general one. A return at 10:30, for example, is half an hour
// after the pick-up, and one at 09:30 lies before it.
test.each<[string, object, string]>([
  ['a code that nobody knows', { contract_number: 'BAD001' }, 'TARQ_ACCOUNT_INVALID_CONTRACT'],
  ['a code for members', { contract_number: 'LOGIN1' }, 'TARQ_LOGIN_SYSTEM_ERROR'],
  ['a code of somebody else', { contract_number: 'OTHER1' }, 'TARQ_CONTRACT_NOT_ON_PROFILE'],
  ['no PIN', { contract_number: 'PIN001' }, 'TARQ_CONTRACT_PIN_REQUIRED'],
  ['a wrong PIN', { contract_number: 'PIN001', auth_pin: 'abc' }, 'TARQ_CONTRACT_PIN_INVALID'],
  ['no purpose', { contract_number: 'PURP01' }, 'TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED'],
  ['a young renter', { renter_age: 20 }, 'PRICING_4463'],
  ['a way that is not offered', { return_location_id: '1011', one_way_rental: true }, 'PRICING_16002'],
  ['a way without cars', { return_location_id: '1012', one_way_rental: true }, 'PRICING_16007'],
  ['an empty branch', { pickup_location_id: '1013', return_location_id: '1013' }, 'PRICING_16007'],
  ['a return before the pick-up', { return_time: '2025-06-17T09:30' }, 'PRICING_201'],
  ['less than an hour', { return_time: '2025-06-17T10:30' }, 'TARQ_RES_INVALID_END_TIME_TOO_SOON'],
  ['a pick-up that is over', { pickup_time: '2025-06-10T09:30' }, 'pickup_time is over'],
  ['a closed branch', { pickup_time: '2025-06-17T08:30' }, 'The branch is closed at pickup_time.'],
  [
    'a return after hours',
    { return_time: '2025-06-20T19:00' },
    'The branch takes no returns at return_time.',
  ],
  ['a return in 14 months', { return_time: '2026-08-20T10:00' }, 'return_time is more than 13 months ahead'],
  ['a one-way rental that is none', { one_way_rental: true }, 'one_way_rental does not fit the branches'],
])('refuses to start with %s, and keeps what is open', async (_, change, code) => {
  // The age of 25 marks this reservation: the request that follows carries 30 or 20, so the last
  // check can tell the kept one from the refused one.
  await initiate({ renter_age: '25' });
  const refused = await initiate(change);
  expect(refusalOf(refused)).toBe(code);
  expect(refused.session.prax.reservation?.renter_age).toBe(25);
});

test('offers as many days for points as a member can pay', async () => {
  await logIn('fay@example.com');
  // The rental would allow three days; here the member's points are the tighter limit.
  expect(reservation(await initiate()).car_classes?.[0]).toMatchObject({ kplus_max_redemption_days: 1 });
});

test('refuses what a car, its extras or its payment rule out', async () => {
  expect(refusalOf(await select('ECAR'))).toBe('409');
  // This contract code is answered with a step to go to instead of a refusal.
  expect((await initiate({ contract_number: 'TIME01' })) as object).toMatchObject({
    go_to: { children: ['TIMEDOUT'] },
  });
  await initiate();
  // The calls run one after another, and none of them may succeed in choosing a class: the first
  // two are refused just because there is none yet.
  const codes = [
    await get('reservations/upgrade/rates'),
    await commit(),
    await select('ZCAR'),
    await select('LCAR'),
    await select('ECAR', { prepay_selected: true }),
    await select('ECAR', { redemption_day_count: 1 }),
  ].map(refusalOf);
  expect(codes).toEqual([
    '409',
    'No vehicle class is chosen.',
    'ZCAR cannot be booked',
    'LCAR cannot be booked',
    'ECAR cannot be paid now',
    'You do not have enough points for so many days.',
  ]);

  // Extras need a chosen class, so a valid choice comes before them.
  await select('ECAR');
  const extra = async (code: string, quantity: number) =>
    refusalOf(await post('reservations/extras/update', { extras: [{ code, quantity }] }));
  // Three different reasons: too many of one extra, one that is not the renter's to change even
  // with 0, and an unknown code.
  expect([await extra('CST', 4), await extra('TPL', 0), await extra('WIF', 1)]).toEqual([
    'CST can be had 3 times at most',
    'TPL cannot be changed',
    'There is no extra "WIF".',
  ]);
  // The missing fields are reported together in one answer, not one at a time.
  expect((await post('reservations/commit', { driver_info: { first_name: 'Gil' } })).messages).toMatchObject([
    { message: 'driver_info.last_name is missing' },
    { message: 'driver_info.email_address is missing' },
    { message: 'driver_info.phone is missing' },
  ]);
  // A guest has no points: the price comes with a warning.
  expect(await post('reservations/carClassDetails?carClassCode=ECAR&redemptionDayCount=1')).toMatchObject({
    messages: [{ priority: 'WARN' }],
    car_class_details: { code: 'ECAR' },
  });
});

// The more is taken over, the later the step at which the client goes on: without place and time
// at START, with them at CAR_SELECT, with the class too at EXTRAS, and with the contact data at
// REVIEW. A class that is not available falls back to CAR_SELECT, with a message that says why.
test.each<[string, string[], string, string | undefined]>([
  ['70024', ['corporate_account', 'billing_number'], 'START', undefined],
  ['70024', ['pickup_return_location', 'dates_times'], 'CAR_SELECT', undefined],
  ['70001', ['pickup_return_location', 'dates_times', 'vehicle_class'], 'EXTRAS', undefined],
  [
    '70001',
    ['contact_details', 'pickup_return_location', 'dates_times', 'vehicle_class'],
    'REVIEW',
    undefined,
  ],
  [
    '70023',
    ['pickup_return_location', 'dates_times', 'vehicle_class'],
    'CAR_SELECT',
    'TARQ_RES_CAR_CLASS_UN_AVAILABLE',
  ],
  ['70025', ['promotion_code'], 'START', 'KAPP_PROMOTION_EXPIRED'],
])('from %s with %j another reservation goes on at %s', async (number, fields, step, code) => {
  await get(`reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  const offered = await get<AnotherReservationField[]>('startAnotherReservation/fields');
  // Groups and their items are put into one flat list, since a selection may name either.
  const ids = offered.flatMap(({ id, items = [] }) => [id, ...items.map(item => item.id)]);
  expect(ids).toEqual(expect.arrayContaining(fields));

  const started = await post('startAnotherReservation/selections', fields);
  expect(started.go_to?.children).toEqual([step]);
  // The former booking is only a pattern: what starts here is a new reservation without a number.
  expect(started.session.prax.reservation).not.toHaveProperty('confirmation_number');
  const { pre_selected: kept } = started.session.tovo.reservation;
  // Where a row has no code, this checks that there is no message.
  expect(kept?.reservation?.messages[0]?.code).toBe(code);
  expect(kept?.reservation?.billing_account?.billing_account_number).toBe(
    fields.includes('billing_number') ? '•••••0200' : undefined,
  );
});

test('a billing number that was taken over is still known when the booking ends', async () => {
  await get('reservations/retrieve?confirmationNumber=70024&firstName=Ann&lastName=Lee');
  await post('startAnotherReservation/selections', ['corporate_account', 'billing_number', 'delivery']);
  // The reservation taken over has no confirmation number and the same contract, which is what
  // lets the billing number and the delivery pass through this new start.
  expect(reservation(await initiate({ contract_number: 'CORP1' }))).toMatchObject({
    vehicle_logistics: { delivery_info: { comments: 'Please ring the bell' } },
  });
  await select('ECAR');
  // The client knows just the masked number, so EXISTING with this text has to lead to the stored
  // one.
  const booked = await commit({
    billing_account: '•••••0200',
    billing_account_type: 'EXISTING',
    additional_information: [{ id: '1', value: 'Sales' }],
  });
  expect(reservation(booked).billing_account?.billing_account_number).toBe('•••••0200');
});

test('a changed reservation that was paid before is paid with a new card', async () => {
  await get('reservations/retrieve?confirmationNumber=70021&firstName=Ann&lastName=Lee');
  const { collect_new_payment_card_in_modify: isNewCardNeeded, selected_payment_method: paidWith } =
    reservation(await post('reservations/modify/start'));
  // The flag tells the client to ask for a card before it commits.
  expect(isNewCardNeeded).toBe(true);
  // The default covers a former payment without a session id; the request then still carries a
  // text.
  const pay = (id = '') => post('reservations/commit', { payment_ids: [id] });
  // The card session of the first payment cannot pay for the change.
  expect(refusalOf(await pay(paidWith?.payment_session_id))).toBe('payment_session_id has no accepted card');
  const id = await enterCard('accept');
  // No driver data were sent, so the first name comes from the booking. The new card session
  // replaces the old one.
  expect(reservation(await pay(id))).toMatchObject({
    confirmation_number: '70021',
    driver_info: { first_name: 'Ann' },
    selected_payment_method: { payment_session_id: id },
  });
});

test('some reservations stay as they are', async () => {
  const find = (number: string) =>
    get(`reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  const cancel = async (number: string) =>
    refusalOf(await post('reservations/cancel', { confirmation_number: number }));
  // Nothing is open yet, which gives another refusal than a number that does not match the open
  // reservation.
  expect(await cancel('70001')).toBe('409');
  await find('70011');
  expect(await cancel('70001')).toBe('confirmation_number is not the reservation that is open');
  // Here the numbers match, and the refusal is about this reservation itself.
  expect(await cancel('70011')).toBe('ZOMQPV00225');
  await find('70022');
  // The refused cancellation leaves the reservation open, so the next line can try to change it.
  expect(await cancel('70022')).toBe('This reservation cannot be cancelled.');
  expect(refusalOf(await post('reservations/modify/start'))).toBe('This reservation cannot be changed.');
});
