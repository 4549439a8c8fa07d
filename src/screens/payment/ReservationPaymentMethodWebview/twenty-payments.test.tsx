/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { httpClient } from '@/client-library/request/http-client';
import type { RouteDestination } from '@/foundation/destinations';
import { fillPorts } from '@/foundation/ports';
import { badLine, liveThrough, pressTwice, type BadDay } from '@/hooks/testing';
import { mockScreen } from '@/navigation/testing';
import { enterDriver, fillInTrip, held, numberOf, signInAlice, summary } from '@/screens/booking/testing';
import { useReservationConfirmation } from '@/screens/confirmation/ReservationConfirmation/useReservationConfirmation';
import { priceChosenExtras } from '@/services/booking/car-changes';
import { initiateReservation, updateExtras } from '@/services/booking/reservation';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectPaymentMethods } from '@/state/selectors/profile-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useResPaymentMethodWebview } from './useResPaymentMethodWebview';

/**
 * Collects every route taken, in order. Jest lifts the mock factories above the imports and lets
 * them use outer variables only if their names start with "mock", so keep the prefix here and on
 * mockParams.
 */
const mockWays: string[] = [];
/**
 * Replaced for each booking before the page's hook is rendered, since the mocked
 * useLocalRouteParams reads it at call time.
 */
let mockParams: object = {};
jest.mock('expo-router', () => ({
  // Whoever was led on has left the page.
  useNavigation: () => ({ ...mockScreen, isFocused: () => !mockWays.includes('reservationConfirmation') }),
  useIsFocused: () => true,
  useFocusEffect: () => {},
  useRoute: () => ({ key: 'here' }),
}));
// Each way out of a page leaves a distinct text in mockWays, and the expected outcomes below are
// built from these texts. A changed text here has to change there too.
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => mockParams,
  navigateTo: ({ pathname }: RouteDestination) => void mockWays.push(pathname),
  navigateBack: () => void mockWays.push('back'),
  dismissToScreen: ({ pathname }: RouteDestination) => void mockWays.push(`back to ${pathname}`),
  dismissToDashboard: () => void mockWays.push('dashboard'),
  // Records only the first route of the new stack.
  resetStack: (_: unknown, [{ pathname }]: [RouteDestination]) => void mockWays.push(pathname),
}));
jest.mock('@/navigation/useNativeBackHandler', () => ({ useNativeBackHandler: () => {} }));

let sandbox: AppSandbox;
beforeAll(async () => {
  sandbox = await startAppSandbox();
  // News that comes in late counts as reaching the confirmation, so a late answer can end in the
  // same outcome as a prompt one.
  fillPorts({ tellLateNews: () => void mockWays.push('reservationConfirmation') });
});
afterAll(() => sandbox.close());

const { lost, lostAfterwards, late, refused, broken, brokenAfterwards } = badLine;
const PAGE = { method: 'POST', path: 'reservations/cardSubmissionSession' };
const PAY = { method: 'POST', path: 'reservations/commit' };
/**
 * The table shows its part: a commit with lostAfterwards alone still ends in paid, but if this
 * request is lost as well, the first try ends in offline.
 */
const ASK = { method: 'GET', path: 'session/current' };
/**
 * An outcome starts with the id of the modal. The leading space stands where no modal was shown,
 * so it must stay.
 */
const paid = ' reservationConfirmation';
const toReview = 'back to reviewAndReserve';
/**
 * A failed commit leads to the review, whereas a page that could not be opened leads back by one
 * step, as in noPage.
 */
const offline = `networkErrorModal ${toReview}`;
const noPage = 'networkErrorModal back';
const notCharged = `prepayIsInvalid ${toReview}`;

/** What becomes of the calls, where each try leads, and which buttons of the bank's page are pressed before "accept". */
const payments: [...BadDay, buttons?: string[]][] = [
  [[], [paid]],
  [[{ ...PAY, ...lost }], [offline, paid]],
  [[{ ...PAY, ...lostAfterwards }], [paid]],
  [[{ ...PAY, ...refused }], [notCharged, paid]],
  [[], [notCharged, ` ${toReview}`, ` ${toReview}`, paid], ['decline', 'no-transaction', 'no-reservation']],
  [[{ ...PAY, goTo: { children: ['TIMEDOUT'] } }], [`sessionTimeout ${toReview}`, paid]],
  [[{ ...PAY, ...late }], [paid]],
  [[{ ...PAY, ...brokenAfterwards }], [paid]],
  [[{ ...PAGE, ...lost }], [noPage, paid]],
  [
    [
      { ...PAY, ...lostAfterwards },
      { ...ASK, ...lost },
    ],
    [offline, paid],
  ],
  [
    [
      { ...PAY, ...broken },
      { ...ASK, ...lost },
      { ...ASK, ...lost },
    ],
    // The page opens only once nothing is in doubt.
    [offline, noPage, paid],
  ],
];

const CANCEL = { method: 'POST', path: 'reservations/cancel' };
/**
 * Plays the same part for a cancellation: lostAfterwards alone ends in cancelled, and with this
 * request lost too the first try shows the network modal.
 */
const FIND = { method: 'GET', path: 'reservations/retrieve' };
const cancelled = ' dashboard';
const cancellations: BadDay[] = [
  [[{ ...CANCEL, ...lost }], ['networkErrorModal', cancelled]],
  [[{ ...CANCEL, ...lostAfterwards }], [cancelled]],
  [[{ ...CANCEL, ...refused }], ['reservationCancellationErrorModal', cancelled]],
  [
    [
      { ...CANCEL, ...lostAfterwards },
      { ...FIND, ...lost },
    ],
    ['networkErrorModal', cancelled],
  ],
];

