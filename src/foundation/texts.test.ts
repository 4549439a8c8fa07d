/*
 * Feeds short texts, numbers and prices to the text helpers and compares the exact result, down to
 * the kind of space. Where the region matters, the mocked getLocales has to be set before the
 * call, since numberWithCommas asks for the locale each time it runs. The price tests check
 * splitPrice and formatPrice on the same input, because the second joins the parts of the first.
 */
import { getLocales } from 'expo-localization';
import type { Money } from '@/client-library/records';
import {
  addRequiredToString,
  capitalize,
  formatPhoneNumber,
  formatPrice,
  isCaseSensitive,
  isStringMasked,
  numberWithCommas,
  removeHtmlTag,
  removeInBetweenWhiteSpace,
  removeNonAlphaNumericAndSpace,
  removeNonNumericValue,
  splitAroundContentKey,
  splitContentKey,
  splitOnFirstOccurrence,
  splitPlaceholderTextInMiddle,
  splitPrice,
  titleCase,
} from './texts';

// Each row holds a function, its input and the result. "MÜNCHEN" becomes "MÜNchen" because \w
// knows ASCII letters only: "M" and "NCHEN" count as two words around the "Ü". Of the phone
// numbers, 8 digits are grouped as 3, 3 and 2, while the 12 of the last row exceed the limit of 10
// and stay ungrouped.
test.each([
  [capitalize, 'éCOLE', 'École'],
  [capitalize, '', ''],
  [titleCase, 'NEW YORK', 'New York'],
  [titleCase, 'new york', 'new york'],
  [titleCase, 'MÜNCHEN', 'MÜNchen'],
  [addRequiredToString, 'Name', 'Name*'],
  [isStringMasked, '••••1234', true],
  [isCaseSensitive, '123-é', false],
  [removeNonNumericValue, '+1 (555) 0a', '15550'],
  [removeNonAlphaNumericAndSpace, 'Ab-1 é!', 'Ab1 '],
  [removeInBetweenWhiteSpace, ' a\tb \n c ', 'abc'],
  [
    removeHtmlTag,
    '<p class="a">Fees &amp; <b>taxes</b>&nbsp;&euro;5 &#8211; &lt;all&gt;</p>',
    'Fees & taxes\u00A0€5 – <all>',
  ],
  [removeHtmlTag, '', ''],
  [formatPhoneNumber, '555', '555'],
  [formatPhoneNumber, '555-1234', '555-1234'],
  [formatPhoneNumber, '55512345', '(555) 123-45'],
  [formatPhoneNumber, '555.123.4567', '(555) 123-4567'],
  [formatPhoneNumber, '+44 20 7946 0958', '442079460958'],
])('%p makes of %j %j', (change: (text: string) => unknown, text, expected) => {
  expect(change(text)).toBe(expected);
});

test('cuts texts at marks and placeholders', () => {
  expect(splitContentKey('Return by $$$Friday$$$.')).toEqual(['Return by ', 'Friday', '.']);
  expect(splitOnFirstOccurrence('a: b: c', ': ')).toEqual(['a', 'b: c']);
  expect(splitOnFirstOccurrence('abc', ': ')).toEqual(['abc', '']);
  expect(splitPlaceholderTextInMiddle('Call #{phone} now', 'phone')).toEqual(['Call ', ' now']);
  // The lazy match ends at the first placeholder, so the second stays in the rest.
  expect(splitAroundContentKey('Call #{phone} or #{other}')).toEqual(['Call ', ' or #{other}']);
  expect(splitAroundContentKey('Call us')).toEqual(['Call us', '']);
  // A dot does not match a line break, so the pattern fails and the whole text comes back as the
  // first part.
  expect(splitAroundContentKey('Call\n#{phone}')).toEqual(['Call\n#{phone}', '']);
});

// Region DE, FR or ES decides alone, so en_DE writes 12.345,5. Other regions follow the full tag:
// de_US has the same look through its language, and fr_CA groups with U+00A0 where France has
// U+202F.
test.each([
  ['en_US', '12,345.5'],
  ['en_DE', '12.345,5'],
  ['en_FR', '12\u202F345,5'],
  ['fr_CA', '12\u00A0345,5'],
  ['es_ES', '12.345,5'],
  ['de_US', '12.345,5'],
])('numbers for %s look like %s', (tag, expected) => {
  const [languageCode, regionCode] = tag.split('_');
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode }] as never);
  expect([numberWithCommas(12345.5), numberWithCommas('12345.5')]).toEqual([expected, expected]);
});

describe('prices', () => {
  // Takes the third character from the end as the separator, which holds only for amounts with two
  // decimals: "1,234.50" gives ".".
  const whole = (symbol: string, amount: string, formatted_amount: string, format: string) => ({
    symbol,
    amount,
    formatted_amount,
    format,
    decimal_separator: formatted_amount.at(-3),
  });
  // For "$-9.50 CAD" the digits "9.50" cut the format into "$-" and " CAD"; the minus then moves
  // to the front, giving "-$". The points have no separator in "2,000", so their cents are empty.
  // An amount that is a number instead of a text counts as unreadable.
  test.each<[Partial<Money> | null, string, string[]]>([
    [whole('£', '1234.50', '1,234.50', '£1,234.50'), '£1,234.50', ['£', '1,234', '.50', '']],
    [whole('€', '-1234.56', '-1.234,56', '-€1.234,56'), '-€1.234,56', ['-€', '1.234', ',56', '']],
    [whole('€', '1234.56', '1 234,56', '1 234,56 €'), '1 234,56 €', ['', '1 234', ',56', ' €']],
    [whole('$', '-9.50', '-9.50', '$-9.50 CAD'), '-$9.50 CAD', ['-$', '9', '.50', ' CAD']],
    [
      {
        symbol: 'Pts',
        amount: '2000.00',
        formatted_amount: '2,000',
        format: '2,000 Pts',
        decimal_separator: '.',
      },
      '2,000 Pts',
      ['', '2,000', '', ' Pts'],
    ],
    // Only what is there.
    [{ symbol: '€', amount: '-1234.56', decimal_separator: ',' }, '-€1234,56', ['-€', '1234', ',56', '']],
    [{ symbol: '$', amount: '-12.00' }, '-$12.00', ['-$', '12.00', '', '']],
    [{ symbol: '$', amount: 12 as never }, '', ['', '', '', '']],
    [null, '', ['', '', '', '']],
  ])('%j is written %j', (money, text, parts) => {
    expect(formatPrice(money, false)).toBe(text);
    // An empty price gets no footnote mark, so the expected text stays empty too.
    expect(formatPrice(money)).toBe(text && `${text}*`);
    const { before, whole: units, cents, after } = splitPrice(money);
    expect([before, units, cents, after]).toEqual(parts);
  });
});
