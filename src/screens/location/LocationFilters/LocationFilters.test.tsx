/*
 * Runs the filters page and the time picker against the app's real store, with navigation,
 * analytics and the vehicle list call mocked. Steps to other pages and analytics events with a
 * value go into one list of notes, so a test can check what happened and in which order. Before
 * each test the store gets a round trip with complete dates and with Economy active out of two
 * classes. A test then changes the store, renders and presses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { useEffect as runEffect } from 'react';
import { Provider } from 'react-redux';

import { actions } from '@/client-library';
import type { RouteDestination } from '@/foundation/destinations';
import { i18n, translationsCache } from '@/localization';
import {
  composeVehicleClassFilter,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { hideModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';
import { globalDispatch, globalState } from '@/state/global-store';
import { initialAppState } from '@/state/initial-app-state';
import { key } from '@/state/selecting';
import { selectLocationFilters, selectModalVisible, selectOneWayFilter } from '@/state/selectors/app-ui';
import { selectLocationActiveCarClassFilters } from '@/state/selectors/content';
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setReservationTripType, setSelectedDateTimeOption } from '@/state/slices/booking';
import { setFilterLocations, setFilterPickupDate, setOneWayFilter } from '@/state/slices/location';
import { store } from '@/state/store';
import { FiltersTimePickerScreen } from '../FiltersTimePicker/FiltersTimePickerScreen';
import { LocationFilterOneWayCheckbox, LocationFiltersTestIds } from './constants';
import { LocationFiltersScreen } from './LocationFiltersScreen';

/**
 * Jest moves the mocks above the rest of the file, and lets their factories use variables from
 * outside when the names start with "mock". The mocks read them when they are called, by which
 * time they are set.
 */
const mockNotes: string[] = [];
let mockParams = {};
/**
 * The last name is the open page, and those before it lie below. The time picker leaves in a
 * different way when the filters are not among them.
 */
let mockOpenRoutes = ['index', 'filtersTimePicker'];
jest.mock('@/navigation', () => {
  // Joins the step, the path and the parameter values, so going back to the filters with isOneWay
  // "true" becomes "back to locationFilters true".
  const note =
    (step: string) =>
    ({ pathname, params }: RouteDestination) =>
      mockNotes.push([step, pathname, ...Object.values(params ?? {})].join(' '));
  return {
    navigateTo: note('to'),
    dismissToScreen: note('back to'),
    navigateBack: () => mockNotes.push('back'),
    resetStack: (_: unknown, routes: RouteDestination[]) => routes.forEach(note('only')),
    useLocalRouteParams: () => mockParams,
  };
});
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  // Actions without a value leave no note, so opening or discarding something does not clutter the
  // expected lists.
  trackActionForAdobe: ({ value }: { value?: { params: { type: string } } }) =>
    value && mockNotes.push(value.params.type),
}));
jest.mock('@/services/calls/booking', () => ({ fetchVehiclesList: () => Promise.resolve() }));
jest.mock('expo-router', () => {
  // React is required in here because the factory runs ahead of the imports. The import at the top
  // brings in just the type.
  const { useEffect } = jest.requireActual<{ useEffect: typeof runEffect }>('react');
  return {
    // Treats the page as in focus all along: the effect runs after the first render and again when
    // its callback changes.
    useFocusEffect: (effect: () => void) => useEffect(effect, [effect]),
    useIsFocused: () => true,
    useNavigation: () => ({
      isFocused: () => true,
      getState: () => ({ routes: mockOpenRoutes.map(name => ({ name })) }),
    }),
  };
});

/**
 * The label of the one-way checkbox has no entry, so the test that needs it looks for its key.
 */
const texts = {
  location_filter_apply_filters_button_title_prefix: 'Apply',
  filter_reset_button_title: 'Reset',
  location_filter_locations_with_availability_title: 'With cars',
  vehicle_class_filter_any: 'Any',
  reservation_calendar_continue: 'Continue',
};
const dates = {
  pickupDate: '2026-07-06',
  pickupTime: '10:00',
  returnDate: '2026-07-09',
  returnTime: '09:30',
};
const { locationFilter: nothing } = initialAppState;

const classOf = (subcategory: string) => ({
  subcategory,
  categoryCode: '100',
  categoryName: 'Cars',
  topCategoryCodes: [],
});

/**
 * Route parameters are text, and "true" opens the filters for a return branch. What the page
 * should find in the store has to be there before this call.
 */
function open(isOneWay = 'false') {
  mockParams = { isOneWay };
  render(
    <Provider store={store}>
      <LocationFiltersScreen />
    </Provider>,
  );
}
const pressText = (text: string) => fireEvent.press(screen.getByText(text));
const tick = (type: keyof typeof LocationFiltersTestIds) =>
  fireEvent.press(screen.getByTestId(LocationFiltersTestIds[type]));
const chosenClasses = () => selectLocationActiveCarClassFilters(globalState());

// The store, the texts and the notes outlive a test, so all of them are put back here.
beforeEach(() => {
  translationsCache.clear();
  i18n.install('en_GB', texts);
  setFilterLocations({ ...nothing, ...dates });
  setReservationTripType('ROUND_TRIP');
  setOneWayFilter(false);
  composeVehicleClassFilter(Filters.locationVehicleFilter, ['Economy', 'Luxury'].map(classOf));
  setActiveVehicleClassFilters(Filters.locationVehicleFilter, ['Economy']);
  hideModal();
  // Emptied in place, since the mocks go on pushing to this same array.
  mockNotes.length = 0;
  mockOpenRoutes = ['index', 'filtersTimePicker'];
});

