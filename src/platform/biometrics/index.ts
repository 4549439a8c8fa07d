import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { BiometricKind, BiometricPrompt, BiometricResult } from './types';

export type { BiometricKind, BiometricPrompt, BiometricResult } from './types';

const KINDS: Record<AuthenticationType, BiometricKind> = {
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'iris',
};

export function hasBiometricSensor(): Promise<boolean> {
  return hasHardwareAsync();
}

/** Whether the user has stored a finger or a face on the phone. */
export function isBiometricEnrolled(): Promise<boolean> {
  return isEnrolledAsync();
}

export async function getBiometricKinds(): Promise<BiometricKind[]> {
  const types = await supportedAuthenticationTypesAsync();
  return types.map(type => KINDS[type]);
}

/** Asks for a finger or a face; the phone's passcode does not count. */
export async function authenticate({ title, cancelLabel }: BiometricPrompt): Promise<BiometricResult> {
  const result = await authenticateAsync({ promptMessage: title, cancelLabel, disableDeviceFallback: true });
  return result.success ? { success: true } : { success: false, error: result.error };
}
