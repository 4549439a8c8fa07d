import { useRef } from 'react';
import { useForm, type UseFormProps } from 'react-hook-form';
import { Keyboard, type ScrollView } from 'react-native';

import { useFormReturnKeyHandler } from '@/design-system/forms';
import { orderedFormNames, type EnrollmentFormValues } from './enrollment-form';

interface EnrollmentFormSettings
  extends Pick<UseFormProps<EnrollmentFormValues>, 'defaultValues' | 'mode' | 'shouldFocusError'> {
  page: keyof typeof orderedFormNames;
}

/** The form of a page of the enrolment. It is judged while people type, and a failed submit leads to what is wrong. */
export function useEnrollmentForm({ page, shouldFocusError = false, ...settings }: EnrollmentFormSettings) {
  const form = useForm<EnrollmentFormValues>({ ...settings, shouldFocusError });
  const { control, setFocus, clearErrors, handleSubmit } = form;
  const { onSubmitEditingHandler } = useFormReturnKeyHandler({
    orderedFormNames: orderedFormNames[page],
    setFocus,
    control,
  });
  const scrollRef = useRef<ScrollView>(null);
  const scrollToTop = () => scrollRef.current?.scrollTo({ y: 0, animated: true });

  return {
    ...form,
    onSubmitEditingHandler,
    scrollRef,
    scrollToTop,
    submit: (onValid: (values: EnrollmentFormValues) => Promise<void>): Promise<void> => {
      Keyboard.dismiss();
      // What the server said of a field that doesn't show would stay, and nothing could be sent any more.
      clearErrors();
      return handleSubmit(onValid, shouldFocusError ? undefined : scrollToTop)();
    },
  };
}

export type EnrollmentForm = ReturnType<typeof useEnrollmentForm>;
