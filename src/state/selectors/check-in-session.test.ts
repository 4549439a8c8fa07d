/*
 * Runs the check-in selectors against whole states and compares what they give. stateWithCheckIn
 * builds a state from a confirmation number, and a test that needs a variation passes it through
 * write or deleteIn and hands the resulting state to the selector. Nearly all paths lie below the
 * check-in's ticket, its driver or the first vehicle rate. The cases dwell on what is missing,
 * since a selector may answer that with an empty text, an empty list or undefined, and callers can
 * tell these apart.
 */
import type { State } from '@/client-library';
import type { Extra, NationalId, PaymentLine } from '@/client-library/records';
import { removeFromStorage, setStorageString } from '@/foundation/storage';
import { write } from '../create-slice';
import { key } from '../selecting';
import * as selectors from './check-in-session';
import { emptyState, stateWithCheckIn } from './testing';

/**
 * Shared by all the tests below, which must derive their own state from it and leave this one as
 * it is.
 */
const checkIn = stateWithCheckIn('70001');
/**
 * Prefix for the price and extras paths. The 0 picks the first rate of the list, so a value
 * written below it belongs to that rate alone.
 */
const rate = 'nuvi.session.check_in.ticket.car_class_details.vehicle_rates.0';

test('Without a check-in all is empty', () => {
  // The session check-in falls back to an empty Map, so its size can be read at once, while the
  // ticket has no fallback and is undefined.
  expect(selectors.selectSessionCheckIn(emptyState).size).toBe(0);
  expect(selectors.selectCheckInTicket(emptyState)).toBeUndefined();
  expect(selectors.selectConfirmationNumber(emptyState)).toBe('');
  // Without a rate there is not even a pair of lists. A rate without extras gives two empty lists
  // instead, as the test of mandatory protections shows.
  expect(selectors.selectProtections(emptyState)).toEqual([]);
  // The selector also has an image, undefined here; toEqual passes over keys whose value is
  // undefined.
  expect(selectors.selectCheckInCarClassData(emptyState)).toEqual({ name: '', makeModel: '' });
  expect(selectors.selectCheckInDriversLicenseData(emptyState)).toEqual({
    expirationDate: '',
    address: '',
    isExpired: false,
  });
  expect(selectors.selectEstimatedDrawerData(emptyState)).toEqual({
    estimatedTotalAmount: '',
    estimatedTotalSymbol: '',
    estimatedTotalSeparator: '',
    resDays: '',
    dailyVehicleRate: '',
    dailyRateType: '',
    isUnlimitedMiles: false,
    vehicleList: [],
    protectionProductsList: [],
    extrasProductList: [],
    taxesAndFeesList: [],
    adjustmentsList: [],
  });
  // Both confirmation numbers are '' here and so count as equal. The answer is false because the
  // ticket's two permissions fall back to false.
  expect(selectors.selectPostCheckInReservationEligibility(emptyState)).toEqual({
    cancel: { allowed: false },
    modify: { allowed: false },
  });
});

test('A check-in tells its vehicle, branch, driver and policies', () => {
  expect(selectors.selectCheckInCarClassData(checkIn)).toMatchObject({
    name: 'Economy',
    makeModel: 'Kovara One',
  });
  expect(selectors.selectPickUpLocationInfo(checkIn).hours?.[0]?.days).not.toHaveLength(0);
  expect(selectors.selectREQ4Policy(checkIn)).toEqual([
    { code: 'REQ4', policy_text: expect.stringContaining('second card') },
  ]);
  const declined = stateWithCheckIn('70001', { declinedProtections: ['PAI', 'CDW'] });
  // The codes are given as PAI, CDW and expected as CDW, PAI. The selector only maps the list it
  // reads, so it is not the place where they are put in order.
  expect(selectors.selectDeclinedProtectionCodes(declined)).toEqual(['CDW', 'PAI']);
});

const nationalId = (id_number: string) => ({ id_type: 'PASSPORT', id_number }) as NationalId;

test.each([
  ['the first of the ticket', [nationalId('T1'), nationalId('T2')], 'T1'],
  ['none, when the ticket has an empty list', [], undefined],
  ["the driver's, when the ticket has no list", undefined, 'D1'],
])('The national ID is %s', (_, ofTicket, expected) => {
  // D1 is on file in all three cases. That is why undefined in the second case proves that an
  // empty ticket list keeps the driver's list out.
  const driver = write(checkIn, key('nuvi.session.check_in.driver_info.national_ids'), [nationalId('D1')]);
  const ids = key('nuvi.session.check_in.ticket.driver_info.national_ids');
  // An empty array is truthy and is written; just the undefined of the last case leaves the ticket
  // without a list.
  const state = ofTicket ? write(driver, ids, ofTicket) : driver;
  expect(selectors.selectNationalIdDetails(state)?.id_number).toBe(expected);
});

