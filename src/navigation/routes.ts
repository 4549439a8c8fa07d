// Filled next.
import { router, type Href } from 'expo-router';

import { RouteConstants, type RouteName, type WebViewOption } from '@/foundation/constants';
import type { RouteParams } from './params';

/** A route's name, which may carry a query; links also lead to pages that have no name of their own. */
export type RouteAddress =
  | RouteName
  | `${RouteName}?${string}`
  | `${typeof RouteConstants.generalDeeplink}${string}`;

/** Parameters are texts; those without a value are left out. */
export interface RouteDestination {
  pathname: RouteAddress;
  params?: RouteParams;
}

/** The navigator of a screen, as `useNavigation` of the router gives it. */
export interface ParentedNavigator {
  getParent():
    | { reset(state: { index: number; routes: { name: string; params?: RouteParams }[] }): void }
    | undefined;
}

let isReady = false;
const waiting: (() => void)[] = [];

/** Whether the root stack stands. */
export function isNavigationReady(): boolean {
  return isReady;
}

/** For the root: the stack stands now, so what was asked for before it runs, in order. */
export function startNavigation(): void {
  isReady = true;
  waiting.splice(0).forEach(step => step());
}

/** Opens a route on top of the present one. */
export function navigateTo(destination: RouteDestination): void {
  whenReady(() => router.push(toHref(destination)));
}

/** Opens a route in place of the present one. */
export function navigateReplace(destination: RouteDestination): void {
  whenReady(() => router.replace(toHref(destination)));
}

/** Returns to a route that is still open, with new parameters. One that isn't replaces the present route. */
export function dismissToScreen(destination: RouteDestination): void {
  whenReady(() => router.dismissTo(toHref(destination)));
}

export function dismissToDashboard(): void {
  dismissToScreen({ pathname: RouteConstants.dashboard });
}

export function navigateBack(): void {
  whenReady(() => router.back());
}

export function canGoBack(): boolean {
  return isReady && router.canGoBack();
}

/** Leaves only the dashboard open. */
export function resetRoutesToDashboard({
  navigation,
  params,
}: {
  navigation: ParentedNavigator;
  params?: RouteParams;
}): void {
  navigation.getParent()?.reset({ index: 0, routes: [{ name: 'index', params }] });
}

/** Changes parameters of the route that shows. One without a value goes away. */
export function setRouteParams(_route: RouteName, params?: RouteParams): void {
  if (params) whenReady(() => router.setParams(params));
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

function whenReady(step: () => void): void {
  if (isReady) step();
  else waiting.push(step);
}

// Without the slash the router may look for the route below the present one.
function toHref({ pathname, params = {} }: RouteDestination): Href {
  const given = Object.entries(params).filter(([, value]) => value !== undefined);
  return { pathname: `/${pathname}`, params: Object.fromEntries(given) };
}
