// Filled next.
import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export interface PullUpDrawerHandle {
  expandDrawer: () => void;
}

export interface PullUpDrawerProps {
  ref?: Ref<PullUpDrawerHandle>;
  /** Distance of the open sheet from the top. */
  maxY: number;
  /** Distance of the closed sheet from the top; only its drag area shows when absent. */
  minY?: number;
  /** Under the drag bar. */
  headerContent?: ReactNode;
  /** 100 when absent. */
  dragBarWidth?: number;
  /** Above the drag area, and moving with it. */
  contentOnTopOfDragger?: ReactNode;
  /** The list. */
  children?: ReactNode;
  /** At the bottom of the screen, where it stays. */
  childrenAttachToBottom?: ReactNode;
  /** Each new position of the sheet. */
  onYChange?: (y: number, maxY: number) => void;
  onDraggerLayoutChange?: (event: LayoutChangeEvent) => void;
}

export function PullUpDrawer(_props: PullUpDrawerProps) {
  return null;
}
