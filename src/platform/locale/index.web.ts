import { readPhone } from '../simulated-phone';
import type { DeviceCalendarSettings, DeviceLocale } from './types';

export type { DeviceCalendarSettings, DeviceLocale } from './types';

/** Browsers don't tell the currency, phones do. */
const CURRENCIES: Record<string, string> = {
  US: 'USD',
  CA: 'CAD',
  GB: 'GBP',
  IE: 'EUR',
  DE: 'EUR',
  ES: 'EUR',
  FR: 'EUR',
};

/** Between groups of digits, and before decimals. In all other languages of the app: "10,000.5". */
const SEPARATORS: Record<string, [group: string, decimal: string]> = {
  de: ['.', ','],
  es: ['.', ','],
  fr: ['\u202F', ','],
};

/** Asking the browser how it writes numbers would load its number formats, which takes longer than all else at a start. */
export function getDeviceLocale(): DeviceLocale | undefined {
  const phone = readPhone('locale');
  // "de", "en-GB", "zh-Hant-TW"
  const [, language = 'en', region = null] =
    /^([a-z]+)(?:-[A-Z][a-z]{3})?(?:-([A-Z]{2}))?/.exec(navigator.language) ?? [];
  const languageCode = phone.languageCode ?? language;
  const regionCode = phone.regionCode ?? region;
  const [digitGroupingSeparator, decimalSeparator] = SEPARATORS[languageCode] ?? [',', '.'];
  return {
    languageCode,
    languageTag: [languageCode, regionCode].filter(Boolean).join('-'),
    languageScriptCode: null,
    regionCode,
    languageRegionCode: regionCode,
    currencyCode: phone.currencyCode ?? CURRENCIES[regionCode ?? ''] ?? null,
    currencySymbol: null,
    languageCurrencyCode: null,
    languageCurrencySymbol: null,
    digitGroupingSeparator,
    decimalSeparator,
    measurementSystem: null,
    temperatureUnit: regionCode === 'US' ? 'fahrenheit' : 'celsius',
    textDirection: 'ltr',
  };
}

export function getNewTimeZone(): string | undefined {
  return readPhone('locale').timeZone ?? undefined;
}

export function getDeviceCalendarSettings(): DeviceCalendarSettings | undefined {
  const browser = new Intl.DateTimeFormat(navigator.language, { hour: 'numeric' }).resolvedOptions();
  return {
    calendar: browser.calendar as DeviceCalendarSettings['calendar'],
    timeZone: getNewTimeZone() ?? browser.timeZone,
    uses24hourClock: readPhone('locale').uses24hourClock ?? !browser.hour12,
    firstWeekday: null,
  };
}
