/*
 * Pins the wording of the booking button and of the banner for limited items, each with its own
 * table of cases. Translation, the store hook and the selectors are mocked, so a text comes out as
 * its key followed by the values filled in. What varies reaches the hooks as arguments, or through
 * the mocked session.
 */
import { renderHook } from '@testing-library/react-native';

import { tx } from '@/localization';
import type { ReservationSession } from '@/state/selectors/reservation-view';
import { useButtonText, type ButtonFacts } from './useButtonText';
import { useLimitedInventoryADABanner, type LimitedItems } from './useLimitedInventoryADABanner';

const mockContract = { contractName: 'Acme Ltd', contractSubType: 'TOUR' };
/**
 * Each banner case assigns this before rendering. The mocked selector reads it when called and so
 * sees the current value. The "mock" prefix is what allows a hoisted jest.mock factory to refer to
 * it.
 */
let mockSession: Partial<ReservationSession> = {};
// Selectors are called without a state, which works for the ones mocked below because they ignore
// their argument.
jest.mock('@/state/use-app-selector', () => ({ useAppSelector: (select: () => unknown) => select() }));
jest.mock('@/state/selectors/contract', () => ({ selectContractInfoForPaymentSection: () => mockContract }));
jest.mock('@/state/selectors/reservation-view', () => ({ selectReservationSession: () => mockSession }));
jest.mock('@/localization', () => ({
  // The values follow the key in the order the caller wrote them: card_type VISA and
  // card_last_digits 1111 become "<key> VISA 1111". The second argument, a default text, is
  // dropped.
  tx: (key: string, _: unknown, values: Record<string, string> = {}) =>
    [key, ...Object.values(values)].join(' '),
}));

/**
 * The card is present even here, so the plain guest case also proves that it is not mentioned when
 * nothing is prepaid.
 */
const guest: ButtonFacts = {
  isModify: false,
  isUserLoggedIn: false,
  driverInfoPresent: true,
  displayNetRate: false,
  isPrepay: false,
  shouldAddNewCardInfo: false,
  cardDetails: { card_type: 'VISA', number: '1111' },
};
/**
 * No driver is named on purpose: being signed in must be enough to get past the driver label.
 */
const member = { ...guest, isUserLoggedIn: true, driverInfoPresent: false };
const prepaidChange = { ...member, isPrepay: true, isModify: true };

// The first case shows that a missing driver outranks the payment. The last one names Acme Ltd
// because the net rate is displayed and the mocked contract is of the sub type TOUR.
test.each<[ButtonFacts, string[]]>([
  [{ ...guest, driverInfoPresent: false, isPrepay: true }, ['review_add_driver_details_button']],
  [{ ...guest, isPrepay: true }, ['reservations_review_add_payment_button_title']],
  [{ ...member, isPrepay: true }, ['driver_info_select_payment_button']],
  [{ ...prepaidChange, shouldAddNewCardInfo: true }, ['driver_info_select_payment_button']],
  [
    prepaidChange,
    [
      'reservations_modify_review_book_button_title',
      'reservations_modify_review_book_button_subtitle VISA 1111',
    ],
  ],
  [guest, ['reservations_review_book_button_title', 'reservations_review_book_button_subtitle']],
  [
    { ...member, displayNetRate: true },
    ['reservations_review_book_button_title', 'reservations_review_book_button_billing_subtitle Acme Ltd'],
  ],
])('The button for %j says %j', (facts, said) => {
  const { buttonLabel, buttonSubtext } = renderHook(() => useButtonText(facts)).result.current;
  // An absent subtext is filtered out, so a case that lists one text also asserts that there is no
  // second line.
  expect([buttonLabel, buttonSubtext].filter(Boolean)).toEqual(said);
});

/**
 * Both of these are on request and differ in being adaptive equipment, which is what moves the
 * title between the callouts. The third extra is neither, and its name is expected in no case.
 */
const seat = { name: 'Seat', allocation: 'ON_REQUEST', adaptive_equipment: false } as const;
const controls = { name: 'Controls', allocation: 'ON_REQUEST', adaptive_equipment: true } as const;
const usual = { name: 'Navigation', allocation: 'FREE_SELL', adaptive_equipment: false } as const;

// The car comes first among the names when it is on request. The title follows the mix: controls
// alone give the ADA callout, but together with the car or the seat they give the combined one. No
// extras and no car on request still give the combined title, with no names after it.
test.each<[LimitedItems['selectedExtras'], isCarOnRequest: boolean, title: string, names: string[]]>([
  [[usual], true, 'review_limited_inventory_vehicle_callout', ['Van']],
  [[seat], true, 'review_limited_inventory_vehicle_callout', ['Van', 'Seat']],
  [[seat, usual], false, 'review_limited_inventory_extra_callout', ['Seat']],
  [[controls], false, 'review_ada_extra_callout', ['Controls']],
  [[controls], true, 'review_ada_and_on_request_extra_callout', ['Van', 'Controls']],
  [[seat, controls], false, 'review_ada_and_on_request_extra_callout', ['Seat', 'Controls']],
  [[], false, 'review_ada_and_on_request_extra_callout', []],
])(
  'What the branch confirms of %j, with a car on request: %s',
  (selectedExtras, isOnRequest, title, names) => {
    const carClassDetails = { name: 'Van', status: isOnRequest ? 'ON_REQUEST' : 'SOLD_OUT' } as const;
    // The notice flag moves together with the status of the car, so the two body texts are covered
    // by the same column.
    mockSession = { isPickUpLimitedAdvanceNotice: isOnRequest };
    const { messageArray } = renderHook(() =>
      useLimitedInventoryADABanner({ carClassDetails, selectedExtras }),
    ).result.current;
    // Title and names are the bold parts, so filtering by variant checks their order apart from
    // the text between them.
    const bold = messageArray.filter(({ variant }) => variant === 'bodySmBold').map(({ text }) => text);
    expect(bold).toEqual([title, ...names]);
    const body = isOnRequest ? 'review_ada_limited_advance_notice_callout' : 'review_extras_callout';
    // The mocked separator is its own key, so Van and Seat are joined as "Van
    // review_extra_items_separator Seat".
    const between = names.join(` ${tx('review_extra_items_separator')} `);
    // Joining all parts also checks the spaces. Without names the expected text still ends with
    // the space after the body.
    expect(messageArray.map(({ text }) => text).join('')).toBe(`${title} ${body} ${between}`);
  },
);
