import type { Control, FieldPath, FieldPathValue, FieldValues } from 'react-hook-form';

/** True or nothing when the value passes, else the field's error message. */
export type RuleAnswer = boolean | string | undefined;

/** What binds a field to its form. */
export interface BoundField<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>> {
  control: Control<Form>;
  /** The name of the field in the form. */
  formName: Name;
  /** Required unless set. */
  isOptional?: boolean;
  validate?: (value: FieldPathValue<Form, Name>, form: Form) => RuleAnswer | Promise<RuleAnswer>;
}
