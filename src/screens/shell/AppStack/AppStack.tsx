import { RouteConstants } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import { Redirect, useLocalRouteParams } from '@/navigation';

/** The first route: it leads on, and takes what it was given along. */
export function AppStack() {
  const params = useLocalRouteParams<'dashboard'>();
  return getStorageBoolean('hasOnboarded') ? (
    <Redirect pathname={RouteConstants.dashboard} params={params} />
  ) : (
    <Redirect pathname={RouteConstants.onboarding} />
  );
}
