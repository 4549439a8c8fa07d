/*
 * Checks text look-up from the installed dictionary to the finished string or list of pieces. The
 * tests share the module-wide i18n store and translationsCache, so each starts with both emptied
 * and then installs just the texts it needs.
 */
import { Text } from 'react-native';

import { getTranslations, i18n, translationsCache, tx, txWithComponents } from '.';

const install = (texts: Record<string, string>) => i18n.install('en_GB', texts);

beforeEach(() => {
  install({});
  // Many tests reuse the key 'text', and a finished text is kept by key, so a leftover entry could
  // answer for the next test.
  translationsCache.clear();
});

describe('tx', () => {
  it('says that a text is missing until a dictionary holds it', () => {
    expect(tx('alert_cancel_title')).toBe('No Translation Found for alert_cancel_title');
    // An empty default counts as no default, so the notice appears instead of a blank.
    expect(tx('alert_cancel_title', '')).toBe('No Translation Found for alert_cancel_title');

    install({ alert_cancel_title: 'Cancel' });
    expect(tx('alert_cancel_title')).toBe('Cancel');
  });

  it('falls back for a key that every object happens to have', () => {
    // Even an empty object inherits 'constructor', but its value is a function, so the default has
    // to be used.
    expect(tx('constructor', 'Fallback')).toBe('Fallback');
  });

  it('keeps the first finished text of a key, unless the cache is skipped', () => {
    const expires = (date: string, skipCache?: boolean) =>
      tx('card_expires', 'Expires #{date}', { date }, skipCache);

    expect(expires('1 May')).toBe('Expires 1 May');
    expect(expires('2 June')).toBe('Expires 1 May');
    expect(expires('2 June', true)).toBe('Expires 2 June');
    // Still 1 May: the call that skipped the cache did not replace the kept text, which also needs
    // neither default nor date here.
    expect(tx('card_expires', null)).toBe('Expires 1 May');
  });

  // Values go in literally: placeholders inside them are not filled again and '$$' does not shrink
  // to '$'. Names are case-sensitive, so step does not fill #{Step}.
  it.each([
    ['#{price} / #{unit}', { price: 12, unit: 'day' }, '12 / day'],
    ['Read our #{policy}.', { policy: '#{policy}' }, 'Read our #{policy}.'],
    ['You have #{points} left.', { points: '$$$500$$$' }, 'You have $$$500$$$ left.'],
    ['Call #{phone number}', { 'phone number': '0800' }, 'Call 0800'],
    ['#{Step} of 3', { step: 1 }, '[missing value] of 3'],
  ])('fills %j with %j', (text, parameters, expected) => {
    install({ text });
    expect(tx('text', null, parameters)).toBe(expected);
  });

  it('leaves exactly the text around a placeholder without a value outside the brackets', () => {
    install({ text: 'See the #{terms} first.' });
    const text = tx('text', null);
    // The filled text is 'See the [missing value] first.', and a screen cutting at the brackets
    // relies on both spaces surviving.
    expect([text.split('[')[0], text.split(']')[1]]).toEqual(['See the ', ' first.']);
  });
});

describe('txWithComponents', () => {
  const link = <Text key="terms">terms</Text>;

  // Plain values join the text around them, giving ' of Kovara.' as one piece, and an element at
  // the end leaves no empty string behind it.
  it.each([
    ['I accept the #{terms} of #{brand}.', ['I accept the ', link, ' of Kovara.']],
    ['I accept the #{terms}', ['I accept the ', link]],
  ])('puts an element into its place in %j', (text, expected) => {
    install({ text });
    expect(txWithComponents('text', null, { terms: link, brand: 'Kovara' })).toEqual(expected);
  });

  it('makes the element anew at each look-up', () => {
    install({ text: 'Read #{terms}' });
    const makeLink = jest.fn(() => link);

    txWithComponents('text', null, { terms: makeLink });
    expect(txWithComponents('text', null, { terms: makeLink })).toEqual(['Read ', link]);
    // Two look-ups, two calls: a result built with a function is not served from the cache.
    expect(makeLink).toHaveBeenCalledTimes(2);
  });

  it('is a plain text without elements', () => {
    install({ text: 'Hello #{name}' });
    // Callers get a string here, not a list with one piece.
    expect(txWithComponents('text', null, { name: 'Ada' })).toBe('Hello Ada');
  });
});

it('hands out the installed dictionary', () => {
  install({ text: 'Text' });
  expect(getTranslations()).toEqual({ text: 'Text' });
});
