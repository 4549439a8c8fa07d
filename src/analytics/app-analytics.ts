/*
 * Sends page views, booking steps and user properties to the app's analytics service, provided
 * that tracking is allowed. `initializeFirebaseAnalytics` has to run first; until then calls are
 * logged and dropped. A page view goes out first, then, depending on the page and the one before
 * it, an event whose parameters are read from the reservation in the global state. The start, the
 * instance id and the flow type are kept in module variables, shared by all callers. Failures of
 * the service end in the log and don't reach the caller.
 */
import { safeStringify } from '@/foundation/json';
import { kmLog, LogType } from '@/foundation/log';
import { isFirebaseAnalyticsEnabled } from '@/foundation/preferences';
import {
  getAppInstanceId,
  logEvent,
  setAnalyticsCollection,
  setUserProperties,
} from '@/platform/app-analytics';
import { selectResTicketNumber } from '@/state/selectors/reservation-session';
import { selectReservationSession, type ReservationSession } from '@/state/selectors/reservation-view';
import { bookingNumbers } from './booking-numbers';
import { hasAllowTargetedAdvertising } from './consent';
import { BaseContext } from './context-keys';
import { getGlobalState, getPriceSummary } from './helpers';
import { ReservationContext } from './key-tables';
import { AnalyticsState } from './pages';
import { combineFormattedExtras } from './products-and-events';
import type { AnalyticsContext } from './types';

export const FirebaseAnalyticsEvents = {
  userProperty: 'set_user_properties',
  screenView: 'screen_view',
  startReservation: 'start_reservation',
  beginCheckout: 'begin_checkout',
  purchase: 'purchase',
  addToCart: 'add_to_cart',
} as const;

/**
 * The union of the values, such as 'purchase', and not of the keys.
 */
type FirebaseAnalyticsEvent = (typeof FirebaseAnalyticsEvents)[keyof typeof FirebaseAnalyticsEvents];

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

type FirebaseAnalyticsFlowType = (typeof FirebaseAnalyticsFlowTypes)[keyof typeof FirebaseAnalyticsFlowTypes];

export const FirebaseItemCategory = { vehicle: 'vehicle', extra: 'extra' } as const;

export const FirebaseItemKeys = {
  item_id: 'item_id',
  item_name: 'item_name',
  price: 'price',
  quantity: 'quantity',
  item_category: 'item_category',
} as const;

/**
 * Set once and never taken back while the module lives.
 */
let isInitialized = false;
/**
 * Undefined until the service has answered, and also when it answers with an empty id.
 */
let instanceId: string | undefined;
/**
 * Goes along with each booking event, and stays until it is updated or a purchase resets it.
 */
let flowType: FirebaseAnalyticsFlowType = FirebaseAnalyticsFlowTypes.regular;

export async function initializeFirebaseAnalytics(): Promise<void> {
  // The flag is raised before the first await, so a second call made meanwhile returns at once,
  // without waiting for the id.
  if (isInitialized) return;
  isInitialized = true;
  instanceId = (await getAppInstanceId()) || undefined;
  await enableFirebaseCollection(isFirebaseAnalyticsEnabled() && hasAllowTargetedAdvertising());
}

/**
 * Asked anew before each sending, so consent that is withdrawn later stops the events without
 * another start.
 */
export const isFirebaseTrackingEnabled = (): boolean =>
  isFirebaseAnalyticsEnabled() && isInitialized && hasAllowTargetedAdvertising();

/** Switches the service's own collecting on or off. */
export const enableFirebaseCollection = (isOn: boolean): Promise<void> => setAnalyticsCollection(isOn);

export const getFirebaseInstanceId = (): string | undefined => instanceId;

/** Tells the page, and the step of a booking that it stands for. */
export async function trackScreenForFirebase(
  pageName: string,
  previousPageName?: string | null,
): Promise<void> {
  if (!isFirebaseTrackingEnabled()) {
    return log(`Attempt to track state ${pageName}, but tracking is disabled`);
  }
  try {
    log(`Track State: ${pageName}`);
    // Awaited, so that the page comes before its booking step. If it fails, the step isn't sent.
    await logEvent(FirebaseAnalyticsEvents.screenView, {
      firebase_screen: pageName,
      firebase_screen_class: pageName,
    });
    await trackEventForState(pageName, previousPageName);
  } catch (error) {
    log(`Error Track State: ${pageName}`, error);
  }
}

/**
 * Sends one event. It catches what the service throws, which is why callers may leave the promise
 * unawaited.
 */
export async function trackActionForFirebase(
  name: FirebaseAnalyticsEvent,
  params: Record<string, unknown>,
): Promise<void> {
  if (!isFirebaseTrackingEnabled()) {
    return log(`Attempt to track action ${name}, but tracking is disabled`);
  }
  try {
    log(`Track action: ${name}`, params);
    await logEvent(name, params);
  } catch (error) {
    // The parameters are written into the text as well, so that the line shows what was lost
    // beside the error.
    log(`Error on track action: ${name} ${safeStringify(params)}`, error);
  }
}

export async function updateFirebaseUserInfo(properties: Record<string, string | null>): Promise<void> {
  if (!isFirebaseTrackingEnabled()) return log('Attempt to update user info, but tracking is disabled');
  try {
    log('Update user info: ', properties);
    await setUserProperties(properties);
  } catch (error) {
    log(`Error update user info: ${safeStringify(properties)} `, error);
  }
}

