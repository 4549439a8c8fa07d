/*
 * Holds the lookup tables that decide what a modal or toast is reported as, and which facts go
 * with a page or an action. Modal and toast ids lead to a name. That name goes to the tracker,
 * which uses it as the key into contextForState or contextForAction and calls the builder it finds
 * there. The builders run when a hit is reported, so they see the state of that moment. An id
 * without an entry has no name here, while a page or action without a builder is still sent, just
 * without these extra facts.
 */
import type { State } from '@/client-library';
import { ModalIds, ToastIds, type ModalId, type ToastId } from '@/foundation/constants';
import { AnalyticsAction } from './actions';
import { getContextForPostCheckInModifyCompleted } from './app-analytics';
import { BaseContext, ReservationTypes } from './context-keys';
import { ReservationContext } from './key-tables';
import { AnalyticsState } from './pages';
import {
  getDealsContext,
  getReservationContext,
  getReservationContextForConfirmation,
  getReservationContextForModifyReturn,
  getReservationContextForReview,
  getReservationContextForVehicleClass,
} from './reservation-contexts';
import {
  getChooseProtectionsContext,
  getContextForPostCheckInCancelReservationAction,
  getContextForPostCheckInModifyReservationAction,
  getEnrollmentStep1Context,
  getEnrollmentStep3Context,
  getEnrollmentWelcomeContext,
  getPaymentDetailsContext,
  getReservationContextForDeliveryCollectionSave,
  getReservationContextForUpgradedClass,
} from './step-contexts';
import type { AnalyticsContext, AnalyticsParams, TrackActionOptions } from './types';

/** Facts for a page, read from the state. */
type StateContextBuilder = (source: { globalState?: State; params?: AnalyticsParams }) => AnalyticsContext;

/** Facts for an action, which can depend on the page where it happened. */
export type ActionContextBuilder = (source: {
  /**
   * The tracker passes the current state with each hit, but the field is optional because builders
   * are also called directly. For a cancelled booking, getContextForToast hands on whatever state
   * trackStateForToast was given, which can be undefined. A builder therefore has to cope with no
   * state at all, and also with one that holds no booking, where it should leave a fact out rather
   * than write "undefined" into a text. The tests run the builders against such an empty state.
   */
  globalState?: State;
  /**
   * The full name of the page reported last, as trackActionForAdobe reads it from its page record.
   * It is undefined until a first page has been reported. Page builders get no such field, because
   * there the page is already the key that found them. A builder that needs just the state, such
   * as getReservationContext, can therefore stand in both maps, while one that reads this field
   * has to expect it to be absent when it serves a page.
   */
  currentState?: string;
  /**
   * Values handed over by the caller of the tracker. They are typed as unknown, so a builder has
   * to check or convert each one before use. Page builders get an empty object when the caller
   * gave none, but action builders get undefined, so a builder in both maps has to allow for that.
   * These are not the params of an ActionTemplate, which just fill placeholders in the text.
   * Nothing here is sent by itself: a value reaches the hit when a builder puts it into its
   * result.
   */
  params?: AnalyticsParams;
}) => AnalyticsContext;

/**
 * The subset of action options that a table entry may set, so trackActionForModal can spread an
 * entry straight into trackActionForAdobe. Its optionalContext is merged with getContextForModal,
 * which wins where both set a key. Products and events can't be set here, so modal actions go out
 * without them. The prefix flags use the page below the modal: on "a/b", the entry for
 * checkInYoungRenterFee is sent as "a/b:young renter fee modal". Its builder, if there were one,
 * would still be found under the text without the prefix.
 */
export type ModalTrackingEntry = Pick<
  TrackActionOptions,
  'action' | 'value' | 'optionalContext' | 'prependStateInAction' | 'prependAlternateStateInAction'
>;

