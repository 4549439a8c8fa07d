/*
 * Builds the base addresses that requests start from. The environment is fixed to production in
 * getTovoEnv and getSolrEnv, and the address functions ask these on every call, so nothing is
 * cached. Origins come from the build settings; the paths are added here.
 */
import { apiOrigins, AppSites } from './build-settings';

/** Where the mobile API runs. */
export const TovoEnvironment = {
  lab1: 'lab1',
  int1: 'int1',
  int2: 'int2',
  int3: 'int3',
  int4: 'int4',
  int5: 'int5',
  int6: 'int6',
  xqa1: 'xqa1',
  xqa2: 'xqa2',
  xqa3: 'xqa3',
  xqa4: 'xqa4',
  xqa5: 'xqa5',
  xqa6: 'xqa6',
  prod: 'prd',
  prodEast: 'prd-east',
  prodWest: 'prd-west',
  use: 'use',
  useEast: 'use-east',
  useWest: 'use-west',
  perf: 'perf',
} as const;

/** Where the location search runs. */
export const SolrEnvironment = {
  int1: 'int1',
  int2: 'int2',
  int3: 'int3',
  xqa1: 'xqa1',
  xqa2: 'xqa2',
  xqa3: 'xqa3',
  prod: 'prd',
  prodEast: 'prd-east',
  prodWest: 'prd-west',
} as const;

/**
 * The values, not the keys: "prd" belongs to it, "prod" does not.
 */
type TovoEnvironmentName = (typeof TovoEnvironment)[keyof typeof TovoEnvironment];
type SolrEnvironmentName = (typeof SolrEnvironment)[keyof typeof SolrEnvironment];

export const getTovoEnvList = (): TovoEnvironmentName[] => Object.values(TovoEnvironment);
export const getSolrEnvList = (): SolrEnvironmentName[] => Object.values(SolrEnvironment);

/** Always production. */
export const getTovoEnv = (): TovoEnvironmentName => TovoEnvironment.prod;
export const getSolrEnv = (): SolrEnvironmentName => SolrEnvironment.prod;

/**
 * Typed as plain strings so that includes takes any environment name; an array of just these three
 * literals would refuse "lab1" at compile time.
 */
const production: readonly string[] = [
  TovoEnvironment.prod,
  TovoEnvironment.prodEast,
  TovoEnvironment.prodWest,
];

export const isProdTOVO = (): boolean => production.includes(getTovoEnv());

/** The mobile API. Like the next it ends in "/": endpoints are appended. */
export const getTovoUrl = (): string => `${apiOrigins.mobileApi(getTovoEnv())}/kovara-kwt/`;

export const getSolrUrl = (): string =>
  `${apiOrigins.locationSearch(getSolrEnv())}/kovara-sls/search/location/`;

/** The content files, such as the deals. */
export function getAEMUrl(): string {
  // For "prd" the first branch is taken. The result has no "/" at its end, so getDealsEndpoint
  // puts in its own.
  const origin = isProdTOVO() ? AppSites.content : apiOrigins.content(getTovoEnv());
  return `${origin}/bin/ecom`;
}
