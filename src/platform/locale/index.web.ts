import { getCalendars, getLocales } from 'expo-localization';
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

export function getDeviceLocale(): DeviceLocale | undefined {
  const browser = getLocales()[0];
  const phone = readPhone('locale');
  const languageCode = phone.languageCode ?? browser.languageCode;
  const regionCode = phone.regionCode ?? browser.regionCode;
  const currencyCode = phone.currencyCode ?? CURRENCIES[regionCode ?? ''] ?? browser.currencyCode;
  return {
    ...browser,
    languageCode,
    regionCode,
    currencyCode,
    languageTag: [languageCode, regionCode].filter(Boolean).join('-'),
  };
}

export function getDeviceCalendarSettings(): DeviceCalendarSettings | undefined {
  return {
    ...getCalendars()[0],
    uses24hourClock: readPhone('locale').uses24hourClock ?? browserUses24hourClock(),
  };
}

function browserUses24hourClock(): boolean {
  return !new Intl.DateTimeFormat(navigator.language, { hour: 'numeric' }).resolvedOptions().hour12;
}
