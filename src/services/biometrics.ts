import { isApiError } from '@/foundation/api-errors';
import type { ModalId } from '@/foundation/constants';
import { ErrorDisplayType } from '@/foundation/constants/error-codes';
import { checkIfBiometricIsBlocked } from '@/foundation/device';
import { isRecord, safeJSONParse } from '@/foundation/json';
import { clearStoredCredentials, getStorageBoolean, getStoredCredentials } from '@/foundation/storage';
import { tx } from '@/localization';
import type { BiometricKind, BiometricResult } from '@/platform/biometrics';
import { authenticate, getBiometricKinds } from '@/platform/biometrics';
import { asyncHideModal, hideModal, showModal } from '@/state/app-slices';
import { loginService, logout } from './calls/session';
import { defaultCatcher } from './errors';
import { isSigninInvalid } from './session';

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

const options: Record<BiometricKind, BiometricsKind> = {
  fingerprint: BiometricsOption.fingerprint,
  face: BiometricsOption.facialRecognition,
  iris: BiometricsOption.iris,
};

export const supportedBiometricTypes = async (): Promise<BiometricsKind[]> =>
  (await getBiometricKinds()).map(kind => options[kind]);

/** Iris alone counts as none. */
export async function getBiometricOptionsAvailable(): Promise<BiometricsKind> {
  const { fingerprint, facialRecognition, combo, none } = BiometricsOption;
  const supported = await supportedBiometricTypes();
  const hasFace = supported.includes(facialRecognition);
  if (supported.includes(fingerprint)) return hasFace ? combo : fingerprint;
  return hasFace ? facialRecognition : none;
}

/** Asks for a finger or a face. */
export const biometricAuthenticate = (): Promise<BiometricResult> =>
  authenticate({ title: tx('fingerprint_sensor_header'), cancelLabel: tx('fingerprint_sensor_cancel') });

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
export async function biometricsSignIn(caller: BiometricsSignIn): Promise<void> {
  const stored = getStoredCredentials();
  if (!stored || getStorageBoolean('hasOptedInBiometricSignIn') !== true) return;
  if (await checkIfBiometricIsBlocked()) return;

  try {
    const result = await biometricAuthenticate();
    if (!result.success) return await explainPrompt(result.error, caller);
  } catch (error) {
    return defaultCatcher('biometricAuthenticate')(error);
  }

  try {
    showModal(caller.showLoadingModalId);
    const credentials = readCredentials(stored);
    if (caller.loyaltyNumber) await logout();
    await loginService({ ...credentials, remember_credentials: caller.keepSignIn });
    await caller.signInSuccess();
  } catch (error) {
    explainFailure(error, caller);
  }
}

function readCredentials(stored: string): { username: string; password: string } {
  const credentials = safeJSONParse(stored);
  const { username, password } = isRecord(credentials) ? credentials : {};
  if (typeof username === 'string' && typeof password === 'string') return { username, password };
  throw new Error("The remembered credentials can't be read.");
}

/** A user who only closed the prompt hears nothing. */
async function explainPrompt(error: string, caller: BiometricsSignIn): Promise<void> {
  await asyncHideModal(caller.showLoadingModalId);
  if (error !== 'not_available' && error !== 'not_enrolled') return;
  caller.setBiometricsErrorTitle('');
  caller.setErrorMessage(tx('biometrics_signin_not_configured'));
  showModal(caller.biometricsErrorModalId);
}

function explainFailure(error: unknown, caller: BiometricsSignIn): void {
  hideModal(caller.showLoadingModalId);
  caller.setBiometricsErrorTitle('');
  // The request road has told of a missing network itself.
  if (!isApiError(error)) return defaultCatcher('biometricsSignIn')(error);

  if (isSigninInvalid(error)) clearStoredCredentials();
  if (error.display_as === ErrorDisplayType.CALL_US) return showModal(caller.callUsModalId);
  caller.setErrorMessage(error.message);
  showModal(caller.biometricsErrorModalId);
}
