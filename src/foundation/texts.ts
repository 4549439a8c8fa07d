// Filled next.
import type { Money } from '@/client-library/records';
import { unfilled } from './unfilled';

const BULLET = '•';

/** The first character large, all others small. */
export const capitalize: (text: string) => string = unfilled();
/** "NEW YORK" becomes "New York", "new york" stays. */
export const titleCase: (text: string) => string = unfilled();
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
export const splitOnFirstOccurrence: (text: string, separator: string) => [before: string, after: string] =
  unfilled();
/** Cuts a text at the placeholder "#{name}". */
export const splitPlaceholderTextInMiddle = (text: string, name: string): string[] =>
  text.split(`#{${name}}`);
/** Cuts a text at its first placeholder. */
export const splitAroundContentKey: (text: string) => [before: string, after: string] = unfilled();
/** The plain text of HTML. */
export const removeHtmlTag: (html: string) => string = unfilled();

/** A number as the user's region writes it. */
export const numberWithCommas: (value: number | string) => string = unfilled();
/** "-£9.50*"; the mark at its end points to a footnote. Empty without an amount that can be read. */
export const formatPrice: (
  money: Pick<Money, 'symbol' | 'amount'> | null | undefined,
  hasFootnote?: boolean,
) => string = unfilled();
/** "(555) 123-4567" */
export const formatPhoneNumber: (text: string) => string = unfilled();