/** The action that a modal stands for when it shows. */
export const modalTrackingMap: Readonly<Partial<Record<ModalId, ModalTrackingEntry>>> = {
  [ModalIds.redemptionCustomerModal]: { action: AnalyticsAction.redemptionCustomerModal },
  [ModalIds.ldtTravelPurposeModal]: { action: AnalyticsAction.ldtTravelPurposeModal },
  [ModalIds.cancelReservation]: { action: AnalyticsAction.cancelReservationModal },
  [ModalIds.confirmCancelPrepay]: { action: AnalyticsAction.cancelReservationModal },
  [ModalIds.ldtSoldOutLocationModal]: { action: 'date time:sold out modal' },
  [ModalIds.TermsOfUseUpdatedModal]: {
    action: 'homepage:terms of use modal',
    optionalContext: { [BaseContext.screenName]: AnalyticsState.home },
  },
  [ModalIds.saveReservationInfo]: { action: 'confirmation:save rental modal' },
  [ModalIds.reservationEdit]: { action: 'review:change modal' },
  [ModalIds.discardReservation]: { action: 'review:discard modal' },
  [ModalIds.modifyDiscardReservation]: {
    action: 'modify:discard modal',
    optionalContext: { [ReservationContext.type]: ReservationTypes.MODIFY },
  },
  [ModalIds.cantFindConfirmationNumber]: { action: 'rentals:lookup rentals:cannot find number modal' },
  [ModalIds.dashboardReturnConfirmedModal]: {
    action: AnalyticsAction.confirmReturnModal,
    optionalContext: { [BaseContext.screenName]: 'return/confirmation' },
  },
  [ModalIds.myRentalDetailsReturnConfirmedModal]: {
    action: AnalyticsAction.confirmReturnModal,
    optionalContext: { [BaseContext.screenName]: 'return/confirmation' },
  },
  [ModalIds.dashboardModifyReturnConfirmationModal]: {
    action: AnalyticsAction.updateReturnDetailsModal,
    optionalContext: { [BaseContext.screenName]: AnalyticsState.home },
  },
  [ModalIds.ldtVehicleClassNotAvailableModal]: { action: 'date_time:home: d/t continue button (funnel1)' },
  [ModalIds.uciTermsModal]: {
    action: 'check_in:rental terms and conditions:modal',
    value: { template: 'check_in:rental terms and conditions:modal' },
  },
  [ModalIds.oneWayRentalInfo]: { action: 'date_time:ldt drop policy' },
  [ModalIds.checkInYoungRenterFee]: { action: ':young renter fee modal', prependStateInAction: true },
  [ModalIds.afterHoursInformation]: { action: 'date time:after hours modal' },
  [ModalIds.accountOnProfile]: { action: 'renter info:account conflict modal' },
  [ModalIds.paymentInfoModal]: {
    action: 'check_in:payment_details:payment info modal',
    optionalContext: { [BaseContext.screenName]: AnalyticsState.checkInPaymentDetails },
  },
  [ModalIds.deleteAccount]: {
    action: AnalyticsAction.deleteAccountModal,
    optionalContext: { [BaseContext.screenName]: AnalyticsState.profileHome },
  },
  [ModalIds.dupeEmailDashboard]: {
    action: AnalyticsAction.duplicateEmailAddressModal,
    optionalContext: { [BaseContext.screenName]: AnalyticsState.profileHome },
  },
  [ModalIds.currencyConversionDetails]: {
    action: AnalyticsAction.dynamicViewCurrencyConversionDetails,
    prependAlternateStateInAction: true,
  },
  [ModalIds.limitedInventory]: { action: AnalyticsAction.limitedInventoryModal },
  [ModalIds.postCheckInTermsDetails]: {
    action: 'terms and conditions:modal',
    optionalContext: { [BaseContext.screenName]: AnalyticsState.checkInTermsAndConditions },
  },
};

/** The page that a modal stands for when it shows. */
export const modalStateTrackingMap: Readonly<Partial<Record<ModalId, { state: string }>>> = {
  [ModalIds.weekendSpecialModal]: { state: AnalyticsState.weekendSpecialModal },
  [ModalIds.profileDnRError]: { state: `${AnalyticsState.profileHome}${AnalyticsState.dnrModal}` },
  [ModalIds.ldtDnrError]: { state: `${AnalyticsState.ldtScreen}${AnalyticsState.dnrModal}` },
  [ModalIds.reservationConfirmedDnrError]: {
    state: `${AnalyticsState.reservationConfirmation}${AnalyticsState.dnrModal}`,
  },
  [ModalIds.driverDetailsDnrError]: { state: `${AnalyticsState.driverDetails}${AnalyticsState.dnrModal}` },
  [ModalIds.appPreferenceDnrError]: { state: `appPreferences${AnalyticsState.dnrModal}` },
  [ModalIds.dashboardDnrError]: { state: `${AnalyticsState.home}${AnalyticsState.dnrModal}` },
  [ModalIds.signInAboutToLeaveApp]: { state: `${AnalyticsState.signIn}${AnalyticsState.exitingModal}` },
  [ModalIds.joinKovaraPlus]: { state: AnalyticsState.saveTimeModal },
  [ModalIds.termsAndConditionsModal]: {
    state: `${AnalyticsState.signIn}${AnalyticsState.termsAndConditionsModal}`,
  },
};

