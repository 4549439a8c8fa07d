/**
 * Names by which tests find the parts of a day; the strike is drawn only after the latest return.
 */
export const DayTestIds = {
  cell: 'calendarDay',
  box: 'calendarDayBox',
  number: 'calendarDayNumber',
  strike: 'calendarDayStrike',
} as const;
