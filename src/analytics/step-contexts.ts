/*
 * Builds the analytics contexts for steps of check-in, booking and enrolment, and for changes
 * after check-in. The check-in builders lay their own facts over the reservation context, the
 * booking builders first ask on which page the action happened, and the rest return fixed facts.
 * Nothing is sent or stored here; the builders only read state and return objects.
 */
import type { State } from '@/client-library';
import { selectAnalytics } from '@/state/selectors/app-ui';
import { selectCheckInVehicleUpgrade } from '@/state/selectors/check-in-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { AnalyticsAction } from './actions';
import { BaseContext } from './context-keys';
import { getGlobalState, getPriceSummary } from './helpers';
import { CarContext, EnrollmentContext, ReservationContext } from './key-tables';
import { AnalyticsState } from './pages';
import { getReservationContext } from './reservation-contexts';
import type { AnalyticsContext, AnalyticsParams } from './types';

interface Source {
  /** The present state when absent. */
  globalState?: State;
  params?: AnalyticsParams;
}

/**
 * Without `currentState` no page matches, so the booking builders leave out their page-specific
 * facts.
 */
interface ActionSource extends Source {
  /** The page on which it happened. */
  currentState?: string;
}

// Steps of the check-in

/** The step is told as an action too, although it is a page. */
export const getConfirmArrivalContext = (source: Source = {}): AnalyticsContext => ({
  ...getReservationContext(source),
  [BaseContext.action]: AnalyticsAction.uciConfirmArrivalDetails,
  ...getOfferedUpgradeContext(source),
});

/**
 * The step's own key follows the spread, so it would win over an equal key in the reservation
 * context. The same order holds in the other check-in builders.
 */
export const getChooseProtectionsContext = (source: Source = {}): AnalyticsContext => ({
  ...getReservationContext(source),
  'frictionless.checkin_protections': true,
});

export const getConfirmExtrasContext = (source: Source = {}): AnalyticsContext => ({
  ...getReservationContext(source),
  'frictionless.checkin_equipment': true,
});

/**
 * Arrival and payment are the two steps that also tell whether an upgrade is offered; protections
 * and extras don't.
 */
export const getPaymentDetailsContext = (source: Source = {}): AnalyticsContext => ({
  ...getReservationContext(source),
  'frictionless.checkin_review': true,
  ...getOfferedUpgradeContext(source),
});

/**
 * The key is set even when nothing is offered. Spread last by its callers, it therefore replaces
 * any value the reservation context has for it.
 */
function getOfferedUpgradeContext({ globalState = getGlobalState() }: Source): AnalyticsContext {
  // No upgrade, an upgrade without a code and an empty code all give false.
  const isOffered = Boolean(selectCheckInVehicleUpgrade(globalState)?.car_class_code);
  return { [ReservationContext.upgradeShown]: isOffered };
}

// Actions of the booking

export function getReservationContextForUpgradedClass({
  currentState,
  globalState = getGlobalState(),
}: ActionSource = {}): AnalyticsContext {
  // Other pages get an empty context, not the plain reservation context that the delivery builder
  // below returns.
  if (currentState !== AnalyticsState.reviewAndReserve && currentState !== AnalyticsState.vehicleExtras) {
    return {};
  }
  // Codes that are undefined become empty texts but keep the colon: a lone new class SCAR gives
  // ":SCAR", and no codes at all give ":".
  const { oldCarClassCode = '', newCarClassCode = '' } = selectAnalytics(globalState);
  const { carClassDetails } = selectReservationSession(globalState);
  return {
    [CarContext.reservationSIPPUpgrade]: `${oldCarClassCode}:${newCarClassCode}`,
    [ReservationContext.currencyCode]: getPriceSummary(carClassDetails)?.estimated_total_payment?.code,
  };
}

/** Its params: `isDeliveryChecked` and `isCollectionChecked`. */
export function getReservationContextForDeliveryCollectionSave({
  currentState,
  globalState,
  params,
}: ActionSource = {}): AnalyticsContext {
  // Needed on each page, as it is also the whole answer when the page isn't the delivery one.
  const context = getReservationContext({ globalState });
  if (currentState !== AnalyticsState.deliveryAndCollection) return context;
  return {
    ...context,
    [ReservationContext.deliveryStatus]: String(Boolean(params?.isDeliveryChecked)),
    [ReservationContext.collectionStatus]: String(Boolean(params?.isCollectionChecked)),
  };
}

// Steps of the enrolment

const enrollment: AnalyticsContext = { [EnrollmentContext.processName]: 'kplus enrollment' };

/**
 * The four enrolment builders share one process name, which ties their hits together. This one
 * marks the start, steps 2 and 3 mark interaction, and the welcome page marks the end.
 */
export const getEnrollmentStep1Context = (): AnalyticsContext => ({
  ...enrollment,
  [EnrollmentContext.start]: true,
  [EnrollmentContext.processStart]: true,
});

export const getEnrollmentStep2Context = (): AnalyticsContext => ({
  ...enrollment,
  [EnrollmentContext.contactDetails]: true,
  [EnrollmentContext.processInteraction]: true,
});

export const getEnrollmentStep3Context = (): AnalyticsContext => ({
  ...enrollment,
  [EnrollmentContext.profileInfo]: true,
  [EnrollmentContext.processInteraction]: true,
});

/**
 * Tells success and the end of the process together, so it belongs only to a completed enrolment.
 */
export const getEnrollmentWelcomeContext = (): AnalyticsContext => ({
  ...enrollment,
  [EnrollmentContext.success]: true,
  [EnrollmentContext.processEnd]: true,
});

// Changes after the check-in

const checkInChange: AnalyticsContext = {
  [BaseContext.processStart]: true,
  [BaseContext.processName]: 'check in changes',
};

/**
 * Differs from the modify variant in the scenario alone; both tell the start of the same process.
 */
export const getContextForPostCheckInCancelReservationAction = (): AnalyticsContext => ({
  ...checkInChange,
  [BaseContext.processScenario]: 'cancel check in',
});

export const getContextForPostCheckInModifyReservationAction = (): AnalyticsContext => ({
  ...checkInChange,
  [BaseContext.processScenario]: 'modify check in',
});
