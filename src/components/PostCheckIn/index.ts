export { askToCancelCheckedIn, askToModifyCheckedIn } from './ask';
export { PostCheckInModals, type PostCheckInModalsProps } from './PostCheckInModals';
export { usePostCheckInModifyCancel } from './usePostCheckInModifyCancel';
export { leaveCancelled } from './leave-cancelled';
