// Filled next.
import type { BiometricResult } from '@/platform/biometrics';
import type { ModalId } from './constants';
import { unfilled } from './unfilled';

export { hasBiometricSensor as hasBiometricHardware, isBiometricEnrolled } from '@/platform/biometrics';

/** What the phone can recognise its user by. `combo` is finger and face. */
export const BiometricsOption = {
  fingerprint: 'FINGERPRINT',
  facialRecognition: 'FACIAL_RECOGNITION',
  iris: 'IRIS',
  combo: 'COMBO',
  none: 'NONE',
} as const;

export type BiometricsKind = (typeof BiometricsOption)[keyof typeof BiometricsOption];

export const supportedBiometricTypes: () => Promise<BiometricsKind[]> = unfilled();
/** Iris alone counts as none. */
export const getBiometricOptionsAvailable: () => Promise<BiometricsKind> = unfilled();
/** Asks for a finger or a face. */
export const biometricAuthenticate: () => Promise<BiometricResult> = unfilled();

export interface BiometricsSignIn {
  /** Where to go after the sign-in. */
  signInSuccess: () => Promise<unknown> | void;
  showLoadingModalId: ModalId;
  keepSignIn: boolean;
  /** For errors that ask the user to call. */
  callUsModalId: ModalId;
  /** For all others, with the title and text that are set before. */
  biometricsErrorModalId: ModalId;
  setBiometricsErrorTitle: (title: string) => void;
  setErrorMessage: (message: string) => void;
  /** Of a member who only confirms who they are: they are signed out first. */
  loyaltyNumber?: string;
}

/** Signs in with the remembered credentials. It never fails: its modals tell what went wrong. */
export const biometricsSignIn: (options: BiometricsSignIn) => Promise<void> = unfilled();
