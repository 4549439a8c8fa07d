/*
 * Presses the button for the map around the user and checks the route, the stored filter and
 * source, and the modal. The store is real but holds only the three reducers concerned, and
 * navigation and the phone's location are mocked. Each test starts from the same booking in a new
 * store.
 */
import { renderHook } from '@testing-library/react-native';
import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { makeStore } from '@/client-library/store/make-store';
import { navigateTo } from '@/navigation';
import { modalsReducer } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { key, toPlain } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { locationFilterReducer, navigationReducer } from '@/state/slices/location';
import { useMyCurrentLocation } from './useMyCurrentLocation';

// The factory replaces the whole module, so any further import from it would be undefined here.
jest.mock('@/navigation', () => ({ navigateTo: jest.fn(), isInBooking: () => false }));

/**
 * Gives the promise of the press, which a test awaits before it looks at the route or the store.
 */
const open = (isOneWay?: boolean) =>
  renderHook(() => useMyCurrentLocation(isOneWay)).result.current.checkFGLocationPermissionAndGoToMap();
const stored = (name: 'locationFilter' | 'navigation') => toPlain(globalState().getIn(key(`app.${name}`)));

beforeEach(() => {
  // The last test expects no navigation at all, so calls of earlier tests must not linger.
  jest.mocked(navigateTo).mockClear();
  const store = makeStore({}, [modalsReducer, navigationReducer, locationFilterReducer]);
  setGlobalStore(store);
  // The time of the return is still to be chosen.
  const booking = { pickup_time: '2025-06-12T10:30', return_time: '2025-06-14T' };
  store.dispatch(setNuviState(key('nuvi.ui.reservations.initiate'), booking));
});

it('opens the map around the user, with the dates of the booking', async () => {
  await open(true);
  expect(navigateTo).toHaveBeenCalledWith({
    pathname: 'map',
    params: {
      title: expect.stringContaining('locations_nearby_title'),
      canResetFilters: 'true',
      type: 'nearbyLocations',
      isOneWay: 'true',
      latitude: '51.5',
      longitude: '-0.1',
      showUserLocation: 'true',
    },
  });
  // Date and clock are stored apart: "2025-06-12T10:30" gives both, while "2025-06-14T" gives a
  // date and an empty time.
  expect(stored('locationFilter')).toEqual({
    pickupDate: '2025-06-12',
    pickupTime: '10:30',
    returnDate: '2025-06-14',
    returnTime: '',
  });
  expect(stored('navigation')).toEqual({ source: 'location_input' });
});

// The first row ends in the `catch` of `findPosition`. The promise of the second never settles, so
// only the time limit can end it.
it.each([
  ['has none', () => Promise.reject(new Error('Location services are off'))],
  ['looks for it too long', () => new Promise<never>(() => {})],
])('opens the map without a position when the phone %s', async (_, answer) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The clock has to be fake before the press, or the time limit would be set on the real one.
  jest.useFakeTimers();
  jest.mocked(getCurrentPositionAsync).mockImplementationOnce(answer);
  const opening = open();
  // The press is not awaited before this, since the second row would hang until the clock moves.
  // The ten seconds must stay longer than the limit of `inTime`.
  await jest.advanceTimersByTimeAsync(10_000);
  await opening;
  jest.useRealTimers();
  // The coordinates are missing, but the map opens all the same and is still asked to show the
  // user.
  expect(jest.mocked(navigateTo).mock.lastCall?.[0].params).toMatchObject({
    isOneWay: 'false',
    latitude: undefined,
    longitude: undefined,
    showUserLocation: 'true',
  });
  warn.mockRestore();
});

it('asks for the permission, and goes nowhere without it', async () => {
  const denied = { status: 'denied', granted: false, canAskAgain: false, expires: 'never' };
  jest
    .mocked(requestForegroundPermissionsAsync)
    .mockResolvedValueOnce(denied as Awaited<ReturnType<typeof requestForegroundPermissionsAsync>>);
  await open();
  expect(selectModalVisible(globalState())).toBe('locationFGPermissionUnavailable');
  expect(navigateTo).not.toHaveBeenCalled();
});
