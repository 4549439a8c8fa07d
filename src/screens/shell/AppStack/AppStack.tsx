import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import { FirstRedirect, useLocalRouteParams } from '@/navigation';

/** The route of the root stack that everybody starts with: new ones are welcomed, others come to the dashboard. */
export const getHomeRoute = () =>
  getStorageBoolean('hasOnboarded') ? RouteConstants.drawer : RouteConstants.onboarding;

/** The route of the address that names no page: it leads on, and takes what it was given along. */
export function AppStack() {
  const params = useLocalRouteParams<'dashboard'>();
  const [home] = useState(getHomeRoute);
  return home === RouteConstants.drawer ? (
    <FirstRedirect name={home} params={{ screen: RouteConstants.dashboard, params }} />
  ) : (
    <FirstRedirect name={home} />
  );
}
