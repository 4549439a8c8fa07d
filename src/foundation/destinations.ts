import type { RouteParamNames } from './constants/route-params';
import type { RouteConstants, RouteName } from './constants/routes';

export type RouteWithParams = keyof RouteParamNames;

/** All are texts, and none has to be there: flags are "true" or "false", records are JSON. */
export type RouteParams<Route extends RouteWithParams = RouteWithParams> = {
  [Name in RouteParamNames[Route]]?: string;
};

/** A route's name, which may carry a query; links also lead to pages that have no name of their own. */
export type RouteAddress =
  | RouteName
  | `${RouteName}?${string}`
  | `${typeof RouteConstants.generalDeeplink}${string}`;

/** Where to go. Parameters without a value are left out. */
export type RouteDestination =
  | { [Route in RouteWithParams]: Destination<Route, RouteParams<Route>> }[RouteWithParams]
  | Destination<Exclude<RouteName, RouteWithParams>, Record<string, string | undefined>>
  // An address that is known only at run time.
  | Destination<RouteAddress, undefined>;

interface Destination<Address, Params> {
  pathname: Address;
  params?: Params;
}
