/*
 * Checks which handler a press reaches in each disabled state, and when the disabled look appears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { IconButton, type IconButtonProps } from '.';

// The boolean says whether onDisabledPress is given. Without it a disabled button swallows the
// press; with it the press goes there and never to onPress.
it.each<[IconButtonProps, boolean, string[]]>([
  [{ name: 'x2' }, false, ['press']],
  [{ name: 'x2', disabled: true }, false, []],
  [{ name: 'x2', disabled: true }, true, ['disabled press']],
  [{ name: 'x2', disabledWithNoStyle: true }, true, ['disabled press']],
])('answers a press with %j', (props, hasDisabledPress, expected) => {
  const calls: string[] = [];
  render(
    <IconButton
      {...props}
      onPress={() => calls.push('press')}
      onDisabledPress={hasDisabledPress ? () => calls.push('disabled press') : undefined}
    />,
  );
  const button = screen.getByRole('button');
  fireEvent.press(button);
  expect(calls).toEqual(expected);
  // Only disabled brings the grey background; disabledWithNoStyle leaves it unset.
  expect(StyleSheet.flatten(button.props.style).backgroundColor).toBe(props.disabled ? '#393A3B' : undefined);
});
