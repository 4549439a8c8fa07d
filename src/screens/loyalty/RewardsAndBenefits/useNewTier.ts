import { useEffect } from 'react';

import { loyaltyTierProgress } from '@/foundation/constants/app';
import { LOYALTY_TIER_KEY, setLoyaltyTier } from '@/foundation/preferences';
import { useStorage } from '@/hooks/useStorage';
import { globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { selectLoyaltyTier } from '@/state/selectors/loyalty';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';

const selectMembersTier: Selector<ReturnType<typeof selectLoyaltyTier> | undefined> = state =>
  selectHasMember(state) ? selectLoyaltyTier(state) : undefined;

/**
 * Whether the member has risen since the rewards were last looked at and left. The phone keeps the tier of then, so the
 * news outlives this screen, and forgets it when the member signs out.
 */
export function useNewTier(isScreenFocused: boolean): boolean {
  const tier = useAppSelector(selectMembersTier);
  const [knownTier] = useStorage(LOYALTY_TIER_KEY, '');
  const hasNewTier = tier !== undefined && rankOf(knownTier) < loyaltyTierProgress[tier];

  useEffect(() => {
    if (tier && !hasNewTier) setLoyaltyTier(tier);
  }, [tier, hasNewTier]);

  useEffect(() => (isScreenFocused ? rememberTier : undefined), [isScreenFocused]);

  return hasNewTier;
}

/** Who has left by signing out has no tier any more. */
function rememberTier(): void {
  const tier = selectMembersTier(globalState());
  if (tier) setLoyaltyTier(tier);
}

/** The first tier that is seen is no rise. */
const rankOf = (tier: string): number =>
  Object.entries(loyaltyTierProgress).find(([name]) => name === tier)?.[1] ?? Infinity;
