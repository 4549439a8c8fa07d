import { RouteConstants } from '@/foundation/constants';
import { useLocalRouteParams } from '@/navigation';
import { LinkTarget } from './LinkTarget';
import { useDeeplink } from './useDeeplink';

/** The page of a deal finds it by the link's whole address, which was kept when the link came. */
export function DealsDeepLinkHandler() {
  const { mcid, mmc } = useLocalRouteParams<'(deeplink)/en/'>();
  const { isRouterReady } = useDeeplink({ unformattedMcid: mcid, mmc });
  if (!isRouterReady) return null;
  return <LinkTarget pathname={RouteConstants.localDealsDetailsScreen} params={{ isDeeplink: 'true' }} />;
}
