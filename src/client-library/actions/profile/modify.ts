/*
 * Collects the changes a member makes to the profile, fills them from the member's session record
 * and sends them. The getters wrap each session value as a part, setParts turns the parts that are
 * there into writes, and a batch applies these as one change. Forms change the same record through
 * the slice. profileModify reads it at dispatch, so changes must be in the store by then.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession, ProfileModification, WholeSessionAnswer } from '../../records';
import { request } from '../../request/request';
import type { RequestResult, ServiceArgs } from '../../request/types';
import { tovoProfileServices } from '../../services/profile';
import type { SetStateAction } from '../../store/actions';
import { batchActions } from '../../store/batch-actions';
import { below } from '../../store/key-path';
import type { StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { isObjectEmpty } from '../../utils/records';
import type { HydrationSource } from '../hydration-source';
import { sessionFor } from '../hydration-source';
import { setNuviState } from '../nuvi-state';
import { makeSlice, write } from '../slice';

const MODIFY = STATE.UI.PROFILE.MODIFY.PATH;

/**
 * The last key of each path is also the field name in the request, because profileModify spreads
 * the record at MODIFY into the payload.
 */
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
/**
 * The loyalty number and the date of birth lie in basic_profile, inside a second `profile`;
 * contact, address and licence are direct members of prax.profile.
 */
export const praxProfilePaths = {
  userLoyaltyIdPath: inSession('prax.profile.profile.basic_profile.loyalty_data.loyalty_number'),
  userDateOfBirth: inSession('prax.profile.profile.basic_profile.date_of_birth'),
  userContactPath: inSession('prax.profile.contact_profile'),
  userAddressPath: inSession('prax.profile.address_profile'),
  userLicensePath: inSession('prax.profile.license_profile'),
};

/**
 * A part keeps its value under the field's name, so an empty part {} can say that the session had
 * nothing.
 */
type LoyaltyPart = Pick<ProfileModification, 'loyalty_number'>;
type ContactPart = Pick<ProfileModification, 'contact'>;
type AddressPart = Pick<ProfileModification, 'address'>;
type LicensePart = Pick<ProfileModification, 'drivers_license'>;

/**
 * These names differ from the slice's types: set('address', ...) looks for addressState,
 * set('drivers_license', ...) for licenseState.
 */
export interface ProfileModifyParts {
  loyaltyState?: LoyaltyPart;
  contactState?: ContactPart;
  addressState?: AddressPart;
  licenseState?: LicensePart;
}

/**
 * The setters unwrap their part: { loyalty_number: '7' } writes '7'. A part without its member
 * writes undefined over what was stored.
 */
export const setProfileLoyaltyState = (part: LoyaltyPart): SetStateAction =>
  setNuviState(profileModifyPaths.loyalty_number, part.loyalty_number);
export const setProfileContactState = (part: ContactPart): SetStateAction =>
  setNuviState(profileModifyPaths.contact, part.contact);
export const setProfileAddressState = (part: AddressPart): SetStateAction =>
  setNuviState(profileModifyPaths.address, part.address);
export const setProfileLicenseState = (part: LicensePart): SetStateAction =>
  setNuviState(profileModifyPaths.drivers_license, part.drivers_license);

/**
 * Without a second argument the value written is undefined, whereas clearProfileModify puts an
 * empty record in place of all the changes.
 */
export const clearProfileLoyaltyState = (): SetStateAction => setNuviState(profileModifyPaths.loyalty_number);
export const clearProfileContactState = (): SetStateAction => setNuviState(profileModifyPaths.contact);
export const clearProfileAddressState = (): SetStateAction => setNuviState(profileModifyPaths.address);
export const clearProfileLicenseState = (): SetStateAction =>
  setNuviState(profileModifyPaths.drivers_license);
export const clearProfileModify = (): SetStateAction => setNuviState(MODIFY, {});

type Session = StoredRecord<NuviSession>;

/**
 * A missing or empty number gives {}, which setParts then skips. The other three getters follow
 * the same pattern.
 */
export function getProfileLoyaltyState(session: Session): LoyaltyPart {
  const loyalty_number = readPlain(session, praxProfilePaths.userLoyaltyIdPath);
  return loyalty_number ? { loyalty_number } : {};
}

export function getProfileContactState(session: Session): ContactPart {
  const contact = readPlain(session, praxProfilePaths.userContactPath);
  return contact ? { contact } : {};
}

export function getProfileAddressState(session: Session): AddressPart {
  const address = readPlain(session, praxProfilePaths.userAddressPath);
  return address ? { address } : {};
}

export function getProfileLicenseState(session: Session): LicensePart {
  const drivers_license = readPlain(session, praxProfilePaths.userLicensePath);
  return drivers_license ? { drivers_license } : {};
}

