import { router, Stack } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { NavigationHistoryProvider } from './navigation-history';
import { useAppRouter } from './useAppRouter';

jest.unmock('expo-router');

let seen: ReturnType<typeof useAppRouter>;

function Watcher() {
  const appRouter = useAppRouter();
  useEffect(() => void (seen = appRouter));
  return null;
}

const Root = () => (
  <NavigationHistoryProvider>
    <Stack />
    <Watcher />
  </NavigationHistoryProvider>
);

test('remembers the way, and one step back on it', () => {
  const Page = () => null;
  renderRouter({ _layout: Root, dashboard: Page, search: Page, map: Page }, { initialUrl: '/dashboard' });
  const ways: string[] = [];
  const go = (step: () => void) => {
    act(step);
    ways.push(seen.history.join(' '));
  };
  go(() => router.push('/search'));
  expect([seen.currentRoute, seen.previousRouteFrom('search'), seen.previousRouteFrom('dashboard')]).toEqual([
    'search',
    'dashboard',
    undefined,
  ]);
  go(() => router.back());
  expect(seen.previousRouteFrom('map')).toBeUndefined();
  go(() => router.push('/search'));
  go(() => router.push('/map'));
  go(() => router.dismissTo('/dashboard'));
  expect(ways).toEqual([
    'dashboard search',
    'dashboard',
    'dashboard search',
    'dashboard search map',
    'dashboard search map dashboard',
  ]);
});
