import { ModalIds, RouteConstants } from '@/foundation/constants';
import { navigateTo, type RouteAddress } from '@/navigation';
import { isLaunchLink, pathOf, withSingleParams } from '@/navigation/launch-link';
import { getAppState } from '@/platform/app';
import { leaveWork } from '@/services/lost-work';
import { autoLogin } from '@/services/session';
import { hideModalIfShown } from '@/state/app-slices';
import { hasMemberInSight } from '@/state/session-gate';
import { setDeeplinkLoading, setDeeplinkURL } from '@/state/slices/account';

const DEALS = '/car-rental/deals/';

/** Leads to the route of the link that started the app. What is no link of ours changes nothing. */
export function openLaunchLink(url: string | null): void {
  const route = url && isLaunchLink(url) && findRoute(url);
  if (!route) return;
  setDeeplinkLoading(true);
  setDeeplinkURL(url);
  navigateTo({ pathname: route });
}

/**
 * Opens the page of a link that comes while the app runs, or while it starts. The page of a deal finds it by the whole
 * address.
 */
export function openLink(url: string): void {
  if (url.includes(DEALS)) setDeeplinkURL(url);
  // It stays while its own page shows the terms. From the page of a link nobody may accept them.
  hideModalIfShown(ModalIds.termsAndConditionsModal);
  // One that brings members back comes before the app has asked whether they still are. Its page waits for that.
  if (getAppState() !== 'active' && hasMemberInSight()) void autoLogin(true);
  // A link can name any page, also one that the app doesn't have.
  navigateTo({ pathname: pathOf(withSingleParams(url)) as RouteAddress });
  leaveWork();
}

/** The language of the routes of links is always English. Undefined when the link names no page. */
function findRoute(url: string): RouteAddress | undefined {
  const [path = '', text] = withSingleParams(url).split('?');
  const query = text ? `?${text}` : '';
  const deals = path.indexOf(DEALS);
  if (deals >= 0) return `${RouteConstants.generalDeeplink}${path.slice(deals + 1)}${query}`;
  if (url.includes('universal-deeplink')) return `${RouteConstants.universalDeeplink}${query}`;
  const page = path.slice(path.lastIndexOf('/') + 1);
  return page ? `${RouteConstants.generalDeeplink}${page}${query}` : undefined;
}
