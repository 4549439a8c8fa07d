/*
 * Checks how flag values are read, how a session starts, when terms are shown and who hears of
 * changes. The platform's client is mocked throughout: readFlag supplies the raw value, and the
 * real code decides what becomes of it.
 */
import * as client from '@/platform/feature-flags';
import {
  addFeatureFlagEventListener,
  FeatureFlags,
  getBooleanFlag,
  getJSONFlag,
  getNumberFlag,
  getStringFlag,
  initializeFeatureFlagClientSession,
  removeFeatureFlagEventListener,
} from './feature-flags';
import { removeFromStorage, setStorageString } from './storage';

jest.mock('@/platform/feature-flags');
const { identifyForFlags, onFlagChange, readFlag } = jest.mocked(client);

test('A flag without a usable value gives the default', () => {
  // The record is wrong for all four calls, even the last: a list as fallback accepts only lists.
  for (const value of [undefined, null, { a: 1 }]) {
    readFlag.mockReturnValue(value);
    expect([getBooleanFlag('f'), getNumberFlag('f', 3), getStringFlag('f')]).toEqual([false, 3, '']);
    expect(getJSONFlag('f', ['none'])).toEqual(['none']);
  }
  readFlag.mockReturnValue('text');
  expect(getJSONFlag(FeatureFlags.promotionalModal)).toEqual({});
  readFlag.mockReturnValue([1]);
  expect(getJSONFlag('f', [])).toEqual([1]);
});

test('A start without the service goes on', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  // Fails once; the start must log the reason and still resolve, or the await below would throw.
  identifyForFlags.mockRejectedValueOnce(new Error('offline'));
  await initializeFeatureFlagClientSession();
  expect(log.mock.calls[0]).toContain('error on DFF: offline');
  expect(identifyForFlags).toHaveBeenCalledWith({
    kind: 'multi',
    user: { key: 'KMA_RN' },
    device: { key: 'KMA_RN', locale: 'en_GB' },
  });
});

const terms = {
  terms_enabled: true,
  terms_allowed_countries: ['US', 'GB'],
  terms_acknowledgement_updated_on: '2026-01-01',
};

// The region here is GB. Dates are compared only for being equal, not for which is later. The text
// "GB" in place of a list would pass includes, so this row needs the check for an array.
test.each([
  ['new ones', {}, '', true],
  ['newer ones than the accepted', {}, '2025-01-01', true],
  ['accepted ones', {}, '2026-01-01', false],
  ['ones that are switched off', { terms_enabled: false }, '', false],
  ['ones of another country', { terms_allowed_countries: ['US'] }, '', false],
  ['a country in place of the list', { terms_allowed_countries: 'GB' }, '', false],
  ['ones without a date', { terms_acknowledgement_updated_on: undefined }, '2025-01-01', false],
  ['ones with an empty date', { terms_acknowledgement_updated_on: '' }, '2025-01-01', false],
])('Terms are shown only when they are new here: %s', (_, change, accepted, isShown) => {
  // Frozen, so that writing show_terms into the client's own value would throw; getJSONFlag has to
  // copy it.
  const value = Object.freeze({ ...terms, ...change });
  readFlag.mockReturnValue(value);
  setStorageString('termsOfUseDate', accepted);
  expect(getJSONFlag(FeatureFlags.termsOfUseFlag)).toEqual({ ...value, show_terms: isShown });
  removeFromStorage('termsOfUseDate');
});

test('A screen hears of its own flag until it leaves', () => {
  // Stands in for the client: it keeps the listeners and hands each a function that stops it.
  const hearing = new Set<(keys: string[]) => void>();
  onFlagChange.mockImplementation(listener => {
    hearing.add(listener);
    return () => void hearing.delete(listener);
  });
  const change = (...keys: string[]) => hearing.forEach(listener => listener(keys));
  const one = jest.fn();
  const any = jest.fn();
  addFeatureFlagEventListener(one, 'change:terms');
  addFeatureFlagEventListener(any);
  change('terms', 'banner');
  change('banner');
  // Changes nothing, since this listener was added for "change", and a removal counts only for its
  // own event.
  removeFeatureFlagEventListener(any, 'change:terms');
  removeFeatureFlagEventListener(one, 'change:terms');
  change('terms');
  // The first hears one change, the one that names "terms" while it listens; the second hears all
  // three.
  expect([one, any].map(({ mock }) => mock.calls.length)).toEqual([1, 3]);
});
