/*
 * Renders the block with the real picture component and checks the selectable flags of the number
 * and what empty props leave out.
 */
import { render, screen } from '@testing-library/react-native';

import { RentalInfoWithImage } from '.';

it('lets people copy the confirmation number without its "#"', () => {
  render(<RentalInfoWithImage confirmationNumberText="1184021965" />);
  expect(screen.getByText('1184021965').props.selectable).toBe(true);
  // An exact text match: it finds the sign only because "#" and the number are separate texts.
  expect(screen.getByText('#').props.selectable).toBe(false);
});

it('leaves out what it is not given', () => {
  const { rerender } = render(<RentalInfoWithImage title="" carClass="" image="" />);
  // Keeps the order of the list, whatever the order on screen.
  const shown = () => ['Title', 'CarClass', 'VehiclePicture'].filter(id => screen.queryByTestId(id));
  expect(shown()).toEqual([]);

  rerender(<RentalInfoWithImage title="You're all set" carClass="Compact" image="https://x/y.png" />);
  expect(shown()).toEqual(['Title', 'CarClass', 'VehiclePicture']);
});
