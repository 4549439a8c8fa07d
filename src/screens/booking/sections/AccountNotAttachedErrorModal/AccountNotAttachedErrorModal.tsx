export interface AccountNotAttachedErrorModalProps {
  /** What the server says. */
  errorMessage: string;
}

/** The account is not in the member's profile; a travel manager can add it. Shows as `accountNotAttachedError`. */
export function AccountNotAttachedErrorModal(_props: AccountNotAttachedErrorModalProps) {
  return null;
}
