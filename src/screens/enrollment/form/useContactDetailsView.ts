import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { AnalyticsState, getEnrollmentStep2Context, trackStateForAdobe } from '@/analytics';

/** Reports that somebody is asked for an address, or about the one on file, each time the page shows. */
export function useContactDetailsView(hasFoundAddress = false): void {
  useFocusEffect(
    useCallback(() => {
      if (hasFoundAddress) return trackStateForAdobe({ state: AnalyticsState.enrollmentStep2Match });
      trackStateForAdobe({
        state: AnalyticsState.enrollmentStep2,
        optionalContext: getEnrollmentStep2Context(),
      });
    }, [hasFoundAddress]),
  );
}
