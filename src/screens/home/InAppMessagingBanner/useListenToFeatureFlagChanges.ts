import { useFocusEffect } from 'expo-router';
import { useState } from 'react';

import {
  addFeatureFlagEventListener,
  removeFeatureFlagEventListener,
  type FlagEvent,
} from '@/foundation/feature-flags';

interface FlagListener {
  eventKey: FlagEvent;
  onDynamicFlagChange: () => void;
}

/**
 * Tells about a flag each time the screen comes into view, and about each change as long as it stays there. The listener
 * of the first render is kept, so let it read what may have changed meanwhile.
 */
export function useListenToFeatureFlagChanges({ eventKey, onDynamicFlagChange }: FlagListener): void {
  const [listen] = useState(() => () => {
    addFeatureFlagEventListener(onDynamicFlagChange, eventKey);
    onDynamicFlagChange();
    return () => removeFeatureFlagEventListener(onDynamicFlagChange, eventKey);
  });
  useFocusEffect(listen);
}
