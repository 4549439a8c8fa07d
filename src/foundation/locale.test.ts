import { getLocales } from 'expo-localization';
import { getDealsEndpoint } from './deals-endpoint';
import { getLanguageTag, getLocaleTag, getRegionCode, getRegionCurrencyCode } from './locale';
import { setPreferredLocale } from './preferred-locale';
import { removeFromStorage, setStorageString } from './storage';

const device = (languageCode: string | null, regionCode: string | null) =>
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode, currencyCode: 'EUR' }] as never);

afterEach(() => removeFromStorage('androidPreferredLocale'));

test.each([
  ['fr', 'CA', 'fr_CA', 'fr-ca'],
  ['en', 'DE', 'en_DE', 'en'],
  ['de', null, 'de_US', 'en'],
  [null, null, 'en_US', 'en'],
])(
  'A phone in "%s" for %s has the tag %s and writes dates as in "%s"',
  (language, region, tag, localeTag) => {
    device(language, region);
    expect([getLanguageTag(), getLocaleTag()]).toEqual([tag, localeTag]);
  },
);

test('Choosing a country changes region and currency, not the language', () => {
  device('de', 'DE');
  setPreferredLocale({ currencyCode: 'GBP', regionCode: 'GB', languageTag: 'de_GB' });
  expect([getRegionCode(), getRegionCurrencyCode(), getLanguageTag()]).toEqual(['GB', 'GBP', 'de_GB']);
});

test.each(['{"regionCode":', '"GB"', '[]', 'null'])('A stored choice of %s counts as none', text => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  device('de', 'DE');
  setStorageString('androidPreferredLocale', text);
  expect([getRegionCode(), getRegionCode()]).toEqual(['DE', 'DE']);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('Deals are files by region and language', () => {
  expect(getDealsEndpoint('gb', 'EN')).toMatch(/\/bin\/ecom\/deals\.GB\.en\.json$/);
  expect(getDealsEndpoint('de')).toMatch(/\/deals\.DE\.json$/);
});
