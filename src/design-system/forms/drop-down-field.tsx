/*
 * Draws one form value as a choice from a list, either as a chip or as a closed drop-down that
 * opens a modal with a wheel. `useFormFieldDropDown` supplies the form binding, the selected index
 * and the open state; the component renders from these and hands user actions back. A turn of the
 * wheel goes straight into the form, and Done writes the selected value again, reports it through
 * `onSelect` and closes the modal.
 */
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { Dropdown } from '../components/dropdown';
import { Text } from '../components/text';
import { ChipField } from './chip-field';
import type { BoundField } from './field-rules';
import { fieldStyles } from './styles';
import { useFormFieldDropDown } from './useFormFieldDropDown';

export interface DropDownItem {
  /** What the form holds. */
  value: string;
  label: string;
}

/**
 * `validate` is left out of the shared binding and declared anew, with a plain string as its value
 * and an answer of any type.
 */
export interface FormFieldDropDownProps<
  Form extends FieldValues,
  Item extends DropDownItem = DropDownItem,
  Name extends FieldPath<Form> = FieldPath<Form>,
> extends Omit<BoundField<Form, Name>, 'validate'> {
  label: string;
  dropDownItems: readonly Item[];
  /** Absent: the item that the form holds, else the first. */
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
>(props: FormFieldDropDownProps<Form, Item, Name>) {
  const { label, dropDownItems, preselectedItem, onSelect, chipFieldContent = '' } = props;
  const { field, fieldState, isMasked, selectedIndex, inputOpen, setInputOpen, isBubble, onChipClear } =
    useFormFieldDropDown(props);

  if (isBubble) {
    return (
      <View style={fieldStyles.container}>
        <Text variant="bodySmBold">{label}</Text>
        <ChipField chipContent={chipFieldContent} onChipXPress={onChipClear} error={fieldState.invalid} />
      </View>
    );
  }

  const selected = dropDownItems[selectedIndex];
  // Only the label is replaced for a masked value. The wheel still stands at `selectedIndex`, and
  // the form keeps what it holds.
  const shown = isMasked && preselectedItem ? preselectedItem : selected;
  return (
    <View style={fieldStyles.container}>
      <Dropdown
        title={label}
        accessibilityLabel={label}
        label={shown?.label ?? ''}
        width="100%"
        useExternalContainer
        errorMessage={fieldState.error?.message}
        open={inputOpen}
        setOpen={() => setInputOpen(true)}
      />
      <Dropdown.WheelPickerModal
        isVisible={inputOpen}
        title={label}
        wheelProps={{
          selectedIndex,
          options: dropDownItems,
          // `onSelect` is not told here but on Done. An index outside the list gives undefined
          // instead of throwing.
          onChange: index => field.onChange(dropDownItems[index]?.value),
        }}
        onDonePress={() => {
          // Without choices it only closes.
          if (selected) {
            // Done may be pressed without a turn of the wheel, and then no change came before it.
            // Writing here puts the selected item into the form even so, also in place of a masked
            // value.
            field.onChange(selected.value);
            onSelect?.(selected.value, selectedIndex);
          }
          setInputOpen(false);
        }}
      />
    </View>
  );
}
