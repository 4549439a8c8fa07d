import {
  get,
  type Control,
  type Field,
  type FieldPath,
  type FieldValues,
  type UseFormGetFieldState,
  type UseFormSetFocus,
} from 'react-hook-form';
import { Keyboard } from 'react-native';

interface ReturnKeySettings<Form extends FieldValues> {
  /** As they stand on the screen. */
  orderedFormNames: readonly FieldPath<Form>[];
  setFocus: UseFormSetFocus<Form>;
  control: Control<Form>;
  /** Changes nothing. */
  getFieldState?: UseFormGetFieldState<Form>;
  /** Changes nothing. */
  assumeChipFields?: boolean;
}

/** Lets the return key lead from field to field: `onSubmitEditing={onSubmitEditingHandler('city')}`. */
export function useFormReturnKeyHandler<Form extends FieldValues>({
  orderedFormNames,
  setFocus,
  control,
}: ReturnKeySettings<Form>) {
  const onSubmitEditingHandler = (formName: FieldPath<Form>) => (): void => {
    const position = orderedFormNames.indexOf(formName);
    if (position < 0) return;
    const next = orderedFormNames.slice(position + 1).find(name => name && isFieldShown(control, name));
    if (next) setFocus(next);
    else Keyboard.dismiss();
  };
  return { onSubmitEditingHandler };
}

/** The form keeps a field from the moment it has shown, and notes when it goes. */
export function isFieldShown<Form extends FieldValues>(
  { _fields: fields }: Control<Form>,
  name: FieldPath<Form>,
): boolean {
  const { _f: field }: Partial<Field> = get(fields, name) ?? {};
  return field?.mount === true;
}
