// Filled next.
import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface ModalBodyProps {
  /** The entry of `ModalIds` that shows this modal. */
  id: string;
  /** Shows it whatever the store holds. */
  forceVisible?: boolean;
  /** Hides it when its screen loses focus; on when absent. */
  dismissOnNavigation?: boolean;
  /** The card takes the full height, and its body doesn't scroll by itself. */
  fullScreen?: boolean;
  /** Height of the card at most, "75%" when absent. */
  maxHeight?: number | `${number}%`;
  /** The parts. Titles, close buttons and `ModalControl`s go to the header, buttons to the footer. */
  children?: ReactNode;
  /** Without children: what stands above the body. */
  header?: ReactNode;
  /** Without children: what scrolls. */
  body?: ReactNode;
  /** Without children: what stands below the body. */
  footer?: ReactNode;
  /** The backdrop. */
  backgroundColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  /** Of the backdrop. */
  testID?: string;
  containerTestID?: string;
}

export function ModalBody(_props: ModalBodyProps) {
  return null;
}
