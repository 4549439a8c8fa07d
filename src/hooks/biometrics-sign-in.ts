import { ModalIds, type ModalId } from '@/foundation/constants';
import { ErrorDisplayType } from '@/foundation/constants/error-codes';
import { checkIfBiometricIsBlocked } from '@/foundation/device';
import { isRecord } from '@/foundation/json';
import {
  clearStoredCredentials,
  getStorageBoolean,
  getStoredCredentials,
  readStoredJson,
} from '@/foundation/storage';
import { tx } from '@/localization';
import { biometricAuthenticate } from '@/services/biometrics';
import { loginService, logout } from '@/services/calls/session';
import { defaultCatcher, isApiError } from '@/services/errors';
import { isSigninInvalid } from '@/services/session';
import { showModal } from '@/state/app-slices';
import type { CallUnderLoader, NextStep } from './useCallUnderLoader';

export interface BiometricsSignIn {
  underLoader: CallUnderLoader;
  /** Notes the sign-in, and gives what comes next for who is still there. */
  signInSuccess: () => NextStep | undefined;
  /** Read when the finger was recognised. */
  keepSignIn: boolean;
  /** For errors that ask the user to call. */
  callUsModalId: ModalId;
  /** Of a member who only confirms who they are: they are signed out first. */
  loyaltyNumber?: string;
}

/** Signs in with the remembered credentials. It never fails: its modals tell what went wrong. */
export async function biometricsSignIn(caller: BiometricsSignIn): Promise<void> {
  if (getStorageBoolean('hasOptedInBiometricSignIn') !== true) return;
  const credentials = readCredentials();
  if (!credentials) return;
  if (await checkIfBiometricIsBlocked()) return;

  const result = await biometricAuthenticate().catch(defaultCatcher('biometricAuthenticate'));
  // Who only closed the prompt hears nothing.
  if (!result || (!result.success && !setUpErrors.includes(result.error))) return;

  await caller.underLoader(
    async () => {
      if (!result.success) {
        return () => showModal(ModalIds.defaultError, tx('biometrics_signin_not_configured'));
      }
      if (caller.loyaltyNumber) await logout();
      await loginService({ ...credentials, remember_credentials: caller.keepSignIn }).catch(forgetIfWrong);
      return caller.signInSuccess();
    },
    { mayLeave: true, onFailure: error => explainFailure(error, caller) },
  );
}

const setUpErrors: readonly string[] = ['not_available', 'not_enrolled'];

/** What can't be read goes, or the finger would be asked for in vain each time. */
function readCredentials(): { username: string; password: string } | null {
  const stored = readStoredJson('credentials', getStoredCredentials(), isRecord);
  const { username, password } = stored ?? {};
  if (typeof username === 'string' && typeof password === 'string') return { username, password };
  clearStoredCredentials();
  return null;
}

function forgetIfWrong(error: unknown): never {
  if (isApiError(error) && isSigninInvalid(error)) clearStoredCredentials();
  throw error;
}

function explainFailure(error: unknown, { callUsModalId }: BiometricsSignIn): void {
  // The request road has told of a missing network itself.
  if (!isApiError(error)) return;
  if (error.display_as === ErrorDisplayType.CALL_US) showModal(callUsModalId);
  else showModal(ModalIds.defaultError, error.message);
}
