// Filled next.
import type { ReactElement } from 'react';

export interface ToastControlProps {
  /** Normally a `Toast`. */
  children: ReactElement;
  /** The entry of `ToastIds` to act on. */
  id: string;
  /** "toggle" when absent. */
  actionType?: 'open' | 'close' | 'toggle';
  /** The child's input that takes the press handler, "onPress" when absent. */
  pressPropName?: string;
  /** The child's input that takes the id, "toastId" when absent. */
  toastChildIdPropName?: string;
  /** Animates the change; on when absent. */
  addLayoutAnimation?: boolean;
}

export function ToastControl(_props: ToastControlProps) {
  return null;
}
