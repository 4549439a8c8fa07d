import { useNavigation } from 'expo-router';

import { useCallUnderLoader, type CallUnderLoader, type LoaderHost } from '@/hooks/useCallUnderLoader';
import { useTellFailure } from '@/hooks/useTellFailure';
import { isCheckedInAlready } from '@/services/booking/check-in-commit';
import { showCheckedIn } from './show-checked-in';

// When the answer to the last step is lost, people are checked in without knowing it. On their way back through the
// steps they are refused like somebody whose session has ended. Here they see instead that they are checked in.

interface StepHost extends LoaderHost {
  /** It changes what is checked in. */
  isModify?: boolean;
}

/** `useCallUnderLoader` for a step of a check-in. */
export function useStepCall({ isModify = false, ...host }: StepHost): CallUnderLoader {
  const underLoader = useCallUnderLoader(host);
  if (isModify) return underLoader;
  return (task, options) =>
    underLoader(async whileHere => {
      try {
        return await task(whileHere);
      } catch (failure) {
        if (await isCheckedInAlready(failure)) return showCheckedIn;
        throw failure;
      }
    }, options);
}

/** `useTellFailure` for a step of a check-in. It completes when the failure is told. */
export function useTellStepFailure(setMessage: (message: string) => void, isModify: boolean) {
  const screen = useNavigation();
  const tell = useTellFailure(setMessage);
  return async (failure: unknown): Promise<void> => {
    try {
      if (isModify || !(await isCheckedInAlready(failure))) tell(failure);
      else if (screen.isFocused()) showCheckedIn();
    } catch (unanswered) {
      tell(unanswered);
    }
  };
}
