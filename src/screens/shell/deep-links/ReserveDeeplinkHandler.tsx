/*
 * Waits until useDeeplink says the router is ready, then lets a feature flag choose between two
 * look-up pages and hands the choice to LinkTarget, which navigates.
 */
import { RouteConstants } from '@/foundation/constants';
import { FeatureFlags, getBooleanFlag } from '@/foundation/feature-flags';
import { useLocalRouteParams } from '@/navigation';
import { LinkTarget } from './LinkTarget';
import { useDeeplink } from './useDeeplink';

/** Links to a booking lead to where it can be looked up. */
export function ReserveDeeplinkHandler() {
  const { mcid, mmc } = useLocalRouteParams<'(deeplink)/en/'>();
  const { isRouterReady } = useDeeplink({ unformattedMcid: mcid, mmc });
  if (!isRouterReady) return null;

  // False is the fallback, which leads to lookUpUpcomingRental.
  const hasNewLookUp = getBooleanFlag(FeatureFlags.unauthRentalLookupFlag, false);
  const { lookUpRental, lookUpUpcomingRental } = RouteConstants;
  return <LinkTarget pathname={hasNewLookUp ? lookUpRental : lookUpUpcomingRental} />;
}
