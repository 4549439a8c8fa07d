export { coverScreen, useIsCovered } from './covers';
export { ModalAwareAccessibleView } from './ModalAwareAccessibleView';
