// Filled next.
import type { ModalId, ToastId } from '@/foundation/constants';
import type { SignInType } from './key-tables';
import type {
  ActionTemplate,
  AnalyticsContext,
  AnalyticsParams,
  TrackActionOptions,
  TrackStateOptions,
} from './types';

/** Asks the service for its id of this phone. Tracking doesn't wait for it. */
export async function initializeAdobeAnalytics(): Promise<void> {}

/** Reports the page that the user sees, if they allow it. */
export function trackStateForAdobe(_options: TrackStateOptions): void {}

/** Reports what the user did, if they allow it. */
export function trackActionForAdobe(_options: TrackActionOptions): void {}

/** Reports the page of a route, if it has one. */
export function trackScreenForAdobe(_screenName: string, _params?: AnalyticsParams): void {}

/** The page of a route. */
export function stateForScreen(_screenName: string): string | undefined {
  return undefined;
}

/** Reports that a modal shows, as an action. */
export function trackActionForModal(_id: ModalId): void {}

/** Reports that a modal shows, as a page. */
export function trackStateForModal(_id: ModalId): void {}

/** Reports that a toast shows, as a page. */
export function trackStateForToast(_id: ToastId): void {}

export function getContextForModal(_id: ModalId): AnalyticsContext {
  return {};
}

export function getStateContextForModal(_id: ModalId): AnalyticsContext {
  return {};
}

export function getContextForToast(_id: ToastId): AnalyticsContext {
  return {};
}

/** The page of a modal whose content decides its name. */
export function getDynamicStateForModal(_id: ModalId): string | undefined {
  return undefined;
}

/** Adds facts to the next hit alone. */
export function addToNextTrackingOnly(_context?: AnalyticsContext): void {}

/** Takes down which campaign's link opened the app. */
export function updateCampaignTracking(_vendor: string, _code: string): void {}

/** The text with its placeholders filled. */
export function getDynamicActionValue({ template }: ActionTemplate): string {
  return template;
}

export function setSignInType(_type: SignInType | undefined): void {}

export function getSignInType(): SignInType | undefined {
  return undefined;
}

/** The page reported last. */
export function getAdobeCurrentState(): string | undefined {
  return undefined;
}

/** The page reported before it. */
export function getAdobePreviousState(): string | undefined {
  return undefined;
}
