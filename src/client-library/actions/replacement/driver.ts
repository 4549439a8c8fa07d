// Filled next.
import type { NuviSession, Phone, ReplacementDriverSearch } from '../../records';
import type { RequestResult } from '../../request/types';
import type { State, StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

type Session = StoredRecord<NuviSession>;
type SearchFields = Pick<ReplacementDriverSearch, 'country' | 'issuing_authority' | 'driver_license_number'>;

type TextField =
  | 'email'
  | 'address_postal'
  | 'address_city'
  | 'address_country_subdivision_code'
  | 'address_country_code'
  | 'address_street_address'
  | 'address_street_address_two'
  | 'drivers_license_country_code'
  | 'drivers_license_country_subdivision_code'
  | 'drivers_license_number'
  | 'drivers_license_date_of_birth'
  | 'drivers_license_expiration_date'
  | 'drivers_license_issue_date';

export type DriverConfirmFields = Partial<Record<TextField, string | null>> & {
  phone?: Phone | null;
  sdk_hard_fail?: unknown;
};

/** With what the renter is looked for. Writing it whole skips empty members. */
export const searchByDriverLicenseState: Slice<SearchFields, Required<SearchFields>> = pendingSlice;

/** The renter's details. Writing them whole clears what the value lacks. */
export const confirmState: Slice<DriverConfirmFields, Required<DriverConfirmFields>> = pendingSlice;

export function getSearchByDriverLicenseState(session: Session): SearchFields | undefined;
export function getSearchByDriverLicenseState(): SearchFields | undefined {
  return undefined;
}

export function getDriverConfirmState(session: Session, state: State): DriverConfirmFields | undefined;
export function getDriverConfirmState(): DriverConfirmFields | undefined {
  return undefined;
}

export function searchByDriverLicense(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export function driverConfirm(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export const driver = { confirmState, driverConfirm, searchByDriverLicense, searchByDriverLicenseState };