test("What is not on file of a driver comes from the ticket's own driver", () => {
  // It has no date of birth on purpose: a date in the result can then only come from the licence
  // on file.
  const license = { license_number: '1', country_code: 'GB', expired: false };
  const path = key('nuvi.session.check_in.ticket.driver_info.license_profile');
  // Both states get the same ticket licence, so the difference in the results comes from what is
  // on file for each driver.
  const [known, unknown] = [checkIn, stateWithCheckIn('70002')].map(state =>
    selectors.selectCheckInStartDriverInfo(write(state, path, license)),
  );
  expect(known).toMatchObject({ licenseProfile: { date_of_birth: expect.any(String) }, address: {} });
  // The address is undefined here, which toEqual treats like a missing key.
  expect(unknown).toEqual({ licenseProfile: license });
});

describe('Charges', () => {
  const line = (code: string, symbol = '£', amount = '9.00') =>
    ({
      code,
      rate_quantity: 2,
      rate_type: 'DAILY',
      rate_amount_view: { symbol, format: `${symbol}${amount}` },
      total_amount_view: { amount },
    }) as PaymentLine;
  // Replaces the line items as a whole: a category that isn't passed is missing from the summary.
  // The other parts of the price summary stay.
  const withLines = (lines: Partial<Record<PaymentLine['category'], PaymentLine[]>>) =>
    write(checkIn, key(`${rate}.price_summary.payment_line_items`), lines as never);

  test('stand in sections, each in the order of the server', () => {
    const charges = selectors.selectEstimatedDrawerData(
      withLines({
        VEHICLE_RATE: [line('free', '£', '0.00'), line('paid')],
        EQUIPMENT: [line('seat')],
        MISCELLANEOUS: [line('other')],
        TAX: [line('tax')],
        FEE: [line('fee')],
        SAVINGS: [line('saving')],
        KPLUS_REDEMPTION_SAVINGS: [line('money'), line('points', 'Pts'), line('more points', 'Pts')],
      }),
    );
    const codes = (lines: PaymentLine[]) => lines.map(({ code }) => code).join();
    // The total is not added up from the lines, which come to 81.00 at most; it is the one the
    // price summary already had.
    expect(charges).toMatchObject({ estimatedTotalAmount: '106.00', estimatedTotalSymbol: '£' });
    // The first rate counts for the days, even when it is free and so not listed.
    expect(charges).toMatchObject({ resDays: '2', dailyVehicleRate: '£0.00', dailyRateType: 'DAILY' });
    // The line of 0.00 is left out of the list, though it still supplies the daily rate above.
    expect(codes(charges.vehicleList)).toBe('paid');
    expect(codes(charges.extrasProductList)).toBe('seat,other');
    expect(codes(charges.taxesAndFeesList)).toBe('tax,fee');
    // Of the three redemption lines, the one in pounds and the second one in Pts drop out. The
    // first in Pts stays and goes before the savings.
    expect(codes(charges.adjustmentsList)).toBe('points,saving');
    expect(charges.protectionProductsList).toEqual([]);
  });

  test('name the fee of young renters', () => {
    expect(selectors.selectYoungRenterFee(stateWithCheckIn('70006'))?.code).toBe('00036');
    expect(selectors.selectYoungRenterFee(checkIn)).toBeUndefined();
  });
});

test('Mandatory protections are apart from all others', () => {
  const codes = (state: State) =>
    selectors.selectProtections(state).map(list => list.map(({ code }) => code));
  expect(codes(checkIn)).toEqual([['THW'], ['CDW', 'PAI', 'TPL']]);
  const onlyMandatory = [{ code: 'THW', status: 'MANDATORY' } as Extra];
  // The second list is there even when it has nothing in it, so callers can take the pair apart by
  // position.
  expect(codes(write(checkIn, key(`${rate}.extras.insurance`), onlyMandatory))).toEqual([['THW'], []]);
  expect(codes(checkIn.deleteIn(key(`${rate}.extras`)))).toEqual([[], []]);
});

describe('The member as the driver', () => {
  const member = stateWithCheckIn('70001', {}, { memberNumber: 'K2' });
  // A selector is a plain function of the state, so it can be kept under a short name.
  const select = selectors.selectLastNameMatchDriverInfoPRAX;

  test('is found by the last name, letter by letter', () => {
    expect(select(member)).toMatchObject({
      last_name: 'Lee',
      address_profile: { city: 'Canterbury' },
      license_profile: { date_of_birth: expect.any(String), expired: false },
      profile: { basic_profile: { individual_id: 'I-K2' } },
    });
    const lastName = key('nuvi.session.check_in.ticket.driver_info.last_name');
    // The names are compared strictly: LEE does not match the member's Lee, and the result is
    // undefined rather than a partial driver.
    expect(select(write(member, lastName, 'LEE'))).toBeUndefined();
    expect(select(checkIn)).toBeUndefined();
  });

  test('may have neither address, licence nor contact', () => {
    // Each round deletes one profile from the state the round before returned, starting with the
    // member's.
    const bare = ['contact_profile', 'license_profile', 'address_profile'].reduce<State>(
      (state, name) => state.deleteIn([...key('nuvi.session.prax.profile'), name]),
      member,
    );
    // A contact is filled in with an empty e-mail and no phones, whereas a missing licence stays
    // undefined. Screens can read the first without a check but not the second.
    expect(select(bare)).toMatchObject({ first_name: 'Ann', contact_profile: { email: '', phones: [] } });
    expect(select(bare)?.license_profile).toBeUndefined();
  });
});

