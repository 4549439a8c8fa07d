import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DisclaimerMessageProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** "DisclaimerMessageContainer" when absent. */
  testId?: string;
}

/** A notice beside an icon. */
export function DisclaimerMessage({ children }: DisclaimerMessageProps) {
  return children;
}
