/*
 * Drives the navigation functions against the real router and compares the routes left open.
 * `open` draws a small route tree, and `start` hands its container to `startNavigation`, which
 * runs what was queued and lets later calls act at once. Pages report through shared variables:
 * their parameters and navigator after every render, their name on focus. `history` flattens the
 * container's state into page names. Steps that change routes run inside `act`, so that the
 * effects have reported before a test reads.
 */
import 'react-native-gesture-handler/jestSetup';

import { Stack, useFocusEffect, useNavigation, useNavigationContainerRef, useRoute } from 'expo-router';
import { Drawer } from 'expo-router/drawer';
import { act, renderRouter } from 'expo-router/testing-library';
import { useCallback, useEffect } from 'react';

import {
  closeMemberPages,
  dismissToDashboard,
  dismissToScreen,
  isInBooking,
  leaveOnlyDashboard,
  navigateReplace,
  navigateTo,
  resetRoutesToDashboard,
  resetStack,
  setRouteParams,
  startNavigation,
  useLocalRouteParams,
  type RouteDestination,
  type ScreenNavigator,
  type RouteParams,
} from '.';

// Both have to be the real modules, since the tests read the state that the router itself leaves
// behind.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');

// @ts-expect-error The type check refuses a name that the route doesn't have.
void (() => navigateTo({ pathname: 'signIn', params: { lastpage: 'dashboard' } }));

let app: ReturnType<typeof renderRouter>;
/**
 * Written by the page whose effect ran last, so it still holds the value of an earlier page until
 * another one renders.
 */
let shown: RouteParams = {};
/** The pages that came into focus. */
const inFocus: string[] = [];
let navigation: ScreenNavigator;

function Page() {
  const params = useLocalRouteParams();
  const navigator = useNavigation<ScreenNavigator>();
  // Without a dependency list it runs after every render, so parameters changed in place, as by
  // `setRouteParams`, arrive in `shown` too.
  useEffect(() => {
    shown = params;
    navigation = navigator;
  });
  const { name } = useRoute();
  // `useFocusEffect` runs again when its callback changes, so without `useCallback` each render
  // would count as a focus. `void` drops the number that `push` returns, as an effect may return
  // only a cleanup function.
  useFocusEffect(useCallback(() => void inFocus.push(name), [name]));
  return null;
}

const Group = () => <Stack screenOptions={{ headerShown: false }} />;

let container: ReturnType<typeof useNavigationContainerRef>;

function Root() {
  const ref = useNavigationContainerRef();
  // Only keeps the ref and doesn't start navigation, so that a test can look at the state between
  // drawing and starting.
  useEffect(() => {
    container = ref;
  });
  return <Group />;
}

function open() {
  // Names in parentheses are groups and don't show in the address. The enrollment group stands
  // inside `(auth)`, which gives a page two stacks below the root.
  app = renderRouter({
    _layout: Root,
    index: Page,
    '(drawer)/_layout': () => <Drawer />,
    '(drawer)/dashboard': Page,
    '(drawer)/myRentals': Page,
    '(reservation)/_layout': Group,
    '(reservation)/reviewAndReserve': Page,
    '(reservation)/driverDetails': Page,
    '(auth)/_layout': Group,
    '(auth)/signIn': Page,
    '(auth)/(kPlusEnrollment)/_layout': Group,
    '(auth)/(kPlusEnrollment)/enrollmentStep1': Page,
    aboutPoints: Page,
    localDealsDetailsScreen: Page,
    '(deeplink)/[lang]/universal-deeplink.html': Page,
    '(auth)/forgotPassword': Page,
    '(settings)/_layout': Group,
    '(settings)/privacyOptions': Page,
  });
}

const start = () => act(() => startNavigation(container));

interface Routes {
  routes: { name: string; state?: Routes }[];
  index?: number;
  type?: string;
}

/** The routes that are open, from the bottom. Of the drawer's pages only the one that shows. */
function history({ routes, index = 0, type }: Routes = container.getRootState() as Routes): string[] {
  // A drawer's state lists its pages whether they show or not, so only the one at `index` counts:
  // with `dashboard` and `myRentals` and index 1, `myRentals` is left. In a stack all routes are
  // really open.
  const open = type === 'drawer' ? routes.slice(index, index + 1) : routes;
  return open.flatMap(({ name, state }) => (state ? history(state) : [name]));
}

test('what is asked for before the stack stands runs in order', () => {
  navigateTo({ pathname: 'dashboard' });
  navigateTo({ pathname: 'signIn', params: { lastPage: 'dashboard', rentalType: undefined } });
  open();
  expect(app.getPathname()).toBe('/');
  start();
  expect(history()).toEqual(['index', 'dashboard', 'signIn']);
  expect(shown).toEqual({ lastPage: 'dashboard' });
});

