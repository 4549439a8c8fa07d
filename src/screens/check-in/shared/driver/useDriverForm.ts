import { useEffect, useRef, useState } from 'react';
import { useForm, type FieldErrors } from 'react-hook-form';

import { isFieldShown, useFormReturnKeyHandler } from '@/design-system/forms';
import { emptyDriver, typedFields, type DriverFieldName, type DriverForm } from './driver-form';
import type { IDType } from './NationalIdOrPassportForm/constants';

/** After a refused submit, so that the banner is seen first. */
const FOCUS_DELAY = 500;

interface DriverFormSettings {
  /** What the fields hold at first. */
  startValues: Partial<DriverForm>;
  /** What a field goes back to when the server refuses it; empty when absent. */
  valuesWhenRefused?: Partial<DriverForm>;
}

type Refusal = [names: readonly DriverFieldName[], message?: string];

/** The form of a driver, whom a check-in asks for or has on file. */
export function useDriverForm({ startValues, valuesWhenRefused }: DriverFormSettings) {
  const form = useForm<DriverForm>({
    mode: 'onChange',
    shouldFocusError: false,
    defaultValues: { ...emptyDriver, ...startValues },
  });
  const { control, formState, setFocus } = form;
  const { onSubmitEditingHandler } = useFormReturnKeyHandler<DriverForm>({
    control,
    setFocus,
    orderedFormNames: typedFields,
  });
  const [idType, setIdType] = useState<IDType>();

  const pendingFocus = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pendingFocus.current), []);
  const focusSoon = (name: DriverFieldName | undefined) => {
    clearTimeout(pendingFocus.current);
    if (name) pendingFocus.current = setTimeout(() => setFocus(name), FOCUS_DELAY);
  };

  const refusedByError = useRef<Refusal>(undefined);
  /** Marks what the server refuses. Only then can it hold the focus: a reset takes the mark away. */
  const refuse = (...[names, message]: Refusal) => {
    refusedByError.current = undefined;
    const shown = names.filter(name => isFieldShown(control, name));
    for (const name of shown) {
      // A wheel always shows a choice, so that one stays.
      if (isTyped(name)) {
        form.resetField(name, { defaultValue: { ...emptyDriver, ...valuesWhenRefused }[name] });
      }
      form.setError(name, { type: 'validate', message });
    }
    focusSoon(shown[0]);
  };

  return {
    form,
    control,
    formState,
    onSubmitEditingHandler,
    idType,
    setIdType,

    /** Hands the values on when all fields pass, else leads to one that does not. */
    submit: (onValid: (values: DriverForm) => unknown) => {
      refusedByError.current = undefined;
      void form.handleSubmit(onValid, errors => focusSoon(firstIn(errors)))();
    },

    refuse,
    /** The same, once people have closed the error that tells why. */
    refuseAfterError: (...refusal: Refusal) => void (refusedByError.current = refusal),
    onErrorClosed: () => {
      if (refusedByError.current) refuse(...refusedByError.current);
    },
  };
}

export type DriverFormControls = ReturnType<typeof useDriverForm>;

const isTyped = (name: DriverFieldName) => typedFields.some(typed => typed === name);

/** An old licence is the likeliest reason. */
const firstIn = (errors: FieldErrors<DriverForm>): DriverFieldName | undefined =>
  errors.expirationDate ? 'expirationDate' : typedFields.find(name => errors[name]);
