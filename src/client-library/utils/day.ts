import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localeData from 'dayjs/plugin/localeData';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';

declare global {
  interface ILocale {
    /** The January day that is always in week 1. */
    yearStart?: number;
  }
}

for (const plugin of [customParseFormat, localeData, localizedFormat, utc]) {
  dayjs.extend(plugin);
}

/** The date library, with all that the library and the app use of it. */
export const day = dayjs;

/** A moment in the device's zone or in UTC. It never changes: work on what its methods return. */
export type DateTimeObj = dayjs.Dayjs;
