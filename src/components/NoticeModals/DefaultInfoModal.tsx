/*
 * Lays out a modal with a title, one or two paragraphs and a button. The close icon and the button
 * do the same: they hide the modal by its id, and the owner gets no callback.
 */
import type { ReactNode } from 'react';

import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { tx, type TextKey } from '@/localization';
import { hideModal } from '@/state/app-slices';

export const DefaultInfoModalTestID = 'DefaultInfoModal';

interface DefaultInfoModalProps {
  /**
   * Goes to both Modal.Root and hideModal, so that closing hides the same modal that was shown.
   */
  modalId: ModalId;
  /**
   * A key of the dictionary, not the text itself; tx looks it up on rendering.
   */
  title: TextKey;
  description: TextKey;
  /** A second paragraph. */
  descriptionTwo?: TextKey;
  /** Between the two. */
  children?: ReactNode;
  /** "DefaultInfoModal" when absent. */
  testID?: string;
}

/** Explains something, and has nothing to ask. */
export function DefaultInfoModal({
  modalId,
  title,
  description,
  descriptionTwo,
  children,
  testID = DefaultInfoModalTestID,
}: DefaultInfoModalProps) {
  const close = () => hideModal(modalId);
  return (
    <Modal.Root id={modalId} testID={testID}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx(title)} />
      <Modal.Description title={tx(description)} />
      {children}
      {descriptionTwo && <Modal.Description title={tx(descriptionTwo)} />}
      <Modal.Button label={tx('standard_button_gotit')} onPress={close} />
    </Modal.Root>
  );
}
