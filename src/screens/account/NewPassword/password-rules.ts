import { validatePassword, type PasswordRules } from '@/design-system/forms';
import { tx, type TextKey } from '@/localization';

/** One line of the list under a new password. */
export interface PasswordRuleLine {
  /** True, or the error text. */
  rule: (password: string) => true | string;
  title: string;
}

const titles: Record<keyof PasswordRules, TextKey> = {
  hasMinLength: 'cp_must_be_at_least_8_characters',
  hasLetter: 'cp_must_contain_letter',
  hasNumber: 'cp_must_contain_number',
  noForbiddenWord: 'cp_cannot_contain_condition',
  noPersonalInfo: 'cp_cannot_contain_fn_ln_condition',
  isCaseSensitive: 'cp_must_be_case_sensitive',
};

/** What a new password has to be. Only for a known member does that include their names. */
export function passwordRules(member?: { firstName?: string; lastName?: string }): PasswordRuleLine[] {
  return (Object.keys(titles) as (keyof PasswordRules)[])
    .filter(name => member || name !== 'noPersonalInfo')
    .map(name => ({
      title: tx(titles[name]),
      rule: password =>
        validatePassword(password, member?.firstName, member?.lastName)[name] ||
        tx('cp_password_must_meet_requirements'),
    }));
}
