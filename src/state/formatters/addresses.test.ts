/*
 * Checks the texts made from an address and the lookup that tells whether a country uses postal
 * codes. One full address is the base, and its variants drop a part to show that the separator
 * goes with it.
 */
import type { Country } from '@/client-library/records';
import { formatReturnLocationAddress, getLocationFullAddress, getShouldShowPostalCode } from './addresses';

const springfield = {
  street_addresses: ['1 Main St', 'Floor 2'],
  city: 'Springfield',
  country_subdivision_code: 'IL',
  country_code: 'US',
  postal: '62701',
};

it('writes an address in one line, without what is missing', () => {
  expect(getLocationFullAddress(springfield)).toBe('1 Main St, Springfield, IL 62701');
  // The street decides: without one the whole text is empty, even though city and postal code are
  // known.
  expect(getLocationFullAddress({ ...springfield, street_addresses: [] })).toBe('');
  expect(getLocationFullAddress({ ...springfield, country_subdivision_code: '' })).toBe(
    '1 Main St, Springfield, 62701',
  );
  expect(getLocationFullAddress(null)).toBe('');
  expect(formatReturnLocationAddress(springfield)).toBe('Springfield, IL, US, 62701');
  expect(formatReturnLocationAddress({ city: 'Paris', country_code: 'FR', postal: '' })).toBe('Paris, FR');
  expect(formatReturnLocationAddress()).toBe('');
});

it.each([
  ['GB', true],
  ['GBR', true],
  ['IE', false],
  ['AQ', false],
  ['XX', false],
])('knows whether addresses in %s have a postal code: %s', (code, hasPostalCode) => {
  // Between them the records cover a match by either code, content without a postal code type and
  // content that is null. 'XX' matches none of them.
  const countries = [
    { country_code: 'GB', country_iso3_code: 'GBR', country_content: { postal_code_type: 'POSTCODE' } },
    { country_code: 'IE', country_iso3_code: 'IRL', country_content: {} },
    { country_code: 'AQ', country_iso3_code: 'ATA', country_content: null },
  ] as unknown as Country[];
  expect(getShouldShowPostalCode(code, countries)).toBe(hasPostalCode);
});
