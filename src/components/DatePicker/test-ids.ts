/**
 * Holds the test ID by which tests can find the calendar.
 */
export const DatePickerTestIds = { calendar: 'datePickerCalendar' } as const;
