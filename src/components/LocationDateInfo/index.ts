export { CalendarIconTestID, LocationDateInfo, LocationDateInfoTestID } from './LocationDateInfo';
