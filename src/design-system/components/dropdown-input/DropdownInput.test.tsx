/*
 * Drives `DropdownInput` through focus, typing and presses, and checks the options listed, the
 * text in the field and the values told to `onSelectItem`. The mock is shared by the tests and
 * cleared before each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { DropdownInput, type DropdownInputProps } from '.';

/**
 * The values are the positions: Bayern 0, Berlin 1, Hamburg 2, Ober-Berg 3.
 */
const items = ['Bayern', 'Berlin', 'Hamburg', 'Ober-Berg'].map((label, index) => ({ label, value: index }));

const onSelectItem = jest.fn();
beforeEach(() => onSelectItem.mockClear());

const dropdown = (props?: Partial<DropdownInputProps<number>>) => (
  <DropdownInput items={items} onSelectItem={onSelectItem} {...props} />
);
const field = () => screen.getByTestId('TextInput');
const chevron = () => screen.getByTestId('DropdownInput_ToggleIcon');
/**
 * Empty while the list is closed, because the query then finds no labels.
 */
const options = () =>
  screen.queryAllByTestId(/^DropdownInput_ListItemLabel/).map(({ props }) => String(props.children));

it.each([
  ['', ['Bayern', 'Berlin', 'Hamburg', 'Ober-Berg']],
  ['BER', ['Berlin', 'Ober-Berg']],
  ['berlin', ['Berlin']],
  ['x', []],
])('offers for "%s" the options that contain it, and tells that none is chosen', (text, expected) => {
  render(dropdown());
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), text);
  expect(options()).toEqual(expected);
  expect(onSelectItem.mock.calls).toEqual([[null]]);
});

it('puts the chosen option into the field and closes the list', () => {
  render(dropdown());
  fireEvent(field(), 'focus');
  fireEvent.press(screen.getByText('Berlin'));
  expect(onSelectItem.mock.calls).toEqual([[1]]);
  expect(field().props.value).toBe('Berlin');
  expect(options()).toEqual([]);
  fireEvent.press(chevron());
  // The chosen label still filters the list when it is opened again, so "Berlin" is the one option
  // left.
  expect(options()).toEqual(['Berlin']);
});

it('chooses the first option given once, and highlights the one selected now', () => {
  const { rerender } = render(dropdown({ preselectedValue: items[1], selectedValue: 1 }));
  // Only the first render's `preselectedValue` counts; the new one changes neither the field nor
  // the choice.
  rerender(dropdown({ preselectedValue: items[2], selectedValue: 3 }));
  expect(onSelectItem.mock.calls).toEqual([[1]]);
  expect(field().props.value).toBe('Berlin');

  // Typing reports null but leaves `selectedValue` to the caller, so it is still 3. Of the two
  // labels with "ber", Ober-Berg has that value and gets the coloured row.
  fireEvent.changeText(field(), 'ber');
  fireEvent.press(chevron());
  const backgrounds = ['Berlin', 'Ober-Berg'].map(
    label =>
      StyleSheet.flatten(screen.getByTestId(`DropdownInput_ListItem${label}`).props.style).backgroundColor,
  );
  expect(backgrounds).toEqual([undefined, '#127F4A']);
});

it('stays open after the focus when the caller has taken over what happens then', () => {
  const onBlur = jest.fn();
  render(dropdown({ onBlur }));
  fireEvent(field(), 'focus');
  // The caller's `onBlur` replaces the dropdown's own, which would have closed the list.
  fireEvent(field(), 'blur');
  expect(onBlur).toHaveBeenCalledTimes(1);
  expect(options()).toHaveLength(4);
  expect(screen.getByRole('button', { expanded: true })).toBe(chevron());
});
