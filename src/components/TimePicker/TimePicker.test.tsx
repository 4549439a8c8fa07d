/*
 * Runs the whole picker against the real store under fake timers, and reads the outcome from the
 * store, the animated styles and the accessibility labels. The mocks of navigation and analytics
 * write into one shared list, `mockNotes`, which shows reports and routes in the order they came.
 * Tests begin with `open`, which fills the store before it renders; then they turn the wheel,
 * press a row or press the button. The store outlives a test, so `beforeEach` resets what the last
 * one left behind.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { actions } from '@/client-library';
import type { DayHours } from '@/client-library/records';
import { i18n } from '@/localization';
import type { AppState } from '@/platform/app';
import type { DateTimeField } from '@/state/app-ui-state';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectNewReturnTime } from '@/state/selectors/app-ui';
import { selectIsAfterHoursReturn } from '@/state/selectors/commit-state';
import { selectCurrentDateTimeOption, selectInitiateReservation } from '@/state/selectors/initiate';
import { setIsModifyReturn, setNewReturnDate, setNewReturnTime } from '@/state/slices/account';
import { setIsAfterHoursReturn, setSelectedDateTimeOption } from '@/state/slices/booking';
import { store } from '@/state/store';
import { BANNER_HEIGHT, TimePicker } from '.';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use outer variables
 * only if the names begin with "mock".
 */
const mockNotes: string[] = [];
jest.mock('@/navigation', () => ({
  dismissToScreen: ({ pathname }: { pathname: string }) => mockNotes.push(`to ${pathname}`),
}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics/actions'),
  trackActionForAdobe: ({ action }: { action: string }) => mockNotes.push(action),
}));
/**
 * Holds the listener registered last, so that a test can send the app to the background and back.
 */
let mockChangeAppState: (state: AppState) => void;
jest.mock('@/platform/app', () => ({
  ...jest.requireActual('@/platform/app'),
  getAppState: () => 'active',
  onAppStateChange: (listener: typeof mockChangeAppState) => {
    mockChangeAppState = listener;
    return () => {};
  },
}));

const CONTINUE = 'time:pu and return time';
const AFTER_HOURS = 'reservationpage:after hours return time available modal';

/**
 * Writes straight to a path of the store; `void` drops what the dispatch returns.
 */
const put = (path: Parameters<typeof actions.setNuviState>[0], value: unknown) =>
  void globalDispatch(actions.setNuviState<unknown>(path, value));
/**
 * Both spans contain 18:00. The table below expects a return at 18:00 to count as an ordinary one,
 * and 18:30 as the first after hours.
 */
const office: DayHours = { closed: false, open24Hours: false, hours: [{ open: '08:00', close: '18:00' }] };
const evening: DayHours = { closed: false, open24Hours: false, hours: [{ open: '18:00', close: '22:00' }] };

interface Booking {
  field: DateTimeField;
  /**
   * When absent, the booking holds the day of the return but no time yet.
   */
  returnTime?: string;
  isModifyReturn?: boolean;
}

/** The pick-up is on the first day, the return on the second. */
function open({ field, returnTime = '', isModifyReturn = false }: Booking) {
  // A value that ends in "T" is a day whose time is still to be chosen.
  put(key('nuvi.ui.reservations.initiate'), {
    pickup_location_id: '1001',
    pickup_time: '2025-06-12T',
    return_time: `2025-06-13T${returnTime}`,
  });
  // The latest return matters to the cases with `isModifyReturn`: 17:00 can still be taken, 17:30
  // can't.
  put(key('nuvi.session.rental.ticket'), {
    return_location: { id: '1001' },
    farthest_allowed_return_time: '2025-06-13T17:00:00Z',
  });
  setIsModifyReturn(isModifyReturn);
  setNewReturnDate('2025-06-13');
  setSelectedDateTimeOption(field);
  render(
    <Provider store={store}>
      <TimePicker />
    </Provider>,
  );
  // The test renderer measures nothing, so the height of the lists has to be sent by hand.
  const layout = { height: 600 };
  fireEvent(screen.getByTestId('timePickerListsWrapper'), 'layout', { nativeEvent: { layout } });
  pass(100);
}

/**
 * Wrapped in `act`, so that state changes made by the timers are rendered before the test goes on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** Turns the wheel by hand to a time "HH:mm". */
