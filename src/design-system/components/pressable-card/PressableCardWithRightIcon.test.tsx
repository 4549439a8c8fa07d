/*
 * Renders the card with different second lines, and compares its texts, joined by "|", with the
 * expected string.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { PressableCardWithRightIcon, type PressableCardWithRightIconProps } from '.';

it.each<[string, Partial<PressableCardWithRightIconProps>, string]>([
  ['a second line', { subtitle: 'Terminal 2' }, 'Heathrow|Terminal 2'],
  ['no empty line', { subtitle: '' }, 'Heathrow'],
  ['its component alone', { subtitle: 'Terminal 2', subtitleComponent: <Text>Open</Text> }, 'Heathrow|Open'],
])('a card shows %s', (_, props, lines) => {
  render(<PressableCardWithRightIcon title="Heathrow" iconProps={{ name: 'chevronRight' }} {...props} />);
  // The pattern matches an empty text too, so an empty subtitle that was drawn would give
  // "Heathrow|" and fail.
  expect(
    screen
      .getAllByText(/^/)
      .map(text => text.props.children)
      .join('|'),
  ).toBe(lines);
});
