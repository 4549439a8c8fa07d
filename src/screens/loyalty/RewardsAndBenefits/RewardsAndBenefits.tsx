import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { Redirect } from '@/navigation';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { MemberRewards } from './MemberRewards';
import { useNewTier } from './useNewTier';

/**
 * The member's card, points and tier. The menu builds it together with the dashboard, for guests too: it watches the tier
 * from then on, and draws itself when somebody looks.
 */
export function RewardsAndBenefits() {
  const isFocused = useIsFocused();
  const hasMember = useAppSelector(selectHasMember);
  const hasNewTier = useNewTier(isFocused);
  const [isDrawn, setIsDrawn] = useState(false);
  if (isFocused && !isDrawn) setIsDrawn(true);

  if (!isDrawn) return null;
  return hasMember ? (
    <MemberRewards hasNewTier={hasNewTier} />
  ) : (
    <Redirect pathname={RouteConstants.aboutKovaraPlus} />
  );
}
