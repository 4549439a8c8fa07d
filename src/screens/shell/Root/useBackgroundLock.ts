import { useEffect } from 'react';

import { getCurrentTimestamp } from '@/foundation/dates';
import { clearBackgroundedTimeStamp, setBackgroundedTimeStamp } from '@/foundation/preferences';
import { isProfileLocked } from '@/hooks/profile-lock';
import { getAppState, onAppStateChange } from '@/platform/app';
import { setRenderConfirmPassword } from '@/state/slices/account';

/** Locks the profile when the app comes back after too long, whatever page shows then. It watches from the start on. */
export function useBackgroundLock(): void {
  useEffect(() => {
    // A phone can say late that the app is in front. Until then the time from before the start counts on.
    let wasInFront = getAppState() === 'active';
    return onAppStateChange(state => {
      // Only the password ends a lock. A new time would end it with the next restart.
      const isLocked = isProfileLocked();
      if (state === 'background') {
        if (!isLocked) setBackgroundedTimeStamp(String(new Date(getCurrentTimestamp())));
      } else if (isLocked) {
        setRenderConfirmPassword(true);
      } else {
        if (wasInFront) clearBackgroundedTimeStamp();
        wasInFront = true;
      }
    });
  }, []);
}
