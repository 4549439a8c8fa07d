import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { leaveOnlyDashboard, navigateReplace, type RouteDestination } from '@/navigation';
import { setDeeplinkLoading, setIsAppOpenFromCMDeeplink } from '@/state/slices/account';

/** Takes away what covers the app while a link opens, and goes on to where it leads. */
export function LinkTarget(destination: RouteDestination) {
  const goOn = useEffectEvent(() => {
    setDeeplinkLoading(false);
    setIsAppOpenFromCMDeeplink(destination.pathname === RouteConstants.myRentals);
    // It is open already. A second one would lie on the pages below it.
    if (destination.pathname === RouteConstants.dashboard) leaveOnlyDashboard();
    else navigateReplace(destination);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) goOn();
  }, [isFocused]);
  return null;
}