// Once unmounted, the container is no longer ready. `resetStack` then finds no stack and gives up,
// while `navigateTo` waits for the next start, so `signIn` is missing from the result.
test('what is asked for after the back key has closed the window opens in the next one', () => {
  open();
  start();
  const old = navigation;
  app.unmount();
  resetStack(old, [{ pathname: 'signIn' }]);
  navigateTo({ pathname: 'aboutPoints' });
  open();
  expect(app.getPathname()).toBe('/');
  start();
  expect(history()).toEqual(['index', 'aboutPoints']);
});

test('knows whether a booking shows, and not only lies below', () => {
  open();
  start();
  const after = (pathname: 'driverDetails' | 'signIn') => {
    act(() => navigateTo({ pathname }));
    return isInBooking();
  };
  // The order of the entries matters: each `after` opens a page on top of the one before. `signIn`
  // puts `(auth)` over the booking, and only the topmost route of the root stack decides.
  expect([isInBooking(), after('driverDetails'), after('signIn')]).toEqual([false, true, false]);
});

test('changes the page inside the drawer, and opens a group on its first route', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'myRentals' }));
  expect(history()).toEqual(['index', 'myRentals']);
  // The name of a group takes the branch that dispatches `PUSH` itself, instead of `router.push`.
  act(() => navigateTo({ pathname: '(settings)' }));
  expect(history()).toEqual(['index', 'myRentals', 'privacyOptions']);
});

test('a second press opens nothing more, other parameters do', () => {
  open();
  start();
  const press = (fromSignIn: string) =>
    act(() => navigateTo({ pathname: 'driverDetails', params: { fromSignIn } }));
  press('true');
  press('true');
  expect(history()).toEqual(['index', 'driverDetails']);
  press('false');
  expect(history()).toEqual(['index', 'driverDetails', 'driverDetails']);
});

test('a link brings its parameters to a page that shows without any', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  // The query makes the address differ from the name of the route that shows, so the check against
  // a second press lets it through.
  act(() => navigateTo({ pathname: 'dashboard?joinNow=true' }));
  expect(shown).toEqual({ joinNow: 'true' });
});

test('returns to a route that is open, also from another group', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'reviewAndReserve' }));
  act(() => navigateTo({ pathname: 'driverDetails' }));
  act(() => navigateTo({ pathname: 'signIn' }));
  act(() => navigateTo({ pathname: 'forgotPassword' }));
  // `(auth)` lies one above `(reservation)` in the root stack, so one route is popped first. Then
  // the router can close `driverDetails` within the booking's own stack.
  act(() => dismissToScreen({ pathname: 'reviewAndReserve', params: { lastPage: 'vehicleExtras' } }));
  expect(history()).toEqual(['index', 'dashboard', 'reviewAndReserve']);
  expect(shown).toEqual({ lastPage: 'vehicleExtras' });
  // A drawer is open, so this ends in `leaveOnlyDashboard`, which also takes away `index`.
  act(dismissToDashboard);
  expect(history()).toEqual(['dashboard']);

  act(() => navigateTo({ pathname: 'myRentals' }));
  act(() => navigateTo({ pathname: 'aboutPoints' }));
  act(dismissToDashboard);
  expect(history()).toEqual(['dashboard']);
});

test.each([
  ['dismissToScreen', dismissToScreen],
  ['navigateReplace', navigateReplace],
])('%s never shows the page that the drawer leaves', (_, go) => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'aboutPoints' }));
  // Forgets the pages focused on the way here, so that only what `go` brings into focus is
  // compared.
  inFocus.length = 0;
  act(() => go({ pathname: 'myRentals', params: { rentalType: 'Past' } }));
  expect(history()).toEqual(['index', 'myRentals']);
  expect(inFocus).toEqual(['myRentals']);
});

test('a route that is not open replaces the present one', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'signIn' }));
  act(() => dismissToScreen({ pathname: 'reviewAndReserve' }));
  expect(history()).toEqual(['index', 'dashboard', 'reviewAndReserve']);
});

test('replaces a route above the drawer without a second drawer', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'aboutPoints' }));
  act(() => navigateReplace({ pathname: 'myRentals', params: { rentalType: 'Past' } }));
  expect(history()).toEqual(['index', 'myRentals']);
  expect(shown).toEqual({ rentalType: 'Past' });

  act(() => navigateTo({ pathname: 'reviewAndReserve' }));
  act(() => navigateTo({ pathname: 'aboutPoints' }));
  // Here the booking, not the drawer, lies right below the top, so the router replaces the page
  // and a second drawer opens.
  act(() => navigateReplace({ pathname: 'dashboard' }));
  expect(history()).toEqual(['index', 'myRentals', 'reviewAndReserve', 'dashboard']);
});

