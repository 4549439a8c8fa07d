import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

import type { PullUpDrawerHandle } from '@/design-system';
import { splitPrice } from '@/foundation/texts';
import { selectShouldOpenEstimatedTotal } from '@/state/selectors/app-ui';
import { selectEstimatedDrawerData, selectPriceSummary } from '@/state/selectors/check-in-session';
import { setShouldOpenEstimatedTotal } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** How close to its open position the drawer darkens the page. */
const BACKDROP_DISTANCE = 50;

/** What the drawer shows, and when it opens by itself. */
export function useEstimatedTotalDrawer() {
  const drawer = useRef<PullUpDrawerHandle>(null);
  const [isBackDrop, setIsBackDrop] = useState(false);

  // A link in a modal asks for it. Only the step that shows answers.
  const shouldOpen = useAppSelector(selectShouldOpenEstimatedTotal);
  useFocusEffect(
    useCallback(() => {
      if (!shouldOpen || !drawer.current) return;
      setShouldOpenEstimatedTotal(false);
      drawer.current.expandDrawer();
    }, [shouldOpen]),
  );

  return {
    ...useAppSelector(selectEstimatedDrawerData),
    total: splitPrice(useAppSelector(selectPriceSummary)?.estimated_total_view),
    drawer,
    isBackDrop,
    onDrawerYChange: (y: number, openY: number) => setIsBackDrop(y - openY <= BACKDROP_DISTANCE),
  };
}
