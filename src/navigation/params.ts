import { useGlobalSearchParams, useLocalSearchParams } from 'expo-router';

/** Flags are "true" or "false", records are JSON. */
export type RouteParams<Name extends string = string> = Partial<Record<Name, string>>;

/** The parameters of the caller's own route: `useLocalRouteParams<'tripIdentifier' | 'lastPage'>()`. */
export const useLocalRouteParams = <Name extends string = string>(): RouteParams<Name> =>
  useLocalSearchParams() as RouteParams<Name>;

/** The parameters of the route that shows, wherever the caller stands. */
export const useGlobalRouteParams = <Name extends string = string>(): RouteParams<Name> =>
  useGlobalSearchParams() as RouteParams<Name>;
