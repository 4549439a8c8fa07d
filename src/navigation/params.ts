import { useGlobalSearchParams, useLocalSearchParams } from 'expo-router';

/** Flags are "true" or "false", records are JSON. */
export type RouteParams<Name extends string = string> = Partial<Record<Name, string>>;

/** The parameters of the caller's own route: `useLocalRouteParams<'tripIdentifier' | 'lastPage'>()`. */
export const useLocalRouteParams = <Name extends string = string>(): RouteParams<Name> =>
  asTexts(useLocalSearchParams()) as RouteParams<Name>;

/** The parameters of the route that shows, wherever the caller stands. */
export const useGlobalRouteParams = <Name extends string = string>(): RouteParams<Name> =>
  asTexts(useGlobalSearchParams()) as RouteParams<Name>;

/** A link can name a parameter more than once. The first counts. */
function asTexts(params: Record<string, string | string[]>): RouteParams {
  if (!Object.values(params).some(Array.isArray)) return params as RouteParams;
  return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, [value].flat()[0]]));
}
