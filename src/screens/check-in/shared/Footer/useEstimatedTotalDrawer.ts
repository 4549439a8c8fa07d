import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

import type { PullUpDrawerHandle } from '@/design-system';
import { selectShouldOpenEstimatedTotal } from '@/state/selectors/app-ui';
import { setShouldOpenEstimatedTotal } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** How close to its open position the drawer darkens the page. */
const BACKDROP_DISTANCE = 50;

/** When the drawer opens by itself, and darkens the page. */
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
    drawer,
    isBackDrop,
    onDrawerYChange: (y: number, openY: number) => setIsBackDrop(y - openY <= BACKDROP_DISTANCE),
  };
}
