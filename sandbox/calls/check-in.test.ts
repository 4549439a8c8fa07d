/*
 * Plays whole check-ins against the sandbox through its mobile API, with the clock set to a fixed
 * moment. A test opens a reservation by number and name, sends the steps the app would send, and
 * reads refusals, conditions or the price from the answers. The steps build on the session that
 * the ones before them left, so their order within a test matters. Prices serve as the probe for
 * extras and fees: a difference between two totals shows what was added or taken away.
 */
import type { CardDetailsAnswer, CheckIn, UpcomingTrips } from '../../src/client-library/records';
import { mobileApi, type Answer as PlainAnswer } from './testing';

// A Tuesday. The cars wait on Friday at ten.
const { get, post, logIn, travelTo, client, origin } = mobileApi({ now: '2025-06-10T09:00:00Z' });

type Answer = PlainAnswer & { go_to?: { children: string[] } };

/**
 * The sandbox's own refusals share one code, so their message tells them apart. Others are known
 * by their code.
 */
const refusalsOf = ({ messages = [] }: Answer) =>
  messages.map(({ code, message }) => (code === 'SANDBOX_REFUSED' ? message : code));
/**
 * Expects an answer without refusals before it reads the check-in, so a refused step fails here
 * with its reason and not later on a missing field.
 */
const checkIn = (answer: Answer): CheckIn => {
  expect(refusalsOf(answer)).toEqual([]);
  return answer.session.check_in as CheckIn;
};
/**
 * Conditions come with an accepted answer, inside the ticket, and are no refusals.
 */
const conditions = (answer: Answer) => checkIn(answer).ticket.messages?.map(({ code }) => code);
const price = (answer: Answer) =>
  checkIn(answer).ticket.car_class_details.vehicle_rates[0]?.price_summary.rental_total_view.amount;

/**
 * Most tests use the default renter; another name is passed to see the reservation stay closed.
 */
const open = (number: string, first_name = 'Ann', last_name = 'Lee') =>
  get(`ticket/retrieve?${new URLSearchParams({ confirmation_number: number, first_name, last_name })}`);
const choose = (step: 'protections' | 'equipment', quantities: Record<string, number>) =>
  post(`ticket/extras/${step}`, {
    extras: Object.entries(quantities).map(([code, quantity]) => ({ code, quantity })),
  });

/** Sends the driver back as the server has shown them. */
const confirmAsShown = (answer: Answer, change: object = {}) => {
  // Masked values go back just as they were shown, so each use also tests that the stored ones are
  // put in their place. Members of change come last and win.
  const driver = checkIn(answer).driver_info;
  return post('ticket/driver/confirm', {
    drivers_license: driver?.license_profile,
    address: driver?.address_profile,
    email: driver?.contact_profile?.email,
    phones: driver?.contact_profile?.phones,
    ...change,
  });
};

/**
 * The shortest way to a commit: the driver is confirmed, both optional protections are declined
 * and then submitted. Equipment can be left out.
 */
async function checkInAtOnce(number: string) {
  await confirmAsShown(await open(number));
  await choose('protections', { CDW: 0, PAI: 0 });
  await post('ticket/extras/protections/submit');
  return post('ticket/commit');
}

