import { useState } from 'react';

import { Dropdown } from '@/design-system';

interface WheelFieldProps {
  title: string;
  options: { value: string; label: string }[];
  /** The value of the chosen option. */
  value: string | undefined;
  onTurned: (value: string) => void;
  onDone?: () => void;
  /** Loads the options, when there are none to open the wheel with. */
  onEmptyPress?: () => unknown;
  errorMessage?: string;
  testID: string;
}

/** A choice that its caller holds, and hears of at each turn of the wheel. */
export function WheelField({
  title,
  options,
  value,
  onTurned,
  onDone,
  onEmptyPress,
  errorMessage,
  testID,
}: WheelFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const selectedIndex = options.findIndex(option => option.value === value);
  return (
    <>
      <Dropdown
        title={title}
        accessibilityLabel={title}
        label={options[selectedIndex]?.label ?? ''}
        width="100%"
        useExternalContainer
        errorMessage={errorMessage}
        open={isOpen}
        setOpen={() => {
          if (options.length === 0 && onEmptyPress) onEmptyPress();
          else setIsOpen(true);
        }}
        testID={testID}
      />
      <Dropdown.WheelPickerModal
        isVisible={isOpen}
        title={title}
        wheelProps={{ selectedIndex, options, onValueChange: onTurned }}
        onDonePress={() => {
          setIsOpen(false);
          onDone?.();
        }}
      />
    </>
  );
}
