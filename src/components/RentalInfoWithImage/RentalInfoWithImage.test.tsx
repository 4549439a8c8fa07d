import { render, screen } from '@testing-library/react-native';

import { RentalInfoWithImage } from '.';

it('lets people copy the confirmation number without its "#"', () => {
  render(<RentalInfoWithImage confirmationNumberText="1184021965" />);
  expect(screen.getByText('1184021965').props.selectable).toBe(true);
  expect(screen.getByText('#').props.selectable).toBe(false);
});

it('leaves out what it is not given', () => {
  const { rerender } = render(<RentalInfoWithImage title="" carClass="" image="" />);
  const shown = () => ['Title', 'CarClass', 'VehiclePicture'].filter(id => screen.queryByTestId(id));
  expect(shown()).toEqual([]);

  rerender(<RentalInfoWithImage title="You're all set" carClass="Compact" image="https://x/y.png" />);
  expect(shown()).toEqual(['Title', 'CarClass', 'VehiclePicture']);
});

it('keeps the rest of the picture’s size when one length is replaced', () => {
  render(<RentalInfoWithImage image="https://x/y.png" imageStyle={{ width: 200 }} />);
  expect(screen.getByTestId('VehiclePicture')).toHaveStyle({ width: 200, height: 169, marginLeft: -40 });
});
