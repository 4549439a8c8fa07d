/*
 * Lets the user pick one of the supported values on a wheel in a modal. Opening places the wheel
 * on the current value, turning it changes only a local index, and Done reports the choice to the
 * parent and closes the modal.
 */
import { useState } from 'react';

import type { ContractField } from '@/client-library/records';
import { Dropdown } from '@/design-system';

interface ChoiceFieldProps {
  value?: string;
  onChange: (value: string) => void;
  choices?: ContractField['supported_values'];
  accessibilityLabel: string;
  testID?: string;
}

/** A field with a wheel. Only its Done button takes the choice. */
export function ChoiceField({ value, onChange, choices = [], accessibilityLabel, testID }: ChoiceFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [index, setIndex] = useState(0);

  const open = () => {
    // A value that isn't among the choices gives -1, which becomes 0, so the wheel starts at the
    // first choice.
    setIndex(
      Math.max(
        choices.findIndex(choice => choice.value === value),
        0,
      ),
    );
    setIsOpen(true);
  };
  const finish = () => {
    // Without choices there is nothing at the index: onChange isn't called, but the modal still
    // closes.
    const choice = choices[index];
    if (choice) onChange(String(choice.value));
    setIsOpen(false);
  };

  return (
    <>
      <Dropdown
        open={isOpen}
        setOpen={open}
        label={value}
        accessibilityLabel={accessibilityLabel}
        width="100%"
        useExternalContainer
        testID={testID}
      />
      <Dropdown.WheelPickerModal
        isVisible={isOpen}
        title={accessibilityLabel}
        wheelProps={{
          selectedIndex: index,
          options: choices.map(choice => ({ label: choice.display_text, value: choice.value })),
          onChange: setIndex,
        }}
        onDonePress={finish}
      />
    </>
  );
}
