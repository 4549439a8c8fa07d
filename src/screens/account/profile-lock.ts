import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { getCurrentTimestamp } from '@/foundation/dates';
import { clearBackgroundedTimeStamp, getBackgroundedTimeStamp } from '@/foundation/preferences';
import { dismissToScreen } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectRenderConfirmPassword } from '@/state/selectors/app-ui';
import { setRenderConfirmPassword } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

const LOCK_AFTER = 5 * 60 * 1000;

/** Whether the user has left the app for so long that somebody else may hold the phone now. */
export function isBackgroundTimeExpired(): boolean {
  // Without a time, or with one that can't be read, this compares with NaN.
  return getCurrentTimestamp() - Date.parse(getBackgroundedTimeStamp()) >= LOCK_AFTER;
}

/** The flag is gone after a restart, the time is not. */
export const isProfileLocked = (): boolean =>
  selectRenderConfirmPassword(globalState()) || isBackgroundTimeExpired();

/** After the member has signed in by hand. */
export function unlockProfile(): void {
  clearBackgroundedTimeStamp();
  setRenderConfirmPassword(false);
}

/**
 * For pages that change how a member signs in. With them a stranger could take the account over, so they give way to
 * the locked profile.
 */
export function useLeaveWhenLocked(): void {
  const isFlagSet = useAppSelector(selectRenderConfirmPassword);
  useFocusEffect(
    useCallback(() => {
      if (isFlagSet || isBackgroundTimeExpired()) dismissToScreen({ pathname: RouteConstants.profileScreen });
    }, [isFlagSet]),
  );
}
