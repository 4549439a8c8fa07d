import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';

export const tooltipTestIds = {
  backdrop: 'tooltipBackdrop',
  container: 'tooltipContainer',
  arrow: 'tooltipArrow',
} as const;

export interface TooltipProps {
  isVisible: boolean;
  /** A press anywhere. */
  onCloseTooltip: () => void;
  /** The tooltip points to it from below. On Android a view that only groups others needs `collapsable={false}`. */
  viewRef: RefObject<View | null>;
  children: ReactNode;
}

/** A hint below a part of the screen. */
export function Tooltip(_props: TooltipProps) {
  return null;
}
