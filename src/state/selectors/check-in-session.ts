/*
 * Reads the session's check-in for the screens: the check-in itself, its ticket and its driver,
 * together with the booking and the member's profile they are compared with. Most selectors fetch
 * a single path, either in persistent form or as plain data, and a second argument stands in when
 * nothing is there. The others combine such selectors, to choose between two sources, to filter or
 * to reshape. Nothing here changes the state. The payment selectors are exported along with these,
 * so importers find both in one place.
 */
import { Map } from 'immutable';
import type { KeyPath, StoredRecord } from '@/client-library';
import type {
  Address,
  BasicProfile,
  Branch,
  CheckIn,
  CheckInDriver,
  CheckInLicense,
  CheckInPolicyCode,
  CheckInTicket,
  ContactProfile,
  ContractDetails,
  ImageTemplate,
  NationalId,
  Profile,
  TicketVehicle,
  TovoSession,
} from '@/client-library/records';
import { policyCategories } from '@/foundation/constants/app';
import type { Selector } from '../selecting';
import {
  below,
  createRecordSelector,
  createSelector,
  filledAt,
  key,
  listAt,
  plainAt,
  valueAt,
} from '../selecting';

export * from './check-in-payment';

/**
 * The type behind the check-in under tovo, which is a different branch from the session's own
 * check_in. The missing case is taken out here and put back by the selector that reads it.
 */
type CheckInState = NonNullable<TovoSession['check_in']>;

// The check-in

const noCheckIn: StoredRecord<Partial<CheckIn>> = Map<string, unknown>();

/** In its persistent form; empty without a check-in. */
export const selectSessionCheckIn: Selector<StoredRecord<Partial<CheckIn>>> = valueAt(
  key('nuvi.session.check_in'),
  noCheckIn,
);
/**
 * Gives an object with the flag under its own name, not the bare flag. Without a check-in the flag
 * is false, so no ID is asked for.
 */
export const selectNationalIDFlags = createRecordSelector({
  nationalIdRequired: valueAt(key('nuvi.session.check_in.national_id_required'), false),
});
/** The ticket's list counts even when it is empty: the driver's stands in only for one that is missing. */
export const selectNationalIdDetails: Selector<NationalId | undefined> = createSelector(
  [
    plainAt(key('nuvi.session.check_in.ticket.driver_info.national_ids')),
    plainAt(key('nuvi.session.check_in.driver_info.national_ids')),
  ],
  (ofTicket, ofDriver) => (ofTicket ?? ofDriver)?.[0],
);
/**
 * Read from the booking and not from the check-in, so it can be answered before there is a
 * check-in.
 */
export const selectSessionIsCheckInEligible = filledAt(
  key('nuvi.session.prax.reservation.frictionless_data.universal_check_in_eligible'),
  false,
);
/** "Digital signature": the rental terms are signed electronically. */
export const selectESignatureIsEligible = valueAt(
  key('nuvi.session.check_in.analytics_process_scenario'),
  '',
);
export const selectCheckinYoungDriver = valueAt(key('nuvi.session.check_in.young_renter_fee_modal'), '');
export const selectLocalAddendum = valueAt(
  key('nuvi.session.check_in.local_addendum.rental_local_addenda'),
  '',
);
/**
 * Has no fallback: callers must expect undefined.
 */
export const selectAvailablePaymentMethod = plainAt(key('nuvi.session.check_in.available_payment_method'));

/**
 * The common source of the policy selectors below. They can filter it without a check because an
 * absent list is read as an empty one.
 */
const selectAllPolicies = listAt(key('nuvi.session.check_in.policies'));
/**
 * Builds a selector for one code. It keeps all policies with that code in their given order, so
 * the result is an array even for a single match, and an empty array when none fits. For REQ4 the
 * check-in 70001 gives one policy.
 */
const selectPolicies = (policyCode: CheckInPolicyCode) =>
  createSelector([selectAllPolicies], policies => policies.filter(({ code }) => code === policyCode));

/**
 * These six are made once, when the module loads, and differ only in the code they compare with.
 */
