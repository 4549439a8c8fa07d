/*
 * Checks that the button's spoken label and its visible texts agree in each price state, and that
 * a disabled button ignores presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ReservationButton, type ReservationButtonProps } from './ReservationButton';

const priced = { reservationTotalAmount: '£120.00', totalAmountSubtitle: 'Total Cost' };

it.each<[string, Partial<ReservationButtonProps>, string]>([
  ['with a price', priced, 'Continue, £120.00, Total Cost'],
  [
    'with a net rate',
    { ...priced, reservationTotalAmount: 'Net Rate', displayNetRate: true },
    'Continue, Net Rate',
  ],
  ['while the price is calculated', { ...priced, isCalculatingTotal: true }, 'Continue'],
])('says %s the same to eyes and ears', (_case, props, said) => {
  render(<ReservationButton buttonLabel="Continue" onPress={jest.fn()} {...props} />);
  expect(screen.getByRole('button', { name: said })).toBeTruthy();
  // The pattern matches each text that isn't empty, in order. Splitting the label works because no
  // part has a comma and a space inside it: "Continue, Net Rate" gives two texts, so the subtitle
  // must be gone.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(said.split(', '));
});

it('takes no press while it is disabled', () => {
  const onPress = jest.fn();
  const { rerender } = render(<ReservationButton buttonLabel="Continue" onPress={onPress} disabled />);
  fireEvent.press(screen.getByRole('button'));
  rerender(<ReservationButton buttonLabel="Continue" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  // Two presses, one call: only the press after the rerender counts.
  expect(onPress).toHaveBeenCalledTimes(1);
});
