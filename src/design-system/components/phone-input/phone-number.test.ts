/*
 * Runs tables of inputs through the check that forms use and through the split into national
 * number and country.
 */
import { getFormattedPhoneInfo, isPhoneValid } from '.';

it.each<[string | undefined, string | undefined, boolean]>([
  [undefined, undefined, false],
  ['', 'GB', false],
  ['•••••••4567', 'GB', true],
  ['5', undefined, true],
  ['5', '', true],
  ['07700900123', 'GB', true],
  ['077009', 'GB', false],
])('judges %p in %p', (phoneNumber, countryCode, expected) => {
  expect(isPhoneValid(phoneNumber, countryCode)).toBe(expected);
});

// The second row gets a "+" before it is parsed; "+33 6 12" is not valid, so its digits stay, code
// included.
it.each([
  [' +33 6 12 34 56 78 ', '612345678', 'FR'],
  ['33612345678', '612345678', 'FR'],
  ['+33 6 12', '33612', undefined],
  ['call me', '', undefined],
])('finds in "%s" the number %s of %s', (text, formattedPhoneNumber, formattedPhoneCountry) => {
  expect(getFormattedPhoneInfo(text)).toEqual({ formattedPhoneNumber, formattedPhoneCountry });
});
