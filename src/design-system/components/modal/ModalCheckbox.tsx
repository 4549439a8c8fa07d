import { Checkbox, type CheckboxProps } from '../checkbox';
import { styles } from './styles';

export type ModalCheckboxProps = Omit<CheckboxProps, 'style'>;

export function ModalCheckbox(props: ModalCheckboxProps) {
  return <Checkbox {...props} style={styles.checkbox} />;
}
