// Filled next.
export const PasswordRuleTestIds = {
  ShowNewPassword: 'ShowNewPassword',
  ShowConfirmPassword: 'ShowConfirmPassword',
  CTAButton: 'CTAButton',
  Bullet: 'Bullet',
  RuleIcon: 'RuleIcon',
} as const;

export const ChangePasswordTestIds = PasswordRuleTestIds;

/** Which password an eye button shows. */
export const ShowPasswordType = { NEW: 'new', CONFIRM: 'confirm' } as const;

export interface PasswordRuleProps {
  title: string;
  ruleSatisfied: boolean;
  /** What is typed in the password field. */
  newPasswordString: string;
}

/** One line of the checklist under a new password. */
export function PasswordRule(_props: PasswordRuleProps) {
  return null;
}
