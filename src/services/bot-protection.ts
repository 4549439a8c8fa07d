import type { ApiError } from '@/foundation/api-errors';
import { ServiceKeys } from '@/foundation/build-settings';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { kmLog, LogType, reasonOf } from '@/foundation/log';
import { getBotProtectionToken, startBotProtection } from '@/platform/bot-protection';

/** The calls that need a proof that a person makes them. */
export const ReCaptchaActions = {
  CreateProfile: 'CreateProfile',
  SearchTrips: 'SearchTrips',
  SendDeepLink: 'SendDeepLink',
} as const;

export type ReCaptchaAction = keyof typeof ReCaptchaActions;

export const getSiteKey = (): string => ServiceKeys.botProtection;

let isStarted = false;

/** Whether the service started. */
export async function initReCaptcha(timeoutMs?: number): Promise<boolean> {
  const siteKey = getSiteKey();
  if (!siteKey) {
    kmLog(LogType.ReCaptcha, 'No reCaptcha key provided. Unable to init');
    return false;
  }
  try {
    await startBotProtection(siteKey, timeoutMs);
    isStarted = true;
    return true;
  } catch (error) {
    kmLog(LogType.ReCaptcha, `reCaptcha init failed: ${reasonOf(error)}`);
    return false;
  }
}

/** A new token for one call. Rejects with an `ApiError`. */
export async function executeReCaptchaAction(action: ReCaptchaAction, timeoutMs?: number): Promise<string> {
  try {
    // The start may have failed for want of a network, which is back by now.
    if (!isStarted && !(await initReCaptcha(timeoutMs))) throw new Error('not started');
    return await getBotProtectionToken(action, timeoutMs);
  } catch (error) {
    kmLog(LogType.ReCaptcha, `reCaptcha invalid action: ${reasonOf(error)}`);
    throw unprotected;
  }
}

const unprotected: ApiError = {
  code: ErrorCode.APP.RECAPTCHA_ERROR,
  message: 'Unable to generate Recpatcha token',
  name: ErrorCode.APP.RECAPTCHA_ERROR,
};