test('a guest checks in, step by step', async () => {
  const opened = await open('70001');
  expect(opened.go_to?.children).toEqual(['START']);
  expect(conditions(await get('ticket/initiate'))).toEqual([]);
  // Nothing is decided yet, and the missing driver is what gets named.
  expect(refusalsOf(await post('ticket/commit'))).toEqual(['The driver is not confirmed.']);
  checkIn(await confirmAsShown(opened));

  // 90 minutes after the booked ten o'clock, which is three slots of half an hour.
  expect(
    checkIn(await post('ticket/details/confirm', { pickup_time: '2025-06-13T11:30' })).ticket.pickup_time,
  ).toBe('2025-06-13T11:30');
  // 100.00 and the mandatory theft protection.
  expect(price(await post('ticket/details/confirm'))).toBe('106.00');

  // PAI is undecided too, but the first open protection is the one named.
  expect(refusalsOf(await post('ticket/extras/protections/submit'))).toEqual([
    'CDW is neither accepted nor declined',
  ]);
  // CDW adds 30.00 to the 106.00.
  expect(price(await choose('protections', { CDW: 1 }))).toBe('136.00');
  // Sent without CDW, which stays accepted: protections are decided one by one.
  const decided = await choose('protections', { PAI: 0 });
  expect(decided.session.tovo.check_in?.declined_protections).toEqual([
    { code: 'PAI', name: 'Personal accident' },
  ]);
  checkIn(await post('ticket/extras/protections/submit'));

  // The extras add 135.00 to the 136.00. FUEL with quantity 0 adds nothing.
  expect(price(await choose('equipment', { GPS: 1, CST: 2, WIF: 4, FUEL: 0 }))).toBe('271.00');
  // CST and WIF aren't sent again and so are removed. GPS alone leaves 15.00 on top of 136.00,
  // which means the other two made up 120.00.
  expect(price(await choose('equipment', { GPS: 1 }))).toBe('151.00');

  const done = await post('ticket/commit');
  expect(checkIn(done).ticket.ticket_number).toBe('T70001');
  expect(done.session.tovo.check_in?.flags.checked_in).toBe(true);
  // Ends the session's check-in, so what is read next must come from the committed one.
  await post('ticket/session/clear');
  const again = await open('70001');
  expect(again.go_to?.children).toEqual(['CONFIRMATION']);
  expect(price(again)).toBe('151.00');
});

test.each([
  ['70001', ['Bo', 'Lee'], 'ZOMQPV00107'],
  ['70099', ['Ann', 'Lee'], 'RENTAL60040'],
  ['70092', ['Ann', 'Lee'], 'TARQ_RESERVATION_OPEN_TICKET'],
  ['70013', ['Ann', 'Lee'], 'TARQ_REDEMPTION_RES_LOOKUP_LOGIN_REQUIRED'],
])('%s is not opened for %s', async (number, [first, last], code) => {
  expect(refusalsOf(await open(number, first, last))).toEqual([code]);
  // A refused retrieval leaves no ticket in the session, so there is nothing to initiate.
  expect(refusalsOf(await get('ticket/initiate'))).toEqual(['409']);
});

test('some may not check in online', async () => {
  // This reservation can be retrieved; the refusal comes with the start of the check-in.
  await open('70018');
  expect(refusalsOf(await get('ticket/initiate'))).toEqual(['ZOMQPV00218']);
  // Opened on Tuesday and started on Friday: the moment of ticket/initiate decides, not that of
  // the retrieval.
  await open('70001');
  await travelTo('2025-06-13T09:30:00Z');
  expect(refusalsOf(await get('ticket/initiate'))).toEqual([
    'Online check-in is not open for this reservation.',
  ]);
});

test('an expired licence can be sent back as it is, but only a valid one confirms the driver', async () => {
  const opened = await open('70003');
  // The expiration date equals the one on file, so it is no fault of the request but remains as a
  // condition.
  expect(conditions(await confirmAsShown(opened))).toEqual(['TOVO_PROFILE_LICENSE_IS_EXPIRED']);
  const license = checkIn(opened).driver_info?.license_profile;
  const renew = (license_expiration_date: string) =>
    confirmAsShown(opened, { drivers_license: { ...license, license_expiration_date } });

  // With the protections settled, the driver is the one thing that can still stop the commit.
  await choose('protections', { CDW: 0, PAI: 0 });
  await post('ticket/extras/protections/submit');
  expect(refusalsOf(await post('ticket/commit'))).toEqual(['The driver is not confirmed.']);
  // A changed date is checked as new. This one is today in the sandbox, and a licence that ends
  // today is refused.
  expect(refusalsOf(await renew('2025-06-10'))).toEqual(['ZOMQPV00121']);
  expect(checkIn(await renew('2030-06-10')).driver_info?.license_profile?.expired).toBe(false);
  // The protections submitted before the licence was renewed still count.
  checkIn(await post('ticket/commit'));
});

