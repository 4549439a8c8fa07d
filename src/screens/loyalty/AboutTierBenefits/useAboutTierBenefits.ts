/*
 * Supplies the tier benefits screen with the member's tier, the text of its tag, the open state of
 * each accordion row and the press handlers. Tier and expiry date come from the store, while the
 * open state is local and starts afresh with every mount. Opening a row and leaving for the
 * programme details are also reported to analytics.
 */
import { useState } from 'react';

import { AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { LoyaltyTier } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { LoyaltyTiers } from '@/foundation/constants/app';
import { formatCalendarDate } from '@/foundation/dates';

import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { selectLoyaltyTier, selectLoyaltyTierExpirationDate } from '@/state/selectors/loyalty';
import { useAppSelector } from '@/state/use-app-selector';
import { useProgramTerms } from '../useProgramTerms';

/**
 * Only a starting value: a toggle copies the state and leaves this object as it is.
 */
const allClosed = { Plus: false, Silver: false, Gold: false, Platinum: false };

const expandActions = {
  Plus: AnalyticsActionValues.expandPlusTier,
  Silver: AnalyticsActionValues.expandSilverTier,
  Gold: AnalyticsActionValues.expandGoldTier,
  Platinum: AnalyticsActionValues.expandPlatinumTier,
} as const;

export function useAboutTierBenefits() {
  const loyaltyTier = useAppSelector(selectLoyaltyTier);
  const loyaltyExpirationDate = useAppSelector(selectLoyaltyTierExpirationDate);
  const [accordionStates, setAccordionStates] = useState(allClosed);

  // useProgramTerms is a hook called while this object is built, so no early return or condition
  // may come before it.
  return {
    loyaltyTier,
    tagTierContent: tagTierContent(loyaltyTier, loyaltyExpirationDate),
    accordionStates,
    // Returns a handler for one tier, made anew in each render, so that it sees the open states of
    // that render.
    toggleAccordionState: (tier: LoyaltyTier) =>
      withLayoutAnimation(() => {
        const isOpen = accordionStates[tier];
        // Only opening is reported. A press on closed Gold sends expandGoldTier and stores Gold as
        // true; the next press stores false and sends nothing.
        if (!isOpen) trackActionForAdobe({ action: expandActions[tier] });
        // The other tiers are copied unchanged, so several rows can be open at once.
        setAccordionStates({ ...accordionStates, [tier]: !isOpen });
      }),
    navigateToKovaraPlusProgramDetails: () => {
      trackActionForAdobe({ action: AnalyticsActionValues.tierProgramDetails });
      navigateTo({ pathname: RouteConstants.kovaraPlusProgramDetails });
    },
    openKPlusTermsAndConditions: useProgramTerms(),
  };
}

/** Marks the member's own tier. The lowest one has no end. */
function tagTierContent(tier: LoyaltyTier, expirationDate: string | undefined): string {
  // An empty or absent date also gets the plain tag, so the formatter below is not called without
  // a date.
  if (tier === LoyaltyTiers.Plus || !expirationDate) {
    return tx('rewards_current_tier_badge', '{CURRENT TIER}');
  }
  const tierExpirationDate = formatCalendarDate(expirationDate);
  return tx('rewards_current_tier_expiration_date_badge', null, { tierExpirationDate }, true);
}
