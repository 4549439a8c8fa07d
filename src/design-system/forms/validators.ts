import { getPhoneClock, isTimeInFuture, isTimeInPast, readClock, type SplitDate } from '@/foundation/dates';
import { isStringMasked } from '@/foundation/texts';
import type { RuleAnswer } from './field-rules';

/** A date as it was typed, or as the server masked it. */
export interface DateFormType {
  mm: string;
  dd: string;
  yyyy: string;
}

type SplitDateVerdict = 'valid' | 'invalidFormType' | 'maskedServiceExpired' | 'dateInPast' | 'dateInFuture';

export interface SplitDateResult {
  isValid: boolean;
  type: SplitDateVerdict;
}

/** The answers of the rule, by verdict. */
interface FormDateRules {
  isDirty?: boolean;
  /** When nothing was typed. */
  defaultErrorMessage?: string;
  invalidFormType?: string;
  /** True when absent. */
  shouldBeFutureDate?: boolean;
  /** What the server has masked is known to be over. */
  isMaskedExpired?: boolean;
  maskedServiceExpired?: RuleAnswer;
  dateInPast?: RuleAnswer;
  dateInFuture?: RuleAnswer;
}

export interface PasswordRules {
  hasMinLength: boolean;
  hasLetter: boolean;
  hasNumber: boolean;
  noForbiddenWord: boolean;
  noPersonalInfo: boolean;
  isCaseSensitive: boolean;
}

/**
 * The server masks the part before the "@" with bullets; such an address passes. The server knows only the one that it has
 * masked itself, so where people can edit that, no other one passes.
 */
export function isValidEmailAddress(text: string, onFile = text): boolean {
  if (isStringMasked(text) && text !== onFile) return false;
  return !text.includes('..') && /^[a-z0-9._%+\-•]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(text);
}

/** For postal codes: letters, digits, "-", "_" and white space. */
export function isAlphaNumeric(text: string): boolean {
  return /^[a-z0-9_\-\s]+$/i.test(text);
}

export const isDateFormType = (value: unknown): value is DateFormType =>
  typeof value === 'object' && value !== null && 'mm' in value;

/** A date is the first moment of its day, so today counts as past. */
export function validateSplitDate(
  date: SplitDate,
  checkMaskedExpired = false,
  shouldBeFuture = true,
  allowPartialMask = false,
): SplitDateResult {
  if (!isComplete(date)) return verdict('invalidFormType');

  const isMonthMasked = isStringMasked(date.mm);
  const isYearMasked = isStringMasked(date.yyyy);
  if (isMonthMasked && isYearMasked) return verdict(checkMaskedExpired ? 'maskedServiceExpired' : 'valid');
  if (isMonthMasked !== isYearMasked && !allowPartialMask) return verdict('invalidFormType');
  if (!isDay(date.dd) || !(isMonthMasked || isMonth(date.mm))) return verdict('invalidFormType');

  // A day that no calendar has is neither before nor after now.
  const start = startOfDay(date);
  const now = getPhoneClock();
  if (shouldBeFuture) return verdict(isTimeInFuture(start, now) ? 'valid' : 'dateInPast');
  return verdict(isTimeInPast(start, now) ? 'valid' : 'dateInFuture');
}

export function validateBirthdaySplitDate(date: SplitDate): SplitDateResult {
  const isBirthday = isComplete(date) && isTimeInPast(startOfDay(date), getPhoneClock());
  return verdict(isBirthday ? 'valid' : 'invalidFormType');
}

/** Makes the rule of a date field. */
export function validateFormDate({
  isDirty,
  defaultErrorMessage,
  invalidFormType,
  shouldBeFutureDate,
  isMaskedExpired,
  maskedServiceExpired = true,
  dateInPast = true,
  dateInFuture = true,
}: FormDateRules): (date: DateFormType) => RuleAnswer {
  const answers = { valid: true, invalidFormType, maskedServiceExpired, dateInPast, dateInFuture };
  return date => {
    if (!date?.mm && !date?.dd && !date?.yyyy) return defaultErrorMessage;
    return answers[validateSplitDate(date, isMaskedExpired, shouldBeFutureDate, isDirty).type];
  };
}

export function validatePassword(
  password: string,
  firstName?: string | null,
  lastName?: string | null,
): PasswordRules {
  const plain = simplify(password);
  const names = [firstName, lastName].map(name => simplify(name ?? '')).filter(Boolean);
  const hasLetter = /[a-z]/i.test(password);
  return {
    hasMinLength: password.length >= 8,
    hasLetter,
    hasNumber: /[0-9]/.test(password),
    noForbiddenWord: !plain.includes('password'),
    noPersonalInfo: !names.some(name => plain.includes(name)),
    // Says that capitals count; it doesn't ask for them.
    isCaseSensitive: hasLetter,
  };
}

const verdict = (type: SplitDateVerdict): SplitDateResult => ({ isValid: type === 'valid', type });

const isComplete = (date: unknown): date is DateFormType =>
  isDateFormType(date) && date.mm?.length === 2 && date.dd?.length === 2 && date.yyyy?.length === 4;

const isMonth = (text: string): boolean => isWithin(text, 12);
const isDay = (text: string): boolean => isWithin(text, 31);
const isWithin = (text: string, last: number): boolean => {
  const number = Number.parseInt(text, 10);
  return number >= 1 && number <= last;
};

const startOfDay = ({ yyyy, mm, dd }: DateFormType) => readClock(`${yyyy}-${mm}-${dd}`, 'YYYY-MM-DD');

const simplify = (text: string): string => text.trim().toLowerCase();
