/*
 * Checks what the session selectors tell about a booking: prices, extras, protections, fees and
 * times. Most tests start from stateWithReservation, which takes a booking number and optional
 * changes, and then use write with paths built by below to set the one value under test. Dates
 * also depend on the preferred locale, which lies outside the state and is therefore cleared after
 * each test.
 */
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { removeFromStorage } from '@/foundation/storage';
import { write } from '../create-slice';
import { below, key } from '../selecting';
import * as selectors from './session';
import { emptyState, stateWith, stateWithReservation } from './testing';

const reservation = key('nuvi.session.prax.reservation');
/**
 * Passed as the third argument where a test needs the booking to carry its confirmation number.
 */
const booked = { confirmationNumber: '70001' };

// Runs even when a test fails halfway, so a country set there cannot change the dates that later
// tests expect.
afterEach(() => removeFromStorage('androidPreferredLocale'));

test('Without a booking everything has its empty value', () => {
  // The seven groups exist for insurance, equipment and fuel alike, so readers can go through them
  // without checking for a booking.
  const noGroups = {
    all: [],
    charged: [],
    included: [],
    mandatory: [],
    optional: [],
    selected: [],
    waived: [],
  };
  // Fields that are undefined without a booking, such as the confirmation number, are not listed,
  // because toEqual ignores them.
  expect(selectors.selectReservationSession(emptyState)).toEqual({
    chargeType: 'PAYLATER',
    carClasses: [],
    currencies: [],
    coupons: [],
    protections: [],
    driverInfo: {},
    formattedExtras: { insurance: noGroups, equipment: noGroups, fuel: noGroups },
    reservationTotalAmount: '',
    deliveryType: '',
    collectionType: '',
    originalValueWithoutRedemption: '',
    carClassRedemptionDayCount: 0,
    hasLimitedOrADAEquipment: false,
    isPickUpLimitedAdvanceNotice: false,
    deliveryAllowed: false,
    collectionAllowed: false,
    hasVolatileCurrency: false,
    shouldDisplayNetRate: false,
  });
  expect(selectors.selectNoRedemptionAllowed(emptyState)).toBe(true);
  // Some fallbacks are real values and not empty ones: the currency, the travel purpose and the
  // region below.
  expect(selectors.selectReturnLocationCurrency(emptyState)).toBe('USD');
  expect(selectors.selectSessionTravelPurpose(emptyState)).toBe('BUSINESS');
  expect(selectors.selectReservationExtras(emptyState)).toEqual({ insurance: [] });
  expect(selectors.selectPickupLocationRegion(emptyState)).toBe('GB');
  expect(selectors.selectDeliveryCollectionSession(emptyState)).toEqual({
    deliveryAllowed: false,
    collectionAllowed: false,
  });
});

test('A booking is told with its price, extras and driver', () => {
  const session = selectors.selectReservationSession(stateWithReservation('70001', {}, booked));
  expect(session).toMatchObject({
    confirmationNumber: '70001',
    rentalState: 'UPCOMING',
    locationDetails: { id: '1002' },
    driverInfo: { first_name: 'Ann' },
    reservationTotalAmount: '£100.00',
    hasLimitedOrADAEquipment: false,
  });
});

test('Chosen equipment for a driver, or on request, is limited', () => {
  // Builds a booking with one piece of the given equipment and reads the flag back. Of the three
  // codes, GPS alone leaves it false.
  const isLimited = (code: string) =>
    selectors.selectReservationSession(stateWithReservation('70001', { extras: { [code]: 1 } }))
      .hasLimitedOrADAEquipment;
  expect(['GPS', 'HCL', 'CST'].map(isLimited)).toEqual([false, true, true]);
});

test('What is paid with points has the price of paying later', () => {
  const agreedPrice = { total: 123456, vehicleClass: 'ECAR', days: 3 };
  // One of the three days is paid with points. The reservation keeps REDEMPTION as its charge
  // type, while selectChargeType and the rates go by PAYLATER, since the remaining amount is
  // priced that way. Both totals must therefore read £1,204.56.
  const state = stateWithReservation('70001', { chargeType: 'REDEMPTION', redeemedDays: 1, agreedPrice });
  expect(selectors.selectReservationChargeType(state)).toBe('REDEMPTION');
  expect(selectors.selectChargeType(state)).toBe('PAYLATER');
  // The rates come in persistent form, hence get instead of a property.
  expect(selectors.selectCurrentRates(state)?.get('charge_type')).toBe('PAYLATER');
  expect(selectors.selectReservationSession(state).reservationTotalAmount).toBe('£1,204.56');
  expect(selectors.selectVehicleTotalRates(state).paylaterTotalAmount).toBe('£1,204.56');
});

test('The saving of paying now is written without its minus', () => {
  const state = stateWithReservation('70001', { vehicleClass: 'ICAR' });
  // The field holds the size of the saving, so the text has no sign.
  expect(selectors.selectVehicleTotalRates(state)).toMatchObject({ diffPrepay: '£9.50' });
});

