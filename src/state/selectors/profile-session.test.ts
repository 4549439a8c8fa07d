/*
 * Checks the selectors for the member, the booking's policies and the looked-up rental against
 * states from the testing helpers. Where a helper's state lacks the case, write puts a value at
 * one path and returns a changed state, so the state it started from can be used again. Selectors
 * that take a code or an id are called twice: first with that argument, then with the state.
 */
import type { CardPaymentMethod, Profile } from '@/client-library/records';
import { write } from '../create-slice';
import { below, key } from '../selecting';
import * as selectors from './profile-session';
import { emptyState, stateWith, stateWithReservation } from './testing';

const ann = stateWith({ memberNumber: 'K2' });
/**
 * The same number serves as the one search result and as the opened ticket, so both the lookup and
 * the ticket selectors have something to read.
 */
const withRental = (ticket: string) => stateWith({ rental: { verified: true, found: [ticket], ticket } });

test('A guest has no profile', () => {
  expect(selectors.selectSessionProfile(emptyState)).toBeUndefined();
  expect(selectors.getMemberAge(emptyState)).toBeUndefined();
  expect(selectors.getMemberLoyaltyPoints(emptyState)).toBe(0);
  expect(selectors.selectDNRError(emptyState)).toBe(false);
  expect(selectors.selectUserFirstAndLastName(emptyState)).toEqual({ userFirstName: '', userLastName: '' });
  expect(selectors.selectContractInformation(emptyState)).toEqual({ contractName: '', contractNumber: '' });
  // Lists and the loyalty number have empty values for a guest. The other fields are undefined,
  // which toEqual treats as missing, so they are not listed.
  expect(selectors.selectContactInformation(emptyState)).toEqual({
    phones: [],
    paymentMethods: [],
    streetAddress: [],
    license: {},
    loyaltyNumber: '',
  });
  expect(selectors.selectPaymentMethods(emptyState)).toEqual({
    hasPaymentMethods: false,
    billingNumbers: [],
    creditCards: [],
  });
});

test('A member is told with address, number and company', () => {
  expect(selectors.selectContactInformation(ann)).toMatchObject({
    firstName: 'Ann',
    loyaltyNumber: 'K2',
    city: 'Canterbury',
    stateCode: 'KEN',
    countryCode: 'GB',
    phones: [{ phone_type: 'MOBILE' }],
  });
  expect(selectors.getMemberLoyaltyPoints(ann)).toBe(12345);
  expect(selectors.selectContractInformation(stateWith({ memberNumber: 'K3' }))).toMatchObject({
    contractNumber: 'CORP1',
  });
});

test('The preferred card comes first, then those with a name, then by type', () => {
  const methods = key('nuvi.session.prax.profile.payment_profile.payment_methods');
  const card = (payment_reference_id: string, more: Partial<CardPaymentMethod>) =>
    ({ payment_type: 'CREDIT_CARD', payment_reference_id, ...more }) as CardPaymentMethod;
  // Stored out of order on purpose. The preferred card wins without a name; "Alpha" comes before
  // "zeta"; "discover" has an empty alias, which counts as no name, so it is ordered with "visa"
  // by type, DISCOVER before VISA. The billing entry must end up in its own group.
  const state = write(ann, methods, [
    card('visa', { card_type: 'VISA' }),
    card('discover', { card_type: 'DISCOVER', alias: '' }),
    card('zeta', { card_type: 'VISA', alias: 'zeta' }),
    card('alpha', { card_type: 'VISA', alias: 'Alpha' }),
    card('preferred', { card_type: 'VISA', preferred: true }),
    { payment_type: 'BUSINESS_ACCOUNT_APPLICANT', payment_reference_id: 'billing' } as never,
  ]);
  const { creditCards, billingNumbers } = selectors.selectPaymentMethods(state);
  const ids = [creditCards, billingNumbers].map(list => list.map(method => method.payment_reference_id));
  expect(ids).toEqual([['preferred', 'alpha', 'zeta', 'discover', 'visa'], ['billing']]);

  // A debit card belongs to neither group, yet the member does have a payment method.
  const debit = write(ann, methods, [{ payment_type: 'DEBIT_CARD' } as never]);
  expect(selectors.selectPaymentMethods(debit)).toEqual({
    hasPaymentMethods: true,
    billingNumbers: [],
    creditCards: [],
  });
});

test('A payment method is found by either id', () => {
  expect(selectors.selectPaymentMethodById('K2-5')(ann).paymentMethod).toMatchObject({
    payment_type: 'BUSINESS_ACCOUNT_APPLICANT',
  });
  expect(selectors.selectPaymentMethodById('none')(ann)).toEqual({ paymentMethod: undefined });
  expect(selectors.selectPaymentMethodByInstrumentId('instrument-K2-2')(ann)).toMatchObject({
    payment_reference_id: 'K2-2',
  });
});

