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
 * The digits of a number that stands beside its country. The phone fills in whole numbers: their code would be there
 * twice, and nobody could call. The code of another country stays, for people to see.
 */
export function getLocalDigits(text: string, country: string): string {
  const international = text.trim().replace(/^00/, '+');
  const parsed = international.startsWith('+') ? parsePhoneNumberFromString(international) : undefined;
  const isLocal =
    isSupportedCountry(country) && parsed?.countryCallingCode === getCountryCallingCode(country);
  return isLocal ? parsed.nationalNumber : removeNonNumericValue(text);
}
