import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldPath, type FieldValues } from 'react-hook-form';

import { isStringMasked } from '@/foundation/texts';

import type { DropDownItem, FormFieldDropDownProps } from './drop-down-field';

/** The choice in the form, and whether the field is a chip or its wheel is open. */
export function useFormFieldDropDown<
  Form extends FieldValues,
  Item extends DropDownItem,
  Name extends FieldPath<Form>,
>({
  control,
  formName,
  isOptional = false,
  dropDownItems,
  preselectedItem,
  validate,
  errorMessage = '',
  onSelect,
  isChipField = false,
  onChipStateChange,
}: FormFieldDropDownProps<Form, Item, Name>) {
  const [isBubble, setIsBubble] = useState(isChipField);
  const [inputOpen, setInputOpen] = useState(false);
  const { field, fieldState } = useController<Form, Name>({
    control,
    name: formName,
    rules: {
      required: { value: !isOptional, message: errorMessage },
      validate: validate && ((value, form) => Boolean(validate(value, form)) || errorMessage),
    },
  });

  const preselect = useEffectEvent((wanted?: string) => {
    const index = wanted === undefined ? 0 : dropDownItems.findIndex(({ value }) => value === wanted);
    if (index < 0) return;
    const value = dropDownItems[index]?.value;
    field.onChange(value);
    onSelect?.(value, index);
  });
  const preselectedValue = preselectedItem?.value;
  useEffect(() => preselect(preselectedValue), [preselectedValue]);

  const tellChipState = useEffectEvent((isChip: boolean) => onChipStateChange?.(isChip));
  useEffect(() => tellChipState(isBubble), [isBubble]);

  const value: unknown = field.value;
  return {
    field,
    fieldState,
    isMasked: typeof value === 'string' && isStringMasked(value),
    selectedIndex: Math.max(
      dropDownItems.findIndex(item => item.value === value),
      0,
    ),
    inputOpen,
    setInputOpen,
    isBubble,
    onChipClear: () => setIsBubble(false),
  };
}
