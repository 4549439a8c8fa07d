/*
 * Plays the rental calls through the mobile API as a guest and as a member, against a fixed clock.
 * The helpers at the top send the requests and take answers apart, so a test reads as a series of
 * steps. Steps within a test build on one another, because tickets, searches and sent links stay
 * in the session or the state between calls.
 */
import type { CurrentTrip, Rental, RentalTicket } from '../../src/client-library/records';
import { mobileApi, type Answer } from './testing';

// A Tuesday. The cars are due on Wednesday at ten.
const { get, post, logIn, client } = mobileApi({ now: '2025-06-10T09:00:00Z' });

/**
 * Many refusals share the code `SANDBOX_REFUSED`, so for those the message is what tells them
 * apart. An answer without messages gives undefined.
 */
const refusalOf = ({ messages: [first] = [] }: Answer) =>
  first?.code === 'SANDBOX_REFUSED' ? first.message : first?.code;
/**
 * Expects an answer free of messages, so each use also checks that the call was not refused.
 */
const rental = (answer: Answer): Rental => {
  expect(answer.messages ?? []).toEqual([]);
  return answer.session.rental as Rental;
};
const ticket = (answer: Answer): RentalTicket => rental(answer).ticket as RentalTicket;

const proof = (process: string) => ({ verification: { token: 'token', key: 'key', process } });
/**
 * The odd capitals are deliberate input: the searches below succeed only if names are compared
 * without regard to case.
 */
const ann = { first_name: 'ann', last_name: 'LEE' };
/**
 * `more` is spread last, so a test can replace the name or the proof.
 */
const search = (trip_identifier: string, more: object = {}) =>
  post('rentalTicket/searchTrips', { ...ann, trip_identifier, ...proof('SearchTrips'), ...more });
const openOwn = (number: string) => get(`rentalTicket/currentRental/retrieveAndCheckEligibility/${number}`);
const price = (date_time: string, id = '1001') =>
  post('rentalTicket/initiate?isConfirmModifyFlow=true', { return_location: { id, date_time } });

test('a guest finds a rental by its number or its reservation, but may not change it', async () => {
  for (const number of ['RA5', '70092']) {
    expect(rental(await search(number))).toMatchObject({
      is_verified_rental: false,
      lookup_rentals: [{ rental_agreement_identifier: 'RA5', allowed_to_confirm_rental: true }],
    });
  }
  expect(refusalOf(await search('RA5', { last_name: 'Smith' }))).toBe('TOVO_SEARCH_TRIPS_NO_RESULTS_FOUND');
  // A proof for sending links does not serve for searching.
  expect(refusalOf(await search('RA5', proof('SendDeepLink')))).toMatch(/^verification.process/);

  expect(refusalOf(await get('rentalTicket/lookUpRental/retrieveAndCheckEligibility/RA5'))).toBe(
    'TOVO_RENTAL_AUTH_MISMATCH_ERROR',
  );
  // The call is not refused but answers without a ticket, and the rental found before is still
  // listed.
  const unproven = rental(await post('rentalTicket/lookUpRental/retrieveAndConfirm/RA5'));
  expect(unproven.ticket).toBeUndefined();
  expect(unproven.lookup_rentals[0]?.allowed_to_confirm_rental).toBe(true);
});

test('links go to the renter, three times at most', async () => {
  // The link calls do not fill the list of found rentals, so the single entry expected further
  // down comes from this search.
  await search('RA5');
  const send = (kind: string, body: object) =>
    post(`rentalTicket/sendDeepLink/${kind}`, { ...ann, ...body, ...proof('SendDeepLink') });
  const byNumber = { trip_identifier: 'RA5', deeplink_delivery_option: 'EMAIL' };

  // No rental fits this address, so no link is sent and none of the three is used up.
  expect(refusalOf(await send('email', { email_address: 'else@example.com' }))).toBe(
    'TOVO_SEARCH_TRIPS_NO_RESULTS_FOUND',
  );
  const found = rental(await send('phone', { phone: { country_code: 'GB', phone_number: '07700900123' } }));
  expect(found.rental_search_criteria).toMatchObject({
    last_name: 'LEE',
    phone: { phone_number: '07700900123' },
  });
  expect(found.lookup_rentals).toHaveLength(1);
  await send('email', { email_address: 'ann@example.com' });
  // The address comes back masked because the caller gave only the number and not the address.
  expect(rental(await send('confNumber', byNumber)).rental_search_criteria?.email_address).toBe(
    'a•••@example.com',
  );
  // Phone, email and number have used one link each, so the fourth request meets the limit.
  expect(refusalOf(await send('confNumber', byNumber))).toBe('PRAX_DEEPLINK_REQUEST_LIMIT');

  const { body: log } = await client().ask<{ facility?: string; args: object }[]>('GET', '/sandbox/log');
  const link = '/en/universal-deeplink.html?path=';
  // The log shows where links really went: the full address even where the answer was masked, and
  // no entry for the two refused requests.
  expect(log.filter(({ facility }) => facility === 'messages').map(({ args }) => args)).toEqual([
    { to: '07700900123', link: `${link}unauth-lookup&token=T-RA5` },
    { to: 'ann@example.com', link: `${link}unauth-lookup&token=T-RA5` },
    { to: 'ann@example.com', link: `${link}modify-rental&token=T-RA5` },
  ]);
});

