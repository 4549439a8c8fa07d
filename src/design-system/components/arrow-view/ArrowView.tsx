// Filled next.
import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

export interface ArrowViewProps {
  children?: ReactNode;
  borderColor: ColorValue;
  backgroundColor: ColorValue;
  /** Of the arrow; 10 when absent. */
  size?: number;
  innerBorderWidth?: number;
  /** Where the arrow stands, in percent of the width; in the middle when absent. */
  translatePercent?: number;
  /** Points up, above the content. */
  arrowUp?: boolean;
  testID?: string;
}

/** A box that points at what it belongs to. */
export function ArrowView(_props: ArrowViewProps) {
  return null;
}