test('a missing ID hides what is on file until it is there', async () => {
  const opened = await open('70004');
  expect(checkIn(opened).driver_info).toMatchObject({
    license_profile: { date_of_birth: '••••-••-••' },
    address_profile: { postal: '••• •••', country_subdivision_code: '•••' },
  });
  expect(conditions(await confirmAsShown(opened))).toEqual(['TOVO_NATIONAL_ID_MISSING']);
  // The mask doesn't fit the address on file, so it can't stand for it and is refused as typed
  // text.
  expect(refusalsOf(await confirmAsShown(opened, { email: 'x•••@example.com' }))).toEqual([
    'email holds hidden characters',
  ]);

  const id = {
    id_type: 'PASSPORT',
    id_number: 'P1',
    expiration_date: '2030-01-01',
    issuing_country: 'GBR',
  };
  // This again sends the masked values of the first answer. They come back in clear, which shows
  // that the stored ones were kept and not the dots. The country changes from 'GBR' to 'GB' on the
  // way.
  const shown = checkIn(await confirmAsShown(opened, { national_ids: [id] }));
  expect(shown).toMatchObject({
    national_id_required: false,
    driver_info: {
      license_profile: { date_of_birth: '1985-09-03' },
      address_profile: { postal: 'CT1 2HX', country_subdivision_code: 'KEN' },
      national_ids: [{ ...id, issuing_country: 'GB' }],
    },
  });
});

test('all that is wrong with the driver comes at once', async () => {
  const opened = await open('70001');
  const address = checkIn(opened).driver_info?.address_profile;
  // Email, phone, postcode and street are each wrong, and one answer brings four codes.
  expect(
    refusalsOf(
      await confirmAsShown(opened, {
        email: 'refused@example.com',
        phones: [{ phone_number: '0000000000' }],
        address: { ...address, postal: '00000', street_addresses: ['#1'] },
      }),
    ),
  ).toEqual(['DVRPR10056', 'DVRPR10033', 'DVRPR10112', 'ZOMQPV00161']);
});

// The columns are the licence number, the first name and city expected, the conditions and the
// state of the fee window. A missing city means that the address is withheld, and with both
// missing nobody was found.
test.each([
  ['XNL', ['Pat', 'York'], [], ''],
  ['ALICE1KP', ['Alice', 'York'], [], ''],
  ['XOTHER', ['Pat', undefined], [], ''],
  ['XID', ['Pat', 'York'], ['TOVO_NATIONAL_ID_MISSING'], ''],
  ['XYOUNG', ['Pat', 'York'], [], 'SHOW_MODAL'],
  ['X', [undefined, undefined], [], ''],
])('the licence %s finds its driver', async (driver_license_number, driver, messages, feeModal) => {
  // Taken from a fresh opening, so the difference below is the work of the search alone.
  const before = price(await open('70002'));
  const found = await post('ticket/driver/searchByDriverLicense', {
    driver_license_number,
    country: 'GBR',
    issuing_authority: null,
  });
  const { driver_info, young_renter_fee_modal } = checkIn(found);
  expect([driver_info?.first_name, driver_info?.address_profile?.city]).toEqual(driver);
  expect(conditions(found)).toEqual(messages);
  expect(young_renter_fee_modal).toBe(feeModal);
  // A young driver costs 15 more, and the other searches leave the price alone.
  expect(Number(price(found)) - Number(before)).toBe(feeModal ? 15 : 0);
  if (feeModal) {
    expect(checkIn(await post('ticket/driver/ackYoungFee')).young_renter_fee_modal).toBe('');
  }
});

