/*
 * Checks that the whole row answers as one button and draws only the border it is given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '../text';
import { FooterButton } from '.';

it('is one button, read by its texts, with the borders it is asked for', () => {
  const onPress = jest.fn();
  render(
    <FooterButton
      title="Find a rental"
      underText={<Text>With your last name</Text>}
      topBorder
      onPress={onPress}
    />,
  );
  // The button has no label of its own, so its name comes from the nested texts, underText
  // included.
  const button = screen.getByRole('button', { name: /With your last name/ });
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(button).toHaveStyle({ borderTopWidth: 1 });
  expect(button).not.toHaveStyle({ borderBottomWidth: 1 });
});
