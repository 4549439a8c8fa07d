import de from 'dayjs/locale/de';
import enCA from 'dayjs/locale/en-ca';
import enGB from 'dayjs/locale/en-gb';
import enIE from 'dayjs/locale/en-ie';
import es from 'dayjs/locale/es';
import esUS from 'dayjs/locale/es-us';
import fr from 'dayjs/locale/fr';
import frCA from 'dayjs/locale/fr-ca';
import type { LongDateName } from '@/client-library/config/config';
import type { ClockText } from '@/client-library/records';
import type { Clock } from '@/client-library/utils/clock';
import { readClock } from '@/client-library/utils/clock';
import { day } from '@/client-library/utils/day';
import type { LocaleTag } from './locale';
import { getLanguageCode, getLocaleTag } from './locale';

/** What a clock or a calendar shows. A moment has to be turned into it first. */
export type DateInput = ClockText | Clock;

/** The date library begins with English. */
const english = day.Ls.en;
const locales: Record<LocaleTag, Partial<ILocale> | undefined> = {
  en: english,
  'en-gb': enGB,
  'en-ca': enCA,
  'en-ie': enIE,
  es,
  'es-us': esUS,
  fr,
  'fr-ca': frCA,
  de,
};

/**
 * The app lays names of its own over the user's language: they stand alone, as in a calendar, and begin with a capital.
 * French and Spanish write no capitals within a date, so dates are written with these untouched copies.
 */
const untouched = (tag: LocaleTag): string => `${tag}-untouched`;
for (const [tag, data] of Object.entries(locales)) {
  day.locale({ formats: {}, relativeTime: {}, ...data, name: untouched(tag as LocaleTag) }, undefined, true);
}

/** The user's language as it is written where most people speak it. */
export function getLanguageLocale(): LocaleTag {
  const language = getLanguageCode();
  return Object.hasOwn(locales, language) ? (language as LocaleTag) : 'en';
}

/** A date in the way of a region, the user's own one unless another is named. */
export const writeDate = (date: DateInput, pattern: string, tag = getLocaleTag()): string =>
  readClock(date).locale(untouched(tag)).format(pattern);

export const getDateLocaleData = (tag = getLocaleTag()) => day().locale(untouched(tag)).localeData();

/** The region's own pattern for a kind of date. */
export function getDatePattern(name: LongDateName, tag?: LocaleTag): string {
  const pattern = getDateLocaleData(tag).longDateFormat(name);
  // "5 de enero de 2025" has no "de" when its month is cut short, but the date library leaves it there.
  return name.startsWith('l') ? pattern.replaceAll(' [de]', '') : pattern;
}
