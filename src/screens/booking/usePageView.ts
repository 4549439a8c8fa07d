import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { trackStateForAdobe, type AnalyticsState } from '@/analytics';

/** Reports a page that differs by what the booking's screen is used for, each time it shows. */
export function usePageView(state: (typeof AnalyticsState)[keyof typeof AnalyticsState]): void {
  useFocusEffect(useCallback(() => trackStateForAdobe({ state }), [state]));
}
