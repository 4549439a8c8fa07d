import { useEffect, useState } from 'react';

import type { LoyaltyTier } from '@/client-library/records';
import { loyaltyTierProgress } from '@/foundation/constants/app';
import { getLoyaltyTier, setLoyaltyTier } from '@/foundation/preferences';
import { selectLoyaltyTier } from '@/state/selectors/loyalty';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** Whether the member has risen since the app last saw a tier. That holds until the screen has been looked at and left. */
export function useNewTier(isScreenFocused: boolean): boolean {
  const tier = useAppSelector(state => (tovoLoginStatus(state) ? selectLoyaltyTier(state) : undefined));
  const [seenTier, setSeenTier] = useState<LoyaltyTier>();
  const [hasNewTier, setHasNewTier] = useState(false);

  // The phone remembers the last tier from one start to the next, and forgets it when the member signs out.
  if (tier !== seenTier) {
    setSeenTier(tier);
    setHasNewTier(tier !== undefined && rankOf(getLoyaltyTier()) < loyaltyTierProgress[tier]);
  }
  useEffect(() => {
    if (tier) setLoyaltyTier(tier);
  }, [tier]);

  useEffect(() => (isScreenFocused ? () => setHasNewTier(false) : undefined), [isScreenFocused]);

  return hasNewTier;
}

/** The first tier that is seen is no rise. */
const rankOf = (tier: string): number =>
  Object.entries(loyaltyTierProgress).find(([name]) => name === tier)?.[1] ?? Infinity;