describe('Payment', () => {
  const american = stateWithCheckIn('70005');
  const checkedIn = stateWithCheckIn('70034');
  const corporate = (state: State) =>
    write(state, key('nuvi.session.check_in.ticket.line_of_business'), 'CORPORATE');

  // The columns are the state, whether a finished check-in is to be ignored, and the expected
  // answer. The last two rows differ in that flag alone.
  test.each([
    ['in North America', american, false, true],
    ['elsewhere', checkIn, false, false],
    ['for a company', corporate(american), false, false],
    ['after the check-in', checkedIn, false, false],
    ['after the check-in, when that does not matter', checkedIn, true, true],
  ])('has a step of its own: %s', (_, state, ignoreCheckedIn, expected) => {
    expect(selectors.selectIsPaymentLanguageOptimizations(ignoreCheckedIn)(state)).toBe(expected);
  });

  test.each([
    ['debugForceOn', true, true],
    ['debugForceOff', false, false],
    ['something else', false, true],
  ])('has that step as a developer wants it: %s', (choice, elsewhere, inAmerica) => {
    // The choice must be stored before the selectors run and is removed before the expectation, so
    // that a failed comparison does not leave it to later tests. An unknown word changes nothing:
    // the answers are then the usual false and true.
    setStorageString('debugCheckInPaymentLanguageOptimization', choice);
    const results = [checkIn, american].map(selectors.selectIsPaymentLanguageOptimizations());
    removeFromStorage('debugCheckInPaymentLanguageOptimization');
    expect(results).toEqual([elsewhere, inAmerica]);
  });

  const amount = (text: string) =>
    write(checkIn, key(`${rate}.price_summary.renter_subtotal_view.amount`), text);

  // Only a company price that shows the renter owes nothing makes the card needless. A private
  // rental at 0.00 still needs one, and so does a company rental whose price is missing or
  // unreadable.
  test.each([
    ['the company pays all of it', stateWithCheckIn('70015'), false],
    ['the company pays a part', stateWithCheckIn('70014'), true],
    ['a private rental costs nothing', amount('0.00'), true],
    ["a company's price can't be read", corporate(amount('')), true],
    ['a company has no price', corporate(checkIn.deleteIn(key(rate))), true],
  ])('Whether a card is needed when %s', (_, state, expected) => {
    expect(selectors.selectCheckInNeedsPaymentMethod(state)).toBe(expected);
  });

  test('is told with the chosen card and the contract', () => {
    const card = { vri_failed: true };
    // The card is written outside the session's check-in, and both screens below have to pick it
    // up from there.
    const state = write(
      stateWithCheckIn('70014'),
      key('nuvi.tovo.ticket.payment.card_details'),
      card as never,
    );
    expect(selectors.selectCheckInPaymentDetailsScreenData(state)).toMatchObject({
      lineOfBusiness: 'CORPORATE',
      contractName: 'Acme Ltd',
      chargeType: 'PAYLATER',
      countryCode: 'GB',
      selectedCard: card,
    });
    expect(selectors.selectCheckInCompletedScreenData(state)).toMatchObject({
      countryRegion: 'GB',
      selectedCard: card,
      priceSummary: { estimated_total_view: { format: '£150.00' } },
    });
    // An empty contract gives the name '', while the plain check-in gives undefined; the two
    // answers must stay distinct.
    const nameless = write(state, key('nuvi.session.check_in.ticket.contract_details'), {} as never);
    expect(selectors.selectCheckInPaymentDetailsScreenData(nameless).contractName).toBe('');
    expect(selectors.selectCheckInPaymentDetailsScreenData(checkIn).contractName).toBeUndefined();
  });
});

test('What may still be changed holds only for the booking that was checked in', () => {
  // Only the booking's number changes; the ticket keeps 70001 and its permissions. With 70002 the
  // numbers differ, and both permissions turn false although the ticket grants them.
  const select = (confirmationNumber: string) =>
    selectors.selectPostCheckInReservationEligibility(
      write(checkIn, key('nuvi.session.prax.reservation.confirmation_number'), confirmationNumber),
    );
  expect(select('70001')).toEqual({ cancel: { allowed: true }, modify: { allowed: true } });
  expect(select('70002')).toEqual({ cancel: { allowed: false }, modify: { allowed: false } });
});
