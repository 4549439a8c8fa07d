// Filled next.
import type { TextInputProps } from '../text-input';

export type PasswordInputProps = TextInputProps;

export function PasswordInput(_props: PasswordInputProps) {
  return null;
}