function turnTo(time: string) {
  // The drag event is what marks the turn as made by hand. `scrollTo` alone stands for a list that
  // moves for another reason.
  fireEvent(screen.getByTestId('scrollerList'), 'scrollBeginDrag');
  scrollTo(time);
}

/** The list tells of each step on its way, here of the last two. */
function scrollTo(time: string) {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  // Two rows an hour, each 50 high: 14:30 gives (14 * 2 + 30 / 30) * 50 = 1450.
  const offset = (hour * 2 + minute / 30) * 50;
  const size = { width: 400, height: 600 };
  for (const y of [offset - 1, offset]) {
    fireEvent.scroll(screen.getByTestId('scrollerList'), {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize: size, layoutMeasurement: size },
    });
  }
  // The banners wait until the wheel stands still, and take half a second.
  pass(1200);
}

const pressContinue = () => fireEvent.press(screen.getByTestId('timePickerContinueButton'));

beforeEach(() => {
  // At 09:40 a pick-up at 09:00 is already past, while 11:00 and 14:30 are still ahead.
  jest.useFakeTimers({ now: new Date('2025-06-12T09:40Z') });
  jest.clearAllMocks();
  // Emptied in place, because the mocks keep writing to this same array.
  mockNotes.length = 0;
  setIsAfterHoursReturn(false);
  setNewReturnTime('');
  i18n.install('en_GB', { reservation_calendar_continue: 'Continue' });
  // Only the day of the return has `DROP` hours. A return is therefore possible after hours until
  // 22:00, and 23:00 is closed.
  put(below(key('nuvi.solr.hours'), '1001'), {
    data: { '2025-06-12': { STANDARD: office }, '2025-06-13': { STANDARD: office, DROP: evening } },
  });
});
afterEach(() => jest.useRealTimers());

// Each row gives the title, the booking, the time turned to, the values that differ from an empty
// result, and the routes taken after the press.
it.each<[string, Booking, string, object, string[]]>([
  [
    'a pick-up, and then asks for the return',
    { field: 'pickupTime' },
    '14:30',
    { pickup: '14:30', option: 'returnTime' },
    [],
  ],
  [
    'a pick-up alone when the return is known',
    { field: 'pickupTime', returnTime: '09:00' },
    '14:30',
    { pickup: '14:30', dropOff: '09:00', option: null },
    ['to ldtScreen'],
  ],
  ['a return', { field: 'returnTime' }, '18:00', { dropOff: '18:00', option: null }, ['to ldtScreen']],
  [
    'a return after hours',
    { field: 'returnTime' },
    '18:30',
    { dropOff: '18:30', isAfterHours: true, option: null },
    ['to ldtScreen'],
  ],
  ['no return at night', { field: 'returnTime' }, '23:00', { option: 'returnTime' }, []],
  ['no pick-up in the past', { field: 'pickupTime' }, '09:00', { option: 'pickupTime' }, []],
  [
    'the new return of a rental, and leaves the booking alone',
    { field: 'pickupTime', isModifyReturn: true },
    '17:00',
    { newReturn: '17:00', option: 'returnTime' },
    ['to modifyMyReturn'],
  ],
  [
    'no return after the latest one',
    { field: 'returnTime', isModifyReturn: true },
    '17:30',
    { option: 'returnTime' },
    [],
  ],
])('takes %s', (_, booking, time, expected, routes) => {
  open(booking);
  turnTo(time);
  // Drops what the turning itself reported, so that only the notes of the press are compared.
  mockNotes.length = 0;
  pressContinue();
  const state = globalState();
  const { pickup_time = '', return_time = '' } = selectInitiateReservation(state);
  // `slice(11)` cuts the day and the "T" off "2025-06-13T18:00" and leaves "18:00", or an empty
  // string when no time was taken. `expected` is spread last, so a row names only what changes.
  expect({
    pickup: pickup_time.slice(11),
    dropOff: return_time.slice(11),
    newReturn: selectNewReturnTime(state),
    isAfterHours: selectIsAfterHoursReturn(state),
    option: selectCurrentDateTimeOption(state),
  }).toEqual({ pickup: '', dropOff: '', newReturn: '', isAfterHours: false, ...expected });
  // The press is reported also when the time is refused; then no route follows.
  expect(mockNotes).toEqual([CONTINUE, ...routes]);
});