/**
 * Counts on through all bookings, so each entry gets a number of its own: the first ends in 1001,
 * the second in 1002.
 */
let cards = 0;

/** Opens the bank's page and presses a button there. The page reports its result twice. */
async function enterCard(button: string): Promise<void> {
  const { result, unmount } = renderHook(useResPaymentMethodWebview, { wrapper });
  // Ends when the page has an address or when the hook has already led away. In the second case
  // there is no page and no button to press.
  await waitFor(() => expect(result.current.uri || mockWays[0]).toBeTruthy(), patiently);
  if (result.current.uri) {
    cards += 1;
    const entry = { button, number: `4111 1111 1111 ${1000 + cards}` };
    const { data } = await httpClient.post<{ addresses: string[] }>(result.current.uri, entry);
    // Stands in for the web view that the handler gets as its second argument.
    const view = { current: { stopLoading() {}, goBack() {}, injectJavaScript() {} } };
    act(() => {
      for (const url of [...data.addresses, ...data.addresses]) {
        result.current.handleNavigationStateChange?.({ url, loading: true, canGoBack: false }, view);
      }
    });
    // Booking goes on after act has returned, so the hook must stay mounted until the first route
    // is recorded.
    await waitFor(() => expect(mockWays).not.toEqual([]), patiently);
  }
  unmount();
}
const patiently = { timeout: 30_000, interval: 5 };

/** Pays for what the session holds. What the confirmation then says is what was agreed to. */
async function pay(day: (typeof payments)[number]): Promise<string> {
  // Days without a list of buttons press "accept" on every try.
  const [plans, outcomes, buttons = []] = day;
  const driver = selectBookingDriver(globalState());
  const agreed = summary(driver);
  // One iterator serves all tries of this payment. With ['decline', 'no-transaction',
  // 'no-reservation'] the fourth try finds it empty and presses "accept", which matches the four
  // outcomes of that day.
  const tries = buttons.values();
  const press = () => enterCard(tries.next().value ?? 'accept');
  await liveThrough([plans, outcomes], { sandbox, ways: mockWays, press });
  // Failed tries and the payment itself must leave the trip as it was agreed to.
  expect(summary(driver)).toBe(agreed);
  return `${selectReservationSession(globalState()).confirmationNumber} ${charged(driver)}`;
}

/** With what was charged to which card. */
function charged(driver: Parameters<typeof summary>[0]): string {
  const { formattedPaidAmount, cardDetails } = selectReservationSession(globalState());
  return `paid ${formattedPaidAmount} with ${cardDetails?.number} for ${summary(driver)}`;
}

test('Of 20 paid bookings on a bad line each is charged, changed and cancelled once, as the screens said', async () => {
  const said: string[] = [];
  for (let index = 0; index < 20; index += 1) {
    // Bookings 0 to 9 are made by guests, who enter a driver each time, and 10 to 19 by a member.
    if (index === 10) await signInAlice();
    const [card] = selectPaymentMethods(globalState()).creditCards;
    // A saved card is paid with by its instrument id; without one the card is entered for a single
    // payment.
    mockParams = card
      ? { submissionType: 'CVV', paymentInstrumentId: card.payment_instrument_id }
      : { submissionType: 'ONE_TIME_PAYMENT' };
    await fillInTrip();
    await initiateReservation({ fullyReset: true });
    await selectVehicleAndUpdateRes({ code: 'ICAR', prepay_selected: true }, false);
    if (index < 10) enterDriver(index);
    // There are 11 days, so booking 11 starts over at the first and booking 19 gets the ninth.
    let booked = await pay(payments[index % payments.length]!);

    const { result, unmount } = renderHook(useReservationConfirmation, { wrapper });
    if (index % 2) {
      // Drops the confirmation left by the payment. While it is listed, the mocked isFocused
      // answers false, and the check below expects the review to be the only route.
      mockWays.length = 0;
      await pressTwice(result.current.goToModify);
      await waitFor(() => expect(mockWays).toEqual(['reviewAndReserve']), patiently);
      updateExtras({ code: 'GPS', quantity: 1 });
      await priceChosenExtras();
      // Multiplying by 3 pairs a change with another day than its booking had: booking 1 gets day
      // 3, booking 5 gets 15 % 11 = 4. The ten odd bookings meet ten different days.
      const changed = await pay(payments[(index * 3) % payments.length]!);
      // A change keeps the number of the booking, but the added extra must show in the text.
      expect(numberOf(changed)).toBe(numberOf(booked));
      expect(changed).not.toBe(booked);
      booked = changed;
    }
    // Seven bookings are cancelled, 0, 3, 6 and so on up to 18. Their quotients 0 to 6 run through
    // the four cancellation days and start over at the fifth.
    if (index % 3 === 0) {
      const press = () => pressTwice(result.current.handleCancelReservation);
      await liveThrough(cancellations[(index / 3) % cancellations.length]!, {
        sandbox,
        ways: mockWays,
        press,
      });
      // The text that held must give for a cancelled booking.
      booked = `${numberOf(booked)} is not there`;
    }
    unmount();
    said.push(booked);
  }
  // The numbers must run from 80001 to 80020 without a gap, in the order of booking.
  expect(said.map(numberOf)).toEqual(said.map((_, index) => String(80001 + index)));
  // What is held must match, word for word, what the screens said last, including the cancelled
  // ones.
  expect(await held(said, charged)).toEqual(said);
  // A twenty-first booking would mean that a repeated try had booked again.
  expect(await held(['80021 Alice Jones'])).toEqual(['80021 is not there']);
}, 180_000);