/** Writes the parts that are there, as one change. */
export function setUIProfileModifyState(parts: ProfileModifyParts = {}): Thunk<unknown> {
  return dispatch => {
    const actions = setParts(parts);
    // With no part to write nothing is dispatched, so subscribers are not called for an empty
    // batch.
    return actions.length > 0 ? dispatch(batchActions(...actions)) : undefined;
  };
}

/**
 * Drops the result of the batch, so that the thunk fits what the slice expects of setWhole.
 * Writing whole adds to the record here: parts that are not given keep their stored values.
 */
export function setProfileModifyState(parts?: ProfileModifyParts): Thunk {
  return dispatch => {
    dispatch(setUIProfileModifyState(parts));
  };
}

/** What a member is changing on the profile. Each type takes its own part of the value. */
export const profileModifyState = makeSlice<
  ProfileModifyParts,
  Record<'loyalty_number' | 'address' | 'contact' | 'drivers_license', ProfileModifyParts>
>({
  setWhole: setProfileModifyState,
  clearWhole: () => write(clearProfileModify()),
  members: {
    loyalty_number: {
      // Picks its own part and ignores the others. Without loyaltyState nothing is written. An
      // empty part {} does count here, unlike in setParts, and writes undefined.
      set: ({ loyaltyState }) => write(...setPart(setProfileLoyaltyState, loyaltyState)),
      unset: () => write(clearProfileLoyaltyState()),
    },
    address: {
      set: ({ addressState }) => write(...setPart(setProfileAddressState, addressState)),
      unset: () => write(clearProfileAddressState()),
    },
    contact: {
      set: ({ contactState }) => write(...setPart(setProfileContactState, contactState)),
      unset: () => write(clearProfileContactState()),
    },
    drivers_license: {
      set: ({ licenseState }) => write(...setPart(setProfileLicenseState, licenseState)),
      unset: () => write(clearProfileLicenseState()),
    },
  },
  isSilent: true,
});

/** Fills it from the session, or from the given one. A guest changes nothing. */
export function hydrateUIProfileModifyState(source: HydrationSource = {}): Thunk<unknown> {
  return (dispatch, getState) => {
    const session = sessionFor(getState(), source);
    // Returns before the clearing below, so for a guest the stored changes stay and no subscriber
    // is called.
    if (session.getIn(PRAX_PROFILE) == null) return undefined;
    // Say the member before left loyalty_number '7' and a contact, and this session has an address
    // and a licence. The batch empties the record first and then writes the two new parts, so only
    // address and licence remain. Clearing last would wipe them too.
    const parts = {
      loyaltyState: getProfileLoyaltyState(session),
      contactState: getProfileContactState(session),
      addressState: getProfileAddressState(session),
      licenseState: getProfileLicenseState(session),
    };
    // Nothing of another member may stay.
    return dispatch(batchActions(clearProfileModify(), ...setParts(parts)));
  };
}

/** Sends the changes, with the given values over them. */
export function profileModify(
  values?: ProfileModification,
  entryOptions: ServiceArgs['opts'] = {},
): Thunk<Promise<RequestResult<WholeSessionAnswer>>> {
  return (dispatch, getState) => {
    // The merge is shallow: a given address replaces the stored address as a whole, so with {
    // city: 'Southport' } over { city: 'Northport', postal: '1' } the postal code is not sent. A
    // key given as undefined also hides the stored value. The given values are not written to the
    // store.
    const payload = { ...readPlain(getState(), MODIFY), ...values };
    return dispatch(request({ service: tovoProfileServices.modify, data: { payload, opts: entryOptions } }));
  };
}

/**
 * Gives at most one write for each part, as a list to spread into a batch. Empty parts are left
 * out because writing them would put undefined over a stored value.
 */
function setParts(parts: ProfileModifyParts): SetStateAction[] {
  const { loyaltyState, contactState, addressState, licenseState } = parts;
  return [
    ...(isObjectEmpty(loyaltyState) ? [] : setPart(setProfileLoyaltyState, loyaltyState)),
    ...(isObjectEmpty(contactState) ? [] : setPart(setProfileContactState, contactState)),
    ...(isObjectEmpty(addressState) ? [] : setPart(setProfileAddressState, addressState)),
    ...(isObjectEmpty(licenseState) ? [] : setPart(setProfileLicenseState, licenseState)),
  ];
}

/**
 * Returns a list of one write or none, so callers can spread it without asking whether the part
 * was there.
 */
const setPart = <Part>(set: (part: Part) => SetStateAction, part: Part | undefined) =>
  part ? [set(part)] : [];
