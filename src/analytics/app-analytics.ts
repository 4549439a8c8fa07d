// Filled next.
import type { AnalyticsContext } from './types';

export const FirebaseAnalyticsEvents = {
  userProperty: 'set_user_properties',
  screenView: 'screen_view',
  startReservation: 'start_reservation',
  beginCheckout: 'begin_checkout',
  purchase: 'purchase',
  addToCart: 'add_to_cart',
} as const;

export type FirebaseAnalyticsEvent = (typeof FirebaseAnalyticsEvents)[keyof typeof FirebaseAnalyticsEvents];

export const FirebaseAnalyticContextKeys = {
  flow_type: 'flow_type',
  loyalty_info: 'loyalty_info',
  currency: 'currency',
  value: 'value',
  items: 'items',
  tax: 'tax',
  payment_type: 'payment_type',
  transaction_id: 'transaction_id',
  dropoff_id: 'dropoff_id',
  pickup_id: 'pickup_id',
} as const;

/** How a booking began. */
export const FirebaseAnalyticsFlowTypes = {
  startAnotherRes: 'start another reservation',
  regular: 'regular',
} as const;

export type FirebaseAnalyticsFlowType =
  (typeof FirebaseAnalyticsFlowTypes)[keyof typeof FirebaseAnalyticsFlowTypes];

export const FirebaseItemCategory = { vehicle: 'vehicle', extra: 'extra' } as const;

export const FirebaseItemKeys = {
  item_id: 'item_id',
  item_name: 'item_name',
  price: 'price',
  quantity: 'quantity',
  item_category: 'item_category',
} as const;

export async function initializeFirebaseAnalytics(): Promise<void> {}

export function isFirebaseTrackingEnabled(): boolean {
  return false;
}

/** Switches the service's own collecting on or off. */
export async function enableFirebaseCollection(_isOn: boolean): Promise<void> {}

export function getFirebaseInstanceId(): string | undefined {
  return undefined;
}

export async function trackScreenForFirebase(
  _pageName: string,
  _previousPageName?: string | null,
): Promise<void> {}

export async function trackActionForFirebase(
  _name: FirebaseAnalyticsEvent,
  _params: Record<string, unknown>,
): Promise<void> {}

export async function updateFirebaseUserInfo(_properties: Record<string, string | null>): Promise<void> {}

export function trackStartReservation(): void {}

export function trackAddToCartEvent(): void {}

export function updateFlowType(_type: FirebaseAnalyticsFlowType): void {}

export function resetFlowType(): void {}

export function getContextForPostCheckInCancelConfirmState(): AnalyticsContext {
  return {};
}

export function getContextForPostCheckInModifyCompleted(): AnalyticsContext {
  return {};
}
