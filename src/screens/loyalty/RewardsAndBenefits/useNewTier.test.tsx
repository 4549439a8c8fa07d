/*
 * Runs useNewTier against the real store and the stored tier, to check when a rise counts as news
 * and when it stops. Signing in changes the session in the store, and rerendering with true or
 * false stands for entering and leaving the screen. Both the store and the stored tier outlive a
 * test, so each one begins by clearing them.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { LoyaltyTier } from '@/client-library/records';
import { clearLoyaltyTier, getLoyaltyTier, setLoyaltyTier } from '@/foundation/preferences';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { useNewTier } from './useNewTier';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * Starts unfocused, as the hook does when the screen is built before anybody opens it.
 */
const open = () => renderHook<boolean, boolean>(useNewTier, { wrapper, initialProps: false });

/** The session as it comes: sign-in and tier at once. */
function signIn(tier?: LoyaltyTier) {
  const profile = { profile: { basic_profile: { loyalty_data: { loyalty_tier: tier } } } };
  act(() => {
    globalDispatch(
      setNuviState(key('nuvi.session'), {
        tovo: { logged_in: tier !== undefined },
        prax: tier ? { profile } : {},
      } as never),
    );
  });
}

beforeEach(() => {
  clearLoyaltyTier();
  signIn();
});

// Silver is stored as the first tier seen. Gold ranks above it and is news but is not stored, so
// the return to Silver matches the stored tier, and the second Gold is news again.
test('a rise is news until the screen is left; the first tier and a fall are none', () => {
  const { result, rerender } = open();
  const seen = (['Silver', 'Gold', 'Silver', 'Gold'] as const).map(tier => {
    signIn(tier);
    return result.current;
  });
  expect(seen).toEqual([false, true, false, true]);
  rerender(true);
  expect(result.current).toBe(true);
  // Losing focus runs the effect's cleanup, which stores Gold and so ends the news.
  rerender(false);
  expect(result.current).toBe(false);
});

test('a rise between two starts is news too, until somebody has looked', () => {
  setLoyaltyTier('Plus');
  // Two hooks at once share one stored tier, so what one of them stores must reach the other.
  const [page, menu] = [open(), open()];
  signIn('Platinum');
  // Unlocking the profile signs out and in.
  signIn();
  signIn('Platinum');
  page.rerender(true);
  expect([page.result.current, menu.result.current]).toEqual([true, true]);
  // Unmounting while focused counts as leaving too.
  page.unmount();
  expect(menu.result.current).toBe(false);
});

test('a guest changes nothing, and the next member gets no news of the last one', () => {
  const { result } = open();
  expect(getLoyaltyTier()).toBe('');
  signIn('Silver');
  act(() => {
    clearLoyaltyTier();
    signIn();
  });
  expect(getLoyaltyTier()).toBe('');
  // Silver has been forgotten, so Platinum counts as a first tier and not as a rise.
  signIn('Platinum');
  expect([result.current, getLoyaltyTier()]).toEqual([false, 'Platinum']);
});
