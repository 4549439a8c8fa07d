export { Dropdown } from './Dropdown';
export type { DropdownProps } from './Dropdown';
export { PickerSheet } from './PickerSheet';
export { DropDownTestIds, WheelPickerModalTestId } from './test-ids';
export type { WheelOption } from './useWheelPicker';
export { Wheel } from './Wheel';
export { WheelPickerModal } from './WheelPickerModal';
export type { WheelPickerModalProps } from './WheelPickerModal';
