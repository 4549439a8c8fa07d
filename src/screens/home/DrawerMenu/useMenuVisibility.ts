import type { ViewStyle } from 'react-native';

/** The phone takes the closed menu out of sight by itself. */
export const useMenuVisibility = (): ViewStyle | undefined => undefined;
