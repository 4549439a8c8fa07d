import { ModalWebView } from '../web-view/ModalWebView';
import { ModalBody } from './ModalBody';
import { ModalButton } from './ModalButton';
import { ModalCheckbox } from './ModalCheckbox';
import { ModalClose } from './ModalClose';
import { ModalDescription } from './ModalDescription';
import { ModalHeader } from './ModalHeader';
import { ModalSubHeader } from './ModalSubHeader';
import { ModalTitle } from './ModalTitle';

// The web view draws a modal of its own, so it takes the single parts from their files and never from here.
export const Modal = {
  Root: ModalBody,
  Description: ModalDescription,
  Close: ModalClose,
  Title: ModalTitle,
  Header: ModalHeader,
  SubHeader: ModalSubHeader,
  Checkbox: ModalCheckbox,
  Button: ModalButton,
  WebView: ModalWebView,
};

export type { ModalBodyProps } from './ModalBody';
export type { ModalButtonProps } from './ModalButton';
export type { ModalCheckboxProps } from './ModalCheckbox';
export type { ModalCloseProps } from './ModalClose';
export { ModalControl } from './ModalControl';
export type { ModalControlProps } from './ModalControl';
export type { ModalDescriptionProps } from './ModalDescription';
export type { ModalHeaderProps } from './ModalHeader';
export type { ModalSubHeaderProps } from './ModalSubHeader';
export type { ModalTitleProps } from './ModalTitle';
export { LayoutHeader, ScreensWithHeader } from './ScreensWithHeader';
export { modalFooterComponents, modalHeaderComponents } from './sections';
