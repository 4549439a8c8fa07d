// Filled next.
import type { Control, FieldPath, FieldValues, UseFormGetFieldState, UseFormSetFocus } from 'react-hook-form';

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
export function useFormReturnKeyHandler<Form extends FieldValues>(_settings: ReturnKeySettings<Form>) {
  return { onSubmitEditingHandler: (_formName: FieldPath<Form>) => (): void => {} };
}
