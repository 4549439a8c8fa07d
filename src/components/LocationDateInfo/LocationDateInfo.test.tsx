/*
 * Renders the block once and checks the press on the branch, the reach of the icon colour and the
 * handling of a passed style.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LocationDateInfo } from '.';

it('leads to the branch, and colours the calendar alone', () => {
  const onLocationPress = jest.fn();
  render(
    <LocationDateInfo
      location="Heathrow Airport"
      locationIcon="location10"
      locationIconColor="red"
      style={{ margin: 3 }}
      onLocationPress={onLocationPress}
    />,
  );
  fireEvent.press(screen.getByText('Heathrow Airport'));
  expect(onLocationPress).toHaveBeenCalledTimes(1);

  // Finds the parts of an icon that are drawn with a red stroke.
  const colorOf = (testID: string) =>
    screen.getByTestId(testID).findAll(({ props }) => props.stroke === 'red');
  expect(colorOf('CalendarIcon')).not.toEqual([]);
  // Despite its name, `locationIconColor` leaves the icon of the branch alone.
  expect(colorOf('TextButtonLeftIcon')).toEqual([]);
  // The passed style stands by itself, with nothing of the default block merged in.
  expect(screen.getByTestId('LocationDateInfo').props.style).toEqual({ margin: 3 });
});
