// Filled next.
import type { RuleAnswer } from './field-rules';

/** A date as it was typed, or as the server masked it. */
export interface DateFormType {
  mm: string;
  dd: string;
  yyyy: string;
}

export type SplitDateVerdict =
  | 'valid'
  | 'invalidFormType'
  | 'maskedServiceExpired'
  | 'dateInPast'
  | 'dateInFuture';

export interface SplitDateResult {
  isValid: boolean;
  type: SplitDateVerdict;
}

/** The answers of the rule, by verdict. */
export interface FormDateRules {
  isDirty?: boolean;
  /** When nothing was typed. */
  defaultErrorMessage?: string;
  invalidFormType?: string;
  /** True when absent. */
  shouldBeFutureDate?: boolean;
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

export function isValidEmailAddress(_text: string): boolean {
  return true;
}

export function isAlphaNumeric(_text: string): boolean {
  return true;
}

export const isDateFormType = (value: unknown): value is DateFormType =>
  typeof value === 'object' && value !== null && 'mm' in value;

export function validateSplitDate(
  _date: DateFormType,
  _checkMaskedExpired = false,
  _shouldBeFuture = true,
  _allowPartialMask = false,
): SplitDateResult {
  return { isValid: true, type: 'valid' };
}

export function validateBirthdaySplitDate(_date: DateFormType): SplitDateResult {
  return { isValid: true, type: 'valid' };
}

/** Makes the rule of a date field. */
export function validateFormDate(_rules: FormDateRules): (date: DateFormType) => RuleAnswer {
  return () => true;
}

export function validatePassword(
  _password: string,
  _firstName?: string | null,
  _lastName?: string | null,
): PasswordRules {
  return {
    hasMinLength: true,
    hasLetter: true,
    hasNumber: true,
    noForbiddenWord: true,
    noPersonalInfo: true,
    isCaseSensitive: true,
  };
}
