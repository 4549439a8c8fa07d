import type { DeviceCalendarSettings, DeviceLocale } from '@/platform/locale';
import { getDeviceCalendarSettings, getDeviceLocale } from '@/platform/locale';
import { getPreferredLocale } from './preferred-locale';

/** For a phone that names no locale. */
const DEFAULT_LOCALE: DeviceLocale = {
  currencyCode: 'USD',
  currencySymbol: '$',
  decimalSeparator: '.',
  digitGroupingSeparator: ',',
  languageCode: 'en',
  languageTag: 'en-US',
  measurementSystem: 'us',
  regionCode: 'US',
  temperatureUnit: 'fahrenheit',
  textDirection: 'ltr',
  languageRegionCode: 'US',
  languageCurrencyCode: 'USD',
  languageCurrencySymbol: '$',
  languageScriptCode: '',
};

/** Regions with company accounts. */
export const corpCountries: readonly string[] = ['US', 'CA', 'GB', 'IE', 'DE', 'ES', 'FR'];

export const europeanCountryCodes: readonly string[] = ['GB', 'IE', 'DE', 'ES', 'FR'];

export const latinAmericaCountryCodes: readonly string[] = [
  'AR',
  'BO',
  'BR',
  'CL',
  'CO',
  'CR',
  'CU',
  'DO',
  'EC',
  'SV',
  'GT',
  'HN',
  'MX',
  'NI',
  'PA',
  'PY',
  'PE',
  'PR',
  'UY',
  'VE',
  'JM',
];

/** The date library's locale for a language tag. */
const dateLocales = {
  en_GB: 'en-gb',
  es_US: 'es-us',
  en_CA: 'en-ca',
  fr_CA: 'fr-ca',
  fr_FR: 'fr',
  de_DE: 'de',
  en_IE: 'en-ie',
  es_ES: 'es',
} as const;

export type LocaleTag = (typeof dateLocales)[keyof typeof dateLocales] | 'en';

/** The phone's locale, in the country that the user chose. Choosing a country never changes the language. */
export function getLocale(): DeviceLocale {
  const device = getDeviceLocale() ?? DEFAULT_LOCALE;
  const preferred = getPreferredLocale();
  if (!preferred) return device;
  return {
    ...device,
    currencyCode: preferred.currencyCode ?? 'USD',
    languageTag: preferred.languageTag ?? 'en-US',
    regionCode: preferred.regionCode ?? 'US',
  };
}

/** How the phone's calendar is set, with its 24-hour clock. */
export const getCalendar = (): DeviceCalendarSettings | undefined => getDeviceCalendarSettings();

export const getLanguageCode = (): string => getLocale().languageCode || 'en';
export const getRegionCode = (): string => getLocale().regionCode || 'US';
export const getRegionCurrencyCode = (): string => getLocale().currencyCode || 'USD';

/** "en_GB" */
export const getLanguageTag = (): string => `${getLanguageCode()}_${getRegionCode()}`;

/** The locale in which the date library writes for this user: by the table, else in the English of the region. */
export function getLocaleTag(): LocaleTag {
  const tag = getLanguageTag();
  if (Object.hasOwn(dateLocales, tag)) return dateLocales[tag as keyof typeof dateLocales];
  // Where the day comes first, the app's fields for dates ask for it first too.
  return isUserRegionInUSCA() ? 'en' : 'en-gb';
}

export const isUserRegionInUS = (region = getRegionCode()): boolean => region === 'US';
export const isUserRegionInUSCA = (region = getRegionCode()): boolean => ['US', 'CA'].includes(region);
export const doesUserRegionAllowTruckReservations = isUserRegionInUSCA;
export const isInSelectedEuropeanRegion = (region = getRegionCode()): boolean =>
  europeanCountryCodes.includes(region);
export const isUserInCorporateRegion = (region = getRegionCode()): boolean => corpCountries.includes(region);

/** Pins on the map can carry the state of their branch behind its id. */
export const removeLocationIdSuffix = (id: string): string => id.replace(/_sold_out|_closed/, '');
