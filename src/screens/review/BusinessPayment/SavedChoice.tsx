import { useState } from 'react';

import { Dropdown } from '@/design-system';

interface SavedChoiceProps {
  options: string[];
  selectedIndex: number;
  onChange: (index: number) => void;
  /** What is chosen here. */
  title: string;
  testID: string;
}

/** One of the payment methods of a profile. It counts as soon as the wheel rests on it. */
export function SavedChoice({ options, selectedIndex, onChange, title, testID }: SavedChoiceProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Dropdown
        open={isOpen}
        setOpen={() => setIsOpen(true)}
        label={options[selectedIndex]}
        accessibilityLabel={title}
        width="100%"
        useExternalContainer
        testID={testID}
      />
      <Dropdown.WheelPickerModal
        isVisible={isOpen}
        title={title}
        wheelProps={{
          selectedIndex,
          options: options.map((option, value) => ({ label: option, value })),
          onChange,
        }}
        onDonePress={() => setIsOpen(false)}
      />
    </>
  );
}
