import { ModalButton } from './ModalButton';
import { ModalClose } from './ModalClose';
import { ModalControl } from './ModalControl';
import { ModalTitle } from './ModalTitle';

/** Children of these kinds stand above the scrolling body. */
export const modalHeaderComponents = [ModalTitle, ModalClose, ModalControl] as const;

/** Children of these kinds stand below it. */
export const modalFooterComponents = [ModalButton] as const;
