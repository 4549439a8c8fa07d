import type { State } from '@/client-library';
import { ModalIds, RouteConstants, ToastIds, type ModalId, type ToastId } from '@/foundation/constants';
import { getPromotionalModalPageName } from '@/services/promotion-modal';
import { selectAnalytics } from '@/state/selectors/app-ui';
import { getContextForPostCheckInCancelConfirmState } from './app-analytics';
import { BaseContext } from './context-keys';
import { getGlobalState } from './helpers';
import { FrictionlessContext, ReservationContext } from './key-tables';
import { AnalyticsState } from './pages';
import { getReservationContextForCancel } from './reservation-contexts';
import { AnalyticsScreens } from './screens';
import { trackActionForAdobe, trackStateForAdobe } from './tracker';
import { modalStateTrackingMap, modalTrackingMap, toastTrackingMap } from './tracking-maps';
import type { AnalyticsContext, AnalyticsParams } from './types';

/** Reports the page of a route, if it has one. */
export function trackScreenForAdobe(screenName: string, params?: AnalyticsParams): void {
  const state = stateForScreen(screenName);
  if (state) trackStateForAdobe({ state, params });
}

/** The page of a route. */
export function stateForScreen(screenName: string): string | undefined {
  const extra = screenName === RouteConstants.extraInfo && selectAnalytics(getGlobalState()).extraValue;
  if (extra) return extraPages[extra];
  // Links name routes too, so the name can be anything.
  return Object.hasOwn(AnalyticsScreens, screenName) ? AnalyticsScreens[screenName] : undefined;
}

/** Reports that a modal shows, as an action. */
export function trackActionForModal(id: ModalId): void {
  const entry = modalTrackingMap[id];
  if (!entry) return;
  trackActionForAdobe({
    ...entry,
    optionalContext: { ...entry.optionalContext, ...getContextForModal(id) },
  });
}

/** Reports that a modal shows, as a page. */
export function trackStateForModal(id: ModalId): void {
  const state = getDynamicStateForModal(id) ?? modalStateTrackingMap[id]?.state;
  if (state) trackStateForAdobe({ state, optionalContext: getStateContextForModal(id) });
}

/** Reports that a toast shows, as a page. It may tell of a booking that only an earlier state still holds. */
export function trackStateForToast(id: ToastId, globalState?: State): void {
  const entry = toastTrackingMap[id];
  if (entry) trackStateForAdobe({ state: entry.state, optionalContext: getContextForToast(id, globalState) });
}

export const getContextForModal = (id: ModalId): AnalyticsContext => modalContexts[id] ?? {};

export function getStateContextForModal(id: ModalId): AnalyticsContext {
  const state = getDynamicStateForModal(id);
  return state === undefined ? {} : { [BaseContext.screenName]: state };
}

export function getContextForToast(id: ToastId, globalState?: State): AnalyticsContext {
  if (id === ToastIds.reservationCancelled) {
    return { [ReservationContext.cancellation]: 'true', ...getReservationContextForCancel({ globalState }) };
  }
  return id === ToastIds.postCheckInReservationCancelled ? getContextForPostCheckInCancelConfirmState() : {};
}

/** The page of a modal whose content decides its name. */
export const getDynamicStateForModal = (id: ModalId): string | undefined =>
  id === ModalIds.promotionModal ? getPromotionalModalPageName() : undefined;

/** By the kind of extra whose details show. */
const extraPages = {
  MANDATORY: 'reservationpage/extras:mandatory:information',
  INCLUDED: 'reservationpage/extras:complimentary:information',
  EQUIPMENT: 'reservationpage/extras:equipment_products_information',
  PROTECTION: 'reservationpage/extras:protection_products_information',
} as const;

const returnConfirmed = {
  [BaseContext.screenName]: 'return/confirmation',
  [FrictionlessContext.confirmComplete]: true,
};

/** Some modals stand for a page of their own. */
const modalContexts: Partial<Record<ModalId, AnalyticsContext>> = {
  [ModalIds.dashboardModifyReturnConfirmationModal]: {
    [BaseContext.screenName]: AnalyticsState.home,
    [FrictionlessContext.modifyComplete]: true,
  },
  [ModalIds.dashboardReturnConfirmedModal]: returnConfirmed,
  [ModalIds.myRentalDetailsReturnConfirmedModal]: returnConfirmed,
  [ModalIds.redemptionCustomerModal]: { [BaseContext.screenName]: AnalyticsState.redeemPoints },
  [ModalIds.uciTermsModal]: {
    [BaseContext.screenName]: 'check_in/rental terms and conditions modal',
  },
  [ModalIds.discardReservation]: { [BaseContext.screenName]: 'date_time:discard modal:discard' },
};
