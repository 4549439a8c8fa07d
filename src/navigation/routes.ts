import { router, type Href, type useNavigationContainerRef } from 'expo-router';

import { RouteConstants, type WebViewOption } from '@/foundation/constants';
import type { RouteAddress, RouteDestination, RouteParams, RouteWithParams } from '@/foundation/destinations';

/** The navigator of a screen, as `useNavigation` of the router gives it. */
export interface ScreenNavigator {
  getParent(): ScreenNavigator | undefined;
  getState(): { key: string } | undefined;
}

/** What the name of a folder leads to, as the stack of that folder calls it. */
interface FirstPage {
  pathname: 'index';
  params?: RouteParams;
}

type NavigationContainer = ReturnType<typeof useNavigationContainerRef>;

let container: NavigationContainer | undefined;
const waiting: (() => void)[] = [];

/** Whether the root stack stands. It goes when the back key closes the window, and the app lives on without it. */
export function isNavigationReady(): boolean {
  return container?.isReady() ?? false;
}

/** For the root: the stack stands now, so what was asked for before it runs, in order. */
export function startNavigation(standing: NavigationContainer): void {
  container = standing;
  waiting.splice(0).forEach(step => step());
}

/** Does it now, or as soon as the root stack stands. */
export function whenNavigationReady(step: () => void): void {
  if (isNavigationReady()) step();
  else waiting.push(step);
}

/** Whether a page of a booking shows now. */
export const isInBooking = (): boolean => rootStack()?.routes.at(-1)?.name === RouteConstants.reservation;

/** Opens a route on top of the present one. A group opens on its first route. */
export function navigateTo(destination: RouteDestination): void {
  const { pathname: name, params } = destination;
  whenNavigationReady(() => {
    // While a screen slides in, a second press still reaches the old one.
    if (isShown(destination)) return;
    // To the router the name of a group alone is no address.
    if (isGroup(name)) push(name, params);
    else router.push(toHref(destination));
  });
}

/** By its name in the root stack. */
const push = (name: string, params?: object) =>
  container?.dispatch({ type: 'PUSH', payload: { name, params }, target: rootStack()?.key });

/** Opens a route in place of the present one. Right above the drawer, pages of the drawer show in it, not in a second one. */
export function navigateReplace(destination: RouteDestination): void {
  whenNavigationReady(() => {
    if (isDrawerPage(rootStack()?.routes.at(-2), destination)) dismissToScreen(destination);
    else router.replace(toHref(destination));
  });
}

/**
 * Returns to a route that is still open, closing all above it, and gives it the parameters. One that is open nowhere
 * replaces the present route.
 */
export function dismissToScreen(destination: RouteDestination): void {
  whenNavigationReady(() => {
    const isInDrawer = showInDrawer(destination);
    closeGroupsAbove(destination.pathname);
    // The pages of the drawer don't lie on each other, so there is nothing to close between them.
    if (!isInDrawer) router.dismissTo(toHref(destination));
  });
}

/**
 * Goes home. A link can have opened a second drawer over a booking: nothing of that may lie below the dashboard, or the
 * back key would lead into what is over.
 */
export function dismissToDashboard(): void {
  whenNavigationReady(() => {
    if (findHome()) leaveOnlyDashboard();
    else dismissToScreen(home);
  });
}

const home = { pathname: RouteConstants.dashboard };

/** The lowest drawer. */
const findHome = () => rootStack()?.routes.find(route => isDrawerPage(route, home));

export function navigateBack(): void {
  whenNavigationReady(() => router.back());
}

export const canGoBack = (): boolean => router.canGoBack();

/**
 * Leaves only these routes open in the stack of a screen, the last one on top, so that no way back leads into what was
 * done there. They have to be routes of that stack. When the user has left it meanwhile, nothing happens.
 */
export function resetStack(navigation: ScreenNavigator, routes: (RouteDestination | FirstPage)[]): void {
  reset(navigation, routes);
}

/** Leaves only the dashboard open. Takes the navigator of a screen in a group; without a group nothing happens. */
export function resetRoutesToDashboard({
  navigation,
  params,
}: {
  navigation: ScreenNavigator;
  params?: RouteParams<'dashboard'>;
}): void {
  const root = rootStack()?.key;
  // A group can stand in another one.
  let holder = navigation.getParent();
  while (holder && holder.getState()?.key !== root) holder = holder.getParent();
  if (holder) reset(holder, [{ pathname: 'index', params }]);
}

/**
 * Leaves only the dashboard open, from anywhere: the lowest one that there is, else a new one. Before the root stack
 * stands, nobody has opened anything.
 */
export function leaveOnlyDashboard(): void {
  if (!isNavigationReady()) return;
  showIn(findHome(), home);
  resetTo(rootStack(), [findHome() ?? { name: 'index' }]);
}

/** The same when a session has ended. The page of a link that shows is for guests too, so it opens anew. */
export function closeMemberPages(): void {
  const { name = '', params } = rootStack()?.routes.at(-1) ?? {};
  leaveOnlyDashboard();
  if (name.startsWith('(deeplink)') || params?.isDeeplink) push(name, params);
}

