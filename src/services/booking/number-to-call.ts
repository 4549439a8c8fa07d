import { parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js';

import { isStringMasked } from '@/foundation/texts';
import type { DeliveryCollectionEntry } from '@/state/app-ui-state';

/**
 * The number to call, with the dialling code of its own country. One that the server has masked stays as it is, and so
 * does one of a wrong length: it may have a code already.
 */
export function getNumberToCall({
  phone_number,
  country_code,
}: NonNullable<DeliveryCollectionEntry['phone']>): string {
  if (!country_code || isStringMasked(phone_number)) return phone_number;
  const parsed = parsePhoneNumberFromString(phone_number, country_code as CountryCode);
  return parsed?.isPossible() ? parsed.number : phone_number;
}

/** What a form shows of such a number: its country has a place of its own there. Nothing for numbers without a code. */
export function splitNumberToCall(
  numberToCall: string,
): { phone_number: string; country_code?: string } | undefined {
  const parsed = numberToCall.startsWith('+') ? parsePhoneNumberFromString(numberToCall) : undefined;
  // Some countries share a code. Any of them will do.
  return parsed && { phone_number: parsed.nationalNumber, country_code: parsed.getPossibleCountries()[0] };
}
