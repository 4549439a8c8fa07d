/*
 * Runs `MapFilter` and `NoLocationsFoundModal` against the app's store, with navigation mocked and
 * the tracking call replaced. The cases cover the summary line, where the date buttons lead, when
 * the one-way box is tracked, and what clearing the filters leaves behind. They share one store,
 * so `beforeEach` puts the texts, vehicle classes and filters back to a known start.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { i18n } from '@/localization';
import { texts } from '@/localization/testing';
import { navigateTo } from '@/navigation';
import {
  composeVehicleClassFilter,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { showModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';
import { globalState } from '@/state/global-store';
import { initialAppState } from '@/state/initial-app-state';
import { selectLocationFilters, selectModalIsActive, selectOneWayFilter } from '@/state/selectors/app-ui';
import { selectLocationActiveCarClassFilters } from '@/state/selectors/content';
import { setFilterLocations, setOneWayFilter } from '@/state/slices/location';
import { store } from '@/state/store';
import { MapFilter } from './MapFilter';
import { NoLocationsFoundModal } from './NoLocationsFoundModal';

// The rest of the module stays real, since `MapFilter` also reads `AnalyticsAction` from it.
jest.mock('@/analytics', () => ({ ...jest.requireActual('@/analytics'), trackActionForAdobe: jest.fn() }));
jest.mock('@/navigation');

const openFilters = jest.fn();

beforeEach(() => {
  // The mocks live as long as the file, so without this the exact call counts below would include
  // earlier cases.
  jest.clearAllMocks();
  i18n.install('en_GB', texts);
  // Offers three classes for the cases to choose from. They differ only in `subcategory`, which is
  // also the name the summary line shows.
  composeVehicleClassFilter(
    Filters.locationVehicleFilter,
    ['SUV', 'Vans', 'Mini'].map(subcategory => ({
      subcategory,
      categoryName: '',
      topCategoryCodes: [],
      categoryCode: '',
    })),
  );
  setFilterLocations(initialAppState.locationFilter);
  setOneWayFilter(false);
});

const open = (isOneWayReturn = false) =>
  render(
    <Provider store={store}>
      <MapFilter
        isOneWayReturn={isOneWayReturn}
        onPressFilterButton={openFilters}
        showOneWayCheckbox
        onOneWayInfoIconPress={jest.fn()}
      />
      <NoLocationsFoundModal isOneWayReturn={isOneWayReturn} />
    </Provider>,
  );

// One class is named, while three become 'Vehicles (3)'. Classes come first, then the other
// filters in the order of `nameFilters`, not that of the object here: availability precedes
// exotics although it is set second. A date alone gives no line.
test.each([
  { classes: ['SUV'], filters: { airportSelected: true }, line: 'Filtered: SUV, Airport' },
  { classes: ['SUV', 'Vans', 'Mini'], filters: {}, line: 'Filtered: Vehicles (3)' },
  {
    filters: { exoticsSelected: true, vehicleAvailability: true },
    isOneWay: true,
    line: 'Filtered: Locations with Availability, Exotic, Return to a different location',
  },
  { isOneWay: true, isOneWayReturn: true, line: 'Filtered: Eligible with my pick-up location' },
  { filters: { pickupDate: '2026-06-14' }, line: undefined },
])('sums up the filters: $line', ({ classes = [], filters = {}, isOneWay = false, isOneWayReturn, line }) => {
  setActiveVehicleClassFilters(Filters.locationVehicleFilter, classes);
  setFilterLocations(filters);
  setOneWayFilter(isOneWay);
  open(isOneWayReturn);
  // Without a line the query returns null, which optional chaining turns into the undefined that
  // the last row expects.
  expect(screen.queryByText(/^Filtered:/)?.props.children).toBe(line);
});

test('leads to the filters until a date is set, then to each date and time', () => {
  const { unmount } = open();
  for (const button of screen.getAllByRole('button', { name: 'Select Date and Time' }))
    fireEvent.press(button);
  expect(openFilters).toHaveBeenCalledTimes(2);
  unmount();

  // Only the return date is set, so 'Any Day' is the pick-up row and 'Any Time' the return row.
  // Each name matches one button, as a row without a date has no time button.
  setFilterLocations({ returnDate: '2026-06-14' });
  open(true);
  for (const name of ['Any Day', 'Sun, 14 Jun', 'Any Time'])
    fireEvent.press(screen.getByRole('button', { name }));
  const params = { isOneWay: 'true' };
  expect(jest.mocked(navigateTo).mock.calls).toEqual([
    [{ pathname: 'locationFilters/calendar', params }],
    [{ pathname: 'locationFilters/calendar', params }],
    [{ pathname: 'locationFilters/filtersTimePicker', params }],
  ]);
});

test('reports a one-way trip when it is ticked, not when it is taken back', () => {
  open();
  // A function, so that each press looks up the box as the latest render left it.
  const box = () => screen.getByRole('checkbox', { name: 'Return to a different location' });
  fireEvent.press(box());
  expect(selectOneWayFilter(globalState())).toBe(true);
  fireEvent.press(box());
  expect(selectOneWayFilter(globalState())).toBe(false);
  expect(trackActionForAdobe).toHaveBeenCalledTimes(1);
});

test('clears all filters that leave no branch', () => {
  setActiveVehicleClassFilters(Filters.locationVehicleFilter, ['SUV']);
  setFilterLocations({ airportSelected: true, pickupDate: '2026-06-14' });
  // Shown before the press, so that the last check proves the press has hidden it.
  showModal(ModalIds.noLocationsFoundModal);
  open();
  fireEvent.press(screen.getByRole('button', { name: 'Clear All Filters' }));
  expect(selectLocationFilters(globalState())).toEqual(initialAppState.locationFilter);
  expect(selectLocationActiveCarClassFilters(globalState())).toEqual([]);
  expect(selectModalIsActive(globalState())).toBe(false);
});
