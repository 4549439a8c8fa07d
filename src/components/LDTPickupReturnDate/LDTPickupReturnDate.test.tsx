import { fireEvent, render, screen } from '@testing-library/react-native';

import type { RouteDestination } from '@/navigation';
import { LDTPickupReturnDate } from './LDTPickupReturnDate';
import { ButtonTestIds } from './styles';

const mockOpened: string[] = [];
jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: RouteDestination) => void mockOpened.push(pathname),
}));

const date = 'Wed, 1 Jul';
const [pickupDate, returnDate] = ['pickupDate > calendar', 'returnDate > calendar'];
const [pickupTime, returnTime] = ['pickupTime > timePickerScreen', 'returnTime > timePickerScreen'];

// The four texts, in the order in which people choose them.
test.each([
  ['nothing', ['', '', '', ''], [pickupDate]],
  ['a pick-up date', [date, '', '', ''], [pickupDate, returnDate]],
  ['both dates', [date, date, '', ''], [pickupDate, pickupTime, returnDate]],
  ['all but the return time', [date, date, '10:00', ''], [pickupDate, pickupTime, returnDate, returnTime]],
  ['times, but no return date any more', [date, '', '10:00', '12:00'], [pickupDate, returnDate]],
  ['a return alone', ['', date, '', '12:00'], [pickupDate, returnDate]],
])('with %s chosen, the presses that lead on are those that make sense', (_, texts, expected) => {
  const [pickupDateString = '', returnDateString = '', pickupTimeString = '', returnTimeString = ''] = texts;
  mockOpened.length = 0;
  render(
    <LDTPickupReturnDate
      {...{ pickupDateString, returnDateString, pickupTimeString, returnTimeString }}
      calendarPath={{ pathname: 'calendar' }}
      timePickerPath={{ pathname: 'timePickerScreen' }}
      setSelectedDateTimeOption={option => void mockOpened.push(option)}
    />,
  );
  for (const button of screen.getAllByTestId(ButtonTestIds.DateButton)) fireEvent.press(button);
  const pairs = mockOpened.flatMap((name, index) =>
    index % 2 ? [] : [`${name} > ${mockOpened[index + 1]}`],
  );
  expect(pairs).toEqual(expected);
});
