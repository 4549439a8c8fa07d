import { isRecord, safeJSONParse } from '@/foundation/json';
import { getStoredCredentials, setStoredCredentials } from '@/foundation/storage';
import { defaultCatcher } from '@/services/errors';

export interface Credentials {
  /** E-mail address or member number, as it was typed. */
  username: string;
  password: string;
}

/** For the next sign-in by finger or face. Without room on the phone the member is signed in all the same. */
export function rememberCredentials(credentials: Credentials): void {
  try {
    setStoredCredentials(credentials);
  } catch (error) {
    defaultCatcher('setStoredCredentials')(error);
  }
}

/** Keeps the sign-in by finger or face alive after a change of the password. A phone that remembers nobody stays so. */
export function renewRememberedPassword(password: string, username?: string): void {
  const stored = safeJSONParse(getStoredCredentials() ?? '', null);
  if (!isRecord(stored) || typeof stored.username !== 'string') return;
  rememberCredentials({ username: username ?? stored.username, password });
}
