/*
 * Follows deep links through the mobile API and checks the step, session and messages that come
 * back. One table covers links that open something, the other those that have expired or are
 * refused. The two tests between them look at a renter without a membership and at a signed-in
 * member who follows somebody else's links.
 */
import { mobileApi } from './testing';

const { get, logIn, client } = mobileApi();

const follow = (query: string) => get(`deeplink/v3?${query}`);

// Each row holds the query, the step expected in go_to and a part of the session. Rental links
// have no step, hence undefined. The token T1 stands for the sample record of its path, here RA1.
test.each([
  ['path=return-reminder&token=T1', undefined, { rental: { ticket: { ticket_number: 'RA1' } } }],
  ['stop=modify-rental&token=T-RA5', undefined, { rental: { is_verified_rental: true } }],
  ['path=checkin&token=T-70005', 'START', { check_in: { ticket: { confirmation_number: '70005' } } }],
  ['path=checkin&token=T-70010', 'CONFIRMATION', { tovo: { check_in: { flags: { checked_in: true } } } }],
  ['path=modify-check-in-flow&token=T-70010', 'CONFIRMATION', { check_in: {} }],
])('%s opens what it names', async (query, step, session) => {
  const answer = await follow(query);
  expect(answer.go_to?.children[0]).toBe(step);
  // Only the named parts are compared, so an empty check_in merely demands that a check-in is
  // open.
  expect(answer.session).toMatchObject(session);
});

test('a renter without a membership finds all rentals, and may change them', async () => {
  const { session } = await follow('path=unauth-lookup&token=T-RA5');
  const numbers = session.rental?.lookup_rentals.map(rental => rental.rental_agreement_identifier);
  expect(numbers).toEqual(expect.arrayContaining(['RA5', 'RA12']));
  expect(numbers).not.toContain('RA1');
  const address = '/kovara-kwt/rentalTicket/lookUpRental/retrieveAndCheckEligibility/RA5';
  // An answer without messages shows that the rental was not refused to this renter.
  expect((await client().ask('GET', address)).body).not.toHaveProperty('messages');
});

test('a member sees that a link is not theirs', async () => {
  await logIn('alice@example.com');
  const rental = (await follow('path=rental-details&token=T-RA5')).session;
  expect(rental.rental?.ticket).toBeUndefined();
  expect(rental.tovo.reservation.pre_selected?.reservation?.messages).toMatchObject([
    { code: 'TOVO_RENTAL_AUTH_MISMATCH_ERROR' },
  ]);
  const checkIn = (await follow('path=checkin&token=T-70001')).session;
  expect(checkIn.check_in?.driver_info?.last_name).toBe('Lee');
  // The mismatch from the rental link must be gone, since each link sets pre_selected anew.
  expect(checkIn.tovo.reservation.pre_selected).toBeUndefined();
});

// The second column is a code thrown as a refusal, the third one a code left in the session. Each
// row expects just one of them.
test.each([
  ['path=checkin&token=bad', undefined, 'TOVO_LINK_EXPIRED'],
  ['path=return-reminder&token=extend', undefined, 'ZOMQPV00150'],
  ['path=checkin&token=refused', 'TOVO_LINK_INVALID', undefined],
  ['path=rental-details', 'TOVO_LINK_INVALID', undefined],
  ['path=checkin&token=T-70091', 'RENTAL60040', undefined],
  ['path=resetpassword&token=T-K2', 'SANDBOX_REFUSED', undefined],
])('%s has expired or is refused', async (query, refusal, message) => {
  const { messages, session } = await follow(query);
  expect(messages?.[0]?.code).toBe(refusal);
  expect(session.tovo.reservation.pre_selected?.messages[0]?.code).toBe(message);
  expect(session).not.toHaveProperty('check_in');
});
