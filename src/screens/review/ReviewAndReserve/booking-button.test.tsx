/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import type { CarClassSelection } from '@/client-library/records';
import type { RouteDestination } from '@/foundation/destinations';
import { fillInTrip } from '@/screens/booking/testing';
import { initiateReservation, setCarClass, setDriverEmail } from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal, hideToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalText, selectModalVisible, selectToastVisible } from '@/state/selectors/app-ui';
import { useReviewAndReserve } from './useReviewAndReserve';

/**
 * Collects the names of the screens in the order they are opened. Jest lifts jest.mock above the
 * imports and lets its factory use outer variables only if their names begin with mock. The array
 * is touched only when a way is taken, by which time it exists.
 */
const mockWays: string[] = [];
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => ({}),
  navigateTo: ({ pathname }: RouteDestination) => void mockWays.push(pathname),
  resetStack: () => void mockWays.push('reservationConfirmation'),
}));
jest.mock('@/navigation/useNativeBackHandler', () => ({ useNativeBackHandler: () => {} }));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
// The store outlives a test, so the booking and the modal of the last one have to go. Setting the
// length to 0 empties the very array that the mocks push to.
beforeEach(() => {
  sandbox.reset();
  reservationClean();
  hideModal();
  mockWays.length = 0;
});
afterAll(() => sandbox.close());

/**
 * The order counts: the trip is filled in and initiated before a car is chosen, and the hook
 * renders last, so that its first render already sees the booking.
 */
async function review(trip: object, car: CarClassSelection = {}) {
  await fillInTrip();
  await initiateReservation({ payload: trip });
  await setCarClass({ code: 'ICAR', ...car });
  const { result } = renderHook(useReviewAndReserve, { wrapper });
  // Looks up the handler at the moment of the press. One taken out earlier would belong to an old
  // render and miss what has changed since.
  const press = (name: 'handleOnPressButton' | 'onContinueFromPrepayTermModal') =>
    act(async () => {
      await result.current[name]();
    });
  return { result, press };
}
const visible = () => selectModalVisible(globalState());

// The first press only opens the terms. Continuing leads to the driver, as no email is known, and
// the next press leads there again instead of back to the terms, so the acceptance is remembered.
// With an email the third press reaches the payment.
test('A guest who pays now accepts the terms once, then names the driver, then pays', async () => {
  const { press } = await review({}, { prepay_selected: true });
  await press('handleOnPressButton');
  expect([visible(), mockWays]).toEqual(['prepayAcceptanceTerms', []]);
  await press('onContinueFromPrepayTermModal');
  await press('handleOnPressButton');
  act(() => setDriverEmail('gil@example.com'));
  await press('handleOnPressButton');
  expect(mockWays).toEqual(['driverDetails', 'driverDetails', 'reservationPaymentMethodWebview']);
});

test.each([{}, { prepay_selected: true }])(
  'Nobody books or pays before the account has its answers, with %j',
  async car => {
    const { press } = await review({ contract_number: 'CORP1', travel_purpose: 'BUSINESS' }, car);
    act(() => setDriverEmail('gil@example.com'));
    // The email is set by now, so a missing driver can't be what stops the press. With the prepaid
    // car the terms stay closed too: the answers come first.
    await press('handleOnPressButton');
    // Read before the toast is hidden, or there would be nothing left to check. The test hides it
    // itself, as beforeEach only hides modals.
    const toast = selectToastVisible(globalState());
    act(() => hideToast('additionalInfoNotProvided'));
    expect([toast, visible(), mockWays]).toEqual(['additionalInfoNotProvided', '', []]);
  },
);

test('Whom the server asks to call gets its words and the number', async () => {
  const { press } = await review({});
  act(() => setDriverEmail('gil@example.com'));
  const message = {
    code: 'CALL',
    message: 'Please call us.',
    priority: 'ERROR',
    display_as: 'callus',
  } as const;
  // Has to be planned before the press, which is what sends the commit.
  await sandbox.plan({ method: 'POST', path: 'reservations/commit', messages: [message] });
  await press('handleOnPressButton');
  expect([visible(), selectModalText(globalState())]).toEqual(['callSupport', 'Please call us.']);
});
