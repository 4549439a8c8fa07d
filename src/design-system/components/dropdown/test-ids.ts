/**
 * Test ids for the dropdown field and the picker sheet's button.
 */
export const DropDownTestIds = {
  Dropdown: 'Dropdown',
  AnimatedChevronContainer: 'AnimatedChevronContainer',
  ExpandLabel: 'ExpandLabel',
} as const;

export const WheelPickerModalTestId = { done: 'done' } as const;
