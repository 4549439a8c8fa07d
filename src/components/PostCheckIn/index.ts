export { askToCancelCheckedIn, askToModifyCheckedIn } from './ask';
export { CheckedInReservationCannotBeCancelledModal } from './CheckedInReservationCannotBeCancelledModal';
export { PostCheckInCancelModal } from './PostCheckInCancelModal';
export { PostCheckInModals, type PostCheckInModalsProps } from './PostCheckInModals';
export { PostCheckInModifyModal } from './PostCheckInModifyModal';
export { usePostCheckInModifyCancel } from './usePostCheckInModifyCancel';
export { leaveCancelled } from './leave-cancelled';