/** The page that a toast stands for. */
export const toastTrackingMap: Readonly<Partial<Record<ToastId, { state: string }>>> = {
  [ToastIds.reservationCancelled]: { state: AnalyticsState.reservationCancelled },
  [ToastIds.postCheckInReservationCancelled]: { state: AnalyticsState.reservationCancelled },
};

/** By the name of the page. Pages after the check-in share names, and so builders, with its steps. */
export const contextForState: Readonly<Partial<Record<string, StateContextBuilder>>> = {
  [AnalyticsState.driverDetails]: getReservationContext,
  [AnalyticsState.vehicleExtras]: getReservationContext,
  [AnalyticsState.vhclClassDetails]: getReservationContext,
  [AnalyticsState.filterByVehicleClass]: getReservationContext,
  [AnalyticsState.modifyReturnCalendar]: getReservationContextForModifyReturn,
  [AnalyticsState.modifyReturnTimePickerScreen]: getReservationContextForModifyReturn,
  [AnalyticsState.timePickerScreen]: getReservationContext,
  [AnalyticsState.ldtScreen]: getReservationContext,
  [AnalyticsState.vehicleClass]: getReservationContextForVehicleClass,
  [AnalyticsState.reviewAndReserve]: getReservationContextForReview,
  [AnalyticsState.reservationConfirmation]: getReservationContextForConfirmation,
  [AnalyticsState.deliveryAndCollection]: getReservationContext,
  [AnalyticsState.checkInStart]: getReservationContext,
  [AnalyticsState.checkInSearchProfile]: getReservationContext,
  [AnalyticsState.headStart]: getReservationContext,
  [AnalyticsState.checkInPaymentMethod]: getReservationContext,
  [AnalyticsState.checkInTermsAndConditions]: getReservationContext,
  [AnalyticsState.checkInCompleted]: getReservationContext,
  [AnalyticsState.uciAddDriverDetails]: getReservationContext,
  [AnalyticsState.modifyMyReturn]: getReservationContextForModifyReturn,
  [AnalyticsState.modifyReturnSummary]: getReservationContext,
  [AnalyticsState.locationSearch]: getDealsContext,
  [AnalyticsState.enrollmentStep3]: getEnrollmentStep3Context,
  [AnalyticsState.enrollmentWelcome]: getEnrollmentWelcomeContext,
  [AnalyticsState.enrollmentStep1]: getEnrollmentStep1Context,
  [AnalyticsState.postCheckInModifyCompleted]: getContextForPostCheckInModifyCompleted,
  [AnalyticsState.checkInChooseProtections]: getChooseProtectionsContext,
  [AnalyticsState.checkInPaymentDetails]: getPaymentDetailsContext,
};

/** By the text of the action. */
export const contextForAction: Readonly<Partial<Record<string, ActionContextBuilder>>> = {
  [AnalyticsAction.vhclExtrasFullDetails]: getReservationContext,
  [AnalyticsAction.extrasUpgradeToSelected]: getReservationContextForUpgradedClass,
  [AnalyticsAction.reviewUpgradeToSelected]: getReservationContextForUpgradedClass,
  [AnalyticsAction.deliveryCollectionSave]: getReservationContextForDeliveryCollectionSave,
  [AnalyticsAction.confirmationCancelModalCancelRes]: getContextForPostCheckInCancelReservationAction,
  [AnalyticsAction.confirmationModifyModalModifyRes]: getContextForPostCheckInModifyReservationAction,
  [AnalyticsAction.updateReturnDetailsModal]: getReservationContext,
  [AnalyticsAction.confirmReturnModal]: getReservationContext,
};
