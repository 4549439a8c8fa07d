/*
 * Runs `useAskForConsent` in a real router with a banner that is due, and counts how often the
 * notice opens.
 */
import { act, renderRouter } from 'expo-router/testing-library';

import { setStorageBoolean } from '@/foundation/storage';
import { fakeRouter } from '@/navigation/testing';
import { setDeeplinkLoading } from '@/state/slices/account';
import { wrapper } from '@/services/testing';
import { useAskForConsent } from './useAskForConsent';

jest.unmock('expo-router');
jest.mock('@/analytics', () => ({ shouldShowOneTrustBanner: async () => true }));

test('asks for consent once after the start, however many links are followed', async () => {
  setStorageBoolean('hasOnboarded', true);
  const Page = () => {
    useAskForConsent(true);
    return null;
  };
  renderRouter({ dashboard: Page }, { initialUrl: '/dashboard', wrapper });
  // One round lets the banner's promise set `isDue`, the next fires the timer that opens the
  // notice.
  const settle = () => act(async () => void jest.runOnlyPendingTimers());
  await settle();
  await settle();
  // A link that comes and goes would open the notice again if `isDue` were still true.
  for (const isLoading of [true, false]) {
    act(() => setDeeplinkLoading(isLoading));
    await settle();
  }
  expect(fakeRouter.ways).toEqual(['dataCollectionNotice?nextPath=dashboard']);
});