/**
 * Reports the start of a booking without a page view. It returns before the event is sent.
 */
export function trackStartReservation(): void {
  void trackActionForFirebase(FirebaseAnalyticsEvents.startReservation, getReservationFlowContext());
}

/**
 * The reservation is read at the moment of the call, before the check whether tracking is on.
 */
export function trackAddToCartEvent(): void {
  void trackActionForFirebase(FirebaseAnalyticsEvents.addToCart, getBaseReservationContext());
}

/**
 * Sends nothing by itself; it changes what later events carry.
 */
export function updateFlowType(type: FirebaseAnalyticsFlowType): void {
  flowType = type;
}

export const resetFlowType = (): void => updateFlowType(FirebaseAnalyticsFlowTypes.regular);

/** What web analytics tells when a checked-in booking is cancelled. */
export const getContextForPostCheckInCancelConfirmState = (): AnalyticsContext => ({
  [BaseContext.processEnd]: true,
  [BaseContext.processName]: 'check in changes',
  [BaseContext.processScenario]: 'cancel check in',
  [ReservationContext.cancellation]: true,
});

/** What web analytics tells when a checked-in booking is changed. */
export const getContextForPostCheckInModifyCompleted = (): AnalyticsContext => ({
  [BaseContext.processEnd]: true,
  [BaseContext.processName]: 'check in changes',
  [BaseContext.processScenario]: 'modify check in',
  [BaseContext.events]: 'event133',
  ...bookingNumbers({ rentalAgreement: selectResTicketNumber(getGlobalState()) }),
});

const log = (text: string, data?: unknown): void => kmLog(LogType.FirebaseAnalytics, text, data);

/**
 * At most one event for each page. Coming back to the review from driver details doesn't count as
 * another checkout, and a confirmation reached from elsewhere than the review isn't a purchase.
 */
async function trackEventForState(pageName: string, previousPageName?: string | null): Promise<void> {
  const { startReservation, beginCheckout, purchase } = FirebaseAnalyticsEvents;
  if (pageName === AnalyticsState.vehicleClass) {
    await trackActionForFirebase(startReservation, getReservationFlowContext());
  } else if (
    pageName === AnalyticsState.reviewAndReserve &&
    previousPageName !== AnalyticsState.driverDetails
  ) {
    await trackActionForFirebase(beginCheckout, getReviewReservationContext());
  } else if (
    pageName === AnalyticsState.reservationConfirmation &&
    previousPageName === AnalyticsState.reviewAndReserve
  ) {
    await trackActionForFirebase(purchase, getReservationConfirmationContext());
    // Only after the purchase, whose parameters still need the flow type. It also happens when
    // sending failed, since that error is caught further down.
    resetFlowType();
  }
}

const getReservation = (): ReservationSession => selectReservationSession(getGlobalState());

const getReservationFlowContext = () => ({ flow_type: flowType });

/**
 * The part that the cart, checkout and purchase events share. The total '120.00' in GBP becomes
 * currency 'GBP' and value 120; without a price they are '' and 0.
 */
function getBaseReservationContext(reservation = getReservation()) {
  const total = getPriceSummary(reservation.carClassDetails)?.estimated_total_payment;
  return {
    ...getReservationFlowContext(),
    currency: total?.code ?? '',
    value: Number(total?.amount ?? 0),
    items: getItems(reservation),
  };
}

/**
 * Adds both places to the base. A missing one is told as an empty text.
 */
const getReviewReservationContext = (reservation = getReservation()) => ({
  ...getBaseReservationContext(reservation),
  pickup_id: reservation.locationDetails?.id ?? '',
  dropoff_id: reservation.returnLocationDetails?.id ?? '',
});

/**
 * Adds to the checkout's parameters what is known once the booking is confirmed. The tax stays the
 * text it is in the price summary, '7.50' for example, while `value` is a number.
 */
function getReservationConfirmationContext(reservation = getReservation()) {
  return {
    ...getReviewReservationContext(reservation),
    transaction_id: reservation.confirmationNumber ?? '',
    payment_type: reservation.chargeType,
    tax: getPriceSummary(reservation.carClassDetails)?.estimated_total_taxes_and_fees_payment?.amount ?? '',
  };
}

/** The vehicle, then each chosen extra. */
function getItems(reservation: ReservationSession) {
  // The price of the vehicle alone, which can be less than the event's `value`: 100 of 120, say,
  // when extras and taxes come on top. The vehicle is listed even without a car class, with an
  // empty id and price 0.
  const vehiclePrice = getPriceSummary(reservation.carClassDetails)?.estimated_total_vehicle_payment;
  return [
    {
      item_id: reservation.carClassDetails?.code ?? '',
      quantity: 1,
      item_category: FirebaseItemCategory.vehicle,
      price: Number(vehiclePrice?.amount ?? 0),
    },
    ...combineFormattedExtras(reservation.formattedExtras).map(extra => ({
      item_id: extra.code,
      quantity: extra.selected_quantity ?? 1,
      item_category: FirebaseItemCategory.extra,
      price: Number(extra.total_amount_payment?.amount ?? 0),
    })),
  ];
}
