/*
 * Runs the header's hook inside a real router and the app's own store, and checks what its
 * buttons, titles and discard do to the page that shows. Root supplies the store and the
 * navigation history. Booking is the layout of the booking screens and puts the hook's latest
 * result into `header`. A test builds its stack with walk, calls the handlers in `header` inside
 * act, and then reads the path, the store or the stored searches.
 */
import { router, Stack, useNavigationContainerRef, type Href } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { readPlain } from '@/client-library/store/state';
import { getStorageString } from '@/foundation/storage';
import type { SearchActivityItem } from '@/hooks/search-activity';
import { NavigationHistoryProvider } from '@/hooks/navigation-history';
import { startNavigation } from '@/navigation';
import { pressBack } from '@/platform/back-press/listeners';
import { modifyReservationDiscard, reservationClean } from '@/services/booking/resets';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { stateWithReservation } from '@/state/selectors/testing';
import { setIsModifyReturn } from '@/state/slices/account';
import { store } from '@/state/store';
import { useHeaderButtons } from './useHeaderButtons';
import { useReservationHeader } from './useReservationHeader';

// The tests compare real paths after real pushes and pops, so neither the router nor the routes
// module can be a mock here.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');
// Hooks that listen through onBackPress are entered in the same listeners module that pressBack
// comes from. That is how a test can press the back key.
jest.mock('@/platform/back-press', () => ({
  onBackPress: jest.requireActual<{ addBackPressListener: unknown }>('@/platform/back-press/listeners')
    .addBackPressListener,
}));
// Just these two resets are replaced, so that one can be made to fail and the other can be
// watched. As they then change nothing in the store, the session has to be emptied after each
// test.
jest.mock('@/services/booking/resets', () => ({
  ...jest.requireActual<object>('@/services/booking/resets'),
  modifyReservationDiscard: jest.fn(),
  reservationClean: jest.fn(),
}));

/**
 * What the hook returned at the last commit. Read it anew after each act: a handler kept from
 * before still closes over the former screen and mode.
 */
let header: ReturnType<typeof useReservationHeader>;

function Booking() {
  const shown = useReservationHeader();
  // Without a dependency list the effect runs after every commit, which keeps `header` current.
  // The `void` matters: an effect that returned the assigned object would hand React something
  // that is no clean-up function.
  useEffect(() => void (header = shown));
  return <Stack />;
}

function Root() {
  const container = useNavigationContainerRef();
  useEffect(() => startNavigation(container), [container]);
  return (
    <Provider store={store}>
      <NavigationHistoryProvider>
        <Stack />
      </NavigationHistoryProvider>
    </Provider>
  );
}

/** Goes from the dashboard through these screens. */
function walk(way: string, pages: Record<string, () => null> = {}) {
  const Page = () => null;
  const addresses = way.split(' ');
  // The query belongs to the address but not to the route's name:
  // "reviewAndReserve?hideProgressBar=true" registers the screen "reviewAndReserve", and the push
  // below still carries the parameter.
  const names = addresses.map(address => address.split('?')[0] ?? '');
  const screens = names.map(name => [`(reservation)/${name}`, pages[name] ?? Page]);
  const app = renderRouter(
    { _layout: Root, dashboard: Page, '(reservation)/_layout': Booking, ...Object.fromEntries(screens) },
    { initialUrl: '/dashboard' },
  );
  // One act for each push, so that a screen has rendered and run its effects before the next
  // covers it. The earlier screens stay in the stack, and going back finds them.
  addresses.forEach(address => act(() => router.push(`/${address}` as Href)));
  return app;
}

/** Has a reservation in the session, or a change of one. */
function openReservation(...reservation: Parameters<typeof stateWithReservation>): void {
  // Only the session is taken out of the state built for selectors, and written into the live
  // store that the hook reads.
  const session = readPlain(stateWithReservation(...reservation), key('nuvi.session'));
  act(() => void globalDispatch(setNuviState(key('nuvi.session'), session)));
}

// The store is a module-wide object that outlives a test. Without this reset a booking or a change
// of a return would leak into the next one.
afterEach(() =>
  act(() => {
    globalDispatch(setNuviState(key('nuvi.session'), {}));
    setIsModifyReturn(false);
  }),
);

