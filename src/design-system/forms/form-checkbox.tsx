/*
 * Binds a checkbox to one boolean in a form. A press flips a tick kept in the component and calls
 * `onPress`; an effect then passes the new tick to the form, which thus changes after `onPress`.
 * What is drawn comes from the form's value and state, not from that tick.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldPath, type FieldValues } from 'react-hook-form';

import { Checkbox, type CheckboxProps, type CheckboxStatus } from '../components/checkbox/Checkbox';
import type { BoundField } from './field-rules';

export interface FormCheckboxProps<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>
  extends Omit<BoundField<Form, Name>, 'validate'>,
    Pick<CheckboxProps, 'errorMessage' | 'style' | 'appendableElement' | 'secondaryPressFunction'> {
  label: CheckboxProps['title'];
  /**
   * Must answer synchronously, since the answer is turned into a boolean at once. A falsy one
   * fails with `errorMessage`.
   */
  validate?: (value: boolean, form: Form) => unknown;
  /** Runs before the form holds the new value. */
  onPress?: () => void;
}

export function FormCheckbox<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>({
  label,
  control,
  formName,
  isOptional = false,
  errorMessage = '',
  validate,
  onPress,
  ...box
}: FormCheckboxProps<Form, Name>) {
  const { field, fieldState } = useController<Form, Name>({
    control,
    name: formName,
    rules: {
      required: { value: !isOptional, message: errorMessage },
      validate: validate && ((value, form) => Boolean(validate(value, form)) || errorMessage),
    },
  });

  // Presses flip the box's own tick, and the form follows after `onPress`.
  const [isTicked, setIsTicked] = useState(Boolean(field.value));
  // Holds the effect back until the first press. Otherwise mounting would already write to the
  // form, for example false where it held undefined.
  const [isPressed, setIsPressed] = useState(false);
  const report = useEffectEvent((value: boolean) => field.onChange(value));
  useEffect(() => {
    if (isPressed) report(isTicked);
  }, [isTicked, isPressed]);

  const press = () => {
    // The box looks disabled, but still reports presses.
    if (field.disabled) return;
    setIsTicked(ticked => !ticked);
    setIsPressed(true);
    onPress?.();
  };

  // Later lines win: an error covers the disabled look, and that covers the value.
  let status: CheckboxStatus = field.value ? 'checked' : 'unchecked';
  if (field.disabled) status = 'disabled';
  if (fieldState.invalid) status = 'error';
  return <Checkbox {...box} title={label} status={status} errorMessage={errorMessage} onPress={press} />;
}