/** Takes away the pages of a booking that is over, but for the page that shows. */
export function closeBookingBelow(): void {
  const stack = rootStack();
  const top = stack?.routes.at(-1);
  const routes = stack?.routes.filter(route => route === top || route.name !== RouteConstants.reservation);
  if (routes && routes.length < (stack?.routes.length ?? 0)) resetTo(stack, routes);
}

function reset(navigation: ScreenNavigator, destinations: { pathname: string; params?: object }[]): void {
  const stack = findStack(navigation.getState()?.key);
  if (!stack) return;
  const routes = destinations.map(({ pathname: name, params = {} }) => ({ name, params: given(params) }));
  // The router would say nothing, and leave open what is done.
  const stranger = routes.find(({ name }) => !stack.routeNames?.includes(name));
  if (stranger) throw new Error(`"${stranger.name}" is no route of the stack to reset.`);
  resetTo(stack, routes);
}

function resetTo(stack: Stack | undefined, routes: object[]): void {
  // With all else as it was it stays the same stack. Of another one the browser would keep the pages that go.
  const payload = { ...stack, index: routes.length - 1, routes };
  container?.dispatch({ type: 'RESET', payload, target: stack?.key });
}

/** Changes parameters of the route that shows. One without a value goes away. */
export function setRouteParams<Route extends RouteWithParams>(
  _route: Route,
  params?: RouteParams<Route>,
): void {
  if (params) whenNavigationReady(() => router.setParams(params));
}

/** Shows a web page over the present route. */
export function navigateToWebView(
  uri: string,
  option: WebViewOption,
  title?: string,
  shouldNavigateToDashboard?: boolean,
  leftIconName?: string,
): void {
  navigateTo({
    pathname: RouteConstants.webViewModal,
    params: {
      uri,
      option,
      title,
      shouldNavigateToDashboard: shouldNavigateToDashboard?.toString(),
      leftIconName,
    },
  });
}

interface Stack {
  key?: string;
  routeNames?: string[];
  routes: { name: string; params?: { isDeeplink?: string }; state?: Stack }[];
}

const readState = () => (isNavigationReady() ? (container?.getRootState() as Stack) : undefined);

/** The container holds one route, and that one holds the root stack. */
const rootStack = (): Stack | undefined => readState()?.routes[0]?.state;

/** Undefined when it is no longer open. */
function findStack(key: string | undefined, top = readState()): Stack | undefined {
  if (top?.key === key) return top;
  return top?.routes.flatMap(({ state }) => (state && findStack(key, state)) ?? [])[0];
}

const isGroup = (name: string): boolean => /^\([^)]+\)$/.test(name);

/**
 * Changes the page of the drawer, also while it is covered: after what covers it has closed, its old page would be in
 * focus for a moment, and begin to load. Tells whether it has such a page.
 */
function showInDrawer(destination: RouteDestination): boolean {
  return showIn(
    rootStack()?.routes.findLast(route => isDrawerPage(route, destination)),
    destination,
  );
}

function showIn(drawer: Stack['routes'][number] | undefined, destination: RouteDestination): boolean {
  if (!drawer) return false;
  const { pathname, params = {} } = destination;
  const payload = { name: nameOf(pathname), params: given(params) };
  container?.dispatch({ type: 'JUMP_TO', payload, target: drawer.state?.key });
  return true;
}

const isDrawerPage = (route: Stack['routes'][number] | undefined, { pathname }: RouteDestination): boolean =>
  route?.name === RouteConstants.drawer && isOpenIn(route, nameOf(pathname));

const nameOf = (address: RouteAddress): string => address.split('?')[0] ?? '';

/** Whether the route shows already, with the same parameters. An address with a query, as links have, never does. */
function isShown({ pathname, params = {} }: RouteDestination): boolean {
  const shown = container?.getCurrentRoute() as { name: string; params?: object } | undefined;
  const top = rootStack()?.routes.at(-1);
  if (!shown || !top || shown.name !== pathname.split('/').at(-1) || !isOpenIn(top, pathname)) return false;
  return JSON.stringify(given(shown.params ?? {})) === JSON.stringify(given(params));
}

/** The router looks for open routes only in the group that shows. So that group has to be the route's own. */
function closeGroupsAbove(address: RouteAddress): void {
  const { key: target, routes = [] } = rootStack() ?? {};
  const depth = routes.findLastIndex(route => isOpenIn(route, nameOf(address)));
  const count = routes.length - 1 - depth;
  if (depth >= 0 && count > 0) container?.dispatch({ type: 'POP', payload: { count }, target });
}

function isOpenIn({ name, state }: Stack['routes'][number], address: string, folder = ''): boolean {
  const path = isGroup(name) || name === 'index' ? folder : `${folder}/${name}`;
  if (name === address || path === `/${address}`) return true;
  return state?.routes.some(route => isOpenIn(route, address, path)) ?? false;
}

/** For the router. Without the slash it may look for the route below the present one. */
function toHref({ pathname, params = {} }: RouteDestination): Href {
  return { pathname: `/${pathname}`, params: given(params) };
}

const given = (params: object): Record<string, string> =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined));
