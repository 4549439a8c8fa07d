/*
 * Runs useCalendar against the real store, with navigation and tracking replaced by functions that
 * write into one list of notes. A test fills the state, opens the hook, presses days and then
 * compares the store, the values returned by the hook or the notes. The store outlives a single
 * test, so the booking, the trip type and the modify flag are set anew before each.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { actions } from '@/client-library';
import { i18n } from '@/localization';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectNewReturnDate, selectNewReturnTime } from '@/state/selectors/app-ui';
import { selectCurrentDateTimeOption, selectInitiateReservation } from '@/state/selectors/initiate';
import { setIsModifyReturn, setNewReturnDate, setNewReturnTime } from '@/state/slices/account';
import { setReservationTripType, setSelectedDateTimeOption } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useCalendar } from './useCalendar';

/**
 * Routes and tracked actions in the order of their calls. Jest lifts the mocks above the imports
 * and lets their factories refer to this outer variable because its name starts with "mock".
 */
const mockNotes: string[] = [];
jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: { pathname: string }) => mockNotes.push(`to ${pathname}`),
  navigateBack: () => mockNotes.push('back'),
}));
// The constants stay the real ones, so the notes hold the real action names. Page views are
// dropped and don't show up among the notes.
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: ({ action }: { action: string }) => mockNotes.push(action),
  trackStateForAdobe: () => {},
}));

/**
 * Writes a value at a path of the state, past the setters of the app.
 */
const put = (path: Parameters<typeof actions.setNuviState>[0], value: unknown) =>
  void globalDispatch(actions.setNuviState<unknown>(path, value));

/**
 * Renders the hook under the provider of the same store that the tests read and write. A press
 * looks up the handler in the latest result, so a second press sees what the first one changed.
 * The zeros do no harm, as the handler reads only dateString.
 */
function open() {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useCalendar, { wrapper });
  const press = (dateString: string) =>
    act(() => result.current.handleDayPress({ dateString, day: 0, month: 0, year: 0, timestamp: 0 }));
  return { result, press };
}

beforeEach(() => {
  // The list is emptied in place, because the mocks hold on to this same array.
  mockNotes.length = 0;
  setIsModifyReturn(false);
  setReservationTripType('ROUND_TRIP');
  put(key('nuvi.ui.reservations.initiate'), {
    pickup_location_id: '1001',
    return_location_id: '1002',
    pickup_time: '2026-07-06T10:00',
    return_time: '2026-07-09T11:00',
  });
});

// Each row gives the trip type, the side chosen first, the July days pressed, the stored times
// afterwards and the time asked for next. In the third row, pressing the 6th keeps 10:00 but
// clears the return, so the 9th then counts as new and ends up without its 11:00.
it.each([
  ['the same return keeps its time', 'ROUND_TRIP', 'returnDate', '09', '06T10:00 09T11:00', 'returnTime'],
  ['another return needs a time', 'ROUND_TRIP', 'returnDate', '10', '06T10:00 10T', 'returnTime'],
  ['the same pick-up keeps its time', 'ROUND_TRIP', 'pickupDate', '06 09', '06T10:00 09T', 'returnTime'],
  ['another pick-up needs a time', 'ROUND_TRIP', 'pickupDate', '07 09', '07T 09T', 'pickupTime'],
  ['one way, so does the same one', 'ONE_WAY', 'pickupDate', '06 09', '06T 09T', 'pickupTime'],
] as const)('%s', (_, tripType, option, days, expected, next) => {
  setReservationTripType(tripType);
  setSelectedDateTimeOption(option);
  const { result, press } = open();
  // Every press has its own act, so the hook renders in between and the next press works with the
  // new option and days.
  for (const day of days.split(' ')) press(`2026-07-${day}`);
  act(result.current.handleContinue);
  const { pickup_time, return_time } = selectInitiateReservation(globalState());
  expect(`${pickup_time} ${return_time}`.replaceAll('2026-07-', '')).toBe(expected);
  expect(selectCurrentDateTimeOption(globalState())).toBe(next);
  expect(mockNotes.at(-1)).toBe('to timePickerScreen');
});

