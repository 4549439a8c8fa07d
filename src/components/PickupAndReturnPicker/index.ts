export { PickupAndReturnPicker } from './PickupAndReturnPicker';
export { usePickupAndReturnPicker } from './usePickupAndReturnPicker';
export { warnOfMissing } from './warn-of-missing';
