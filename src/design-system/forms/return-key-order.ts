import {
  get,
  type Control,
  type FieldPath,
  type FieldValues,
  type UseFormGetFieldState,
  type UseFormSetFocus,
} from 'react-hook-form';
import { Keyboard } from 'react-native';

export interface ReturnKeySettings<Form extends FieldValues> {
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
    // It holds a field from the moment that field has shown.
    const { _fields: shownFields } = control;
    const next = orderedFormNames.slice(position + 1).find(name => name && get(shownFields, name));
    if (next) setFocus(next);
    else Keyboard.dismiss();
  };
  return { onSubmitEditingHandler };
}