// The reset climbs from the page's navigator to the root stack: one step from `signIn`, two from
// `enrollmentStep1`. `aboutPoints` stands in no group, so nothing changes.
test.each([
  ['signIn', ['index']],
  ['enrollmentStep1', ['index']],
  ['aboutPoints', ['index', 'dashboard', 'aboutPoints']],
] as const)('a reset from %s leaves %p', (pathname, left) => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname }));
  const params = { isSignInStatusChange: 'true' };
  act(() => resetRoutesToDashboard({ navigation, params }));
  expect(history()).toEqual(left);
  if (left.length === 1) expect(shown).toEqual(params);
});

test('a reset closes all that was done in a stack, and nothing else', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'driverDetails' }));
  act(() => navigateTo({ pathname: 'reviewAndReserve' }));
  const booking = navigation;
  const params = { lastPage: 'vehicleExtras', hideProgressBar: undefined };
  act(() => resetStack(booking, [{ pathname: 'reviewAndReserve', params }]));
  expect(history()).toEqual(['index', 'dashboard', 'reviewAndReserve']);
  // `toEqual` overlooks keys whose value is undefined. Comparing the entries proves that
  // `hideProgressBar` was left out.
  expect(Object.entries(shown)).toEqual([['lastPage', 'vehicleExtras']]);

  act(() => navigateTo({ pathname: 'aboutPoints' }));
  act(() => resetStack(booking, [{ pathname: 'driverDetails' }, { pathname: 'reviewAndReserve' }]));
  expect(history()).toEqual(['index', 'dashboard', 'driverDetails', 'reviewAndReserve', 'aboutPoints']);

  act(dismissToDashboard);
  // The router reports an action that no navigator handles by `console.error` in development. The
  // silence shows that nothing was dispatched to the closed stack.
  const error = jest.spyOn(console, 'error');
  act(() => resetStack(booking, [{ pathname: 'reviewAndReserve' }]));
  expect(history()).toEqual(['dashboard']);
  expect(error).not.toHaveBeenCalled();
});

test('changes parameters of the route that shows', () => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard', params: { joinNow: 'true', isSignInStatusChange: 'true' } }));
  act(() => setRouteParams('dashboard', { joinNow: undefined, isSignInStatusChange: 'false' }));
  expect(shown).toEqual({ isSignInStatusChange: 'false' });
});

test('after a sign-out only the lowest dashboard is left, whatever lies where', () => {
  open();
  start();
  act(leaveOnlyDashboard);
  expect(history()).toEqual(['index']);
  act(() => navigateTo({ pathname: 'myRentals' }));
  // The container's one route holds the root stack, where the drawer comes second, after `index`.
  const [, drawer] = (container.getRootState() as Routes).routes[0]?.state?.routes ?? [];
  act(() => navigateTo({ pathname: 'aboutPoints' }));
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'signIn' }));
  expect(history()).toEqual(['index', 'myRentals', 'aboutPoints', 'dashboard', 'signIn']);
  inFocus.length = 0;
  act(leaveOnlyDashboard);
  expect(history()).toEqual(['dashboard']);
  // The same key means that the first drawer itself has survived, not the second one or a new one.
  expect((container.getRootState() as Routes).routes[0]?.state?.routes).toMatchObject([
    { key: (drawer as { key?: string } | undefined)?.key },
  ]);
  // The lower drawer still stood on `myRentals`. It has to change its page before the reset
  // uncovers it, or `myRentals` would be in focus first.
  expect(inFocus).toEqual(['dashboard']);
});

// Undefined in the last column means that the page is not opened again. The deal without
// `isDeeplink` is such a case.
test.each<[string, RouteDestination, RouteParams | undefined]>([
  ['a link', { pathname: '(deeplink)/en/universal-deeplink.html?token=a' }, { lang: 'en', token: 'a' }],
  [
    'the deal of a link',
    { pathname: 'localDealsDetailsScreen', params: { isDeeplink: 'true' } },
    { isDeeplink: 'true' },
  ],
  ['a deal', { pathname: 'localDealsDetailsScreen', params: { cid: '1' } }, undefined],
])('after a session has ended %s opens anew or not at all', (_, page, params) => {
  open();
  start();
  act(() => navigateTo({ pathname: 'dashboard' }));
  act(() => navigateTo({ pathname: 'aboutPoints' }));
  act(() => navigateTo(page));
  // Emptied so that the parameters compared below come from a page drawn after the reset.
  shown = {};
  act(closeMemberPages);
  expect([history().length, shown]).toEqual(params ? [2, params] : [1, {}]);
});
