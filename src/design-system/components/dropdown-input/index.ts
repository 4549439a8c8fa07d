export { DropdownInput } from './DropdownInput';
export type { DropdownInputOption, DropdownInputProps } from './DropdownInput';
