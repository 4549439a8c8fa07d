export { coverScreen } from './covers';
export { ModalAwareAccessibleView } from './ModalAwareAccessibleView';