test('Only a message with a text says that the member may not rent', () => {
  const state = stateWith({ memberNumber: 'K5' });
  expect(selectors.selectDNRError(state)).toBe(true);
  // The code is the one that bars a member, but the message field is absent, so the code alone
  // must not be enough.
  const silent = [{ code: 'TARQ_LOGIN_ACCOUNT_ERROR' }] as Profile['messages'];
  expect(selectors.selectDNRError(write(state, key('nuvi.session.prax.profile.messages'), silent))).toBe(
    false,
  );
});

test('The policies of a booking are read by code and by section', () => {
  const state = stateWithReservation('70001');
  const sections = selectors.selectKeyFactsPolicySections(state);
  // Within a section the policies keep the order in which they are stored.
  expect(sections.PROTECTIONS?.map(({ code }) => code)).toEqual(['TPL', 'CDW']);
  expect(selectors.selectKeyFactsPolicy('AGE')(state)).toMatchObject({ description: 'Minimum age' });
  expect(selectors.selectKeyFactsPolicy('NONE')(state)).toEqual({ description: '', policyText: '' });
  // The first code has an exclusion with a text; AGE exists as a policy but gives the empty text
  // here.
  expect(['CDW', 'AGE'].map(code => selectors.selectExclusionPolicyText(code)(state))).toEqual([
    '<p>Tyres</p>',
    '',
  ]);
  expect(selectors.selectReservationPolicyText('PYMT')(state)).toContain('card in your own name');
});

test('A rental is found by its number, but never without one', () => {
  const state = withRental('RA1');
  expect(selectors.selectLookUpRental('RA1')(state)).toMatchObject({ renter: { first_name: 'Ann' } });
  // The stored rental gets an empty number, so comparing numbers alone would find it for an empty
  // argument. The selector has to turn that argument down first.
  const id = key('nuvi.session.rental.lookup_rentals.0.rental_agreement_identifier');
  expect(selectors.selectLookUpRental('')(write(state, id, ''))).toBeUndefined();
});

test('Without a ticket there are no charges', () => {
  // Both halves of the split bill keep their seven categories even when there are no lines to put
  // in them.
  const categories = [[], [], [], [], [], [], []];
  expect(selectors.selectRentalTicketDetails(emptyState)).toEqual({
    priceSummary: {},
    paymentCardDetails: {},
    paymentType: '',
    formattedDifferenceInRentalCost: '',
    formattedEstimatedTotalView: '',
    contractName: '',
    showContractName: false,
    showBillTo: false,
    renter: categories,
    billTo: categories,
    billToContractName: '',
    billToFormattedTotalAmount: '',
    hasUnlimitedMileage: false,
    returnLocationPhoneNumber: '',
    isEURental: false,
    isQuebecRenter: false,
  });
});

test('What the company pays stands in the place of its name, unless that is hidden', () => {
  const state = withRental('RA4');
  const contract = key('nuvi.session.rental.ticket.contract_details');
  const lines = key(
    'nuvi.session.rental.ticket.car_class_details.vehicle_rates.0.price_summary.payment_line_items',
  );
  // Writes the contract's name and its hide flag into the ticket, then returns just the two flags
  // under test. The optional state lets a caller change the payment lines first.
  const show = (hide_contract_name: boolean, from = state) => {
    const named = write(from, contract, { contract_name: 'Acme Ltd', hide_contract_name });
    const { showContractName, showBillTo } = selectors.selectRentalTicketDetails(named);
    return { showContractName, showBillTo };
  };
  expect(show(false)).toEqual({ showContractName: false, showBillTo: true });
  // Without payment lines nothing is billed to the company, so its name is shown instead.
  expect(show(false, write(state, lines, {} as never))).toEqual({
    showContractName: true,
    showBillTo: false,
  });
  // The payment lines are still there, but a hidden name switches off both flags.
  expect(show(true)).toEqual({ showContractName: false, showBillTo: false });
  // These two come from the first bill-to subtotal of the price summary, not from the contract
  // that show writes.
  expect(selectors.selectRentalTicketDetails(state)).toMatchObject({
    billToContractName: 'Acme Ltd',
    billToFormattedTotalAmount: '£60.00',
  });
});

test('Special rules hold for rentals in the European Union and for renters from Quebec in Canada', () => {
  const marks = (state = emptyState) => {
    const { isEURental, isQuebecRenter } = selectors.selectRentalTicketDetails(state);
    return { isEURental, isQuebecRenter };
  };
  expect(marks(withRental('RA12'))).toEqual({ isEURental: true, isQuebecRenter: false });
  const quebec = withRental('RA11');
  expect(marks(quebec)).toEqual({ isEURental: false, isQuebecRenter: true });
  const country = below(key('nuvi.session.rental.ticket.driver_info.address'), 'country_code');
  // The subdivision code still says Quebec; changing the country alone must be enough to clear the
  // mark.
  expect(marks(write(quebec, country, 'FRA')).isQuebecRenter).toBe(false);
});
