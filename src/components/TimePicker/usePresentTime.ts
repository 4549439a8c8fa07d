import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { onReturnToApp } from '@/hooks/return-to-app';

/**
 * The time of the last occasion, and of the last return to the app if that was later. It stands still in between, so that
 * no time closes under the user's finger.
 */
export function usePresentTime(occasion: string) {
  const [present, setPresent] = useState(() => ({ occasion, now: getNow() }));
  if (present.occasion !== occasion) setPresent({ occasion, now: getNow() });

  useFocusEffect(
    useCallback(() => onReturnToApp(() => setPresent(({ occasion }) => ({ occasion, now: getNow() }))), []),
  );
  return present.now;
}

const getNow = () => new Date();