it('ticks count once they are applied', () => {
  open();
  tick('railMapFilterId');
  tick('airportMapFilterId');
  // Ticks stay with the page until Apply, so the store still has what was there before.
  expect(selectLocationFilters(globalState())).toEqual({ ...nothing, ...dates });
  pressText('Apply');
  expect(selectLocationFilters(globalState())).toEqual({
    ...nothing,
    ...dates,
    railSelected: true,
    airportSelected: true,
  });
  // The event names both ticks and the four dates and times, and is noted before the page closes.
  expect(mockNotes).toEqual([
    'station,airport,pick up date,pick up time,drop off date,drop off time',
    'back',
  ]);
});

it('the way back restores what was chosen before, but after a reset only the classes', () => {
  open();
  const leave = () => fireEvent.press(screen.getByLabelText('Go Back Button'));
  // Changes the store directly, so the way back has to undo more than the page's own ticks.
  act(() => setFilterPickupDate('2026-07-08'));
  act(() => setActiveVehicleClassFilters(Filters.locationVehicleFilter, ['Luxury']));
  leave();
  expect(selectLocationFilters(globalState())).toEqual({ ...nothing, ...dates });
  expect(chosenClasses()).toEqual(['Economy']);

  // The mocked step back just leaves a note, so the page is still there to press. Reset empties
  // the store at once, and leaving afterwards brings back Economy but not the dates.
  pressText('Reset');
  expect(chosenClasses()).toEqual([]);
  leave();
  expect(selectLocationFilters(globalState())).toEqual(nothing);
  expect(chosenClasses()).toEqual(['Economy']);
});

it('asks for dates and times before anything that needs them, and forgets the classes', () => {
  // Without a return time the dates and times do not count as complete, though the other three are
  // there.
  setFilterLocations({ returnTime: '' });
  setReservationTripType('ONE_WAY');
  open('true');
  fireEvent.press(screen.getByLabelText(/eligible_with_my_pickup_location_checkbox/));
  const seen = [selectModalVisible(globalState())];
  // The class section is not offered for a one-way trip. Its "Any" button also shows that Economy
  // was dropped, as it appears only with no class chosen.
  act(() => setReservationTripType('ROUND_TRIP'));
  for (const text of ['Any', 'Apply']) {
    act(() => hideModal());
    // Apply is disabled here, yet its press still leads to a modal through onDisabledPress.
    pressText(text);
    seen.push(selectModalVisible(globalState()));
  }
  expect(seen).toEqual([
    'oneWayRequiredDateAndTimes',
    'requiredDateAndTimesForVehicleClass',
    'requiredDatesAndTimesForApply',
  ]);
  expect(chosenClasses()).toEqual([]);
  expect(mockNotes).toEqual([]);
});

it.each([
  ['a round trip', 'ROUND_TRIP', 'false', undefined, ['With cars', 'Economy']],
  ['a one-way trip without a return branch', 'ONE_WAY', 'false', undefined, ['With cars']],
  ['a one-way trip with one', 'ONE_WAY', 'false', '1002', ['With cars', 'one way']],
  ['the return branch of a one-way trip', 'ONE_WAY', 'true', undefined, ['one way']],
] as const)('offers for %s what can be looked for', (_, tripType, isOneWay, returnId, expected) => {
  setReservationTripType(tripType);
  globalDispatch(
    actions.setNuviState(key('nuvi.ui.reservations.initiate'), { return_location_id: returnId }),
  );
  open(isOneWay);
  // The queries give null for what is not on the screen, so offers that are absent drop out of the
  // list.
  expect([
    ...['With cars', 'Economy'].filter(text => screen.queryByText(text)),
    ...(screen.queryByTestId(LocationFilterOneWayCheckbox) ? ['one way'] : []),
  ]).toEqual(expected);
});

it('a one-way filter goes off with its dates, and stays off until it is ticked again', () => {
  setReservationTripType('ONE_WAY');
  setOneWayFilter(true);
  open('true');
  // Losing the date turns the filter off. The next line brings a date back, and the filter must
  // not return with it.
  act(() => setFilterPickupDate(''));
  act(() => setFilterPickupDate('2026-07-08'));
  pressText('Apply');
  expect(selectOneWayFilter(globalState())).toBe(false);
});

it.each([
  ['the filters that wait below', ['index', 'filtersTimePicker'], 'back to locationFilters true'],
  ['only the filters', ['calendar', 'filtersTimePicker'], 'only index true'],
])('takes half hours for pick-up and return, then leaves open %s', (_, routes, expected) => {
  // 08:45 lies between two half hours and must come out as 08:30, while the empty return time
  // becomes 12:00.
  setFilterLocations({ pickupTime: '08:45', returnTime: '' });
  setSelectedDateTimeOption('pickupTime');
  mockOpenRoutes = routes;
  mockParams = { isOneWay: 'true' };
  render(
    <Provider store={store}>
      <FiltersTimePickerScreen />
    </Provider>,
  );
  // The first press moves on to the return time on the same page. The second ends the choice,
  // which leaves no current option and closes the page.
  pressText('Continue');
  expect(selectCurrentDateTimeOption(globalState())).toBe('returnTime');
  pressText('Continue');
  expect(selectLocationFilters(globalState())).toMatchObject({ pickupTime: '08:30', returnTime: '12:00' });
  expect([selectCurrentDateTimeOption(globalState()), ...mockNotes]).toEqual([null, expected]);
});
