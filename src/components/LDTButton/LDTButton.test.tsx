/*
 * Presses the row and its info icon, with the row enabled and disabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LDTButton, LDTButtonTestIds } from './LDTButton';

it.each([
  [false, ['row', 'info']],
  [true, ['info']],
])('explains itself also while it is disabled: %s', (disabled, expected) => {
  // Collects the presses in order, which also shows that pressing the icon doesn't set off the
  // row.
  const presses: string[] = [];
  render(
    <LDTButton
      title="Filter by Vehicle Class"
      disabled={disabled}
      onPress={() => presses.push('row')}
      rightIconProps={{ name: 'info', testID: 'info', onPress: () => presses.push('info') }}
    />,
  );
  fireEvent.press(screen.getByTestId(LDTButtonTestIds.ldtButtonTestId));
  fireEvent.press(screen.getByTestId('info'));
  expect(presses).toEqual(expected);
});