it('does on each screen what that wants, and the back key does the same as the arrow', async () => {
  const pressed: string[] = [];
  function Cars() {
    useHeaderButtons({ onBack: () => pressed.push('back'), onRight: () => pressed.push('right') });
    return null;
  }
  const app = walk('vehicleClass passengerVanTerms', { vehicleClass: Cars });
  const press = async (button: () => unknown) => {
    await act(async () => void button());
    // Emptying the list with splice means that each result shows the calls of that press alone.
    return [app.getPathname(), ...pressed.splice(0)];
  };
  // Cars is mounted below the terms but not in focus, so its onRight isn't called and the button
  // closes the terms instead.
  expect(await press(header.handleRightButtonPress)).toEqual(['/vehicleClass']);
  expect(await press(header.handleLeftButtonPress)).toEqual(['/vehicleClass', 'back']);
  expect(await press(pressBack)).toEqual(['/vehicleClass', 'back']);
  expect(await press(header.handleRightButtonPress)).toEqual(['/vehicleClass', 'right']);
  act(() => router.push('/passengerVanTerms' as Href));
  // The buttons of Cars were withdrawn when it lost the focus. The arrow therefore goes back one
  // page and doesn't record "back".
  expect(await press(header.handleLeftButtonPress)).toEqual(['/vehicleClass']);
});

it('stays as it is while a page outside the booking lies above, or the map would jump', () => {
  const app = walk('reviewAndReserve?hideProgressBar=true map');
  act(() => router.push('/dashboard'));
  // The path is already that of the dashboard, while the header still answers for the map below
  // it.
  expect([app.getPathname(), header.screen, header.info.hideHeader]).toEqual(['/dashboard', 'map', true]);
  act(() => router.back());
  act(() => router.back());
  // The first step back uncovers the map, the second the review. There the parameter from the
  // address, the string "true", hides the progress bar.
  expect([header.screen, header.shouldDisplayAnimationBar]).toEqual(['reviewAndReserve', false]);
});

it('keeps the search of a booking that is given up, but not on the first screen', async () => {
  const giveUpOn = async (way: string, returnBranch: string) => {
    openReservation('70001', {
      returnBranch,
      pickupTime: '2025-06-12T10:00',
      returnTime: '2025-06-14T09:30',
    });
    const app = walk(way);
    await act(() => header.discardReservation());
    expect(app.getPathname()).toBe('/dashboard');
    // Takes the tree down before the next walk renders its own. The stored searches remain, which
    // is why the third call finds two of them.
    app.unmount();
    return JSON.parse(getStorageString('recentSearches') || '[]') as SearchActivityItem[];
  };
  expect(await giveUpOn('ldtScreen', '1002')).toEqual([]);
  expect(await giveUpOn('ldtScreen vehicleClass', '1002')).toEqual([
    expect.objectContaining({ id: '1002', pickupDate: '2025-06-12T10:00', returnDate: '2025-06-14T09:30' }),
  ]);
  const searches = await giveUpOn('ldtScreen vehicleClass', '1003');
  // The newest search comes first. The one with branch 1002 was kept without a return location,
  // the one with 1003 has it.
  expect(searches.map(({ returnLocation }) => returnLocation?.id)).toEqual(['1003', undefined]);
});

it('returns to the booking when its change is given up, also when the server refuses, and passes that on', async () => {
  openReservation('70001', {}, { modifying: true });
  const refusal = new Error('refused');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // Rejects a single time. The error then passes through giveUp, is held back by discard until the
  // screen has changed, and reaches the caller as the same object.
  jest.mocked(modifyReservationDiscard).mockRejectedValueOnce(refusal);
  const app = walk('reservationConfirmation reviewAndReserve vehicleClass');
  await act(() => expect(header.discardReservation()).rejects.toBe(refusal));
  // The local clean-up runs although the server refused.
  expect(reservationClean).toHaveBeenCalled();
  expect(app.getPathname()).toBe('/reservationConfirmation');
  // An empty name means that no modal is open: neither the question nor the loader may stay
  // behind.
  expect(selectModalVisible(store.getState())).toBe('');
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

// Both flags are set at once, so these rows pin down the order in which the title is chosen. The
// calendar and the time picker show the texts of the return, the other two screens keep theirs.
it.each([
  ['vehicleClass', 'reservation_modify_class_select_navigation_title'],
  ['calendar', 'modify_return_date_title'],
  ['timePickerScreen', 'modify_return_time_title'],
  ['driverDetails', 'reservation_driver_info_navigation_title'],
])('while a booking and a return are changed, the title of %s is %s', (screen, title) => {
  openReservation('70001', {}, { modifying: true });
  act(() => void setIsModifyReturn(true));
  walk(screen);
  expect(header.title).toContain(title);
});
