/*
 * Checks which controls a header offers, in what order they come and which test ids they carry.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Header } from '.';

it('has an icon and a text to press on each side', () => {
  const presses: string[] = [];
  render(
    <Header
      title="Filter"
      leftIconProps={{ name: 'back', onPress: () => presses.push('back') }}
      leftIconLabel="Exit"
      onPressLeftLabel={() => presses.push('exit')}
      rightIconProps={{ name: 'x2', testID: 'close', onPress: () => presses.push('close') }}
      rightIconLabel="Reset"
      onPressRightLabel={() => presses.push('reset')}
    />,
  );
  // The buttons are found in the order of the tree: icon before label on the left, label before
  // icon on the right. Swapping them in the layout changes this list.
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(presses).toEqual(['back', 'exit', 'reset', 'close']);
  // The left icon names no testID and gets the default, while the right one brings its own.
  expect(screen.getByTestId('LeftIconTestID')).toBeTruthy();
  expect(screen.getByTestId('close')).toBeTruthy();
  expect(screen.getByRole('header', { name: 'Filter' })).toBeTruthy();
});

it('leaves the sides empty without anything to press', () => {
  render(<Header leftIconLabel="" />);
  expect(screen.queryAllByRole('button')).toEqual([]);
});