export const selectCISAPolicy = selectPolicies(policyCategories.CISA);
export const selectCIPTPolicy = selectPolicies(policyCategories.CIPT);
export const selectWSCIPolicy = selectPolicies(policyCategories.WSCI);
export const selectREQ3Policy = selectPolicies(policyCategories.REQ3);
export const selectREQ4Policy = selectPolicies(policyCategories.REQ4);
export const selectREQ5Policy = selectPolicies(policyCategories.REQ5);
/** In its persistent form. */
export const selectTovoCheckIn: Selector<StoredRecord<CheckInState> | undefined> = valueAt(
  key('nuvi.session.tovo.check_in'),
);
/**
 * The declined protections are stored as objects, of which only the codes are passed on. Their
 * order is kept, not sorted here.
 */
export const selectDeclinedProtectionCodes: Selector<string[]> = createSelector(
  [listAt(key('nuvi.session.tovo.check_in.declined_protections'))],
  protections => protections.map(({ code }) => code),
);

// Its ticket

/** In its persistent form. */
export const selectCheckInTicket: Selector<StoredRecord<CheckInTicket> | undefined> = valueAt(
  key('nuvi.session.check_in.ticket'),
);
/**
 * The same path as the selector above, but as a plain object, whose fields are read directly. The
 * two forms can't be swapped without changing the callers.
 */
export const selectCheckInTicketObject: Selector<CheckInTicket | undefined> = plainAt(
  key('nuvi.session.check_in.ticket'),
);
/**
 * A second name for the very same function, so a change to one is a change to both.
 */
export const selectCheckInRentalData = selectCheckInTicketObject;
/**
 * The empty text matters to the comparisons with the booking's number: when both numbers are
 * missing they count as equal, so a caller needs a further condition before it relies on the
 * match.
 */
export const selectConfirmationNumber = valueAt(key('nuvi.session.check_in.ticket.confirmation_number'), '');
/**
 * Without a ticket the answer is no.
 */
export const selectDebitCardAllowed = valueAt(key('nuvi.session.check_in.ticket.debit_card_allowed'), false);
/** In its persistent form. */
export const selectCheckInCarClassDetails: Selector<StoredRecord<TicketVehicle> | undefined> = valueAt(
  key('nuvi.session.check_in.ticket.car_class_details'),
);
/**
 * Unlike the name and the model below, a missing code is undefined and not an empty text.
 */
export const selectCheckInCarClassCode = valueAt(key('nuvi.session.check_in.ticket.car_class_details.code'));
export const selectCheckInCarClass = plainAt(key('nuvi.session.check_in.ticket.car_class_details'));
export const selectCheckInCarClassData: Selector<{
  name: string;
  makeModel: string;
  /**
   * The image stays in its persistent form while its neighbours are plain text, so it has to be
   * read with get. It is undefined when the vehicle has none.
   */
  image?: StoredRecord<ImageTemplate>;
}> = createRecordSelector({
  name: valueAt(key('nuvi.session.check_in.ticket.car_class_details.name'), ''),
  makeModel: valueAt(key('nuvi.session.check_in.ticket.car_class_details.make_model_or_similar_text'), ''),
  image: valueAt(key('nuvi.session.check_in.ticket.car_class_details.image')),
});
export const selectCheckInVehicleUpgrade = plainAt(
  key('nuvi.session.check_in.ticket.next_upgrade_car_class'),
);

export const selectCheckInPickupLocation: Selector<Branch | undefined> = plainAt(
  key('nuvi.session.check_in.ticket.pickup_location'),
);
export const selectCheckInReturnLocation: Selector<Branch | undefined> = plainAt(
  key('nuvi.session.check_in.ticket.return_location'),
);
export const selectCheckInPickupTime = valueAt(key('nuvi.session.check_in.ticket.pickup_time'), '');
/**
 * The empty text is falsy, and the choice between the times of the booking and those of the ticket
 * depends on that: without a return time the ticket's times are not used.
 */
export const selectCheckInReturnTime = valueAt(key('nuvi.session.check_in.ticket.return_time'), '');
export const selectCheckInMethodOfPickup = plainAt(key('nuvi.session.check_in.ticket.method_of_pickup'));
/**
 * A base path, to which below adds the last step.
 */
