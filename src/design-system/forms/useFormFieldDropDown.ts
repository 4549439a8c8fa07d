/*
 * Ties a drop-down to its form field and picks an item when the form's value doesn't fit the list.
 * When the values of the list or the preselected value change, an effect compares them with the
 * form's value and may write another one, telling onSelect as well. The chip and wheel states live
 * beside this and don't touch the value.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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

  const value: unknown = field.value;
  const isMasked = typeof value === 'string' && isStringMasked(value);
  const indexOf = (wanted: unknown) => dropDownItems.findIndex(item => item.value === wanted);

  /** What was wanted when the field last looked at its list. */
  const lastWish = useRef<{ wanted?: string }>(undefined);
  const choose = useEffectEvent((_list: string, wanted?: string) => {
    // A list that still loads says nothing about the value.
    if (dropDownItems.length === 0) return;
    const isFirstLook = !lastWish.current;
    const isNewWish = isFirstLook || lastWish.current?.wanted !== wanted;
    lastWish.current = { wanted };

    const held = indexOf(value);
    // Without a preselected item the wish is the held value, or else the first item. With the
    // values a and b, and b held, both numbers are 1, so the first look writes b again and tells
    // onSelect of it.
    const wished = preselectedItem ? indexOf(wanted) : Math.max(held, 0);
    // The server's own value, in place of which the preselected item shows.
    const isFromServer = isFirstLook && isMasked && preselectedItem !== undefined;
    // A value in the list stays until a new wish can be met. One that isn't there gives way to the
    // wish or the first item, unless the first look finds it masked and the preselected item is
    // missing from the list.
    if ((held >= 0 || isFromServer) && !(isNewWish && wished >= 0)) return;

    const index = Math.max(wished, 0);
    field.onChange(dropDownItems[index]?.value);
    onSelect?.(dropDownItems[index]?.value, index);
  });
  const preselectedValue = preselectedItem?.value;
  // Joined to one string, so that a new array with the same values doesn't start the effect again.
  const list = dropDownItems.map(item => item.value).join('\n');
  useEffect(() => choose(list, preselectedValue), [list, preselectedValue]);

  const tellChipState = useEffectEvent((isChip: boolean) => onChipStateChange?.(isChip));
  useEffect(() => tellChipState(isBubble), [isBubble]);

  return {
    field,
    fieldState,
    isMasked,
    selectedIndex: Math.max(indexOf(value), 0),
    inputOpen,
    setInputOpen,
    isBubble,
    onChipClear: () => setIsBubble(false),
  };
}
