import { isRecord } from './json';
import { getStorageString, readStoredJson, setStorageString } from './storage';

/** The country of residence that the user chose. A member that was stored wrongly is absent. */
export interface PreferredLocale {
  currencyCode?: string;
  regionCode?: string;
  /** The phone's language and the chosen country: "de_FR". */
  languageTag?: string;
}

const KEY = 'androidPreferredLocale';

let last: { text: string; locale: PreferredLocale | null } | undefined;

/** Null when the user chose none. Selectors ask at every call, so each stored text is read only once. */
export function getPreferredLocale(): PreferredLocale | null {
  const text = getStorageString(KEY);
  if (last?.text !== text) last = { text, locale: read(text) };
  return last.locale;
}

export function setPreferredLocale(locale: PreferredLocale): void {
  setStorageString(KEY, JSON.stringify(locale));
}

function read(text: string): PreferredLocale | null {
  const stored = readStoredJson(KEY, text, isRecord);
  if (!stored) return null;
  const member = (name: keyof PreferredLocale) => {
    const value = stored[name];
    return typeof value === 'string' && value !== '' ? value : undefined;
  };
  return {
    currencyCode: member('currencyCode'),
    regionCode: member('regionCode'),
    languageTag: member('languageTag'),
  };
}
