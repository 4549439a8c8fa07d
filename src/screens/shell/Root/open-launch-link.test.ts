import { navigateTo } from '@/navigation';
import { redirectPhonePath, redirectSystemPath } from '@/navigation/launch-link';
import { selectDeeplinkURL, selectIsLoadingDeeplink } from '@/state/selectors/app-ui';
import { setDeeplinkLoading, setDeeplinkURL } from '@/state/slices/account';
import { store } from '@/state/store';
import { openLaunchLink, openLink } from './open-launch-link';

jest.mock('@/navigation', () => ({ navigateTo: jest.fn() }));

const SITE = 'https://gb.kovara.example';

beforeEach(() => {
  jest.clearAllMocks();
  setDeeplinkLoading(false);
  setDeeplinkURL('');
});

test.each([
  ['/en/reserve/abc.html?x=1', 'abc.html?x=1'],
  ['/fr/universal-deeplink.html?path=checkin&token=a.b', 'universal-deeplink.html?path=checkin&token=a.b'],
  ['/de/universal-deeplink.html', 'universal-deeplink.html'],
  ['/en/home.html?a=1?b=2', 'home.html?a=1'],
  ['/de/home.html?mcid=a&mmc=b&mcid=c', 'home.html?mcid=a&mmc=b'],
  ['/de/car-rental/deals/mail/42.html?mcid=a:b', 'car-rental/deals/mail/42.html?mcid=a:b'],
])('%s starts the app on its page', (address, page) => {
  openLaunchLink(SITE + address);
  expect(navigateTo).toHaveBeenCalledWith({ pathname: `(deeplink)/en/${page}` });
  expect(selectIsLoadingDeeplink(store.getState())).toBe(true);
  expect(selectDeeplinkURL(store.getState())).toBe(SITE + address);
});

test.each([null, `${SITE}/en/offers`, 'kovara://dashboard', `${SITE}/en/?next=home.html`])(
  '%s leaves the start as it is',
  address => {
    openLaunchLink(address);
    expect(navigateTo).not.toHaveBeenCalled();
    expect(selectIsLoadingDeeplink(store.getState())).toBe(false);
    expect(selectDeeplinkURL(store.getState())).toBe('');
  },
);

test.each([
  [`${SITE}/de/home.html?mcid=a:b`, 'de/home.html?mcid=a:b', ''],
  [
    `${SITE}/en/car-rental/deals/a/1.html`,
    'en/car-rental/deals/a/1.html',
    `${SITE}/en/car-rental/deals/a/1.html`,
  ],
  ['kovara://signIn', 'signIn', ''],
  ['kovara://signIn?lastPage=a&lastP%61ge=b&x&y=&x#top', 'signIn?lastPage=a&x&y=#top', ''],
  [`${SITE}//evil.test/a`, 'evil.test/a', ''],
])('%s opens its page while the app runs', (address, pathname, kept) => {
  openLink(address);
  expect(navigateTo).toHaveBeenCalledWith({ pathname });
  expect(selectDeeplinkURL(store.getState())).toBe(kept);
});

test.each([
  ['kovara://signIn?path=1&path=2', 'kovara://signIn?path=1'],
  ['kovara://dashboard', 'kovara://dashboard'],
  [`${SITE}/en/home.html?a=1&a=2`, '/', ''],
  ['kovara:///', 'kovara:///', ''],
])('started by %s, the router begins with %s', (path, start, startOnPhone = start) => {
  expect(redirectSystemPath({ path, initial: true })).toBe(start);
  expect(redirectPhonePath({ path, initial: true })).toBe(startOnPhone);
});
