// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { LoadingAnimation } from './loading-animations';

export interface LoaderProps {
  /** "small" when absent. */
  loaderSize?: 'xSmall' | 'small' | 'medium' | 'large';
  /** One of `loadingAnimations`; the green circle when absent. */
  animation?: LoadingAnimation;
  /** The last word on the box, which is never larger than 100 by 100 otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Loader(_props: LoaderProps) {
  return null;
}
