/*
 * Presses a card that has no onTextPress, to hold that its name and address stay inert and that
 * the button calls onPress once.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { LocationListCard } from './LocationListCard';

it('a branch in a list opens by its button alone', async () => {
  const open = jest.fn();
  render(<LocationListCard name="Heathrow" address="Northern Road" onPress={open} />);
  await userEvent.press(screen.getByText('Heathrow'));
  await userEvent.press(screen.getByText('Northern Road'));
  expect(open).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button', { name: /Heathrow/ }));
  expect(open).toHaveBeenCalledTimes(1);
});
