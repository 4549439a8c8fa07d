/*
 * Keeps the person who will drive, filled in by hand or taken from a profile on the server. Both
 * come together in `driverProfileState`: single members go to their own paths, and a whole profile
 * passes through `takeProfile`, which maps the server's layout to this one. The two searches share
 * `find`, and `driverProfileModify` sends the stored driver out; after a success they feed the
 * answer's profile to `takeProfile`, so it replaces what was typed.
 */
import { STATE } from '../../constants';
import { DEFAULT_STATE } from '../../constants/state-tree';
import type {
  Address,
  FoundProfile,
  FoundProfileAnswer,
  Phone,
  Profile,
  ResDriverProfile,
  WholeSessionAnswer,
} from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { tovoProfileServices } from '../../services/profile';
import type { KeyPath } from '../../store/key-path';
import { below } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { get } from '../../utils/records';
import { deleteNuviState, setNuviState } from '../nuvi-state';
import { makeSlice, member, members, write } from '../slice';
import { praxOf } from './prax';

const { DRIVER_PROFILE } = STATE.UI.RESERVATIONS;
const CONTACT = below(DRIVER_PROFILE, 'contact');
const ADDRESS = below(DRIVER_PROFILE, 'address');
const LICENSE = below(DRIVER_PROFILE, 'drivers_license');

/**
 * The targets for the setters below and for `SOURCES`. Address and licence have places of the same
 * name, so the groups keep them apart.
 */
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

/**
 * Value types by the name that `set` takes. The place members carry a prefix, because both groups
 * have them, but the value's key stays bare: `address.country_code` is set with `{ country_code:
 * 'GB' }`.
 */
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

/**
 * These are key paths, not the driver's values.
 */
const { contact, address, drivers_license } = driverProfilePaths;

/** Who will drive. */
export const driverProfileState = makeSlice<
  DriverSource,
  DriverValues,
  Record<keyof DriverValues | 'contact' | 'address' | 'drivers_license', unknown>
>({
  setWhole: takeProfile,
  // The arrow matters: `empty` is a constant defined further down, and reading it while this
  // module loads would throw.
  clearWhole: () => write(empty),
  members: {
    ...members({
      first_name: driverProfilePaths.first_name,
      last_name: driverProfilePaths.last_name,
      date_of_birth: driverProfilePaths.date_of_birth,
      email: contact.email,
      city: address.city,
      postal: address.postal,
      license_expiration_date: drivers_license.license_expiration_date,
      license_issue_date: drivers_license.license_issue_date,
      license_number: drivers_license.license_number,
    }),
    'address.country_code': member(address.country_code, 'country_code'),
    'address.country_name': member(address.country_name, 'country_name'),
    'address.country_subdivision_code': member(address.country_subdivision_code, 'country_subdivision_code'),
    'address.country_subdivision_name': member(address.country_subdivision_name, 'country_subdivision_name'),
    'drivers_license.country_code': member(drivers_license.country_code, 'country_code'),
    'drivers_license.country_name': member(drivers_license.country_name, 'country_name'),
    'drivers_license.country_subdivision_code': member(
      drivers_license.country_subdivision_code,
      'country_subdivision_code',
    ),
    'drivers_license.country_subdivision_name': member(
      drivers_license.country_subdivision_name,
      'country_subdivision_name',
    ),
    phones: {
      // What happens depends on the value: one phone is added, a list takes over.
      set: ({ phones }) => putInFront(contact.phones, phones),
      unset: () => write(deleteNuviState(contact.phones)),
    },
    street_addresses: {
      set: ({ street_addresses }) => putInFront(address.street_addresses, street_addresses),
      // Removes the key, whereas clearing the whole `address` leaves an empty record.
      unset: () => write(deleteNuviState(address.street_addresses)),
    },
    contact: { unset: () => write(setNuviState(CONTACT, {})) },
    address: { unset: () => write(setNuviState(ADDRESS, {})) },
    drivers_license: { unset: () => write(setNuviState(LICENSE, {})) },
  },
});

/**
 * `is_oci` marks a search for online check-in, and `find` also reads it to know where the answer
 * holds the profile.
 */
type FindArgs = ServiceArgs<{ is_oci?: boolean }>;

