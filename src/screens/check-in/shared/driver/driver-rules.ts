import { isPhoneValid } from '@/design-system/components/phone-input';
import type { RuleAnswer } from '@/design-system/forms/field-rules';
import {
  isAlphaNumeric,
  isValidEmailAddress,
  validateBirthdaySplitDate,
  validateFormDate,
  type DateFormType,
} from '@/design-system/forms/validators';
import { isStringMasked } from '@/foundation/texts';
import { tx } from '@/localization';

/** What the forms of a driver accept. Values that the server has masked pass: they go back as they came. */

/** The licence of a driver who types all of it. */
export const validateExpirationDate = (date: DateFormType): RuleAnswer =>
  validateFormDate({
    defaultErrorMessage: tx('check_in_dl_exp_date_required_error_message'),
    invalidFormType: tx('check_in_dl_exp_date_invalid_error_message'),
    dateInPast: tx('check_in_dl_expired_error_message'),
  })(date);

/** The licence on file. A masked date fails only when the licence is known to have expired. */
export const validateStoredExpirationDate = (date: DateFormType, isExpired: boolean): RuleAnswer =>
  validateFormDate({
    isDirty: true,
    isMaskedExpired: isExpired,
    defaultErrorMessage: tx('check_in_dl_exp_date_required_error_message'),
    invalidFormType: tx('check_in_dl_exp_date_invalid_error_message'),
    maskedServiceExpired: tx('check_in_dl_expired_error_message'),
    dateInPast: tx('check_in_dl_expired_error_message'),
  })(date);

export const validateIssueDate = (date: DateFormType): RuleAnswer =>
  validateFormDate({
    shouldBeFutureDate: false,
    defaultErrorMessage: tx('check_in_dl_issue_date_required_error_message'),
    invalidFormType: tx('check_in_dl_issue_date_invalid_error_message'),
    dateInFuture: tx('check_in_dl_issue_date_invalid_error_message'),
  })(date);

export function validateBirthDate(date: DateFormType): RuleAnswer {
  if (!date.mm && !date.dd && !date.yyyy) return tx('check_in_date_of_birth_required_error_message');
  return validateBirthdaySplitDate(date).isValid || tx('check_in_date_of_birth_invalid_error_message');
}

export const validateZipCode = (code: string): RuleAnswer =>
  isStringMasked(code) || isAlphaNumeric(code) || tx('check_in_postal_code_format_error_message');

export const validateEmail = (email: string): RuleAnswer =>
  isValidEmailAddress(email) || tx('invalid_email_inline_error');

export const validatePhone = (phone: string): RuleAnswer =>
  isPhoneValid(phone) || tx('invalid_phone_inline_error');
