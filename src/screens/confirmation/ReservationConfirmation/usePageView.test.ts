/*
 * Checks what usePageView reports to analytics for the confirmation page: the extra context, and
 * whether products and events go along. Route, session, navigation and tracking are mocked, so a
 * case is made of route params and the currency of payment alone. The first report is then taken
 * from the tracking mock.
 */
import { renderHook } from '@testing-library/react-native';

import { ReservationContext, trackStateForAdobe } from '@/analytics';
import type { ReservationSession } from '@/state/selectors/reservation-view';
import type { CheckedInAwareData } from './useCheckedInAwareData';
import { usePageView } from './usePageView';

/**
 * Jest lifts the mock factories above this line and lets them name outside variables only if these
 * start with mock. The params are read at each call, so a case can assign its own.
 */
let mockParams = {};
const mockBooked: Partial<ReservationSession> = {
  locationDetails: { id: '1001' } as ReservationSession['locationDetails'],
  returnLocationDetails: { id: '1001' } as ReservationSession['returnLocationDetails'],
  hasVolatileCurrency: true,
};
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ addListener: () => () => {} }),
  useRoute: () => ({ key: 'own' }),
}));
jest.mock('@/navigation', () => ({ useLocalRouteParams: () => mockParams }));
// Calls the selector without any state, so a selector read this way has to do without its
// argument, as the mocked ones below do.
jest.mock('@/state/use-app-selector', () => ({ useAppSelector: (select: () => unknown) => select() }));
jest.mock('@/state/selectors/reservation-view', () => ({ selectReservationSession: () => mockBooked }));
// Replaces two selectors and leaves the rest of the module real.
jest.mock('@/state/selectors/reservation-session', () => ({
  ...jest.requireActual('@/state/selectors/reservation-session'),
  selectIsCarClassUpgraded: () => false,
  selectCarClassUpgradePrices: () => ({}),
}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  trackStateForAdobe: jest.fn(),
  // An empty list is enough, as the cases check only that productsAndEvents is there, not what it
  // holds.
  getProductsAndEventsForConfirmation: () => ({ events: [] }),
}));

/**
 * The price is shown in GBP, and paidIn is the currency of payment. GBP makes the two equal, EUR
 * makes them differ. The cast is needed because only some fields are filled in.
 */
const rental = (paidIn: string) =>
  ({
    chargeType: 'PAYLATER',
    formattedExtras: { equipment: { selected: [] } },
    carClassDetails: {
      code: 'ECAR',
      vehicle_rates: [
        {
          charge_type: 'PAYLATER',
          price_summary: { estimated_total_payment: { code: paidIn }, estimated_total_view: { code: 'GBP' } },
        },
      ],
    },
  }) as unknown as CheckedInAwareData;

const { modifyNegative, modifyPositive, reservationVolatileCurrency } = ReservationContext;
/**
 * The cases with a lastScreen expect products, those without it expect none.
 */
const fresh = { lastScreen: 'reviewAndReserve' };
const change = { ...fresh, isModify: 'true' };

// The price difference is split by its sign: '-12.50' gives 0 as positive and 12.5 as negative,
// '3' gives 3 and 0, and a missing amount gives 0 for both. The session has a volatile currency in
// all rows, yet only the one paid in EUR reports it, so the currencies have to differ as well.
test.each<[string, object, string, object, boolean]>([
  ['a booking', { ...fresh, isModify: 'false' }, 'GBP', {}, true],
  ['a later visit', { isModify: 'true' }, 'GBP', {}, false],
  ['another currency', {}, 'EUR', { [reservationVolatileCurrency]: 'true' }, false],
  ['a change of unknown price', change, 'GBP', { [modifyPositive]: 0, [modifyNegative]: 0 }, true],
  [
    'a change that makes it cheaper',
    { ...change, modifiedResPriceDifferenceAmount: '-12.50' },
    'GBP',
    { [modifyPositive]: 0, [modifyNegative]: 12.5 },
    true,
  ],
  [
    'a change that makes it dearer',
    { ...change, modifiedResPriceDifferenceAmount: '3' },
    'GBP',
    { [modifyPositive]: 3, [modifyNegative]: 0 },
    true,
  ],
])('reports %s', (_, params, currency, context, hasProducts) => {
  mockParams = params;
  jest.mocked(trackStateForAdobe).mockClear();
  renderHook(() => usePageView(rental(currency), false));
  // Takes the first argument of the first call. If nothing was reported, the destructuring throws
  // and the test fails here.
  const [[reported]] = jest.mocked(trackStateForAdobe).mock.calls as [Parameters<typeof trackStateForAdobe>];
  expect(reported.optionalContext).toEqual(context);
  // Looks for the key itself, so a productsAndEvents that is present but undefined would count as
  // reported.
  expect('productsAndEvents' in reported).toBe(hasProducts);
});
