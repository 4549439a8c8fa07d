/*
 * Opens the address that names no page in a small route tree and checks where AppStack leads.
 * Newcomers reach onboarding without the parameter, others reach the dashboard with it.
 */
import { Stack } from 'expo-router';
import { renderRouter, waitFor } from 'expo-router/testing-library';

import { setStorageBoolean } from '@/foundation/storage';
import { AppStack } from './AppStack';

// The redirect has to pass through the real router to change the path.
jest.unmock('expo-router');

test.each([
  [false, '/onboarding', {}],
  [true, '/dashboard', { isSignInStatusChange: 'true' }],
])('who knows the app: %p, comes to %s', async (hasOnboarded, pathname, params) => {
  setStorageBoolean('hasOnboarded', hasOnboarded);
  const Page = () => null;
  const app = renderRouter(
    {
      _layout: () => <Stack />,
      index: AppStack,
      onboarding: Page,
      '(drawer)/_layout': () => <Stack />,
      '(drawer)/dashboard': Page,
    },
    { initialUrl: '/?isSignInStatusChange=true' },
  );
  await waitFor(() => expect([app.getPathname(), app.getSearchParams()]).toEqual([pathname, params]));
});
