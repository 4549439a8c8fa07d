/*
 * Pins down the form validators with tables of input and expected outcome, all judged against one
 * frozen clock. Date texts are cut into year, month and day by a small helper, and go from there
 * to the split date checks or to a rule made for a date field. The password table lists the names
 * of the broken rules, so a row with one fault also proves that the other rules hold.
 */
import {
  isAlphaNumeric,
  isValidEmailAddress,
  validateBirthdaySplitDate,
  validateFormDate,
  validatePassword,
  validateSplitDate,
} from './validators';

// The text carries no zone and is read as local time, so today is June 15 wherever the tests run.
// The tables lean on this: June 15 counts as past and June 16 as future.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00') }));

/**
 * Parts that are absent become empty strings: '' gives three empty parts, and '--1' gives an empty
 * year and month with the day '1'.
 */
const date = (text: string) => {
  const [yyyy = '', mm = '', dd = ''] = text.split('-');
  return { yyyy, mm, dd };
};

// With one argument the address on file is the text itself, so the masked name passes. A bullet
// after the "@" fails on the pattern. 'alex@example..com' would match the pattern and is stopped
// only by the separate look for "..".
it.each([
  ['Al.ex+tag_%1@mail.example.co.uk', true],
  ['a••••n@example.com', true],
  ['alex@ex••••e.com', false],
  ['alex@example.c', false],
  ['alex@example..com', false],
  ['al..ex@example.com', false],
  ['alex@home@example.com', false],
  ['aléx@example.com', false],
  [' alex@example.com', false],
  ['alex@example.com\n', false],
  ['', false],
])('judges the address %j as %s', (text, isValid) => {
  expect(isValidEmailAddress(text)).toBe(isValid);
});

it.each([
  ['SW1A 1AA', true],
  ['62701-1234', true],
  ['627#01', false],
  ['', false],
])('judges the postal code %j as %s', (text, isValid) => {
  expect(isAlphaNumeric(text)).toBe(isValid);
});

// February 30 gets past the range checks, as 30 is within 31, and then fails in both directions
// because it is neither before nor after now. Month 13 and day 32 fall earlier, on their range,
// and '1' falls on its length. A fully masked date is answered before the clock is read.
it.each([
  ['2026-06-16', 'valid', 'dateInFuture'],
  ['2026-06-15', 'dateInPast', 'valid'],
  // No such day.
  ['2030-02-30', 'dateInPast', 'dateInFuture'],
  ['2030-13-01', 'invalidFormType', 'invalidFormType'],
  ['2030-01-32', 'invalidFormType', 'invalidFormType'],
  ['2030-1-05', 'invalidFormType', 'invalidFormType'],
  ['••••-••-••', 'valid', 'valid'],
  ['2030-••-05', 'invalidFormType', 'invalidFormType'],
])('judges the date %s as %s when it should be ahead, else as %s', (text, ahead, behind) => {
  expect(validateSplitDate(date(text)).type).toBe(ahead);
  expect(validateSplitDate(date(text), false, false).type).toBe(behind);
});

it('can ask for a masked date again, or let one be typed over in part', () => {
  expect(validateSplitDate(date('••••-••-••'), true).type).toBe('maskedServiceExpired');
  // The masked month skips the month check, but '2030-••-05' is no readable date and so isn't
  // ahead of now. Day 45 is still refused first, for its range.
  expect(validateSplitDate(date('2030-••-05'), false, true, true).type).toBe('dateInPast');
  expect(validateSplitDate(date('2030-••-45'), false, true, true).type).toBe('invalidFormType');
});

// Unlike the split date check, this one makes no exception for masks: bullets have the right
// lengths but give no day that lies in the past.
it.each([
  ['2000-02-29', true],
  ['2001-02-29', false],
  ['2026-06-16', false],
  ['••••-••-••', false],
])('judges the birthday %s as %s', (text, isValid) => {
  expect(validateBirthdaySplitDate(date(text)).isValid).toBe(isValid);
});

it('answers a date field with the text for what is wrong', () => {
  const rule = validateFormDate({
    defaultErrorMessage: 'required',
    invalidFormType: 'incomplete',
    dateInPast: 'expired',
  });
  // The four texts stand for nothing typed, a day of one digit, a day gone by and a day ahead. As
  // `shouldBeFutureDate` is left out, the default applies and the date has to be ahead.
  const answers = ['', '--1', '2020-01-01', '2030-01-01'].map(text => rule(date(text)));
  expect(answers).toEqual(['required', 'incomplete', 'expired', true]);
});

it.each<[string, string[]]>([
  ['12345678', ['hasLetter', 'isCaseSensitive']],
  ['myPassWord1', ['noForbiddenWord']],
  ['xALEXx123', ['noPersonalInfo']],
  // Spaces count for the length alone.
  [' o neil1 ', ['noPersonalInfo']],
  ['abc', ['hasMinLength', 'hasNumber']],
])('finds in the password %j the faults %j', (password, faults) => {
  const rules = validatePassword(password, ' Alex ', 'O Neil');
  // The faults come in the order in which the validator builds its result, and the comparison
  // heeds that order.
  expect(
    Object.entries(rules)
      .filter(([, isKept]) => !isKept)
      .map(([name]) => name),
  ).toEqual(faults);
  // A blank or absent name must be dropped before the search, since every text contains the empty
  // string and each password would then fail.
  expect(validatePassword(password, ' ', null).noPersonalInfo).toBe(true);
});
