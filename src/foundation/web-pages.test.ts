/*
 * Pins the addresses that the app opens or calls under production settings, as whole texts. The
 * web site follows the phone's locale through the mocked getLocales, while the help and fee pages
 * depend only on the arguments they are given.
 */
import { getLocales } from 'expo-localization';
import { getAEMUrl, getSolrUrl, getTovoUrl } from './environments';
import {
  getEUFeeScheduleUrl,
  getSupportFaqUrl,
  getSupportSendMessageUrl,
  getWebUrl,
  urlWithUrlParams,
} from './web-pages';

test('the servers are those of production', () => {
  expect([getTovoUrl(), getSolrUrl(), getAEMUrl()]).toEqual([
    'https://prd.api.kovara.example/kovara-kwt/',
    'https://prd.search.kovara.example/kovara-sls/search/location/',
    'https://www.kovara.example/bin/ecom',
  ]);
});

// en_GB is not among the tags with a site of their own, so it gets the United States site.
test.each([
  ['fr_CA', 'https://ca.kovara.example/fr/'],
  ['en_IE', 'https://ie.kovara.example/en/'],
  ['en_GB', 'https://www.kovara.example/en/'],
])('the web site for %s is %s', (tag, url) => {
  const [languageCode, regionCode] = tag.split('_');
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode }] as never);
  expect(getWebUrl()).toBe(url);
});

// The order of the lookups shows here. es_MX leads to the Spanish "ayuda" pages before any table
// of sites is asked. de_FR has no site for its tag, so region FR decides. BR ends at the United
// States site.
test.each([
  ['GB', 'en_GB', 'https://gb.kovara.example/en/help/'],
  ['MX', 'es_MX', 'https://www.kovara.example/es/ayuda/'],
  ['US', 'es_US', 'https://www.kovara.example/es/help/'],
  ['FR', 'de_FR', 'https://fr.kovara.example/fr/help/'],
  ['IT', 'it_IT', 'https://gb.kovara.example/en/help/'],
  ['AE', 'ar_AE', 'https://gb.kovara.example/en/help/'],
  ['BR', 'pt_BR', 'https://www.kovara.example/en/help/'],
])('help for region %s in %s is at %s', (region, tag, base) => {
  expect(getSupportFaqUrl(region, tag)).toBe(`${base}faqs.html`);
  expect(getSupportSendMessageUrl(region, tag)).toBe(`${base}contact.html`);
});

test('fees of other countries are the British ones', () => {
  expect(getEUFeeScheduleUrl('fr_FR')).toBe('https://fr.kovara.example/frais');
  // A tag without an entry and a missing tag share one fallback.
  expect([getEUFeeScheduleUrl('en_US'), getEUFeeScheduleUrl()]).toEqual(
    Array(2).fill('https://gb.kovara.example/fees'),
  );
});

test('appends parameters to an address', () => {
  expect(urlWithUrlParams('https://a', { a: 1, b: undefined })).toBe('https://a?a=1&b=');
  // Zero is a value and is written; only null and undefined leave the place empty.
  expect(urlWithUrlParams('https://a?x=1', { a: 0 })).toBe('https://a?x=1&a=0');
  expect(urlWithUrlParams('https://a', {})).toBe('https://a');
});
