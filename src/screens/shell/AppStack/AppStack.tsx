import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import { FirstRedirect, useLocalRouteParams } from '@/navigation';

/** The first route: it leads on, and takes what it was given along. */
export function AppStack() {
  const params = useLocalRouteParams<'dashboard'>();
  const [hasOnboarded] = useState(() => getStorageBoolean('hasOnboarded'));
  return hasOnboarded ? (
    <FirstRedirect name={RouteConstants.drawer} params={{ screen: RouteConstants.dashboard, params }} />
  ) : (
    <FirstRedirect name={RouteConstants.onboarding} />
  );
}
