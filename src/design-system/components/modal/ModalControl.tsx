import { cloneElement, type ReactElement } from 'react';

import type { ModalId } from '@/foundation/constants';
import { hideModal, showModal, toggleModal } from '@/state/app-slices';

interface ModalControlProps {
  /** The element whose press opens, closes or toggles the modal. */
  children: ReactElement;
  /** The modal to act on. */
  id: ModalId;
  /** "toggle" when absent. "close" hides whatever modal is visible. */
  actionType?: 'open' | 'close' | 'toggle';
  /** The child's input that takes the press handler, "onPress" when absent. */
  pressPropName?: string;
  /** The child's input that takes the id, "modalId" when absent. */
  modalChildIdPropName?: string;
  /** Takes the place of the child's own, also when absent. */
  testID?: string;
}

const actions = { open: showModal, close: hideModal, toggle: toggleModal };

/** Makes a pressable element open or close a modal. */
export function ModalControl({
  children,
  id,
  actionType = 'toggle',
  pressPropName = 'onPress',
  modalChildIdPropName = 'modalId',
  testID,
}: ModalControlProps) {
  return cloneElement(children as ReactElement<Record<string, unknown>>, {
    [pressPropName]: () => actions[actionType](id),
    [modalChildIdPropName]: id,
    testID,
  });
}
