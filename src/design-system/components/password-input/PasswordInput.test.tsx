/*
 * Follows the hidden state of the field through two presses of its toggle.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PasswordInput } from '.';

it('hides the password until its toggle is pressed, and again after the next press', () => {
  render(<PasswordInput label="Password" />);
  const isHidden = () => screen.getByTestId('TextInput').props.secureTextEntry;
  // The label is checked before the press, as it names what the press will do. Typing between two
  // presses must not hide the text again.
  const press = (name: string) => {
    expect(screen.getByLabelText(name)).toBeTruthy();
    fireEvent.press(screen.getByTestId('PasswordInput_ToggleIcon'));
  };
  expect(isHidden()).toBe(true);
  press('Show Password');
  fireEvent.changeText(screen.getByTestId('TextInput'), 'secret');
  expect(isHidden()).toBe(false);
  press('Hide Password');
  expect(isHidden()).toBe(true);
});
