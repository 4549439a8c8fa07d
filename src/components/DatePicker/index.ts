export { DatePicker } from './DatePicker';
export type { DatePickerProps } from './DatePicker';
export * from './Day';
export type { CalendarDay } from './months';
export { datePickerStyles, getCalendarTheme, monthHeaderStyles } from './styles';
export { DatePickerTestIds } from './test-ids';
export { chooseDay, findMissingDay, getMarkedDates } from './marked-dates';
