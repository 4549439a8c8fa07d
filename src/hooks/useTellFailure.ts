import { useNavigation } from 'expo-router';

import { defaultErrorHandler, isCancelFunctionError } from '@/services/errors';

/** Tells of the failure of a call that ran behind the page. Only who is still on the screen hears of it. */
export function useTellFailure(): (failure: unknown) => void {
  const screen = useNavigation();
  return failure => {
    // Null: the app asks for an update by itself.
    const isToTell = failure !== null && !isCancelFunctionError(failure);
    if (isToTell && screen.isFocused()) defaultErrorHandler(failure);
  };
}
