/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { RouteParams } from '@/foundation/destinations';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { setNavigationSource, setOneWayFilter } from '@/state/slices/location';
import { beginOneWayTrip, bookedTrip, end, start } from '../testing';
import { useLocationDetails } from './useLocationDetails';

type Params = RouteParams<'locationDetails'>;

/**
 * Jest lifts the mock below above the other statements and lets its factory use outer variables
 * only when their names begin with mock.
 */
const mockVisited: string[] = [];
/**
 * Read anew on each call of the mocked hook, so a test sets the route by assigning this before it
 * renders.
 */
let mockParams: Params = {};
jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: { pathname: string }) => void mockVisited.push(pathname),
  useLocalRouteParams: () => mockParams,
}));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(async () => {
  // What was loaded in the background has had its answer by then.
  await sandbox.log();
  sandbox.close();
});

beforeEach(async () => {
  // The reset comes first, and the awaited log then makes a single call before the page can make
  // several at once.
  sandbox.reset();
  // The page makes several calls at once. Without a world, each of them would begin one.
  await sandbox.log();
  // The store outlives each test, so a modal left open by the last one would be taken for this
  // one's.
  hideModal();
  // Emptied in place, because the mock keeps pushing to this same array.
  mockVisited.length = 0;
  // Each test begins with a booked one-way trip, so that a case can show which end of it was
  // replaced and which was kept.
  await beginOneWayTrip();
  setOneWayFilter(false);
  setNavigationSource('change_location');
});

const shownModal = () => selectModalVisible(globalState());
const shownText = () => selectModalText(globalState());

/**
 * Opens branch 1003 unless the case names another, and returns once the loader is gone. It waits
 * for the loader to leave, not for a success, so that refused loads can be tested too.
 */
async function open(params: Params) {
  mockParams = { locationId: '1003', ...params };
  const { result } = renderHook(useLocationDetails, { wrapper });
  await waitFor(() => expect(shownModal()).not.toBe('loadingModal'));
  return result;
}

const map = { lastScreen: 'map' };

// The expected list holds pick-up branch, return branch, start, end and kind of trip. Found by
// name, the branch replaces 1001 as pick-up and the times are cleared; for the return, 1001 stays
// and 1003 takes the place of 1002.
test.each<[what: string, params: Params, isOneWayFilterOn: boolean, expected: unknown[]]>([
  ['found by name', {}, false, ['1003', '1002', undefined, undefined, 'ONE_WAY']],
  ['found on the map', map, false, ['1003', '1003', start, end, 'ROUND_TRIP']],
  ['found on a map of one-way trips', map, true, ['1003', '1002', start, end, 'ONE_WAY']],
  ['for the return', { ...map, isOneWay: 'true' }, false, ['1001', '1003', start, end, 'ONE_WAY']],
  ['that is booked already', { ...map, locationId: '1001' }, true, ['1001', '1002', start, end, 'ONE_WAY']],
])('a branch %s is taken for the booking', async (_, params, isOneWayFilterOn, expected) => {
  setOneWayFilter(isOneWayFilterOn);
  const { current } = await open(params);
  // The handler starts work that goes on after the press, so the visit is awaited separately.
  await act(async () => void current.handleCTA());
  await waitFor(() => expect(mockVisited).toEqual(['ldtScreen']));
  expect(bookedTrip()).toEqual(expected);
});

const afterHours = JSON.stringify({ validityType: 'VALID_AFTER_HOURS' });

// With the filter off, a branch closed at either end disables the button, unless it takes cars
// back after hours. With the filter on, only the end that this branch serves counts: closed at
// pick-up doesn't matter when it is chosen for the return.
test.each<[params: Params, isOneWayFilterOn: boolean, isDisabled: boolean]>([
  [{}, false, false],
  [{ isSoldOut: 'true' }, false, true],
  [{ isInvalidOneWay: 'true' }, true, true],
  [{ isClosedAtReturn: 'true' }, false, true],
  [{ isClosedAtReturn: 'true', dropoffValidity: afterHours }, false, false],
  [{ isClosedAtReturn: 'true', dropoffValidity: 'null' }, false, true],
  // Of a one-way trip the branch sees only one end.
  [{ isClosedAtReturn: 'true' }, true, false],
  [{ isClosedAtReturn: 'true', isOneWay: 'true' }, true, true],
  [{ isClosedAtPickup: 'true', isOneWay: 'true' }, true, false],
])('with %j, on a map of one-way trips: %s, the button is disabled: %s', async (params, filter, expected) => {
  setOneWayFilter(filter);
  const { current } = await open({ ...map, ...params });
  expect(current.shouldDisableSelectLocationCta).toBe(expected);
});

const refusal = { code: 'X', message: 'Try later.', priority: 'ERROR' } as const;

test('what the server refuses to tell leaves the rest of the branch in sight', async () => {
  // Only the call for the cars is refused, so the branch itself still arrives behind the error.
  await sandbox.plan({ method: 'GET', path: 'vehicles/categories', messages: [refusal] });
  const result = await open({ locationId: '1005' });
  await waitFor(() => expect([shownText(), shownModal()]).toEqual(['Try later.', 'defaultError']));
  expect(result.current.locationDetails?.name).toBe('Northport Exotics');
});

test('when the branch itself has not come, the button tries again', async () => {
  // The refusal meets the first load. The press below asks again and gets the branch, which shows
  // that the plan doesn't last.
  await sandbox.plan({ method: 'GET', path: 'location/1012', messages: [refusal] });
  const result = await open({ locationId: '1012' });
  expect([result.current.locationDetails, shownModal()]).toEqual([undefined, 'defaultError']);
  hideModal();
  await act(async () => void result.current.handleCTA());
  await waitFor(() => expect(result.current.locationDetails?.name).toBe('Faraway'));
  // The press that loads the branch doesn't also choose it, so no page is visited.
  expect(mockVisited).toEqual([]);
});

test('a refused choice leaves the booking as it was', async () => {
  const result = await open(map);
  const before = bookedTrip();
  // Planned after the page has opened, as it would otherwise meet the first load instead of the
  // choice.
  await sandbox.plan({ method: 'GET', path: 'location/1003', messages: [refusal] });
  await act(async () => void result.current.handleCTA());
  await waitFor(() => expect(shownModal()).toBe('defaultError'));
  expect([shownText(), bookedTrip(), mockVisited]).toEqual(['Try later.', before, []]);
});

// The page starts with another brand selected, so ZORVI here proves that the partner's path was
// taken. The booking must stay as it was.
test('a branch of a partner leads to its own site', async () => {
  const result = await open({ locationId: '1007' });
  const before = bookedTrip();
  await act(async () => void result.current.handleCTA());
  expect([result.current.selectedBrand, shownModal(), bookedTrip()]).toEqual([
    'ZORVI',
    'locationDetailsOffBrand',
    before,
  ]);
});
