// Filled next.
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession, ProfileModification, WholeSessionAnswer } from '../../records';
import type { RequestResult, ServiceArgs } from '../../request/types';
import type { SetStateAction } from '../../store/actions';
import { below } from '../../store/key-path';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';
import { setNuviState } from '../nuvi-state';

const MODIFY = STATE.UI.PROFILE.MODIFY.PATH;

export const profileModifyPaths = {
  loyalty_number: below(MODIFY, 'loyalty_number'),
  address: below(MODIFY, 'address'),
  contact: below(MODIFY, 'contact'),
  date_of_birth: below(MODIFY, 'date_of_birth'),
  drivers_license: below(MODIFY, 'drivers_license'),
  payment: below(MODIFY, 'payment'),
};

// Where a session has the signed-in member.
export const PRAX_PROFILE = inSession('prax.profile');
export const praxProfilePaths = {
  userLoyaltyIdPath: inSession('prax.profile.profile.basic_profile.loyalty_data.loyalty_number'),
  userDateOfBirth: inSession('prax.profile.profile.basic_profile.date_of_birth'),
  userContactPath: inSession('prax.profile.contact_profile'),
  userAddressPath: inSession('prax.profile.address_profile'),
  userLicensePath: inSession('prax.profile.license_profile'),
};

type LoyaltyPart = Pick<ProfileModification, 'loyalty_number'>;
type ContactPart = Pick<ProfileModification, 'contact'>;
type AddressPart = Pick<ProfileModification, 'address'>;
type LicensePart = Pick<ProfileModification, 'drivers_license'>;

export interface ProfileModifyParts {
  loyaltyState?: LoyaltyPart;
  contactState?: ContactPart;
  addressState?: AddressPart;
  licenseState?: LicensePart;
}

export const setProfileLoyaltyState = (part: LoyaltyPart): SetStateAction =>
  setNuviState(profileModifyPaths.loyalty_number, part.loyalty_number);
export const setProfileContactState = (part: ContactPart): SetStateAction =>
  setNuviState(profileModifyPaths.contact, part.contact);
export const setProfileAddressState = (part: AddressPart): SetStateAction =>
  setNuviState(profileModifyPaths.address, part.address);
export const setProfileLicenseState = (part: LicensePart): SetStateAction =>
  setNuviState(profileModifyPaths.drivers_license, part.drivers_license);

export const clearProfileLoyaltyState = (): SetStateAction => setNuviState(profileModifyPaths.loyalty_number);
export const clearProfileContactState = (): SetStateAction => setNuviState(profileModifyPaths.contact);
export const clearProfileAddressState = (): SetStateAction => setNuviState(profileModifyPaths.address);
export const clearProfileLicenseState = (): SetStateAction =>
  setNuviState(profileModifyPaths.drivers_license);
export const clearProfileModify = (): SetStateAction => setNuviState(MODIFY, {});

type Session = StoredRecord<NuviSession>;

export function getProfileLoyaltyState(session: Session): LoyaltyPart;
export function getProfileLoyaltyState() {
  return {};
}

export function getProfileContactState(session: Session): ContactPart;
export function getProfileContactState() {
  return {};
}

export function getProfileAddressState(session: Session): AddressPart;
export function getProfileAddressState() {
  return {};
}

export function getProfileLicenseState(session: Session): LicensePart;
export function getProfileLicenseState() {
  return {};
}

/** Writes the parts that are there, as one change. */
export function setUIProfileModifyState(parts?: ProfileModifyParts): Thunk<unknown>;
export function setUIProfileModifyState() {
  return pendingThunk;
}

export function setProfileModifyState(parts?: ProfileModifyParts): Thunk;
export function setProfileModifyState() {
  return pendingThunk;
}

/** What a member is changing on the profile. Each type takes its own part of the value. */
export const profileModifyState: Slice<
  ProfileModifyParts,
  Record<'loyalty_number' | 'address' | 'contact' | 'drivers_license', ProfileModifyParts>
> = pendingSlice;

/** Fills it from the session, or from the given one. */
export function hydrateUIProfileModifyState(options?: { actionSession?: NuviSession | null }): Thunk<unknown>;
export function hydrateUIProfileModifyState() {
  return pendingThunk;
}

/** Sends the changes, with the given values over them. */
export function profileModify(
  values?: ProfileModification,
  entryOptions?: ServiceArgs['opts'],
): Thunk<Promise<RequestResult<WholeSessionAnswer>>>;
export function profileModify() {
  return pendingThunk;
}
