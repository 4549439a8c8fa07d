/*
 * Checks which days of a period are marked, and what a press on a day does to the chosen dates.
 * The marks are written as short text, with `>` for the first day, `<` for the last and `=` for a
 * return on the same day. `chooseDay` is judged by the order of its calls and by the option that
 * the store holds afterwards.
 */
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { store } from '@/state/store';
import { chooseDay, getMarkedDates } from './marked-dates';

// The text "soon" sorts after any digit, so it passes as a later return; its difference in days is
// no number and counts as 0, which leaves the pick-up alone, without an end.
it.each([
  ['no days', '', '2026-07-09', ''],
  ['a pick-up', '2026-07-06', '', '2026-07-06>'],
  ['a return on the same day', '2026-07-06', '2026-07-06', '2026-07-06>='],
  ['a period over the end of a month', '2026-07-30', '2026-08-01', '2026-07-30> 2026-07-31 2026-08-01<'],
  ['a period over the end of summer time', '2026-10-24', '2026-10-26', '2026-10-24> 2026-10-25 2026-10-26<'],
  ['only the return when it comes first', '2026-07-09', '2026-07-06', '2026-07-06>'],
  ['only the pick-up when the return is no date', '2026-07-06', 'soon', '2026-07-06>'],
])('marks %s', (_, pickupDate, returnDate, expected) => {
  const marks = Object.entries(getMarkedDates(pickupDate, returnDate)).map(
    ([day, { isStartingDay, isEndingDay, isSameDayReturn }]) =>
      [day, isStartingDay && '>', isEndingDay && '<', isSameDayReturn && '='].filter(Boolean).join(''),
  );
  expect(marks.join(' ')).toBe(expected);
});

it.each([
  ['the first day is the pick-up, whatever was asked for', '', 'returnDate', 'clear, from 14'],
  ['the next one is the return', '13', 'returnDate', 'to 14'],
  ['it may be the same day', '14', 'returnDate', 'to 14'],
  ['a day before the pick-up starts over', '15', 'returnDate', 'clear, from 14'],
  ['so does a choice of the pick-up', '13', 'pickupDate', 'clear, from 14'],
  ['and one after the times were chosen', '13', 'pickupTime', 'clear, from 14'],
] as const)('%s', (_, pickup, option, expected) => {
  const notes: string[] = [];
  // Goes into the store as well as into the call: `chooseDay` reads its argument and writes to the
  // store only when it starts over. In the cases that set a return, the last check holds because
  // of this line.
  setSelectedDateTimeOption(option);
  chooseDay('2026-07-14', {
    pickupDate: pickup && `2026-07-${pickup}`,
    option,
    // Keeps the day of the month: "2026-07-14" is noted as "from 14".
    onPickupDateUpdate: day => notes.push(`from ${day.slice(-2)}`),
    onReturnDateUpdate: day => notes.push(`to ${day.slice(-2)}`),
    onReturnDateClear: () => notes.push('clear'),
  });
  // The joined notes also fix the order: the old return is cleared before the new pick-up is set.
  expect(notes.join(', ')).toBe(expected);
  expect(selectCurrentDateTimeOption(store.getState())).toBe('returnDate');
});
