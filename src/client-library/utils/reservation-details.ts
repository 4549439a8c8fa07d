// Filled next.
import type { AgeOption, ContractDetails, CouponDetails, RentalLocation, VehicleFilter } from '../records';
import type { State, StoredRecord } from '../store/state';

/** What is known of coupons, from their own call and from the booking. Nothing for an empty list. */
export function getCouponsDetails(
  codes: readonly string[] | undefined,
  state: State,
): CouponDetails[] | undefined;
export function getCouponsDetails() {
  return undefined;
}

export function getContractDetails(
  contractNumber: string,
  state: State,
): Partial<ContractDetails> & { contract_number: string };
export function getContractDetails() {
  return { contract_number: '' };
}

/** The ages that renters can choose: a city's are those of its country. */
export function getRentersAgeOptions(
  location: Partial<RentalLocation>,
  agesByCountry?: StoredRecord<Record<string, AgeOption[]>>,
): AgeOption[] | undefined;
export function getRentersAgeOptions() {
  return undefined;
}

export function getVehicleSelectLabelByCode(
  filters: readonly VehicleFilter[],
  code: string,
): string | undefined;
export function getVehicleSelectLabelByCode() {
  return undefined;
}
