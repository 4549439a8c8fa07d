import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

/** A handler that animates the layout change which the action brings about. */
export function withLayoutAnimation<Args extends unknown[]>(
  action: ((...args: Args) => void) | undefined,
  preset: LayoutAnimationConfig = LayoutAnimation.Presets.easeInEaseOut,
): (...args: Args) => void {
  return (...args) => {
    LayoutAnimation.configureNext(preset);
    action?.(...args);
  };
}
