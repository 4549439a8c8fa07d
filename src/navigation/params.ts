import { useGlobalSearchParams, useLocalSearchParams } from 'expo-router';

import type { RouteParams, RouteWithParams } from '@/foundation/destinations';

/**
 * The parameters of the caller's own route: `useLocalRouteParams<'signIn'>()`. A screen that shows for several routes
 * names them all: `useLocalRouteParams<'signIn' | 'biometrics'>()`.
 */
export const useLocalRouteParams = <Route extends RouteWithParams = never>(): RouteParams<Route> =>
  asTexts(useLocalSearchParams()) as RouteParams<Route>;

/** The parameters of the route that shows, wherever the caller stands. Without a name it can be any route. */
export const useGlobalRouteParams = <Route extends RouteWithParams>(): RouteParams<Route> =>
  asTexts(useGlobalSearchParams()) as RouteParams<Route>;

/** A link can name a parameter more than once. The first counts. */
function asTexts(params: Record<string, string | string[]>): Record<string, string | string[] | undefined> {
  if (!Object.values(params).some(Array.isArray)) return params;
  return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, [value].flat()[0]]));
}
