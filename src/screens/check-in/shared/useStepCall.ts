import { useNavigation } from 'expo-router';

import {
  useCallUnderLoader,
  type CallUnderLoader,
  type LoaderHost,
  type NextStep,
} from '@/hooks/useCallUnderLoader';
import { useTellFailure } from '@/hooks/useTellFailure';
import { isCommittedAlready } from '@/services/booking/check-in-commit';
import { useIsModify } from '../steps';
import { showChanged, showCheckedIn } from './show-checked-in';

// When the answer to the last step is lost, people are checked in without knowing it. On their way back through the
// steps they are refused like somebody whose session has ended. Here they see instead that they are checked in, or that
// their change holds.

/** `useCallUnderLoader` for a step of a check-in. */
export function useStepCall(host?: LoaderHost): CallUnderLoader {
  const isModify = useIsModify();
  const underLoader = useCallUnderLoader(host);
  return (task, options) =>
    underLoader(async whileHere => {
      try {
        return await task(whileHere);
      } catch (failure) {
        const showDone = await wayToDone(failure, isModify);
        if (showDone) return showDone;
        throw failure;
      }
    }, options);
}

/** For calls of a step that have no loader. What it gives completes when the failure is told. */
export function useStepFailure(tell: (failure: unknown) => void) {
  const isModify = useIsModify();
  const screen = useNavigation();
  return async (failure: unknown): Promise<void> => {
    try {
      const showDone = await wayToDone(failure, isModify);
      if (!showDone) tell(failure);
      else if (screen.isFocused()) showDone();
    } catch (unanswered) {
      tell(unanswered);
    }
  };
}

/** The same, where the error modal of the screen tells of failures. */
export const useTellStepFailure = () => useStepFailure(useTellFailure());

/** Where a refusal leads when nothing is left to do. */
async function wayToDone(refusal: unknown, isModify: boolean): Promise<NextStep | undefined> {
  if (!(await isCommittedAlready(refusal, isModify))) return undefined;
  return isModify ? showChanged : showCheckedIn;
}
