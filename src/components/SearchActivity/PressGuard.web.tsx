/*
 * Stops clicks on their way down, before the children get them, while isDragged holds.
 */
import type { PressGuardProps } from './PressGuard';

export function PressGuard({ isDragged, children }: PressGuardProps) {
  return (
    <div style={{ display: 'contents' }} onClickCapture={event => isDragged && event.stopPropagation()}>
      {children}
    </div>
  );
}
