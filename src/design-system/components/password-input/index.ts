export { PasswordInput } from './PasswordInput';
export { usePasswordInput } from './usePasswordInput';