it('closes the days of the branch that is used, by what is done there', () => {
  const [shut, open24] = [{ closed: true }, { closed: false }];
  const hours = (id: string, data: object) => put(below(key('nuvi.solr.hours'), id), { data });
  // The 12th is closed for pick-up alone and the 14th for return alone. The 13th and 15th have
  // hours of one kind, which then stand for both. The 16th has none and stays open.
  hours('1001', {
    '2026-07-12': { STANDARD: shut, DROP: open24 },
    '2026-07-13': { STANDARD: shut },
    '2026-07-14': { STANDARD: open24, DROP: shut },
    '2026-07-15': { DROP: shut },
    '2026-07-16': {},
  });
  hours('1002', { '2026-07-20': { STANDARD: shut } });
  const { result } = open();
  // Switches the side and gives back the closed days as the hook then lists them, without year and
  // month.
  const look = (option: 'pickupDate' | 'returnDate') => {
    act(() => setSelectedDateTimeOption(option));
    return result.current.branchDays.closedDays.replaceAll('2026-07-', '');
  };
  expect([look('pickupDate'), look('returnDate')]).toEqual(['12,13,15', '13,14,15']);
  // On the round trip both sides used the hours of 1001, although the return location is 1002. One
  // way, the return looks at 1002 and finds only the 20th.
  act(() => setReservationTripType('ONE_WAY'));
  expect([look('pickupDate'), look('returnDate')]).toEqual(['12,13,15', '20']);
});

it('keeps the new return of a rental to itself until the user goes on', () => {
  setIsModifyReturn(true);
  // Has to be set before the hook opens, which takes it as the first value of its own state.
  setNewReturnDate('2026-07-09');
  setNewReturnTime('11:00');
  put(key('nuvi.session.rental.ticket'), {
    pickup_time: '2026-07-06T10:00',
    return_time: '2026-07-09T11:00',
  });
  // The booking in the making, to show at the end that changing a rental leaves it alone.
  const before = selectInitiateReservation(globalState());
  const { result, press } = open();
  // Nothing has been changed yet, so going on just leads back.
  act(result.current.handleContinue);
  press('2026-07-12');
  // After the press the store still has the 9th while the hook already shows the 12th.
  const seen = [selectNewReturnDate(globalState()), result.current.modifiedTempReturnDate];
  act(result.current.handleContinue);
  expect([...seen, selectNewReturnDate(globalState()), selectNewReturnTime(globalState())]).toEqual([
    '2026-07-09',
    '2026-07-12',
    '2026-07-12',
    '',
  ]);
  expect(mockNotes).toEqual(['back', 'date:home:return date tap', 'to timePickerScreen']);
  expect(selectInitiateReservation(globalState())).toEqual(before);
});

it('says by the length of the rental why a day is too late', () => {
  i18n.install('en_GB', {
    modify_return_family_rental: 'family #{days}, #{date}',
    modify_return_employee_rental: 'employee #{days}, #{date}',
  });
  setIsModifyReturn(true);
  const { result } = open();
  // No limit counts as 0 days and gets the text for employees, as does 30. From 1 to 29 the text
  // for families applies.
  const seen = [undefined, 1, 29, 30].map(max_rental_duration_in_days => {
    // Already the next day on this phone.
    const farthest_allowed_return_time = '2026-07-12T23:30:00-05:00';
    act(() =>
      put(key('nuvi.session.rental.ticket'), { farthest_allowed_return_time, max_rental_duration_in_days }),
    );
    return result.current.maxDurationExceededToast;
  });
  // The day is cut from the text before the "T", so 23:30 at -05:00 remains the 12th whatever the
  // zone of the phone.
  const date = 'Sun, 12 Jul 2026';
  expect(seen).toEqual([
    `employee 0, ${date}`,
    `family 1, ${date}`,
    `family 29, ${date}`,
    `employee 30, ${date}`,
  ]);
});
