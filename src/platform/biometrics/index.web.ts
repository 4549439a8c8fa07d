/*
 * Answers the biometric questions from the simulated phone's settings, read anew at each call, so
 * a changed setting counts from the next call on.
 */
import { readPhone, reportCall } from '../simulated-phone';
import type { BiometricKind, BiometricPrompt, BiometricResult } from './types';

export type { BiometricKind, BiometricPrompt, BiometricResult } from './types';

export async function hasBiometricSensor(): Promise<boolean> {
  return readPhone('biometrics').hardware;
}

export async function isBiometricEnrolled(): Promise<boolean> {
  return readPhone('biometrics').enrolled;
}

export async function getBiometricKinds(): Promise<BiometricKind[]> {
  return readPhone('biometrics').kinds;
}

export async function authenticate({ title, cancelLabel }: BiometricPrompt): Promise<BiometricResult> {
  reportCall('biometrics', 'prompt', { title, cancel: cancelLabel });
  const { prompt } = readPhone('biometrics');
  // Whatever the setting holds besides "success" becomes the error itself: "user_cancel" gives `{
  // success: false, error: 'user_cancel' }`.
  return prompt === 'success' ? { success: true } : { success: false, error: prompt };
}
