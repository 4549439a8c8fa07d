import { BackHandler } from 'react-native';
import type { BackPressListener } from './types';

export type { BackPressListener } from './types';

/**
 * Hears the phone's back button. The listener that came last is asked first; when none takes the press, the app
 * goes back one screen.
 */
export function onBackPress(listener: BackPressListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
