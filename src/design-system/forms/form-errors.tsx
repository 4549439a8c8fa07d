// Filled next.
import type { RefObject } from 'react';
import type { FieldValues, FormState } from 'react-hook-form';
import type { ScrollView } from 'react-native';

/** A rule that answers with it fails its field without a line of its own. */
export const FormErrorTypes = { NON_DISPLAY_ERROR: 'NON_DISPLAY_ERROR' } as const;

export interface FormErrorsProps<Form extends FieldValues> {
  title?: string;
  /** By error message or server code: the line to show. Without it the messages themselves show. */
  errorToKeyMap?: Partial<Record<string, string>>;
  formStates: Pick<FormState<Form>, 'errors' | 'isSubmitted'>;
  /** Scrolls to its top after a failed submit. */
  parentScrollViewRef?: RefObject<ScrollView | null>;
  /** Appends "_" and the name of the field to the messages, to tell equal ones apart in `errorToKeyMap`. */
  useAppendedFormNames?: boolean;
}

/** The banner above a form that lists what needs attention. */
export function FormErrors<Form extends FieldValues>(_props: FormErrorsProps<Form>) {
  return null;
}

export function useFormErrors<Form extends FieldValues>(
  _settings: Pick<FormErrorsProps<Form>, 'formStates' | 'parentScrollViewRef' | 'useAppendedFormNames'>,
) {
  const errorMessages: string[] = [];
  return { errorMessages, isFromAPI: false, isDuplicateEmail: false };
}
