export { Day } from './Day';
export type { DayMarking, DayProps, DayState } from './Day';
export { createDayStyles } from './styles';
export { DayTestIds } from './test-ids';
