import type { CommitRecord } from '@/client-library/records';
import { MileageFilter } from '../constants/booking';
import type { Selector } from '../selecting';
import { createSelector, filledAt, key, listAt, plainAt, valueAt } from '../selecting';
import type { ReservationEligibility } from './check-in-session';
import {
  selectConfirmationNumber as selectTicketNumber,
  selectPostCheckInReservationEligibility,
} from './check-in-session';
import { selectModifyReservation } from './initiate';
import { selectCheckedInTrips } from './trips';

/** What the last step of the booking sends. */
export const selectCommitState: Selector<CommitRecord | undefined> = plainAt(
  key('nuvi.ui.reservations.commit'),
);
/** The answers to the contract's questions. */
export const selectCommitAdditionalInformation = listAt(
  key('nuvi.ui.reservations.commit.additional_information'),
);
/** Whether the renter agrees to text messages; nothing until they have chosen. */
export const selectAutoCommsConsent = valueAt(key('nuvi.ui.reservations.commit.auto_comms_consent_opt_in'));
/** The same for promotions by e-mail. */
export const selectRequestEmailPromotions = valueAt(
  key('nuvi.ui.reservations.commit.driver_info.request_email_promotions'),
);
export const selectConfirmationBillingAccountNumber = filledAt(
  key('nuvi.session.prax.reservation.billing_account.billing_account_number'),
  null,
);
export const selectUiReservationCoupons = plainAt(key('nuvi.ui.reservations.initiate.coupons'));

const selectConfirmationNumber = valueAt(key('nuvi.session.prax.reservation.confirmation_number'), '');
export const selectIsReservationCheckedIn: Selector<boolean> = state =>
  selectCheckedInTrips(state).includes(selectConfirmationNumber(state));
/**
 * The number of the booking that the server has open as it stands. None while it is being changed, nor without the ticket
 * that belongs to it after a check-in.
 */
export const selectStandingBooking: Selector<string> = state => {
  const number = selectConfirmationNumber(state);
  const isWhole = !selectIsReservationCheckedIn(state) || selectTicketNumber(state) === number;
  return isWhole && !selectModifyReservation(state) ? number : '';
};

const selectStoredEligibility = plainAt(key('nuvi.session.prax.reservation.res_eligibility'));
const nothingAllowed: ReservationEligibility = { cancel: { allowed: false }, modify: { allowed: false } };

/** What the renter may still do with the booking. After the check-in its ticket decides. */
export const selectReservationEligibility: Selector<ReservationEligibility> = state =>
  selectIsReservationCheckedIn(state)
    ? selectPostCheckInReservationEligibility(state)
    : (selectStoredEligibility(state) ?? nothingAllowed);

export const selectIsAfterHoursReturn = valueAt(key('app.reservation.isAfterHoursReturn'), false);
export const selectCidAuthPin = valueAt(key('app.reservation.cidAuthPin'));
export const selectPrepayErrorMessage = valueAt(key('app.reservation.prepayErrorMessage'));
export const selectReservationPaymentInstrumentId = filledAt(
  key('app.reservation.selectedPaymentInstrumentId'),
  null,
);
export const selectIsEligibleForAppRating = valueAt(key('app.reservation.isEligibleForAppRating'), false);
export const selectIsOneWayUnavailable = valueAt(key('app.reservation.isOneWayUnavailable'), false);
export const selectPrepayTermsAccepted = filledAt(key('app.reservation.prepayTermsAccepted'), false);
export const selectVehicleSortingOption = valueAt(key('app.reservation.vehicleFilter.sortingOption'));
/** Chosen on the filter screen and not applied yet. */
export const selectVehicleUISortingOption = valueAt(key('app.reservation.vehicleFilter.uiSortingOption'));
export const selectMileageFilters: Selector<(keyof typeof MileageFilter)[]> = createSelector(
  [listAt(key('app.reservation.vehicleFilter.selectedMileageFilters'))],
  filters => filters.map(isUnlimited => MileageFilter[isUnlimited ? 'UNLIMITED' : 'LIMITED']),
);
