export { ModalAwareAccessibleView } from './ModalAwareAccessibleView';
