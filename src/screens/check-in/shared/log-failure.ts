import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import type { LoaderOptions } from '@/hooks/useCallUnderLoader';

/** For `useStepCall`: a failure goes into the log before the screen tells of it. */
export const logFailure = (text: string, type = LogType.Service): LoaderOptions => ({
  onFailure: (failure, tell) => {
    kmLogError(type, text, reasonOf(failure));
    tell(failure);
  },
});
