/*
 * Follows the phone's locale and the user's stored country through to language tag, region,
 * currency, date locale and regional rules. The device helper sets what the phone reports, and a
 * stored choice overrides parts of it. That choice outlives a test, so it is removed after each
 * one.
 */
import { getLocales } from 'expo-localization';
import { getDealsEndpoint } from './deals-endpoint';
import {
  doesUserRegionAllowTruckReservations,
  getLanguageTag,
  getLocaleTag,
  getRegionCode,
  getRegionCurrencyCode,
  isInSelectedEuropeanRegion,
  isUserInCorporateRegion,
  removeLocationIdSuffix,
} from './locale';
import { setPreferredLocale } from './preferred-locale';
import { removeFromStorage, setStorageString } from './storage';

/**
 * The currency is EUR whatever the region, so a USD or GBP in a result must come from the defaults
 * or from the stored choice.
 */
const device = (languageCode: string | null, regionCode: string | null) =>
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode, currencyCode: 'EUR' }] as never);

afterEach(() => removeFromStorage('androidPreferredLocale'));

// Tags outside the table get the English of their region: "en_DE" and "es_MX" become "en-gb",
// "en_US" becomes "en". A missing region counts as US, which makes "de" into "de_US" and its dates
// "en".
test.each([
  ['fr', 'CA', 'fr_CA', 'fr-ca'],
  ['en', 'DE', 'en_DE', 'en-gb'],
  ['en', 'US', 'en_US', 'en'],
  ['es', 'MX', 'es_MX', 'en-gb'],
  ['de', null, 'de_US', 'en'],
  [null, null, 'en_US', 'en'],
])(
  'A phone in "%s" for %s has the tag %s and writes dates as in "%s"',
  (language, region, tag, localeTag) => {
    device(language, region);
    expect([getLanguageTag(), getLocaleTag()]).toEqual([tag, localeTag]);
  },
);

test('A phone that names no locale is an American one', () => {
  jest.mocked(getLocales).mockReturnValue([] as never);
  expect([getLanguageTag(), getRegionCurrencyCode()]).toEqual(['en_US', 'USD']);
});

test.each([
  ['CA', true, false, true],
  ['IE', false, true, true],
  ['MX', false, false, false],
])('%s has trucks: %s, European rules: %s, company accounts: %s', (region, ...expected) => {
  device('en', region);
  expect([
    doesUserRegionAllowTruckReservations(),
    isInSelectedEuropeanRegion(),
    isUserInCorporateRegion(),
  ]).toEqual(expected);
});

// The tag is built from the phone's language code and the chosen region, so "de" and "GB" give
// "de_GB".
test('Choosing a country changes region and currency, not the language', () => {
  device('de', 'DE');
  setPreferredLocale({ currencyCode: 'GBP', regionCode: 'GB', languageTag: 'de_GB' });
  expect([getRegionCode(), getRegionCurrencyCode(), getLanguageTag()]).toEqual(['GB', 'GBP', 'de_GB']);
});

// Broken JSON, values that are no record, and a region that is valid JSON but only the name of an
// inherited property all have to fall back to the phone's DE.
test.each(['{"regionCode":', '{"regionCode":"__proto__"}', '"GB"', '[]', 'null'])(
  'A stored choice of %s counts as none',
  text => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    device('de', 'DE');
    setStorageString('androidPreferredLocale', text);
    // Read twice on purpose: the second read must give the same region without warning again.
    expect([getRegionCode(), getRegionCode()]).toEqual(['DE', 'DE']);
    expect(warn).toHaveBeenCalledTimes(1);
    warn.mockRestore();
  },
);

// The region is written in capitals and the language in small letters, whatever the caller passes;
// without a language its part of the name is left out.
test('Deals are files by region and language', () => {
  expect(getDealsEndpoint('gb', 'EN')).toMatch(/\/bin\/ecom\/deals\.GB\.en\.json$/);
  expect(getDealsEndpoint('de')).toMatch(/\/deals\.DE\.json$/);
});

test('The id of a branch loses what the map has put behind it', () => {
  expect(['1001_closed', '1001_sold_out', '1001'].map(removeLocationIdSuffix)).toEqual(Array(3).fill('1001'));
});
