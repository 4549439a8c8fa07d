/*
 * Turns a stored member into the records that a client reads. The profile is put together from
 * smaller records for address, licence, phones and payment methods, which add country names and
 * work out what has expired. Several of these are exported and return plain values, so masking
 * happens where the full profile is assembled. Dates are compared as text, which works because
 * they run from year to day with leading zeros.
 */
import type {
  Address,
  LicenseProfile,
  PaymentMethod,
  Phone,
  Profile,
} from '../../src/client-library/records';
import { contractDetails } from '../data/contracts';
import type { License, Member, StoredAddress, StoredPaymentMethod } from '../data/people';
import { ageOn } from '../data/time';
import { countryName, subdivisionName } from './countries';
import { mask, maskEmail } from './masks';

/** A member's own record, with contact and licence data masked. */
export function profileRecord(member: Member, today: string): Profile {
  // Without a contract this is expected to be empty, and then customer_details becomes an empty
  // object while default_contract stays undefined.
  const contract = contractDetails(member.contractNumber ?? '');
  // In license_profile the masked number and the real do_not_rent_indicator must follow the spread
  // of licenseRecord, which supplies the full number and false. Put before it, they would be
  // overwritten. The tier expires at the end of next year, so any day in 2025 gives 2026-12-31,
  // except for the tier Plus, which gets no date.
  return {
    messages: member.doNotRent
      ? [{ code: 'TARQ_LOGIN_ACCOUNT_ERROR', message: 'We cannot rent to you. Please call us.' }]
      : [],
    profile: {
      basic_profile: {
        first_name: member.firstName,
        last_name: member.lastName,
        age: ageOn(today, member.license.birthDate),
        individual_id: member.individualId,
        redemption_days_limit: 3,
        loyalty_data: {
          loyalty_number: member.number,
          loyalty_program: 'Kovara Plus',
          loyalty_code: 'KP',
          loyalty_tier: member.tier,
          loyalty_tier_expiration_date:
            member.tier === 'Plus' ? undefined : `${Number(today.slice(0, 4)) + 1}-12-31`,
          points_to_date: member.points,
          points_balance_status_type: member.pointsStatus,
          points_expire_soon: member.pointsExpireOn !== undefined,
          points_expiration_date: member.pointsExpireOn,
          activity_to_next_tier: member.nextTier && {
            loyalty_tier: member.nextTier.tier,
            next_tier_rental_days: member.nextTier.days,
            next_tier_rental_count: member.nextTier.rentals,
            remaining_rental_days: member.nextTier.days - member.thisYear.days,
            remaining_rental_count: member.nextTier.rentals - member.thisYear.rentals,
          },
          year_to_date_rental_counts: {
            number_of_rentals: member.thisYear.rentals,
            number_of_rental_days: member.thisYear.days,
          },
        },
      },
      customer_details: contract
        ? { contract_name: contract.contract_name, contract_number: contract.contract_number }
        : {},
      default_contract: contract,
    },
    contact_profile: {
      email: maskEmail(member.email),
      mask_email: maskEmail(member.email),
      phones: member.phones.map(maskedPhone),
    },
    address_profile: addressRecord(member.address),
    license_profile: {
      ...licenseRecord(member.license, today),
      license_number: mask(member.license.number),
      do_not_rent_indicator: member.doNotRent,
    },
    additional_data: { email_update_required: member.emailUpdateRequired },
    preference: { email_preference: { special_offers: member.specialOffers } },
    payment_profile: { payment_methods: paymentMethods(member, today) },
  };
}

/**
 * Keeps the stored fields and adds the two names. The subdivision is looked up together with its
 * country, since the same code can occur in several countries.
 */
export function addressRecord(address: StoredAddress): Address {
  return {
    ...address,
    country_name: countryName(address.country_code),
    country_subdivision_name: subdivisionName(address.country_code, address.country_subdivision_code),
  };
}

/**
 * Gives the licence number in full and do_not_rent_indicator as false, so a caller that needs the
 * mask or the member's real status has to set both afterwards, as profileRecord does.
 */
export function licenseRecord(license: License, today: string): LicenseProfile {
  // A licence counts as expired on its expiration date already: 2025-06-13 is expired when today
  // is 2025-06-13. One without a date doesn't expire.
  return {
    country_code: license.countryCode,
    country_name: countryName(license.countryCode),
    issuing_authority: license.issuingAuthority,
    country_subdivision_code: license.subdivisionCode,
    country_subdivision_name: subdivisionName(license.countryCode, license.subdivisionCode),
    license_number: license.number,
    license_issue_date: license.issueDate,
    license_expiration_date: license.expirationDate,
    birth_date: license.birthDate,
    expired: license.expirationDate !== undefined && license.expirationDate <= today,
    do_not_rent_indicator: false,
  };
}

/**
 * Leaves the number as it is and adds a country name only when the phone has a country code.
 */
export function phoneRecord(phone: Phone): Phone {
  return { ...phone, country_name: phone.country_code && countryName(phone.country_code) };
}

export function paymentMethods(member: Member, today: string): PaymentMethod[] {
  // These two fields replace the placeholders that paymentMethod sets, so they must come after the
  // spread. The sequence counts from 1 in stored order, and no method is preferred if the
  // preferred id matches none.
  return member.paymentMethods.map((method, index) => ({
    ...paymentMethod(method, today),
    preferred: method.id === member.preferredPaymentId,
    sequence: index + 1,
  }));
}

function maskedPhone(phone: Phone): Phone {
  const masked = mask(phone.phone_number);
  // The masked number has to follow the spread, or the full one from phoneRecord would remain.
  return { ...phoneRecord(phone), phone_number: masked, mask_phone_number: masked };
}

function paymentMethod(method: StoredPaymentMethod, today: string): PaymentMethod {
  // Placeholders for preferred and sequence, because a single method knows neither its place in
  // the list nor the member's preference.
  const shared = {
    payment_reference_id: method.id,
    alias: method.alias,
    preferred: false,
    sequence: 0,
  };
  // The check on kind also narrows the type, so the card fields can be read only below this
  // branch. A billing account has no expiry.
  if (method.kind === 'billing') {
    return {
      ...shared,
      payment_type: 'BUSINESS_ACCOUNT_APPLICANT',
      billing_number: method.number,
      mask_billing_number: mask(method.number),
      account_identifier: method.id,
    };
  }
  // A card is good through its whole month, unlike a licence. One with 2025-06 is not yet expired
  // on 2025-06-30, but is on 2025-07-01, when 2025-06 sorts before 2025-07.
  return {
    ...shared,
    payment_type: 'CREDIT_CARD',
    payment_instrument_id: method.instrumentId,
    card_type: method.type,
    masked_number: method.lastFour,
    last_four: method.lastFour,
    expiration_date: method.expirationDate,
    credit_card_expired: method.expirationDate < today.slice(0, 7),
  };
}
