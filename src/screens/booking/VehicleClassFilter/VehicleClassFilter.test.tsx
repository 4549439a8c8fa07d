/*
 * Runs the vehicle filter on a real router and store, once as a page of the booking and once as
 * the filter of the map. Each test opens an address on top of an empty start page, ticks boxes,
 * and then compares the stored choices of both searches. Tracked actions are collected as texts,
 * so that their order can be checked too.
 */
import { router, type Href } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { TestRoot } from '@/navigation/testing-root';
import {
  cleanActiveVehicleClassFilters,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { Filters } from '@/state/constants/filters';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectChosenCarClasses } from '@/state/selectors/content';
import { ApplyFilterButtonTestID } from './styles';
import { VehicleClassFilter } from './VehicleClassFilter';

// The tests read path names and go back for real, so the router and the routes must be the actual
// ones.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');

const mockTracked: string[] = [];
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  // The action and the values of its context become one text: an action with the classes
  // "SUV,Small" ends in " > SUV,Small", and one without context stays as it is.
  trackActionForAdobe: ({ action, optionalContext }: { action: string; optionalContext?: object }) =>
    void mockTracked.push([action, ...Object.values(optionalContext ?? {})].join(' > ')),
}));

const vehicles = ['Small', 'Large', 'SUV'].map(name => ({
  code: name,
  categories: { category_name: 'Cars', category_code: '100', subcategories: [{ subcategory_name: name }] },
}));

const start = '/filterByVehicleClass';
const branches = '/locationFilters/vehicle?previousScreen=locationFilters';

function open(address: string) {
  const Page = () => null;
  const screens = { filterByVehicleClass: VehicleClassFilter, 'locationFilters/vehicle': VehicleClassFilter };
  // Starts at "/" and pushes the filter afterwards, so that Apply has a page to go back to.
  const app = renderRouter({ _layout: TestRoot, index: Page, ...screens }, { initialUrl: '/' });
  act(() => router.push(address as Href));
  return app;
}

/**
 * Fails when no box is ticked, as getAllByRole throws if it finds nothing.
 */
const ticked = () =>
  screen.getAllByRole('checkbox', { checked: true }).map(box => box.props.accessibilityLabel);
const tick = (...names: string[]) =>
  names.forEach(name => fireEvent.press(screen.getByRole('checkbox', { name })));
/**
 * The booking's choice comes first, the map's second; expected pairs below follow this order.
 */
const chosen = () =>
  [Filters.ldtVehicleFilter, Filters.locationVehicleFilter].map(name =>
    selectChosenCarClasses(name)(globalState()),
  );

// The store and the list of actions outlive a test, so the choices and the list are emptied before
// each one.
beforeEach(() => {
  const path = below(below(key('nuvi.tovo.vehicles.categories.by_country'), 'GB'), 'vehicles');
  void globalDispatch(setNuviState(path as never, vehicles as never));
  Object.values(Filters).forEach(cleanActiveVehicleClassFilters);
  mockTracked.length = 0;
});

test.each([
  [start, [['SUV', 'Small'], []], ['search by vehicle:apply filter > SUV,Small', 'search by vehicle:close']],
  [branches, [[], ['SUV', 'Small']], ['search by vehicle:apply filter > SUV,Small']],
])('%s applies what is ticked to its own search', (address, expected, tracked) => {
  const app = open(address);
  const apply = screen.getByTestId(ApplyFilterButtonTestID);
  // Nothing is ticked yet, so the button is disabled and the press must not leave the page.
  fireEvent.press(apply);
  expect(app.getPathname()).not.toBe('/');
  // The second press on Large takes it away again: Large, SUV, Small becomes SUV, Small. The
  // result keeps the order of ticking, not that of the list.
  tick('Large', 'SUV', 'Small', 'Large');
  fireEvent.press(apply);
  expect(app.getPathname()).toBe('/');
  expect([chosen(), mockTracked]).toEqual([expected, tracked]);
});

test('what is ticked and not applied is forgotten', () => {
  open(start);
  tick('Small');
  fireEvent.press(screen.getByTestId(ApplyFilterButtonTestID));
  // One change would add a class and the other would remove the only one; going back must undo
  // both.
  for (const change of ['Large', 'Small']) {
    act(() => router.push(start));
    expect(ticked()).toEqual(['Small']);
    tick(change);
    act(() => router.back());
    expect(chosen()).toEqual([['Small'], []]);
  }
});

test('a choice of another country counts here as far as it is offered', () => {
  open(start);
  act(() => router.back());
  // Pickup is not among the offered vehicles, so it must be gone after Apply. Small is ticked from
  // the stored choice, which is why the button works without a tick.
  setActiveVehicleClassFilters(Filters.ldtVehicleFilter, ['Small', 'Pickup']);
  act(() => router.push(start));
  fireEvent.press(screen.getByTestId(ApplyFilterButtonTestID));
  expect(chosen()).toEqual([['Small'], []]);
});