test('a member confirms the return', async () => {
  expect(refusalOf(await openOwn('RA1'))).toBe('401');
  await logIn('ann@example.com');
  expect(refusalOf(await openOwn('RA4'))).toBe('This member has no rental "RA4".');
  // The refused RA4 was never loaded, so there is no ticket to confirm.
  expect(refusalOf(await post('rentalTicket/confirm'))).toBe('409');

  expect(ticket(await openOwn('RA1')).allowed_to_confirm_rental).toBe(true);
  expect(ticket(await post('rentalTicket/confirm')).return_confirmed).toBe(true);
  // Opens and confirms in one call, and RA2 takes the place of RA1 as the open ticket.
  const second = await post('rentalTicket/currentRental/retrieveAndConfirm/RA2');
  expect(ticket(second)).toMatchObject({ ticket_number: 'RA2', return_confirmed: true });

  const trips = await get<{ trip_summaries: CurrentTrip[] }>('trips/current');
  // Both confirmations hold, though only one ticket is open at a time: they are kept on the
  // rentals and not in the session.
  expect(trips.trip_summaries.map(trip => trip.rental_return_confirmed)).toEqual([true, true]);
});

test('a member returns the car later: first the price, then the change', async () => {
  await logIn('ann@example.com');
  await openOwn('RA1');
  // Confirmed first so that the commit below can be seen to take the confirmation back.
  await post('rentalTicket/confirm');
  const difference = (answer: Answer) =>
    ticket(answer).car_class_details.vehicle_rates[0]?.price_summary
      .difference_in_rental_cost_from_retrieve_ticket_with_negative.amount;

  // The car is due on 2025-06-11 at 10:00, so this is the price of two more days.
  expect(difference(await price('2025-06-13T10:00'))).toBe('60.00');
  await post('rentalTicket/session/clear');
  expect(ticket(await openOwn('RA1')).return_time).toBe('2025-06-11T10:00');
  // Clearing dropped the priced return, and opening the same rental again does not bring it back.
  expect(refusalOf(await post('rentalTicket/commit'))).toBe('409');

  await price('2025-06-12T23:00');
  const later = await post('rentalTicket/commit');
  expect(rental(later).rental_duration_shortened).toBe(false);
  expect(ticket(later)).toMatchObject({
    return_time: '2025-06-12T23:00',
    after_hours_return_selected: true,
    return_confirmed: false,
  });
  // The price is compared with the booking, which now holds the new return, so nothing is left to
  // pay on top.
  expect(difference(later)).toBe('0.00');

  // This was the first return time, but it is now earlier than the booked one and so counts as
  // shortening.
  await price('2025-06-11T10:00');
  expect(rental(await post('rentalTicket/commit')).rental_duration_shortened).toBe(true);
  expect(rental(await post('rentalTicket/session/clear')).ticket).toBeUndefined();
});

// A row names the case, the time, the branch and the expected refusal, which is a message or a
// code as `refusalOf` gives it. The time in the last row would be fine: the route is refused
// before the time is looked at.
test.each([
  ['a time that is over', '2025-06-10T09:30', '1001', 'return_location.date_time is over'],
  ['too long a rental', '2025-06-24T18:01', '1001', 'ZOMQPV00150'],
  [
    'a closed branch',
    '2025-06-12T20:00',
    '1002',
    'The branch takes no returns at return_location.date_time.',
  ],
  ['a branch that takes no other cars', '2025-06-12T10:00', '1011', 'PRICING_16002'],
])('a new return is refused for %s', async (_, time, branch, code) => {
  await logIn('ann@example.com');
  await openOwn('RA1');
  expect(refusalOf(await price(time, branch))).toBe(code);
});

test('a return that changes only by phone stays as it is', async () => {
  await logIn('fay@example.com');
  expect(refusalOf(await openOwn('RA3'))).toBe('TOVO_RENTAL_NOT_ELIGIBLE_TO_MODIFY');
  // This call skips the check for online changes, so the refusal comes from confirming and has
  // another text.
  expect(refusalOf(await post('rentalTicket/currentRental/retrieveAndConfirm/RA3'))).toBe(
    'This return cannot be confirmed now.',
  );
});
