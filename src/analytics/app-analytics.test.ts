/*
 * Checks which events reach the service for which pages, and what they carry. The service and the
 * consent are mocked, while the store is real, so a booking is dispatched into it and read back
 * through the selectors. The module under test keeps its state from test to test: the first test
 * sees it before its start and then initializes it, and the later ones rely on that.
 */
import { REQUEST } from '@/client-library/constants';
import { globalDispatch } from '@/state/global-store';
import '@/state/store';
import * as service from '@/platform/app-analytics';
import * as app from './app-analytics';
import { hasAllowTargetedAdvertising } from './consent';
import { AnalyticsState } from './pages';

jest.mock('@/platform/app-analytics');
jest.mock('./consent');

const { driverDetails, home, reservationConfirmation, reviewAndReserve, vehicleClass } = AnalyticsState;

const log = jest.spyOn(console, 'log').mockImplementation();

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the console stays silent. Consent
  // is set again because the first test takes it away.
  jest.clearAllMocks();
  jest.mocked(hasAllowTargetedAdvertising).mockReturnValue(true);
});

/** The events of a page behind the page itself. */
async function show(page: string, previous?: string) {
  await app.trackScreenForFirebase(page, previous);
  // The first call must be the page itself; what remains are the events of its booking step, as
  // pairs of name and parameters.
  const [[, screen] = [], ...events] = jest.mocked(service.logEvent).mock.calls;
  expect(screen).toEqual({ firebase_screen: page, firebase_screen_class: page });
  // Lets a second `show` in the same test start without the calls of the first.
  jest.clearAllMocks();
  return events;
}

const payment = (amount: string) => ({ code: 'GBP', amount });

function book(reservation: object) {
  globalDispatch({ type: REQUEST.UPDATE_SESSION, session: { prax: { reservation } } });
}

test('sends nothing before its start, and collects only with consent to advertising', async () => {
  await app.trackScreenForFirebase(home);
  expect(service.logEvent).not.toHaveBeenCalled();

  // Nothing was sent above because the start was missing; from here on the missing consent alone
  // holds events back.
  jest.mocked(hasAllowTargetedAdvertising).mockReturnValue(false);
  jest.mocked(service.getAppInstanceId).mockResolvedValue('I1');
  await app.initializeFirebaseAnalytics();
  // The second start must do nothing: one recorded call, `[[false]]`, shows that.
  await app.initializeFirebaseAnalytics();
  expect(jest.mocked(service.setAnalyticsCollection).mock.calls).toEqual([[false]]);
  expect(app.getFirebaseInstanceId()).toBe('I1');
  await app.trackScreenForFirebase(home);
  app.trackAddToCartEvent();
  expect(service.logEvent).not.toHaveBeenCalled();
});

// The previous page decides: review after driver details is no new checkout, and a confirmation is
// a purchase only straight after the review.
test.each([
  [home, undefined, []],
  [AnalyticsState.modVehicleClass, undefined, []],
  [vehicleClass, undefined, ['start_reservation']],
  [reviewAndReserve, undefined, ['begin_checkout']],
  [reviewAndReserve, driverDetails, []],
  [reservationConfirmation, reviewAndReserve, ['purchase']],
  [reservationConfirmation, home, []],
])('%s after %s tells %j', async (page, previous, expected) => {
  expect((await show(page, previous)).map(([name]) => name)).toEqual(expected);
});

test('tells what was booked, and that the next booking begins as usual', async () => {
  const extra = {
    code: 'GPS',
    status: 'OPTIONAL',
    selected_quantity: 2,
    total_amount_payment: payment('12.50'),
  };
  book({
    confirmation_number: '70001',
    pickup_location: { id: 'L1' },
    return_location: { id: 'L2' },
    car_class_details: {
      code: 'ECAR',
      vehicle_rates: [
        {
          charge_type: 'PAYLATER',
          extras: { equipment: [extra, { ...extra, code: 'SKI', selected_quantity: 0 }] },
          price_summary: {
            estimated_total_payment: payment('120.00'),
            estimated_total_vehicle_payment: payment('100.00'),
            estimated_total_taxes_and_fees_payment: payment('7.50'),
          },
        },
      ],
    },
  });
  // The purchase must still carry this flow, and only the event after it is 'regular' again.
  app.updateFlowType('start another reservation');
  const [[, purchase] = []] = await show(reservationConfirmation, reviewAndReserve);
  // The extra with quantity 0 is left out. 12.5 is the total of both GPS units, and the tax stays
  // text while the other amounts become numbers.
  expect(purchase).toEqual({
    flow_type: 'start another reservation',
    currency: 'GBP',
    value: 120,
    items: [
      { item_id: 'ECAR', quantity: 1, item_category: 'vehicle', price: 100 },
      { item_id: 'GPS', quantity: 2, item_category: 'extra', price: 12.5 },
    ],
    pickup_id: 'L1',
    dropoff_id: 'L2',
    transaction_id: '70001',
    payment_type: 'PAYLATER',
    tax: '7.50',
  });
  expect(await show(vehicleClass)).toEqual([['start_reservation', { flow_type: 'regular' }]]);
});

test('a booking without a car is told with empty values', async () => {
  book({});
  const [[, checkout] = []] = await show(reviewAndReserve);
  expect(checkout).toMatchObject({
    currency: '',
    value: 0,
    items: [{ item_id: '', quantity: 1, item_category: 'vehicle', price: 0 }],
    pickup_id: '',
  });
});

test('a failure of the service stays in the log', async () => {
  // Rejects only the first call, the page view. The tracking promise still resolves, and the error
  // is found in the last line logged.
  jest.mocked(service.logEvent).mockRejectedValueOnce(new Error('No network'));
  await app.trackScreenForFirebase(vehicleClass);
  expect(log.mock.calls.at(-1)).toEqual(expect.arrayContaining(['Error: No network']));
});
