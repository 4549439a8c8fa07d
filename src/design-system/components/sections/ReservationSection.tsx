// Filled next.
import type { ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export interface ReservationSectionProps {
  title: string;
  children?: ReactNode;
  /** Shows a link "Edit", which runs `onPress`. */
  editable?: boolean;
  onPress?: () => void;
  editBtnTestId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  handleLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

export function ReservationSection(_props: ReservationSectionProps) {
  return null;
}
