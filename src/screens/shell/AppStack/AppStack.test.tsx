import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { setStorageBoolean } from '@/foundation/storage';
import { AppStack } from './AppStack';

test.each([
  [false, '/onboarding', {}],
  [true, '/dashboard', { isSignInStatusChange: 'true' }],
])('who knows the app: %p, comes to %s', (hasOnboarded, pathname, params) => {
  setStorageBoolean('hasOnboarded', hasOnboarded);
  const Page = () => null;
  const app = renderRouter(
    { _layout: () => <Stack />, index: AppStack, onboarding: Page, '(drawer)/dashboard': Page },
    { initialUrl: '/?isSignInStatusChange=true' },
  );
  expect([app.getPathname(), app.getSearchParams()]).toEqual([pathname, params]);
});
