// Filled next.
import type { State } from '@/client-library';
import type { AnalyticsContext, AnalyticsParams } from './types';

interface Source {
  /** The present state when absent. */
  globalState?: State;
  params?: AnalyticsParams;
}

interface ActionSource extends Source {
  /** The page on which it happened. */
  currentState?: string;
}

export function getConfirmArrivalContext(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getChooseProtectionsContext(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getConfirmExtrasContext(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getPaymentDetailsContext(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getReservationContextForUpgradedClass(_source: ActionSource = {}): AnalyticsContext {
  return {};
}

/** Its params: `isDeliveryChecked` and `isCollectionChecked`. */
export function getReservationContextForDeliveryCollectionSave(_source: ActionSource = {}): AnalyticsContext {
  return {};
}

export function getEnrollmentStep1Context(): AnalyticsContext {
  return {};
}

export function getEnrollmentStep2Context(): AnalyticsContext {
  return {};
}

export function getEnrollmentStep3Context(): AnalyticsContext {
  return {};
}

export function getEnrollmentWelcomeContext(): AnalyticsContext {
  return {};
}

export function getContextForPostCheckInCancelReservationAction(): AnalyticsContext {
  return {};
}

export function getContextForPostCheckInModifyReservationAction(): AnalyticsContext {
  return {};
}
