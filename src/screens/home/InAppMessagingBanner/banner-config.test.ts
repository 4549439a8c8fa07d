/*
 * Checks which notice getActiveBannerConfig picks, in which countries a notice shows and what
 * becomes of an unknown icon. The mocked readFlag hands out the list, and the mocked locale makes
 * the user a reader of French in Canada.
 */
import { readFlag } from '@/platform/feature-flags';
import {
  getActiveBannerConfig,
  getActiveBannerStyles,
  isSupportedBannerLocale,
  type BannerTextBlock,
  type MessagingBannerConfig,
} from './banner-config';

jest.mock('@/platform/feature-flags', () => ({ readFlag: jest.fn() }));
jest.mock('@/foundation/locale', () => ({
  ...jest.requireActual<object>('@/foundation/locale'),
  // Written with an underscore, like the keys of the texts; otherwise the French text would be
  // passed over for the American one.
  getLanguageTag: () => 'fr_CA',
  getRegionCode: () => 'CA',
}));

/**
 * A description is enough here, because being live depends on banner_enabled and on that text
 * alone.
 */
const notice = (id: number | undefined, text: BannerTextBlock, isLive = true): MessagingBannerConfig => ({
  id,
  banner_enabled: isLive,
  banner: { content: { description: { text } } },
});
const english = { en_US: 'Storm' };

// The last column is a place in the list, not an id: of the ids 7 and 3 the second goes first, so
// 1. A missing id becomes NaN, and no comparison with NaN is true, so whichever live notice came
// first stays.
test.each<[what: string, entries: MessagingBannerConfig[] | undefined, chosen: number | undefined]>([
  ['no list', undefined, undefined],
  ['the lowest number', [notice(7, english), notice(3, english)], 1],
  ['the earlier one of two alike', [notice(3, english), notice(3, english)], 0],
  ['an earlier one without a number', [notice(undefined, english), notice(1, english)], 0],
  ['a numbered one before one without', [notice(9, english), notice(undefined, english)], 0],
  ['one that is live', [notice(1, english, false), notice(2, english)], 1],
  ['one with words in the language', [notice(1, { ...english, fr_CA: '' }), notice(2, english)], 1],
])('of the notices goes first: %s', async (_, entries, chosen) => {
  jest.mocked(readFlag).mockReturnValue(entries);
  // Compares by identity, which tells two notices with the same id and text apart.
  expect(await getActiveBannerConfig()).toBe(chosen === undefined ? undefined : entries?.[chosen]);
});

test('what is no list fails, so that the notice on the screen stays', async () => {
  jest.mocked(readFlag).mockReturnValue({ id: 1 });
  await expect(getActiveBannerConfig()).rejects.toThrow('no list');
});

// The region is looked up as "CA" and as "ca", so "Ca" matches neither.
test.each([
  [['CA'], true],
  [['us', 'ca'], true],
  [['Ca'], false],
  [undefined, false],
])('a notice for %j shows in Canada: %s', (supported_country_iso2_codes, isShown) => {
  expect(isSupportedBannerLocale({ supported_country_iso2_codes })).toBe(isShown);
});

// 'toString' is inherited by ordinary objects, so it shows that only the icons' own keys count.
test('an icon that the app does not have becomes a warning', () => {
  const iconOf = (icon_name: string) => getActiveBannerStyles({ icon_name }).icon.name;
  expect(['clock', 'toString', 'dragon'].map(iconOf)).toEqual(['clock', 'caution2', 'caution2']);
});
