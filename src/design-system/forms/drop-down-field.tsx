// Filled next.
import type { FieldPath, FieldValues } from 'react-hook-form';

import type { BoundField } from './field-rules';

export interface DropDownItem {
  /** What the form holds. */
  value: string;
  label: string;
}

export interface FormFieldDropDownProps<
  Form extends FieldValues,
  Item extends DropDownItem = DropDownItem,
  Name extends FieldPath<Form> = FieldPath<Form>,
> extends Omit<BoundField<Form, Name>, 'validate'> {
  label: string;
  dropDownItems: readonly Item[];
  /** The first item when absent. */
  preselectedItem?: Item;
  validate?: (value: string, form: Form) => unknown;
  /** The line under the field when a rule fails. */
  errorMessage?: string;
  /** Told of the first choice too. */
  onSelect?: (value: string | undefined, index: number) => void;
  /** Every form sets it. */
  useWheel?: boolean;
  /** Begins as a chip with `chipFieldContent`. */
  isChipField?: boolean;
  chipFieldContent?: string;
  onChipStateChange?: (isChip: boolean) => void;
}

/** A choice from a list, made with a wheel. */
export function FormFieldDropDown<
  Form extends FieldValues,
  Item extends DropDownItem = DropDownItem,
  Name extends FieldPath<Form> = FieldPath<Form>,
>(_props: FormFieldDropDownProps<Form, Item, Name>) {
  return null;
}
