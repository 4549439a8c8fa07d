import { getCurrentTimestamp } from '@/foundation/dates';
import { clearBackgroundedTimeStamp, getBackgroundedTimeStamp } from '@/foundation/preferences';
import { globalState } from '@/state/global-store';
import { selectRenderConfirmPassword } from '@/state/selectors/app-ui';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { setRenderConfirmPassword } from '@/state/slices/account';

const LOCK_AFTER = 5 * 60 * 1000;

/** Whether the user has left the app for so long that somebody else may hold the phone now. */
export function isBackgroundTimeExpired(): boolean {
  // Without a time, or with one that can't be read, this compares with NaN.
  const away = getCurrentTimestamp() - Date.parse(getBackgroundedTimeStamp());
  // A time that lies ahead tells only that the phone's clock was set back.
  return away < 0 || away >= LOCK_AFTER;
}

/** The flag is gone after a restart, the time is not. */
export const isProfileLocked = (): boolean =>
  selectRenderConfirmPassword(globalState()) || isBackgroundTimeExpired();

/** After the member has signed in by hand. */
export function unlockProfile(): void {
  clearBackgroundedTimeStamp();
  setRenderConfirmPassword(false);
}

/** Whether to ask the member for another e-mail address. Of a locked profile, somebody else could give theirs. */
export const isEmailDue = (): boolean =>
  selectContactInformation(globalState()).shouldUpdateEmail === true && !isProfileLocked();
