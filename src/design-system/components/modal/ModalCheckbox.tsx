/*
 * Fits the shared checkbox into a modal by fixing its style.
 */
import { Checkbox, type CheckboxProps } from '../checkbox';
import { styles } from './styles';

type ModalCheckboxProps = Omit<CheckboxProps, 'style'>;

export function ModalCheckbox(props: ModalCheckboxProps) {
  return <Checkbox {...props} style={styles.checkbox} />;
}
