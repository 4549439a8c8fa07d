import type { ContractAnswer } from '@/client-library/records';
import { isRecord } from '@/foundation/json';
import { doesUserRegionAllowTruckReservations } from '@/foundation/locale';
import { getStorageBoolean, getStorageString, readStoredJson, setStorageString } from '@/foundation/storage';
import { isArray } from '@/foundation/values';
import { LocationTypesForMapPin, VehicleSortingOptions } from '@/state/constants/booking';
import { Filters } from '@/state/constants/filters';
import { globalState } from '@/state/global-store';
import { selectReservationAnalyticsPaymentMethod } from '@/state/selectors/app-ui';
import { cleanSelectedRegionCode } from '@/state/slices/account';
import * as slices from '@/state/slices/booking';
import { clearCommittedAdditionalInfo, commitAdditionalInfo } from './commit-state-setters';
import * as reservation from './reservation';
import { cleanActiveVehicleClassFilters } from './vehicle-class-filter';
import { cleanAllVehicleFilters } from './vehicle-list-filter';

/** Forgets everything that a booking leaves behind, also who drives. */
export function reservationClean(): void {
  forgetChoices();
  slices.setHasSeenRedeemModal(false);
  slices.setHasSeenExpiredPointsModal(false);
  reservation.clearCoupon();
  reservation.clearAccountNumber();
  reservation.discardOneClick();
  reservation.forgetChange();
  reservation.discardNonSessionResState();
}

/** What was chosen for a trip and only the app knows, as a deal. What a change is filled in with stays. */
export function forgetChoices(): void {
  cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
  cleanActiveVehicleClassFilters(Filters.locationVehicleFilter);
  cleanAllVehicleFilters();
  slices.forgetBooking();
}

/** After a booking: the next one starts from nothing, but for what the renter wants the phone to know. */
export function forgetBooked(): void {
  if (!getStorageBoolean('shouldSaveRenterDetails')) cleanSelectedRegionCode();
  // With which card it was paid is still to be reported.
  const cardSource = selectReservationAnalyticsPaymentMethod(globalState());
  reservationClean();
  if (cardSource) slices.setReservationPrepayAnalyticsPaymentMethod(cardSource);
}

export function resetVehicleFilters(): void {
  cleanAllVehicleFilters();
  slices.setMileageFilters([]);
  slices.setSortingOption(VehicleSortingOptions.FEATURED);
}

/** After a booking has started: the answers to the contract's questions move on to what books it. */
export function clearAfterInitiate(answers: readonly ContractAnswer[] = []): void {
  clearCommittedAdditionalInfo();
  answers.forEach(commitAdditionalInfo);
  reservation.clearTravelPurpose();
  reservation.clearResAdditionalInfo();
}

/** Gives up the change of a booking. When the server refuses, nothing is forgotten. */
export async function modifyReservationDiscard(): Promise<void> {
  await reservation.modifyAbort();
  reservationClean();
}

/** Where nobody can book a van, branches for vans leave the lists that are kept on the phone. */
export function cleanUpStoredTruckLocations(): void {
  if (doesUserRegionAllowTruckReservations()) return;
  for (const name of ['recentLocations', 'favorites', 'recentSearches', 'recentReservations']) {
    const branches = (readStoredJson(name, getStorageString(name), isArray) ?? []).filter(isRecord);
    if (branches.length === 0) continue;
    const vans = branches.filter(({ location_type }) => location_type === LocationTypesForMapPin.TRUCK);
    const ids = new Set(vans.map(({ id }) => id));
    setStorageString(name, JSON.stringify(branches.filter(({ id }) => !ids.has(id))));
  }
}
