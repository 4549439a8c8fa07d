/*
 * Sends the loyalty program and tier to Firebase as one lower-case value, on mount and whenever
 * the tier changes, or null without a tier.
 */
import { useEffect, useEffectEvent } from 'react';

import { FirebaseAnalyticContextKeys, updateFirebaseUserInfo } from '@/analytics';
import { selectLoyaltyProgram, selectLoyaltyTierForAllUsers } from '@/state/selectors/loyalty';
import { useAppSelector } from '@/state/use-app-selector';

/** Tells the app's analytics which tier the user has: "kovara plus:gold". */
export function useFirebaseAnalytics(): void {
  const tier = useAppSelector(selectLoyaltyTierForAllUsers);
  const program = useAppSelector(selectLoyaltyProgram) ?? 'Kovara Plus';

  // Reads the program of the latest render, so a change of program alone sends nothing.
  const tell = useEffectEvent((newTier?: string) => {
    const info = newTier ? `${program}:${newTier}`.toLowerCase() : null;
    void updateFirebaseUserInfo({ [FirebaseAnalyticContextKeys.loyalty_info]: info });
  });
  useEffect(() => tell(tier), [tier]);
}
