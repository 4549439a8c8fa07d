/*
 * Serves two forms about a renter: the search by driving licence and the details to confirm. Each
 * form is a map from field names to state paths. The two getters work out form values from a
 * session without writing them, so a caller has to set them on the matching form before the
 * senders can use them.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession, ReplacementDriver } from '../../records';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { State, StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import type { FormOf } from '../form';
import { fillForm, makeForm } from '../form';
import { PRAX_PROFILE } from '../profile/modify';
import { sendEntered } from './send-entered';

type Session = StoredRecord<NuviSession>;

const { SEARCH_BY_DRIVER_LICENSE: SEARCH, CONFIRM } = STATE.UI.REPLACEMENT.DRIVER;

/**
 * The keys are the form's field names and the values are where each is stored. FormOf derives the
 * type of the form's value from this map, so a new field needs a line here.
 */
export const driverSearchFields = {
  country: SEARCH.COUNTRY,
  issuing_authority: SEARCH.ISSUING_AUTHORITY,
  driver_license_number: SEARCH.DRIVER_LICENSE_NUMBER,
};

const detailFields = {
  email: CONFIRM.EMAIL,
  phone: CONFIRM.PHONE,
  address_postal: CONFIRM.ADDRESS_POSTAL,
  address_city: CONFIRM.ADDRESS_CITY,
  address_country_subdivision_code: CONFIRM.ADDRESS_COUNTRY_SUBDIVISION_CODE,
  address_country_code: CONFIRM.ADDRESS_COUNTRY_CODE,
  address_street_address: CONFIRM.ADDRESS_STREET_ADDRESS,
  address_street_address_two: CONFIRM.ADDRESS_STREET_ADDRESS_TWO,
  drivers_license_country_code: CONFIRM.DRIVERS_LICENSE_COUNTRY_CODE,
  drivers_license_country_subdivision_code: CONFIRM.DRIVERS_LICENSE_COUNTRY_SUBDIVISION_CODE,
  drivers_license_number: CONFIRM.DRIVERS_LICENSE_NUMBER,
  drivers_license_date_of_birth: CONFIRM.DRIVERS_LICENSE_DATE_OF_BIRTH,
  drivers_license_expiration_date: CONFIRM.DRIVERS_LICENSE_EXPIRATION_DATE,
  drivers_license_issue_date: CONFIRM.DRIVERS_LICENSE_ISSUE_DATE,
  sdk_hard_fail: CONFIRM.SDK_HARD_FAIL,
};

/** With what the renter is looked for. */
const searchByDriverLicenseState = makeForm(driverSearchFields);

/** The renter's details. Writing them whole clears what the value lacks. */
export const confirmState = makeForm(detailFields, details => fillForm(detailFields, details));

/** Only members are looked for again. */
export function getSearchByDriverLicenseState(
  session: Session,
): FormOf<typeof driverSearchFields> | undefined {
  // The loyalty code may stand with the driver or on the ticket, and either one makes the renter a
  // member.
  const isMember =
    readPlain(
      session,
      inSession('replacement.driver_info.profile.basic_profile.loyalty_data.loyalty_code'),
    ) || readPlain(session, inSession('replacement.ticket.profile_details.loyalty_data.loyalty_code'));
  const license = readPlain(session, inSession('replacement.driver_info.license_profile'));
  // The licence is read from the driver info alone, so a member known only from the ticket gives
  // undefined here.
  if (!isMember || !license) return undefined;
  // Renames the licence's members to the search form's fields: its country_subdivision_code
  // becomes the issuing authority.
  return {
    country: license.country_code,
    issuing_authority: license.country_subdivision_code,
    driver_license_number: license.license_number,
  };
}

/** The renter who was found. A signed-in member whose licence has expired comes from the own profile. */
export function getDriverConfirmState(
  session: Session,
  state: State,
): FormOf<typeof detailFields> | undefined {
  const { EXPIRATION_DATE_UPDATE_REQUIRED, DRIVE_INFO } = STATE.REPLACEMENT;
  const isExpired = readPlain(session, EXPIRATION_DATE_UPDATE_REQUIRED);
  const found = readPlain(session, DRIVE_INFO.PATH);
  // Undefined means there is nobody to show, which differs from a form whose fields are all
  // undefined.
  if (!isExpired && !found) return undefined;

  // The expired case wins even if a driver was found. If that session has no profile, the empty
  // record lets the lookups below run, and each field comes out undefined.
  const driver: ReplacementDriver = (isExpired ? readPlain(session, PRAX_PROFILE) : found) ?? {};
  const { contact_profile: contact, address_profile: address, license_profile: license } = driver;
  const countries = readPlain(state, STATE.TOVO.LOCATION.COUNTRIES)?.countries;
  // The country list may not be loaded yet, in which case there is no match and the licence's own
  // code is used below.
  const country = countries?.find(({ country_code }) => country_code === license?.country_code);
  // With a listed country { country_code: 'US', country_iso3_code: 'USA' } a licence of 'US' gives
  // 'USA', and without the entry it stays 'US'. The address keeps its code as it is. Of several
  // phones the first is taken, and of the street lines the first two.
  return {
    email: contact?.email,
    phone: contact?.phones?.[0],
    address_postal: address?.postal,
    address_city: address?.city,
    address_country_subdivision_code: address?.country_subdivision_code,
    address_country_code: address?.country_code,
    address_street_address: address?.street_addresses?.[0],
    address_street_address_two: address?.street_addresses?.[1],
    drivers_license_country_code: country?.country_iso3_code || license?.country_code,
    drivers_license_country_subdivision_code: license?.country_subdivision_code,
    drivers_license_number: license?.license_number,
    drivers_license_date_of_birth: license?.date_of_birth || license?.birth_date,
    drivers_license_expiration_date: license?.license_expiration_date,
    drivers_license_issue_date: license?.license_issue_date,
  };
}

/**
 * Hands over the path of the whole search record, so its three fields go together and no value is
 * read at this point.
 */
function searchByDriverLicense(): Thunk<Promise<RequestResult<unknown>>> {
  return sendEntered(tovoReplacementServices.searchByDriverLicense, SEARCH.PATH);
}

function driverConfirm(): Thunk<Promise<RequestResult<unknown>>> {
  return sendEntered(tovoReplacementServices.driverConfirm, CONFIRM.PATH);
}

/**
 * The bundle for callers. The getters and the search fields are left out of it and are exported by
 * name.
 */
export const driver = { confirmState, driverConfirm, searchByDriverLicense, searchByDriverLicenseState };
