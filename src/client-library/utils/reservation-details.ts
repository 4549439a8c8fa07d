import { STATE } from '../constants';
import type {
  AgeOption,
  ContractDetails,
  CouponDetails,
  RentalLocation,
  Reservation,
  VehicleFilter,
} from '../records';
import type { KeyPath } from '../store/key-path';
import { below } from '../store/key-path';
import type { State, StoredRecord } from '../store/state';
import { readPlain } from '../store/state';

/** What is known of coupons, from their own call and from the booking. Nothing for an empty list. */
export function getCouponsDetails(codes: readonly string[] = [], state: State): CouponDetails[] | undefined {
  if (codes.length === 0) return undefined;
  const booked = readPlain(state, below(reservationPath(), 'coupons')) ?? [];
  return codes.map(code => ({
    code,
    // Answers are kept in capitals, however the code was typed.
    ...readPlain(state, below(STATE.TOVO.COUPON.DETAILS, code.toUpperCase())),
    ...booked.find(coupon => coupon?.code === code),
  }));
}

/** What is known of a contract, from its own call and from the booking when that was made with it. */
export function getContractDetails(
  contractNumber: string,
  state: State,
): Partial<ContractDetails> & { contract_number: string } {
  const fetched = readPlain(state, below(STATE.TOVO.CONTRACT.DETAILS, contractNumber));
  const booking = reservationPath();
  const isBooked = (readPlain(state, below(booking, 'contract_number')) ?? '') === contractNumber;
  return {
    contract_number: contractNumber,
    ...fetched?.contract_details,
    ...(isBooked && readPlain(state, below(booking, 'contract_details'))),
  };
}

/** The ages that renters can choose: a city's are those of its country. */
export function getRentersAgeOptions(
  location: Partial<RentalLocation>,
  agesByCountry?: StoredRecord<Record<string, AgeOption[]>>,
): AgeOption[] | undefined {
  const isCity = location.is_branch === false || location.type === 'CITY';
  if (!isCity) return location.additional_data?.age_options;
  const path: KeyPath<AgeOption[]> = [location.address?.country_code ?? ''];
  return (agesByCountry && readPlain(agesByCountry, path)) ?? [];
}

/** The first text that the filters have for a code. */
export function getVehicleSelectLabelByCode(
  filters: readonly VehicleFilter[],
  code: string,
): string | undefined {
  return filters.flatMap(filter => filter.filter_values ?? []).find(value => value.code === code)
    ?.description;
}

/** Where the booking stands. Asked each time, since an app may move the session. */
export const reservationPath = (): KeyPath<Reservation> => below(below(STATE.SESSION, 'prax'), 'reservation');