it('explains each time outside the opening hours, and reports it once on the way out of them', () => {
  open({ field: 'returnTime' });
  // The order of the times matters. A report is expected on the steps from 10:00 to 18:30 and from
  // 10:00 to 19:00, but not on the way back, nor from 23:00 to 19:00, nor for the first 19:00.
  const seen = ['19:00', '10:00', '18:30', '23:00', '19:00', '10:00', '19:00'].map(time => {
    mockNotes.length = 0;
    turnTo(time);
    // A hidden banner rests exactly at `BANNER_HEIGHT`, so any other `bottom` means that it is
    // shown or on its way.
    const shown = ['afterHourAvailableBanner', 'afterHourNotAvailableBanner'].filter(
      id => getAnimatedStyle(screen.getByTestId(id)).bottom !== BANNER_HEIGHT,
    );
    const { accessibilityLabel } = screen.getByTestId('timePickerContinueButton').props;
    return [time, ...shown, accessibilityLabel, ...mockNotes];
  });
  expect(seen).toEqual([
    ['19:00', 'afterHourAvailableBanner', 'Continue'],
    ['10:00', 'Continue'],
    ['18:30', 'afterHourAvailableBanner', 'Continue', AFTER_HOURS],
    ['23:00', 'afterHourNotAvailableBanner', 'Continue Button disabled'],
    ['19:00', 'afterHourAvailableBanner', 'Continue'],
    ['10:00', 'Continue'],
    ['19:00', 'afterHourAvailableBanner', 'Continue', AFTER_HOURS],
  ]);
});

// Offset 0 is midnight, when the branch is closed. The banner must stay down although the list
// starts there.
it('has nothing to say of midnight, which only passes while it opens', () => {
  open({ field: 'returnTime' });
  pass(400);
  expect(getAnimatedStyle(screen.getByTestId('afterHourNotAvailableBanner')).bottom).toBe(BANNER_HEIGHT);
});

it('closes no time under the finger, only when the user comes back to the app', () => {
  open({ field: 'pickupTime' });
  turnTo('11:00');
  const label = () => screen.getByTestId('timePickerContinueButton').props.accessibilityLabel;
  const seen = [label()];
  // The clock passes 11:00 while that time stands in the window. Turning to it again still leaves
  // it open; only the change from background to active closes it.
  jest.setSystemTime(new Date('2025-06-12T11:10Z'));
  turnTo('11:00');
  seen.push(label());
  act(() => mockChangeAppState('background'));
  act(() => mockChangeAppState('active'));
  pass(0);
  expect([...seen, label()]).toEqual(['Continue', 'Continue', 'Continue Button disabled']);
});

it('opens at noon, and on the chosen time of each further field', () => {
  open({ field: 'pickupTime', returnTime: '09:30' });
  // This is the mocked method of the scroll view, and it hides the helper of the same name within
  // this test.
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance as unknown as { scrollTo: jest.Mock };
  act(() => setSelectedDateTimeOption('returnTime'));
  // Row 24 at 50 each is 1200, which is noon; row 19 is 950, which is 09:30.
  expect(scrollTo.mock.calls).toEqual([[{ y: 1200, animated: true }], [{ y: 950, animated: true }]]);
});

// No scroll event is sent here, so noon has to count as chosen before the list reports that it got
// there.
it('takes the time on which it opens also from someone who does not wait for it', () => {
  open({ field: 'pickupTime' });
  pressContinue();
  expect(selectInitiateReservation(globalState()).pickup_time).toBe('2025-06-12T12:00');
});

it('keeps the row that was pressed while the list follows the focus to the button', () => {
  open({ field: 'returnTime' });
  // A function, because the row has to be looked up again after each change.
  const row = () => screen.getByRole('button', { name: '09:00. Available' });
  fireEvent.press(row());
  scrollTo('09:00');
  expect(row()).toBeSelected();
  // Moves the list without a drag, so 09:00 stays chosen. Neither the banner for a closed time nor
  // the booking may follow the list to 23:00.
  scrollTo('23:00');
  expect(getAnimatedStyle(screen.getByTestId('afterHourNotAvailableBanner')).bottom).toBe(BANNER_HEIGHT);
  pressContinue();
  expect(selectInitiateReservation(globalState()).return_time).toBe('2025-06-13T09:00');
});
