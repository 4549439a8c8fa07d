/*
 * Runs the date rules over one table and the rules for post code, email and phone over single
 * values. `date` cuts a text into the three parts that the rules take, and `fault` shortens each
 * answer to one word, so that a row of the table reads as a row of results.
 */
import {
  validateBirthDate,
  validateEmail,
  validateExpirationDate,
  validateIssueDate,
  validatePhone,
  validateStoredExpirationDate,
  validateZipCode,
} from './driver-rules';

// With the keys standing in for the texts, `fault` can find "expired" in
// "check_in_dl_expired_error_message".
jest.mock('@/localization', () => ({ tx: (key: string) => key }));
// Today is 15 June 2026 in the rows below: a licence that ends on that day counts as expired,
// while one issued on it passes.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00') }));

/**
 * An empty text gives three empty parts, which is the "required" case.
 */
const date = (text: string) => {
  const [yyyy = '', mm = '', dd = ''] = text.split('-');
  return { yyyy, mm, dd };
};
/** The words of the message that tell the cases apart; empty when the value passes. */
const fault = (answer: unknown) =>
  answer === true ? '' : (/expired|invalid|required|format/.exec(String(answer))?.[0] ?? answer);

it.each([
  // A licence that is typed, one on file, the same when it is known to have expired, its issue, a birthday.
  ['', 'required', 'required', 'required', 'required', 'required'],
  ['2026-06-16', '', '', '', 'invalid', 'invalid'],
  ['2026-06-15', 'expired', 'expired', 'expired', '', ''],
  ['2030-02-31', 'expired', 'expired', 'expired', 'invalid', 'invalid'],
  ['2030-13-01', 'invalid', 'invalid', 'invalid', 'invalid', 'invalid'],
  ['2030-1-01', 'invalid', 'invalid', 'invalid', 'invalid', 'invalid'],
  ['••••-••-05', '', '', 'expired', '', 'invalid'],
  ['2030-••-05', 'invalid', 'expired', 'expired', 'invalid', 'invalid'],
])('judges the date "%s"', (text, typed, onFile, ofExpired, issue, birthday) => {
  // In the order of the table's columns, since the answers are compared by position.
  const answers = [
    validateExpirationDate(date(text)),
    validateStoredExpirationDate(date(text), false),
    validateStoredExpirationDate(date(text), true),
    validateIssueDate(date(text)),
    validateBirthDate(date(text)),
  ];
  expect(answers.map(fault)).toEqual([typed, onFile, ofExpired, issue, birthday]);
});

it('takes what the server has masked', () => {
  // The last two codes both hold a full stop; only the masked one may.
  expect(
    [validateZipCode('SW1A 1AA'), validateZipCode('••••1AA.'), validateZipCode('627.01')].map(fault),
  ).toEqual(['', '', 'format']);
  expect([validateEmail('a•••@example.com'), validateEmail('al')].map(fault)).toEqual(['', 'invalid']);
  expect([validatePhone('•••123'), validatePhone('1'), validatePhone('')].map(fault)).toEqual([
    '',
    '',
    'invalid',
  ]);
});
