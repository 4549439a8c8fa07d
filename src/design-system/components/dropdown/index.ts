export { Dropdown } from './Dropdown';
export type { DropdownProps } from './Dropdown';
export { DropDownTestIds, WheelPickerModalTestId } from './test-ids';
export type { WheelOption } from './useWheelPicker';
export { Wheel } from './Wheel';
export type { WheelProps } from './Wheel';
export { WheelPickerModal } from './WheelPickerModal';
export type { WheelPickerModalProps } from './WheelPickerModal';
