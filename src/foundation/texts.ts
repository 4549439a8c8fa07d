import type * as Entities from 'entities/lib/decode.js';
import type { Money } from '@/client-library/records';
import { getLanguageTag, getRegionCode } from './locale';

const BULLET = '•';

/** The first character large, all others small. */
export function capitalize(text: string): string {
  const [first = '', ...rest] = text;
  return first.toUpperCase() + rest.join('').toLowerCase();
}

/** "NEW YORK" becomes "New York", "new york" stays. */
export const titleCase = (text: string): string =>
  text.replaceAll(/\w+/g, word => word.charAt(0) + word.slice(1).toLowerCase());

/** What screen readers say of a control: "Country, France", and its name alone while it has no value. */
export const nameWithValue = (name = '', value = ''): string => [name, value].filter(Boolean).join(', ');

/** "Email: ann@example.com"; empty without a value. */
export const labelled = (label: string, value: string | undefined): string =>
  value ? `${titleCase(label)}: ${value}` : '';

export const bulletPointPrefix = (text: string): string => `${BULLET} ${text}`;
export const hashPrefix = (text: string): string => `#${text}`;
export const footnoteSuffix = (text: string): string => `${text}*`;
export const addRequiredToString = (text: string, position?: 'prefix' | 'suffix'): string =>
  position === 'prefix' ? `*${text}` : `${text}*`;
export const getMaskedCharacters = (count: number): string => '*'.repeat(count);
/** Whether the server has hidden a part of it. */
export const isStringMasked = (text: string): boolean => text.includes(BULLET);
export const isCaseSensitive = (text: string): boolean => /[a-z]/i.test(text);
export const removeNonNumericValue = (text: string): string => text.replaceAll(/[^0-9]/g, '');
export const removeNonAlphaNumericAndSpace = (text: string): string => text.replaceAll(/[^a-z0-9 ]/gi, '');
export const removeInBetweenWhiteSpace = (text: string): string => text.replaceAll(/\s/g, '');
export const stringCombine = (texts: readonly string[]): string => texts.join('');

/** Cuts a text where its caller has put marks around a value. */
export const splitContentKey = (text: string, separator = '$$$'): string[] => text.split(separator);

export function splitOnFirstOccurrence(text: string, separator: string): [before: string, after: string] {
  const position = text.indexOf(separator);
  return position < 0 ? [text, ''] : [text.slice(0, position), text.slice(position + separator.length)];
}

/** Cuts a text at the placeholder "#{name}". */
export const splitPlaceholderTextInMiddle = (text: string, name: string): string[] =>
  text.split(`#{${name}}`);

/** Cuts a text of one line at its first placeholder. */
export function splitAroundContentKey(text: string): [before: string, after: string] {
  const [, before = text, after = ''] = /^(.*?)#\{.+?\}(.*)$/.exec(text) ?? [];
  return [before, after];
}

/** The plain text of HTML. */
export function removeHtmlTag(html: string | null | undefined): string {
  const text = (html ?? '').replaceAll(/<[^>]*>/g, '');
  if (!text.includes('&')) return text;
  // Its table of 2,000 names is built as it loads, which no start should wait for.
  const { decodeHTML } = require('entities/lib/decode.js') as typeof Entities;
  return decodeHTML(text);
}

/** A number as the user's region writes it. */
export function numberWithCommas(value: number | string): string {
  const region = getRegionCode();
  // Here numbers look the same to everybody, whatever language the phone speaks.
  const hasOwnWay = ['DE', 'FR', 'ES'].includes(region);
  const locale = hasOwnWay ? region.toLowerCase() : getLanguageTag().replace('_', '-');
  return new Intl.NumberFormat(locale).format(Number(value));
}

/** A price in parts, since screens write them in different sizes. Joined they are the whole price. */
interface PriceParts {
  /** Sign and symbol: "-£". */
  before: string;
  /** "1,234" */
  whole: string;
  /** With the separator: ".50". Empty without one. */
  cents: string;
  /** What stands behind the amount: " Pts". */
  after: string;
}

/** Writes and cuts a price as its currency does. All parts are empty when there is no amount that can be read. */
export function splitPrice(money: Partial<Money> | null | undefined): PriceParts {
  const {
    symbol = '',
    amount,
    formatted_amount,
    decimal_separator: separator = '',
    format = '',
  } = money ?? {};
  const written: unknown = formatted_amount || amount;
  if (typeof written !== 'string') return { before: '', whole: '', cents: '', after: '' };

  // An amount that is not formatted has a point in every language.
  const text = formatted_amount || !separator ? written : written.replace('.', separator);
  const digits = text.replace('-', '');
  const sign = digits !== text && /[1-9]/.test(digits) ? '-' : '';
  // Only the whole text tells on which side the symbol stands.
  const [before, after] =
    digits && format.includes(digits) ? splitOnFirstOccurrence(format, digits) : [symbol, ''];
  const centsAt = separator && digits.includes(separator) ? digits.lastIndexOf(separator) : digits.length;
  return {
    before: sign + before.replace('-', ''),
    whole: digits.slice(0, centsAt),
    cents: digits.slice(centsAt),
    after,
  };
}

/** "-£9.50*"; the mark at its end points to a footnote. Empty without an amount that can be read. */
export function formatPrice(money: Partial<Money> | null | undefined, hasFootnote = true): string {
  const { before, whole, cents, after } = splitPrice(money);
  const price = before + whole + cents + after;
  return price && hasFootnote ? footnoteSuffix(price) : price;
}

/** "(555) 123-4567". What is too long for an American number stays plain digits. */
export function formatPhoneNumber(text: string): string {
  const digits = removeNonNumericValue(text);
  if (digits.length <= 3 || digits.length > 10) return digits;
  if (digits.length <= 7) return `${digits.slice(0, 3)}-${digits.slice(3)}`;
  return `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`;
}
