// Filled next.
import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { isNavigationReady, type RouteDestination } from '@/navigation';

/** Where a link leads, and the campaign that it belongs to. */
export function useDeeplink(_campaign: { unformattedMcid?: string; mmc?: string }) {
  const [href, setHref] = useState<RouteDestination>({ pathname: RouteConstants.dashboard });
  return { isRouterReady: isNavigationReady(), href, setHref, mcid: '' };
}
