import { useDrawerStatus } from 'expo-router/drawer';
import type { ViewStyle } from 'react-native';

/**
 * In the browser the closed menu only stands beside the window, where the keyboard and screen readers would still find
 * it. So it is hidden, once it has slid away.
 */
export function useMenuVisibility(): ViewStyle | undefined {
  const isOpen = useDrawerStatus() === 'open';
  return {
    visibility: isOpen ? 'visible' : 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: '0.3s',
  } as ViewStyle;
}
