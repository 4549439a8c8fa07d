/*
 * Checks the client library's configuration in its two stages: the values computed while the
 * module loads, and those that updates or stored settings give later. The language cases load a
 * fresh copy of the module for each phone; the others share the imported one and its CONFIG.
 * Whether a call can be repeated is asked of the configured callback directly, so no request is
 * sent.
 */
import { getLocales } from 'expo-localization';
import { getNetworkStateAsync } from 'expo-network';
import { CONFIG } from '@/client-library/config/config';
import type { HttpFailure } from '@/client-library/request/types';
import {
  appClientConfig,
  getClientRetryCount,
  getClientRetryDelay,
  getIsClientRetryEnabled,
  setClientRetryCount,
  setClientRetryDelay,
  setClientRetryValue,
  updateNuviEnvironments,
  updateNuviLocale,
} from './client-config';

/** The configuration of an app that starts on such a phone. */
async function onPhone(languageCode: string, regionCode: string) {
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode, currencyCode: 'EUR' }] as never);
  let config = appClientConfig;
  await jest.isolateModulesAsync(async () => {
    // appClientConfig is computed while its module loads, so the mocked language must be set
    // before this import, and only an isolated import computes it again.
    config = (await import('./client-config')).appClientConfig;
  });
  return config;
}

// French shows which names get a capital: months and long weekdays do, while the short "dim."
// stays as it is. Portuguese gets the English names and a week that starts on Sunday.
test.each([
  ['fr', 'D MMM YYYY', 'Janvier', 'Janv.', 'Dimanche', 'dim.', 'DLMMJVS', { dow: 1, doy: 4 }],
  ['de', 'D. MMM YYYY', 'Januar', 'Jan.', 'Sonntag', 'So.', 'SMDMDFS', { dow: 1, doy: 4 }],
  ['pt', 'MMM D, YYYY', 'January', 'Jan', 'Sunday', 'Sun', 'SMTWTFS', { dow: 0, doy: 6 }],
])('A phone in "%s" gets its own names of months and days', async (language, ll, ...names) => {
  const { DATE_TIME_FORMAT = {} } = await onPhone(language, 'FR');
  const { longDateFormat, months, monthsShort, weekdays, weekdaysShort, weekdaysMin, week } =
    DATE_TIME_FORMAT;
  expect(longDateFormat?.ll).toBe(ll);
  const first = [months, monthsShort, weekdays, weekdaysShort].map(list => list?.[0]);
  expect([...first, weekdaysMin?.join(''), week]).toEqual(names);
});

test('A new country starts from the first configuration and keeps the language', () => {
  const { TOVO_ORIGIN_URL, LANGUAGE } = appClientConfig;
  // An update that built on the current CONFIG would keep this address; one that starts from
  // appClientConfig brings the first one back.
  CONFIG.TOVO_ORIGIN_URL = 'https://other.example/';
  updateNuviLocale('CA', 'fr_CA');
  expect(CONFIG).toMatchObject({ COUNTRY: 'CA', LOCALE: 'fr_CA', TOVO_ORIGIN_URL, LANGUAGE });
  updateNuviEnvironments();
  expect(CONFIG).toMatchObject({ COUNTRY: 'GB', LOCALE: 'en_GB' });
});

// Only an empty text counts as absent, so "0" stays 0. "soon" becomes NaN and falls back to 500.
test.each([
  ['', '', 500, 2],
  ['0', '0', 0, 0],
  ['1000', '5', 1000, 5],
  ['soon', 'often', 500, 2],
])('Stored as "%s" and "%s", calls are repeated after %i ms, %i times', (delay, count, ...expected) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  setClientRetryDelay(delay);
  setClientRetryCount(count);
  expect([getClientRetryDelay(), getClientRetryCount()]).toEqual(expected);
  expect(warn).toHaveBeenCalledTimes(delay === 'soon' ? 2 : 0);
  warn.mockRestore();
});

test('Calls are repeated unless that is switched off', () => {
  expect(getIsClientRetryEnabled()).toBe(true);
  setClientRetryValue(false);
  expect(getIsClientRetryEnabled()).toBe(false);
});

const canRepeat = async (method: string, path: string) => {
  const url = `${appClientConfig.TOVO_ORIGIN_URL}${path}`;
  // An error code without a response makes this a network error whatever the method, so a refusal
  // comes from the callback's own checks.
  const failure = { code: 'ERR_NETWORK', isAxiosError: true, config: { method, url } } as HttpFailure;
  return appClientConfig.HTTP_RETRY_CONDITION_CALLBACK?.callback?.(failure);
};

test.each([
  ['get', 'profile/login', true],
  ['put', 'profile', true],
  ['get', 'reservations/prepay/flop', false],
  ['post', 'reservations/commit', false],
])('A %s of "%s" without an answer can be repeated: %s', async (method, path, expected) => {
  expect(await canRepeat(method, path)).toBe(expected);
});

test.each([
  ['says that it has no network', false, async () => ({ isConnected: false, type: 'NONE' })],
  ['does not know its network', true, async () => ({ isConnected: false, type: 'UNKNOWN' })],
  ['fails to answer', true, async () => Promise.reject(new Error('No'))],
])('When the phone %s, calls can be repeated: %s', async (_, expected, answer) => {
  jest.mocked(getNetworkStateAsync).mockImplementationOnce(answer as typeof getNetworkStateAsync);
  expect(await canRepeat('get', 'profile')).toBe(expected);
});
