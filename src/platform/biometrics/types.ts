export type BiometricKind = 'fingerprint' | 'face' | 'iris';

export type BiometricResult =
  | { success: true }
  /** "not_available", "not_enrolled", "user_cancel" and other reasons of the phone. */
  | { success: false; error: string };

export interface BiometricPrompt {
  title: string;
  cancelLabel: string;
}
