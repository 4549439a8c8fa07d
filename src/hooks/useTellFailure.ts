import { useNavigation } from 'expo-router';

import { tellFailure } from '@/services/errors';

/** Tells of the failure of a call that ran behind the page. Only who is still on the screen hears of it. */
export function useTellFailure(): (failure: unknown) => void {
  const screen = useNavigation();
  return failure => {
    if (screen.isFocused()) tellFailure(failure);
  };
}