const ticketPath: KeyPath = key('nuvi.session.check_in.ticket');
/** By how much the pick-up can be moved, as the server says it. */
export const selectPickUpAdjustRange = plainAt(below(ticketPath, 'pickup_adjust_range'));
/**
 * A missing indicator, or no ticket at all, reads as false.
 */
export const selectSecureLotIndicator = valueAt(
  key('nuvi.session.check_in.ticket.pickup_location.secured_lot_indicator'),
  false,
);
export const selectOwnerEntityName = valueAt(
  key('nuvi.session.check_in.ticket.pickup_location.owner_entity_name'),
  '',
);
/**
 * The time zone is always a text, but the hours may be undefined, so callers must check before
 * they look up a day.
 */
export const selectPickUpLocationInfo: Selector<{ timezone: string; hours?: Branch['hours'] }> =
  createRecordSelector({
    timezone: valueAt(key('nuvi.session.check_in.ticket.pickup_location.time_zone_name'), ''),
    hours: plainAt(key('nuvi.session.check_in.ticket.pickup_location.hours')),
  });
export const selectCustomerFirstName = valueAt(
  key('nuvi.session.check_in.ticket.driver_info.first_name'),
  '',
);
/**
 * Kept inside the module: it serves only the comparison with the member's last name, and is passed
 * on as it is, without trimming or change of case.
 */
const selectTicketLastName = valueAt(key('nuvi.session.check_in.ticket.driver_info.last_name'));
/**
 * The driver as the ticket has it. The driver on file is stored beside the ticket, under the
 * check-in's own driver_info, and the two may differ.
 */
export const selectTicketCheckInDriverInfo = plainAt(key('nuvi.session.check_in.ticket.driver_info'));

// Its driver

export const selectCheckInDriverInfo: Selector<CheckInDriver | undefined> = plainAt(
  key('nuvi.session.check_in.driver_info'),
);
/**
 * Neither this nor the address may get a fallback. selectCheckInStartDriverInfo takes the ticket's
 * value with ??, which an empty object or text would keep from happening.
 */
export const selectCheckInLicenseProfile = plainAt(key('nuvi.session.check_in.driver_info.license_profile'));
export const selectCheckInAddressProfile = plainAt(key('nuvi.session.check_in.driver_info.address_profile'));
/** The ticket's own driver stands in for what is not on file. */
export const selectCheckInStartDriverInfo: Selector<{ licenseProfile?: CheckInLicense; address?: Address }> =
  createSelector(
    [
      selectCheckInLicenseProfile,
      selectCheckInAddressProfile,
      plainAt(key('nuvi.session.check_in.ticket.driver_info.license_profile')),
      plainAt(key('nuvi.session.check_in.ticket.driver_info.address')),
    ],
    (license, address, ticketLicense, ticketAddress) => ({
      licenseProfile: license ?? ticketLicense,
      address: address ?? ticketAddress,
    }),
  );
export const selectCheckInDriversLicenseData: Selector<{
  expirationDate: string;
  /**
   * Only the first line of the street, without city or postal code.
   */
  address: string;
  /**
   * Also false when no licence is on file, so false alone does not prove a valid licence.
   */
  isExpired: boolean;
}> = createRecordSelector({
  expirationDate: valueAt(
    key('nuvi.session.check_in.driver_info.license_profile.license_expiration_date'),
    '',
  ),
  address: valueAt(key('nuvi.session.check_in.driver_info.address_profile.street_addresses.0'), ''),
  isExpired: valueAt(key('nuvi.session.check_in.driver_info.license_profile.expired'), false),
});
/** The driver may not rent. */
export const selectCheckinDNR = valueAt(
  key('nuvi.session.check_in.driver_info.license_profile.do_not_rent_indicator'),
  false,
);
/**
 * Reads the same field as isExpired above, for callers that need nothing else.
 */
export const selectCheckinDLExpired = valueAt(
  key('nuvi.session.check_in.driver_info.license_profile.expired'),
  false,
);
/**
 * Taken over from the stored licence; no dates are compared here, so it does not follow a change
 * of the return time by itself.
 */
