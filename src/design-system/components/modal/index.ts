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

export { ModalControl } from './ModalControl';
export { LayoutHeader, ScreensWithHeader } from './ScreensWithHeader';
export { useReaderFocus } from './useReaderFocus';
export { modalFooterComponents, modalHeaderComponents } from './sections';
