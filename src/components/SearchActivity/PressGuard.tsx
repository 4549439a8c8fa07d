import type { ReactNode } from 'react';

export interface PressGuardProps {
  isDragged: boolean;
  children: ReactNode;
}

/** Keeps the end of a drag from being a press on what was dragged. The phone sees to that by itself. */
export function PressGuard({ children }: PressGuardProps) {
  return children;
}
