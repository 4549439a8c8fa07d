import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Padding } from '../../theme';

/** What buttons at the bottom of a screen need to know about the phone. */
export function useButton() {
  const { bottom } = useSafeAreaInsets();
  return {
    /** The room to leave below them. */
    paddingBottom: bottom + Padding.xxSmall,
    /** Whether the phone has a home button. No Android phone does. */
    hasButton: false,
  };
}
