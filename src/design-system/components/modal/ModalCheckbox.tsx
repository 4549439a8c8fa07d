// Filled next.
import type { CheckboxProps } from '../checkbox';

export type ModalCheckboxProps = Omit<CheckboxProps, 'style'>;

export function ModalCheckbox(_props: ModalCheckboxProps) {
  return null;
}
