/*
 * Checks the order in which textForUser looks for a text, for a user whose language tag is fr_CA.
 */
import { textForUser } from './text-for-user';

jest.mock('@/foundation/locale', () => ({ getLanguageTag: () => 'fr_CA' }));

// An empty French text gives way to English, but an empty first text ends the search.
test.each<[unknown, string]>([
  [{ en_US: 'Hello', fr_CA: 'Bonjour' }, 'Bonjour'],
  [{ de_DE: 'Hallo', en_US: 'Hello', fr_CA: '' }, 'Hello'],
  [{ de_DE: 'Hallo', es_ES: 'Hola' }, 'Hallo'],
  [{ de_DE: '', es_ES: 'Hola' }, ''],
  ['Hello', 'Hello'],
  [{}, ''],
  [undefined, ''],
])('%j reads "%s" in Canadian French', (texts, expected) => {
  expect(textForUser(texts)).toBe(expected);
});
