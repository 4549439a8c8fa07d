export { CalendarIconTestID, LocationDateInfo, LocationDateInfoTestID } from './LocationDateInfo';
export type { LocationDateInfoProps } from './LocationDateInfo';
