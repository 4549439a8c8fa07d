/*
 * Presses all the date and time buttons in several states of choice and checks which ones lead on,
 * and where.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { fakeRouter } from '@/navigation/testing';
import { LDTPickupReturnDate } from './LDTPickupReturnDate';
import { ButtonTestIds } from './styles';

const date = 'Wed, 1 Jul';
/**
 * Each expected entry joins the remembered option and the path opened after it.
 */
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
  // The defaults satisfy the type checker, which can't tell that each row has four texts.
  const [pickupDateString = '', returnDateString = '', pickupTimeString = '', returnTimeString = ''] = texts;
  render(
    <LDTPickupReturnDate
      {...{ pickupDateString, returnDateString, pickupTimeString, returnTimeString }}
      calendarPath={{ pathname: 'calendar' }}
      timePickerPath={{ pathname: 'timePickerScreen' }}
      setSelectedDateTimeOption={option => void fakeRouter.ways.push(option)}
    />,
  );
  // Buttons come in the order of rendering, pick-up before return and date before time, and so do
  // the expected entries.
  for (const button of screen.getAllByTestId(ButtonTestIds.DateButton)) fireEvent.press(button);
  const { ways } = fakeRouter;
  // An enabled press pushes two entries, option then path: "pickupDate", "calendar" becomes
  // "pickupDate > calendar". Disabled ones push none.
  const pairs = ways.flatMap((name, index) => (index % 2 ? [] : [`${name} > ${ways[index + 1]}`]));
  expect(pairs).toEqual(expected);
});
