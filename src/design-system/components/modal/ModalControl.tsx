// Filled next.
import type { ReactElement } from 'react';

export interface ModalControlProps {
  /** The element whose press opens, closes or toggles the modal. */
  children: ReactElement;
  /** The entry of `ModalIds` to act on. */
  id: string;
  /** "toggle" when absent. "close" hides whatever modal is visible. */
  actionType?: 'open' | 'close' | 'toggle';
  /** The child's input that takes the press handler, "onPress" when absent. */
  pressPropName?: string;
  /** The child's input that takes the id, "modalId" when absent. */
  modalChildIdPropName?: string;
  /** Takes the place of the child's own, also when absent. */
  testID?: string;
}

export function ModalControl({ children }: ModalControlProps) {
  return children;
}
