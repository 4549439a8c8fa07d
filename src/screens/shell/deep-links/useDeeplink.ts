import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { updateCampaignTracking } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { splitOnFirstOccurrence } from '@/foundation/texts';
import { whenNavigationReady, type RouteDestination } from '@/navigation';

/** The campaign that a link belongs to, "vendor:code", in its two spellings. */
interface CampaignParams {
  unformattedMcid?: string;
  mmc?: string;
}

/** Where a link leads, and the campaign that it belongs to. */
export function useDeeplink({ unformattedMcid, mmc }: CampaignParams) {
  const [vendor, mcid] = splitOnFirstOccurrence(unformattedMcid || mmc || '', ':');
  const [href, setHref] = useState<RouteDestination>({ pathname: RouteConstants.dashboard });

  // Becomes true after the first showing: a redirect drawn before would leave without what is done here.
  const [isRouterReady, setIsRouterReady] = useState(false);
  useFocusEffect(
    useCallback(() => {
      updateCampaignTracking(vendor, mcid);
      whenNavigationReady(() => setIsRouterReady(true));
    }, [vendor, mcid]),
  );

  return { isRouterReady, href, setHref, mcid };
}
