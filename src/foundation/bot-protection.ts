// Filled next.
import { ServiceKeys } from './build-settings';
import { unfilled } from './unfilled';

/** The calls that need a proof that a person makes them. */
export const ReCaptchaActions = {
  CreateProfile: 'CreateProfile',
  SearchTrips: 'SearchTrips',
  SendDeepLink: 'SendDeepLink',
} as const;

export type ReCaptchaAction = keyof typeof ReCaptchaActions;

export const getSiteKey = (): string => ServiceKeys.botProtection;

/** Whether the service started. */
export const initReCaptcha: (timeoutMs?: number) => Promise<boolean> = unfilled();

/** A new token for one call. Rejects with an `ApiError`. */
export const executeReCaptchaAction: (action: ReCaptchaAction, timeoutMs?: number) => Promise<string> =
  unfilled();
