// Filled next.
import type { CommitRecord } from '@/client-library/records';
import type { Selector } from '@/foundation/selecting';
import { createSelector, key, listAt, plainAt, valueAt } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import { MileageFilter } from '../constants/booking';

/** What the last step of the booking sends. */
export const selectCommitState: Selector<CommitRecord | undefined> = plainAt(
  key('nuvi.ui.reservations.commit'),
);
export const selectUiReservationCoupons = plainAt(key('nuvi.ui.reservations.initiate.coupons'));

export const selectIsReservationCheckedIn: Selector<boolean> = unfilled();

/** What the renter may still do with the booking. */
export interface ReservationEligibility {
  cancel: { allowed: boolean };
  modify: { allowed: boolean };
}

export const selectReservationEligibility: Selector<ReservationEligibility> = unfilled();

export const selectIsAfterHoursReturn = valueAt(key('app.reservation.isAfterHoursReturn'), false);
export const selectCidAuthPin = valueAt(key('app.reservation.cidAuthPin'));
export const selectPrepayErrorMessage = valueAt(key('app.reservation.prepayErrorMessage'));
export const selectReservationPaymentInstrumentId: Selector<string | null> = state =>
  valueAt(key('app.reservation.selectedPaymentInstrumentId'))(state) ?? null;
export const selectIsEligibleForAppRating = valueAt(key('app.reservation.isEligibleForAppRating'), false);
export const selectIsOneWayUnavailable = valueAt(key('app.reservation.isOneWayUnavailable'), false);
export const selectPrepayTermsAccepted: Selector<boolean> = state =>
  valueAt(key('app.reservation.prepayTermsAccepted'))(state) ?? false;
export const selectVehicleSortingOption = valueAt(key('app.reservation.vehicleFilter.sortingOption'));
/** Chosen on the filter screen and not applied yet. */
export const selectVehicleUISortingOption = valueAt(key('app.reservation.vehicleFilter.uiSortingOption'));
export const selectMileageFilters: Selector<(keyof typeof MileageFilter)[]> = createSelector(
  [listAt(key('app.reservation.vehicleFilter.selectedMileageFilters'))],
  filters => filters.map(isUnlimited => MileageFilter[isUnlimited ? 'UNLIMITED' : 'LIMITED']),
);
