import { useEffect, type EffectCallback } from 'react';

import type { RouteParams } from '@/foundation/destinations';
import type * as routes from './routes';

const asNew = () => ({
  /** Where the app went, in order: `signIn?lastPage=map`, `back to dashboard`, `back`, `anew dashboard`. */
  ways: [] as string[],
  /** The page that shows, for whoever asks. */
  route: '',
  params: {} as RouteParams,
  isFocused: true,
});

/** The router of the unit tests, where one page shows and ways are only noted. Each test gets it as new. */
export const fakeRouter = asNew();
export const renewRouter = () => void Object.assign(fakeRouter, asNew());

const addressOf = ({ pathname, params = {} }: { pathname: string; params?: object }) => {
  const given = Object.entries(params).filter(([, value]) => value !== undefined);
  return [pathname, given.map(pair => pair.join('=')).join('&')].filter(Boolean).join('?');
};
const note = (way: string) => void fakeRouter.ways.push(way);

/** In the place of `routes.ts`. */
export const fakeRoutes: typeof routes = {
  isNavigationReady: () => true,
  isInBooking: () => false,
  startNavigation: () => {},
  whenNavigationReady: step => step(),
  canGoBack: () => true,
  navigateTo: destination => note(addressOf(destination)),
  navigateToWebView: (uri, option, title) =>
    note(addressOf({ pathname: 'webViewModal', params: { uri, option, title } })),
  navigateReplace: destination => note(`instead ${addressOf(destination)}`),
  dismissToScreen: destination => note(`back to ${addressOf(destination)}`),
  dismissToDashboard: () => note('back to dashboard'),
  navigateBack: () => note('back'),
  resetStack: (_, pages) => note(`anew ${pages.map(addressOf).join(', ')}`),
  resetRoutesToDashboard: ({ params }) => note(`anew ${addressOf({ pathname: 'dashboard', params })}`),
  leaveOnlyDashboard: () => note('anew dashboard'),
  closeMemberPages: () => note('anew dashboard'),
  closeBookingBelow: () => {},
  setRouteParams: (_, params) => void (fakeRouter.params = { ...fakeRouter.params, ...params }),
};

/** The navigator of the page. */
export const mockScreen = {
  isFocused: () => fakeRouter.isFocused,
  addListener: () => () => {},
  getState: () => undefined,
  getParent: () => undefined,
  setOptions: () => {},
};

/** In the place of the router's own package, as far as a page uses it. */
export const fakePackage = {
  useNavigation: () => mockScreen,
  useIsFocused: () => fakeRouter.isFocused,
  usePathname: () => `/${fakeRouter.route}`,
  useSegments: () => [],
  useRoute: () => ({ name: fakeRouter.route }),
  useLocalSearchParams: () => fakeRouter.params,
  useGlobalSearchParams: () => fakeRouter.params,
  useFocusEffect(effect: EffectCallback) {
    const { isFocused } = fakeRouter;
    useEffect(() => (isFocused ? effect() : undefined), [effect, isFocused]);
  },
};
