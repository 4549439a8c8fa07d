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

/** Without a country that can be one, the phone's own counts. */
const isChoice = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && (value.regionCode === undefined || forms.regionCode.test(String(value.regionCode)));

/** Tables by country or language are read with these. */
const forms: Record<keyof PreferredLocale, RegExp> = {
  currencyCode: /^[A-Z]{3}$/,
  regionCode: /^[A-Z]{2}$/,
  languageTag: /^[a-z]{2,3}([-_][A-Za-z0-9]+)*$/,
};

function read(text: string): PreferredLocale | null {
  const stored = readStoredJson(KEY, text, isChoice);
  if (!stored) return null;
  const member = (name: keyof PreferredLocale) => {
    const value = stored[name];
    return typeof value === 'string' && forms[name].test(value) ? value : undefined;
  };
  return {
    currencyCode: member('currencyCode'),
    regionCode: member('regionCode'),
    languageTag: member('languageTag'),
  };
}
