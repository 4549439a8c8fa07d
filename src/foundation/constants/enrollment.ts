import { RouteConstants } from './routes';

/** Where joining Kovara Plus was begun, and so where its end leads back to. */
export const IsFromOptions = {
  dashboard: RouteConstants.dashboard,
  onboarding: RouteConstants.onboarding,
  ldtScreen: RouteConstants.ldtScreen,
  driverDetails: RouteConstants.driverDetails,
  authSignIn: RouteConstants.authSignIn,
  aboutKovaraPlus: RouteConstants.aboutKovaraPlus,
  appSettings: RouteConstants.appSettings,
} as const;

// What the server is told about a new member:

export const SourceCodeOptions = { KMBLAPPMEM: 'KMBLAPPMEM' } as const;

export const RequestOriginChannelOptions = { EXPEDITED: 'EXPEDITED', NONEXPEDITED: 'NONEXPEDITED' } as const;