test('a driver who is not on file tells everything', async () => {
  // The refused search puts no driver into the check-in, so there is nothing on file to fall back
  // on below.
  await open('70002');
  expect(
    refusalsOf(
      await post('ticket/driver/searchByDriverLicense', { driver_license_number: 'XDNR', country: 'GBR' }),
    ),
  ).toEqual(['ZOMQPV00102']);
  // The email is left out on purpose, to see that a driver not on file can't skip it. The birth
  // date makes the driver 19 on 10 June 2025, one day short of 20.
  const typed = {
    drivers_license: {
      country_code: 'USA',
      issuing_authority: 'NY',
      license_number: 'N1',
      date_of_birth: '2005-06-11',
      license_expiration_date: '2030-01-01',
    },
    address: {
      street_addresses: ['1 Elm St'],
      city: 'Troy',
      country_subdivision_code: 'NY',
      country_code: 'USA',
      postal: '12180',
    },
    phones: [{ phone_number: '5185550100' }],
  };
  expect(refusalsOf(await post('ticket/driver/confirm', typed))).toEqual(['email is missing']);
  const withEmail = { ...typed, email: 'ann@example.com' };
  expect(refusalsOf(await post('ticket/driver/confirm', withEmail))).toEqual([
    'renterTooYoungForSelectedCarClass',
  ]);
  const adult = { ...typed.drivers_license, date_of_birth: '1990-01-01' };
  const { driver_info } = checkIn(
    await post('ticket/driver/confirm', { ...withEmail, drivers_license: adult }),
  );
  // The first name wasn't sent and comes from the reservation. 'NY' was sent as the issuing
  // authority and returns as the subdivision code.
  expect(driver_info).toMatchObject({
    first_name: 'Ann',
    license_profile: { country_code: 'US', country_subdivision_code: 'NY', license_number: '•••••N1' },
  });
});

test('the profile of a member is taken over only for their own last name', async () => {
  await open('70002');
  // Nobody is logged in yet. The reservation opened above stays open through the logins that
  // follow.
  expect(refusalsOf(await post('ticket/associate'))).toEqual(['401']);
  await logIn('dan@example.com');
  // This member may not rent at all, which is checked before the last name.
  expect(refusalsOf(await post('ticket/associate'))).toEqual(['TARQ_LOGIN_ACCOUNT_ERROR']);
  await logIn('alice@example.com');
  expect(refusalsOf(await post('ticket/associate'))).toEqual(['TOVO_RENTAL_AUTH_MISMATCH_ERROR']);
  await logIn('ann@example.com');
  expect(checkIn(await post('ticket/associate')).driver_info?.address_profile?.city).toBe('Canterbury');
});

// 10:15 is half a slot from ten o'clock, and 14:30 is 270 minutes away where 240 are allowed.
// 08:30 is exactly three slots early, so it passes both checks and fails on the opening hours.
test.each([
  ['2025-06-13T10:15', 'pickup_time is not offered'],
  ['2025-06-13T14:30', 'pickup_time is not offered'],
  ['2025-06-13T08:30', 'The branch is closed at pickup_time.'],
])('nobody can arrive at %s', async (pickup_time, reason) => {
  await open('70001');
  expect(refusalsOf(await post('ticket/details/confirm', { pickup_time }))).toEqual([reason]);
});

test('an upgrade can be taken and given back', async () => {
  await open('70007');
  const upgraded = checkIn(await post('ticket/upgradeCarClass')).ticket;
  expect(upgraded.car_class_details.code).toBe('ICAR');
  // While the upgrade is taken, the ticket names the class an undo would bring back.
  expect(upgraded.next_upgrade_car_class?.undo_upgrade_car_class_code).toBe('ECAR');
  const back = checkIn(await post('ticket/undoUpgradeCarClass')).ticket;
  expect(back.car_class_details.code).toBe('ECAR');
  expect(back.next_upgrade_car_class?.undo_upgrade_car_class_code).toBeUndefined();
  // The first undo forgot the former class, so there is nothing left to give back.
  expect(refusalsOf(await post('ticket/undoUpgradeCarClass'))).toEqual(['No upgrade was taken.']);
});

