import {
  getCountryCallingCode,
  isPossiblePhoneNumber,
  isSupportedCountry,
  parsePhoneNumberFromString,
  type CountryCode,
} from 'libphonenumber-js';

import { isStringMasked, removeNonNumericValue } from '@/foundation/texts';

/** Whether a form can take the number. With a country its length must fit, without one anything goes. */
export function isPhoneValid(phoneNumber?: string, countryCode?: string): boolean {
  if (!phoneNumber) return false;
  // The server holds the whole number.
  if (isStringMasked(phoneNumber)) return true;
  return !countryCode || isPossiblePhoneNumber(phoneNumber, countryCode as CountryCode);
}

/** Takes an international number apart, with or without its "+". Of any other text only the digits stay. */
export function getFormattedPhoneInfo(text: string): {
  formattedPhoneNumber: string;
  formattedPhoneCountry?: string;
} {
  const trimmed = text.trim();
  const digits = removeNonNumericValue(trimmed);
  const parsed = parsePhoneNumberFromString(trimmed.startsWith('+') ? trimmed : `+${digits}`);
  return parsed?.isValid()
    ? { formattedPhoneNumber: parsed.nationalNumber, formattedPhoneCountry: parsed.country }
    : { formattedPhoneNumber: digits };
}

/**
 * A number as it stands beside its country. People type whole numbers, and the phone fills them in: their code would be
 * there twice, and nobody could call. One of another country keeps its "+" until that country stands beside it. One that
 * the server has masked stays as it is.
 */
export function getLocalNumber(text: string, country: string): string {
  if (isStringMasked(text)) return text;
  const trimmed = text.trim();
  const international = trimmed.replace(/^00/, '+');
  const parsed = international.startsWith('+') ? parsePhoneNumberFromString(international) : undefined;
  const isLocal =
    isSupportedCountry(country) && parsed?.countryCallingCode === getCountryCallingCode(country);
  if (isLocal) return parsed.nationalNumber;
  // While it is typed it can't be told whose it is.
  const hasCode = parsed || trimmed.startsWith('+');
  return hasCode ? `+${removeNonNumericValue(international)}` : removeNonNumericValue(text);
}