test('A sold-out class is not found, and none without a code', () => {
  const state = stateWithReservation('70001');
  const [first] = selectors.selectVehicleClasses(state);
  // The code is taken from the stored class itself, so the test does not depend on which class
  // comes first.
  const code = first?.code ?? '';
  expect(selectors.selectSingleVehicle(code)(state)).toEqual(first);
  // Changing the status of that same class is enough to make the lookup by its code come back
  // undefined.
  const status = below(below(below(reservation, 'car_classes'), 0), 'status');
  expect(selectors.selectSingleVehicle(code)(write(state, status, 'SOLD_OUT'))).toBeUndefined();
  // The first class gets an empty truck_url, and an empty code must still find nothing.
  const address = below(below(below(reservation, 'car_classes'), 0), 'truck_url');
  expect(selectors.selectSingleVehicle('')(write(state, address, ''))).toBeUndefined();
});

test('Recommended are only protections that are not included', () => {
  const recommended = below(reservation, 'highly_recommended_protections');
  // Both codes are recommended, but TPL is already included in the booking, so CDW is the one
  // left, with its name and price filled in.
  const state = write(stateWithReservation('70001'), recommended, ['TPL', 'CDW']);
  expect(selectors.selectReservationSession(state).protections).toMatchObject([
    { protectionCode: 'CDW', protectionName: 'Damage waiver', price: '£10.00' },
  ]);
});

// The amount is compared as text: "0.00" with no points is a net rate, "0" is not. With 500 points
// used, a total of "0.00" means that points paid for the rental, so the flag stays false.
test.each([
  ['0.00', 0, true],
  ['0.00', 500, false],
  ['0', 0, false],
])('A total of %s with %d points is a net rate: %s', (amount, points, isNet) => {
  const vehicle = below(reservation, 'car_class_details');
  const rate = below(below(vehicle, 'vehicle_rates'), 0);
  const total = below(below(below(rate, 'price_summary'), 'estimated_total_view'), 'amount');
  const state = write(stateWithReservation('70001'), total, amount);
  // The points go in on top of the state that already has the new total, so both conditions hold
  // at once.
  const { shouldDisplayNetRate } = selectors.selectReservationSession(
    write(state, below(vehicle, 'kplus_points_used'), points),
  );
  expect(shouldDisplayNetRate).toBe(isNet);
});

test('Only a fee that applies is told', () => {
  // This booking has a fee that applies, so the fee and the refund are both told as formatted
  // amounts.
  const state = stateWithReservation('70021', {}, { confirmationNumber: '70021' });
  expect(selectors.selectReservationCancelFeeDetails(state)).toMatchObject({
    cancelationFeeAmount: '£20.00',
    cancelationRefundedAmount: '£85.50',
  });
  const fees = below(below(reservation, 'cancellation_details'), 'cancel_fee_details');
  // Nothing but the mark on the first fee changes. The amounts are still stored, yet all three
  // texts must be empty.
  const free = write(state, below(below(fees, 0), 'fee_apply'), false);
  expect(Object.values(selectors.selectReservationCancelFeeDetails(free))).toEqual(['', '', '']);
});

test('A time is cut up, and its date written anew in another country', () => {
  const state = write(stateWithReservation('70001'), below(reservation, 'pickup_time'), '2025-01-05T10:30');
  const british = selectors.selectSessionPickupDateTimeStrings(state);
  expect(british).toMatchObject({ date: '2025-01-05', time: '10:30', rawTime: '2025-01-05T10:30' });
  // toBe asks for the very same object: with state and country unchanged, a second read must not
  // build a new one.
  expect(selectors.selectSessionPickupDateTimeStrings(state)).toBe(british);

  // The state stays the same here, so the new text shows that the selector also follows the
  // country. The object read earlier keeps its British text.
  setPreferredLocale({ regionCode: 'US' });
  const { formattedDate } = selectors.selectSessionPickupDateTimeStrings(state);
  expect([british.formattedDate, formattedDate]).toEqual(['Sun, 5 Jan', 'Sun, Jan 5']);
  expect(selectors.selectSessionPickupDateTimeStrings(emptyState)).toEqual({
    formattedDate: '',
    time: '',
    rawTime: '',
    date: '',
  });
});

test('A link or an earlier booking counts only when it brought something along', () => {
  // A message is enough to count as something brought along, whereas the state without preSelected
  // has nothing to offer.
  const preSelected = { messages: [{ code: 'EXPIRED', message: 'Too late' }] };
  expect(selectors.hasAnotherReservationValues(stateWith({}))).toBe(false);
  expect(selectors.hasAnotherReservationValues(stateWith({ preSelected }))).toBe(true);
  expect(selectors.selectDeeplinkExpired(stateWith({ preSelected }))).toMatchObject({ code: 'EXPIRED' });
});

test('Of an extra that was chosen twice the later quantity counts', () => {
  // GPS is stored with 1 and then with 2. The result is 2, not the sum 3, because the later entry
  // replaces the earlier one. A quantity of 0 is kept and not dropped.
  const chosen = [1, 2].map(quantity => ({ code: 'GPS', quantity }));
  const state = write(emptyState, key('nuvi.ui.reservations.extras'), [
    ...chosen,
    { code: 'CDW', quantity: 0 },
  ]);
  expect(selectors.selectExtras(state)).toEqual({ GPS: 2, CDW: 0 });
});