test('a card entered on the hosted page becomes the card of the ticket', async () => {
  await open('70005');
  const page = await post<{ submission_context_data: { session_id: string } }>('ticket/payment/initiate', {
    success_url: `${origin()}/success.html`,
    failure_url: `${origin()}/failure.html`,
    renter_first_name: 'Ann',
    renter_last_name: 'Lee',
  });
  const { session_id } = page.submission_context_data;
  const record = () =>
    post<CardDetailsAnswer & Answer>('ticket/payment/recordPaymentTransaction', { session_id });
  // The page is open but no card was entered, so its session has nothing to record.
  expect(refusalsOf(await record())).toHaveLength(1);

  // The button chooses the outcome: the card is accepted as a debit card, and vri_failed is
  // reported as true.
  const entry = { button: 'debit-failed', number: '5555 5555 5555 4444' };
  // The hosted page lies outside the mobile API, so the client posts to it directly, as the
  // renter's browser would.
  await client().ask('POST', `/web/card/${session_id}`, entry, {
    headers: { 'Content-Type': 'application/json' },
  });
  const { payment_detail: card, vri_failed } = await record();
  expect(vri_failed).toBe(true);
  expect(card).toMatchObject({ payment_type: 'DEBIT_CARD', card_type: 'MASTERCARD', masked_number: '4444' });

  // An id other than that of the card just recorded is refused.
  expect(refusalsOf(await post('ticket/payment/confirm', { payment_reference_id: 'K1-1' }))).toHaveLength(1);
  const { payment_reference_id } = card;
  const confirmed = checkIn(await post('ticket/payment/confirm', { payment_reference_id }));
  expect(confirmed.available_payment_method?.payment_detail).toEqual(card);
});

test('a committed check-in changes only in a modification', async () => {
  await open('70010');
  // This check-in is committed, so without a modification the choice is refused.
  expect(refusalsOf(await choose('protections', { CDW: 1 }))).toEqual(['409']);
  const before = price(await post('ticket/modify/start'));
  expect(price(await choose('protections', { CDW: 1 }))).not.toBe(before);
  // Aborting drops the protection chosen since the start, and the old price returns.
  expect(price(await post('ticket/modify/abort'))).toBe(before);

  await post('ticket/modify/start');
  const changed = price(await choose('protections', { CDW: 1 }));
  // The commit keeps the change, and opening the ticket anew shows that it was stored.
  expect(price(await post('ticket/commit'))).toBe(changed);
  expect(price(await open('70010'))).toBe(changed);
  // The modification ended with its commit, so a second one finds nothing open.
  expect(refusalsOf(await post('ticket/commit'))).toEqual(['409']);
});

test('cancelling gives the points back, and the ticket once more', async () => {
  // The points are read before the cancellation, as the base for the difference below.
  const { session } = await logIn('ann@example.com');
  const points = ({ prax }: Answer['session']) =>
    prax.profile?.profile.basic_profile.loyalty_data.points_to_date;
  await open('70013');
  const cancelled = await post('ticket/cancel');
  // The answer still shows the ticket, though the session no longer holds it afterwards.
  expect(checkIn(cancelled).ticket.car_class_details.redemption_day_count).toBe(2);
  // Two redemption days bring back 2000 points, so 1000 for each.
  expect(Number(points(cancelled.session)) - Number(points(session))).toBe(2000);

  expect((await get('session/current')) as unknown).not.toHaveProperty('check_in');
  expect((await get<UpcomingTrips>('trips/upcoming')).pre_write_tickets).toEqual([]);
  await open('70011');
  // Not every reservation can be cancelled: this one opens but refuses.
  expect(refusalsOf(await post('ticket/cancel'))).toEqual(['ZOMQPV00225']);
});

test('a check-in that was left begins anew', async () => {
  await open('70001');
  await choose('protections', { CDW: 1 });
  await post('ticket/session/clear');
  // 136.00 with CDW would mean that the abandoned choice had survived. 106.00 is the price before
  // any decision.
  expect(price(await open('70001'))).toBe('106.00');
  expect(refusalsOf(await checkInAtOnce('70001'))).toEqual([]);
});