/** Finds a renter and keeps the profile, which is then also the result. */
export function searchProfileByDriverLicense(
  data: FindArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<FoundProfileAnswer>>> {
  return find(tovoProfileServices.searchProfileByDriverLicense, data, opts);
}

export function searchRenterByMembership(
  data: FindArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<FoundProfileAnswer>>> {
  return find(tovoProfileServices.searchRenterByMembership, data, opts);
}

/** Sends the driver as a change of the profile, and keeps the server's copy. */
export function driverProfileModify(opts?: RequestOpts): Thunk<Promise<RequestResult<WholeSessionAnswer>>> {
  return async (dispatch, getState) => {
    // The whole stored driver is sent in this module's own layout, not in the one that `SOURCES`
    // reads from.
    const payload = readPlain(getState(), DRIVER_PROFILE);
    const result = await dispatch(request({ service: tovoProfileServices.modify, data: { payload }, opts }));
    // An answer without a profile changes nothing, and neither does a refusal, so what was typed
    // is still there for another try.
    if (isSuccess(result)) dispatch(takeProfile(praxOf(result)?.profile));
    return result;
  };
}

/**
 * The service is a parameter because both searches treat their answers alike.
 */
function find(
  service: typeof tovoProfileServices.searchProfileByDriverLicense,
  data: FindArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<FoundProfileAnswer>>> {
  return async dispatch => {
    const result = await dispatch(request({ service, data, opts }));
    // Comes before the profile is looked for, since a refusal may carry profile data too.
    if (!isSuccess(result)) return result;
    // For online check-in the profile lies inside the answer; otherwise the answer is the profile.
    const found = data.endpoint?.is_oci ? result.tovo?.online_check_in_profile : result;
    dispatch(takeProfile(found));
    // Falls back to the full answer when a check-in answer has no profile. In that case
    // `takeProfile` got undefined and wrote nothing.
    return found ?? result;
  };
}

/**
 * Resets to the initial state's driver, so that clearing and starting anew look the same.
 */
const empty = setNuviState(DRIVER_PROFILE, DEFAULT_STATE.nuvi.ui.reservations.driver_profile);

/** Where a server's profile has what is kept here. */
const SOURCES: [source: string, path: KeyPath][] = [
  ['profile.basic_profile.first_name', driverProfilePaths.first_name],
  ['profile.basic_profile.last_name', driverProfilePaths.last_name],
  ['profile.basic_profile.date_of_birth', driverProfilePaths.date_of_birth],
  ['contact_profile.email', contact.email],
  ['contact_profile.phones', contact.phones],
  ['address_profile.street_addresses', address.street_addresses],
  ['address_profile.city', address.city],
  ['address_profile.country_subdivision_code', address.country_subdivision_code],
  ['address_profile.country_subdivision_name', address.country_subdivision_name],
  ['address_profile.country_code', address.country_code],
  ['address_profile.country_name', address.country_name],
  ['address_profile.postal', address.postal],
  ['license_profile.license_number', drivers_license.license_number],
  ['license_profile.license_expiration_date', drivers_license.license_expiration_date],
  ['license_profile.country_subdivision_code', drivers_license.country_subdivision_code],
  ['license_profile.country_subdivision_name', drivers_license.country_subdivision_name],
  ['license_profile.country_code', drivers_license.country_code],
  ['license_profile.country_name', drivers_license.country_name],
  ['license_profile.license_issue_date', drivers_license.license_issue_date],
];

/** Replaces the driver. A profile that says nothing of one changes nothing. */
function takeProfile(profile?: DriverSource): Thunk {
  // Turns each source that has a value into one write, and the others into an empty list, which
  // `flatMap` drops.
  const actions = SOURCES.flatMap(([source, path]) => {
    const value = get(profile, source);
    // Empty strings and null are skipped, but an empty list is truthy and gets written.
    return value ? setNuviState(path, value) : [];
  });
  // The reset has to come first, or it would wipe the new values. It also removes old members that
  // the profile lacks: a stored email is gone after a profile without one. With no values found,
  // the reset is left out too.
  return actions.length > 0 ? write(empty, ...actions) : write();
}

/** A list replaces the stored one. */
function putInFront<Item>(path: KeyPath<Item[]>, given: Item | Item[]): Thunk {
  // Reads the list on dispatch, so that two calls in a row build on each other.
  return (dispatch, getState) => {
    // With '1' stored, giving '2' makes `['2', '1']`. A missing list counts as empty, and an equal
    // entry is not looked for, so giving '2' again would store it twice. The old list is copied,
    // not changed.
    const list = Array.isArray(given) ? given : [given, ...(readPlain(getState(), path) ?? [])];
    dispatch(setNuviState<unknown>(path, list));
  };
}