export const selectCheckinDLExpiringDuringReservation = valueAt(
  key('nuvi.session.check_in.driver_info.license_profile.expires_during_reservation'),
  false,
);

/** A member in the form of a check-in's driver. */
interface MatchingDriver extends Partial<Pick<BasicProfile, 'first_name' | 'last_name'>> {
  /**
   * Always filled: a member without contact data gets the e-mail '' and an empty list of phones.
   */
  contact_profile: Required<Pick<ContactProfile, 'email' | 'phones'>>;
  /**
   * The object is always there, but each of its fields may be undefined.
   */
  address_profile: Partial<Address>;
  /**
   * Missing when the member has no licence. Otherwise the member's birth_date is renamed to
   * date_of_birth, and a missing expiration date becomes an empty text.
   */
  license_profile?: CheckInLicense;
  /**
   * The names stand both in here and at the top level, filled from the same source, so that code
   * written for either form finds them.
   */
  profile: {
    basic_profile: Partial<
      Pick<BasicProfile, 'first_name' | 'last_name' | 'individual_id' | 'redemption_days_limit'>
    >;
    default_contract?: ContractDetails;
  };
}

/** The member, when the ticket's driver has the same last name. */
export const selectLastNameMatchDriverInfoPRAX: Selector<MatchingDriver | undefined> = createSelector(
  [selectTicketLastName, plainAt<Partial<Profile>>(key('nuvi.session.prax.profile'))],
  (lastName, member) => {
    const basic = member?.profile?.basic_profile;
    // Strict comparison: Lee and LEE are different people here. Without a member there is nothing
    // to compare, and the optional access covers a profile that lacks its basic part.
    if (!member || basic?.last_name !== lastName) return undefined;
    const { contact_profile: contact, address_profile: address, license_profile: license } = member;
    // The fields are copied one by one, so a new field of the member reaches the callers only once
    // it is named here and in MatchingDriver.
    return {
      address_profile: {
        postal: address?.postal,
        city: address?.city,
        country_code: address?.country_code,
        country_subdivision_code: address?.country_subdivision_code,
        street_addresses: address?.street_addresses,
      },
      contact_profile: {
        email: contact?.email ?? '',
        phones: (contact?.phones ?? []).map(({ phone_number, phone_type, priority }) => ({
          phone_number,
          phone_type,
          priority,
        })),
      },
      license_profile: license && {
        country_code: license.country_code,
        country_subdivision_code: license.country_subdivision_code,
        date_of_birth: license.birth_date,
        do_not_rent_indicator: license.do_not_rent_indicator,
        expired: license.expired,
        license_expiration_date: license.license_expiration_date ?? '',
        license_issue_date: license.license_issue_date,
        license_number: license.license_number,
      },
      profile: {
        basic_profile: {
          first_name: basic?.first_name,
          last_name: basic?.last_name,
          individual_id: basic?.individual_id,
          redemption_days_limit: basic?.redemption_days_limit,
        },
        default_contract: member.profile?.default_contract,
      },
      first_name: basic?.first_name,
      last_name: basic?.last_name,
    };
  },
);

/**
 * Cancelling and modifying are decided independently. After a check-in each needs both the
 * ticket's own permission and equal numbers on ticket and booking: ticket 70001 with booking 70001
 * passes its permissions on, while booking 70002 gets false for both. The booking's stored
 * eligibility is passed on in this form too.
 */
export interface ReservationEligibility {
  cancel: { allowed: boolean };
  modify: { allowed: boolean };
}

/** What the renter may still do with the booking in the session, once it is checked in. */
export const selectPostCheckInReservationEligibility: Selector<ReservationEligibility> = createSelector(
  [
    selectConfirmationNumber,
    valueAt(key('nuvi.session.prax.reservation.confirmation_number'), ''),
    valueAt(key('nuvi.session.check_in.ticket.incomplete_rental_allow_cancel'), false),
    valueAt(key('nuvi.session.check_in.ticket.incomplete_rental_allow_modify'), false),
  ],
  (checkedIn, booked, mayCancel, mayModify) => ({
    cancel: { allowed: checkedIn === booked && mayCancel },
    modify: { allowed: checkedIn === booked && mayModify },
  }),
);
