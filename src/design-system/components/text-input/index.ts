export { textInputStyles } from './styles';
export { TextInputTestIds } from './test-ids';
export { TextInput } from './TextInput';
export type { TextInputHandle, TextInputProps } from './TextInput';
export { useTextInput } from './useTextInput';
