export { Checkbox } from './Checkbox';
export type { CheckboxProps, CheckboxStatus } from './Checkbox';
export { checkboxStyles, CheckboxTestID } from './styles';
