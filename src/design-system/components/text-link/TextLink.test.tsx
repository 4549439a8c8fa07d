/*
 * Draws the link without and then with its icon, and presses each; both presses must reach the one
 * handler, as the icon has none of its own.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TextLink, TextLinkTestIDs } from '.';

it('follows the link by its words and by its icon', () => {
  const follow = jest.fn();
  const { rerender } = render(<TextLink text="our terms" onClick={follow} />);
  expect(screen.queryByTestId(TextLinkTestIDs.icon)).toBeNull();
  fireEvent.press(screen.getByRole('link', { name: 'our terms' }));

  rerender(<TextLink text="our terms" showIcon onClick={follow} />);
  fireEvent.press(screen.getByTestId(TextLinkTestIDs.icon));
  expect(follow).toHaveBeenCalledTimes(2);
});
