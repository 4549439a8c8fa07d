// Filled next.
import { STATE } from '../../constants';
import type {
  Address,
  FoundProfile,
  FoundProfileAnswer,
  Phone,
  Profile,
  ResDriverProfile,
  WholeSessionAnswer,
} from '../../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { below } from '../../store/key-path';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

const { DRIVER_PROFILE } = STATE.UI.RESERVATIONS;
const CONTACT = below(DRIVER_PROFILE, 'contact');
const ADDRESS = below(DRIVER_PROFILE, 'address');
const LICENSE = below(DRIVER_PROFILE, 'drivers_license');

export const driverProfilePaths = {
  first_name: below(DRIVER_PROFILE, 'first_name'),
  last_name: below(DRIVER_PROFILE, 'last_name'),
  date_of_birth: below(DRIVER_PROFILE, 'date_of_birth'),
  contact: {
    email: below(CONTACT, 'email'),
    phones: below(CONTACT, 'phones'),
  },
  address: {
    city: below(ADDRESS, 'city'),
    country_code: below(ADDRESS, 'country_code'),
    country_name: below(ADDRESS, 'country_name'),
    country_subdivision_code: below(ADDRESS, 'country_subdivision_code'),
    country_subdivision_name: below(ADDRESS, 'country_subdivision_name'),
    postal: below(ADDRESS, 'postal'),
    street_addresses: below(ADDRESS, 'street_addresses'),
  },
  drivers_license: {
    country_code: below(LICENSE, 'country_code'),
    country_name: below(LICENSE, 'country_name'),
    country_subdivision_code: below(LICENSE, 'country_subdivision_code'),
    country_subdivision_name: below(LICENSE, 'country_subdivision_name'),
    license_expiration_date: below(LICENSE, 'license_expiration_date'),
    license_issue_date: below(LICENSE, 'license_issue_date'),
    license_number: below(LICENSE, 'license_number'),
  },
};

/** A profile as the server has it; only what it holds is written. */
export type DriverSource = Partial<Profile> | FoundProfile | FoundProfileAnswer;

type PlaceMember = 'country_code' | 'country_name' | 'country_subdivision_code' | 'country_subdivision_name';

type DriverValues = {
  [Member in 'first_name' | 'last_name' | 'date_of_birth']: Pick<ResDriverProfile, Member>;
} & {
  [Member in 'city' | 'postal']: Pick<Partial<Address>, Member>;
} & {
  [Member in PlaceMember as `address.${Member}` | `drivers_license.${Member}`]: Pick<
    Partial<Address>,
    Member
  >;
} & {
  [Member in 'license_expiration_date' | 'license_issue_date' | 'license_number']: Pick<
    NonNullable<ResDriverProfile['drivers_license']>,
    Member
  >;
} & {
  email: { email?: string };
  /** One phone or line goes in front of the others; a list replaces them. */
  phones: { phones: Phone | Phone[] };
  street_addresses: { street_addresses: string | string[] };
};

/** Who will drive. */
export const driverProfileState: Slice<
  DriverSource,
  DriverValues,
  Record<keyof DriverValues | 'contact' | 'address' | 'drivers_license', unknown>
> = pendingSlice;

type FindArgs = ServiceArgs<{ is_oci?: boolean }>;

/** Finds a renter and keeps the profile, which is then also the result. */
export function searchProfileByDriverLicense(
  data: FindArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<FoundProfileAnswer>>>;
export function searchProfileByDriverLicense() {
  return pendingThunk;
}

export function searchRenterByMembership(
  data: FindArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<FoundProfileAnswer>>>;
export function searchRenterByMembership() {
  return pendingThunk;
}

/** Sends the driver as a change of the profile, and keeps the server's copy. */
export function driverProfileModify(opts?: RequestOpts): Thunk<Promise<RequestResult<WholeSessionAnswer>>>;
export function driverProfileModify() {
  return pendingThunk;
}
