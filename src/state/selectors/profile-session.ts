/*
 * Reads the member's profile, the policies of a booking and the looked-up rental from the stored
 * session, and shapes them for screens. Small selectors read one path each, and createSelector
 * joins them into objects in which missing texts, lists and flags mostly have empty values. Most
 * data is handed out in plain form, but preferences and payment lines stay persistent Maps,
 * because their readers take them so. Functions that take a code or an id return a selector, which
 * is then given the state.
 */
import { Map } from 'immutable';
import type { StoredRecord } from '@/client-library';
import type {
  BillingPaymentMethod,
  CardPaymentMethod,
  KeyFactsPolicy,
  LicenseProfile,
  LookupRental,
  PaymentLines,
  PaymentMethod,
  Phone,
  Profile,
  Rental,
  RentalTicket,
  TicketPriceSummary,
} from '@/client-library/records';
import { countryCodes, EuropeanUnionCountryRegion, QuebecSubDivisionCode } from '@/foundation/constants/app';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { PaymentTypes } from '../constants/payment';
import type { BillSplit } from '../formatters/charges';
import { immutableFormatPrice, immutableSplitCorporateBill } from '../formatters/charges';
import type { Selector } from '../selecting';
import { below, createSelector, key, listAt, plainAt, recordAt, valueAt } from '../selecting';
import { selectReservationPolicy } from './content';
import type { DateTimeStrings } from './date-time-strings';
import { dateTimeStringsAt } from './date-time-strings';

// The member

export const getMemberFirstName = valueAt(key('nuvi.session.prax.profile.profile.basic_profile.first_name'));
export const getMemberLastName = valueAt(key('nuvi.session.prax.profile.profile.basic_profile.last_name'));
export const getMemberAge = valueAt(key('nuvi.session.prax.profile.profile.basic_profile.age'));
export const selectUserFirstAndLastName: Selector<{ userFirstName: string; userLastName: string }> =
  createSelector([getMemberFirstName, getMemberLastName], (firstName, lastName) => ({
    userFirstName: firstName ?? '',
    userLastName: lastName ?? '',
  }));
/**
 * A guest, or a member without a stored balance, has 0 points, so callers can format the number
 * without a check.
 */
export const getMemberLoyaltyPoints: Selector<number> = createSelector(
  [valueAt(key('nuvi.session.prax.profile.profile.basic_profile.loyalty_data.points_to_date'))],
  points => points ?? 0,
);
export const selectContractInformation: Selector<{ contractName: string; contractNumber: string }> =
  createSelector(
    [recordAt(key('nuvi.session.prax.profile.profile.customer_details'))],
    ({ contract_name, contract_number }) => ({
      contractName: contract_name ?? '',
      contractNumber: contract_number ?? '',
    }),
  );
/**
 * Undefined for a guest, which tells a missing profile from an empty one.
 */
export const selectSessionProfile: Selector<Profile | undefined> = plainAt(key('nuvi.session.prax.profile'));
/**
 * An empty Map stands in when nothing is stored, so that readers can call get on the result
 * without asking first whether there is a member.
 */
const noPreference: StoredRecord<Partial<Profile['preference']>> = Map<string, unknown>();

/** In its persistent form. */
export const selectProfilePreference: Selector<StoredRecord<Partial<Profile['preference']>>> = valueAt(
  key('nuvi.session.prax.profile.preference'),
  noPreference,
);
/**
 * Unknown counts as false here, whereas specialOffers in selectContactInformation stays undefined
 * when nothing is stored.
 */
export const selectUserEmailPrefSpecialOffers = valueAt(
  key('nuvi.session.prax.profile.preference.email_preference.special_offers'),
  false,
);
/** The member may not rent. */
export const selectDNRError: Selector<boolean> = createSelector(
  [listAt(key('nuvi.session.prax.profile.messages'))],
  messages =>
    messages.some(
      message => message.code === ErrorCode.TOVO.TARQ_LOGIN_ACCOUNT_ERROR && 'message' in message,
    ),
);

/**
 * Lists, the licence and the loyalty number are present even for a guest, as empty values. The
 * optional fields are undefined when the profile lacks them, so a reader must handle both cases.
 */
export interface ProfileContactInformation {
  firstName?: string;
  lastName?: string;
  phones: Phone[];
  shouldUpdateEmail?: boolean;
  maskedEmail?: string;
  loyaltyNumber: string;
  license: Partial<LicenseProfile>;
  paymentMethods: PaymentMethod[];
  countryName?: string;
  countryCode?: string;
  streetAddress: string[];
  city?: string;
  stateCode?: string;
  zipCode?: string;
  specialOffers?: boolean;
  stateName?: string;
}

/**
 * The shared source for the contact information, the groups and both lookups by id. Its readers
 * must not change the list in place.
 */
export const selectAllPaymentMethods = listAt(
  key('nuvi.session.prax.profile.payment_profile.payment_methods'),
);

/**
 * Joins separately stored parts of the profile into one flat object. The parameters below follow
 * the order of the inputs, so a new input has to be added at the same position in both lists.
 */
export const selectContactInformation: Selector<ProfileContactInformation> = createSelector(
  [
    recordAt(key('nuvi.session.prax.profile.profile.basic_profile')),
    recordAt(key('nuvi.session.prax.profile.contact_profile')),
    recordAt(key('nuvi.session.prax.profile.address_profile')),
    recordAt(key('nuvi.session.prax.profile.license_profile')),
    recordAt(key('nuvi.session.prax.profile.additional_data')),
    selectAllPaymentMethods,
    valueAt(key('nuvi.session.prax.profile.preference.email_preference.special_offers')),
  ],
  (basic, contact, address, license, additional, paymentMethods, specialOffers) => ({
    firstName: basic.first_name,
    lastName: basic.last_name,
    phones: contact.phones ?? [],
    shouldUpdateEmail: additional.email_update_required,
    maskedEmail: contact.mask_email,
    loyaltyNumber: basic.loyalty_data?.loyalty_number ?? '',
    license,
    paymentMethods,
    countryName: address.country_name,
    countryCode: address.country_code,
    streetAddress: address.street_addresses ?? [],
    city: address.city,
    stateCode: address.country_subdivision_code,
    zipCode: address.postal,
    specialOffers,
    stateName: address.country_subdivision_name,
  }),
);

export interface PaymentMethodGroups {
  /**
   * Counts methods of any type: with a single debit card this is true while both lists are empty.
   */
  hasPaymentMethods: boolean;
  billingNumbers: BillingPaymentMethod[];
  /** The preferred one first, then those with a name. */
  creditCards: CardPaymentMethod[];
}

export const selectPaymentMethods: Selector<PaymentMethodGroups> = createSelector(
  [selectAllPaymentMethods],
  methods => {
    // filter makes a new array, so the sort on the next line does not reorder the list that other
    // selectors share.
    const creditCards = methods.filter(method => method.payment_type === PaymentTypes.CREDIT_CARD);
    creditCards.sort(compareCards);
    return {
      hasPaymentMethods: methods.length > 0,
      billingNumbers: methods.filter(
        method => method.payment_type === PaymentTypes.BUSINESS_ACCOUNT_APPLICANT,
      ),
      creditCards,
    };
  },
);
/**
 * The result is an object even when the id is unknown; then its paymentMethod is undefined. Two
 * calls with the same id build two selectors, whose results are equal but not the same object.
 */
export const selectPaymentMethodById = (
  paymentReferenceId: string,
): Selector<{ paymentMethod?: PaymentMethod }> =>
  createSelector([selectAllPaymentMethods], methods => ({
    paymentMethod: methods.find(method => method.payment_reference_id === paymentReferenceId),
  }));
/**
 * Not every kind of payment method has an instrument id. The "in" check lets the comparison
 * compile for the union, and together they narrow the result to a card.
 */
export const selectPaymentMethodByInstrumentId = (
  paymentInstrumentId: string,
): Selector<CardPaymentMethod | undefined> =>
  createSelector([selectAllPaymentMethods], methods =>
    methods.find(
      (method): method is CardPaymentMethod =>
        'payment_instrument_id' in method && method.payment_instrument_id === paymentInstrumentId,
    ),
  );

/**
 * Order for sort: a negative result puts a first. A result of 0 means a tie and lets || go on to
 * the next rule, so the order of the rules is their rank. Cards that tie on all four keep their
 * stored order.
 */
function compareCards(a: CardPaymentMethod, b: CardPaymentMethod): number {
  // Second minus first, so a set flag goes ahead: true against false gives 0 - 1 = -1. An empty
  // alias counts as unset, just like a missing one.
  const compareFlags = (first: unknown, second: unknown) => Number(Boolean(second)) - Number(Boolean(first));
  // A missing text is compared as an empty one, which sorts before other texts.
  const compareTexts = (first?: string | null, second?: string | null) =>
    (first ?? '').localeCompare(second ?? '');
  return (
    compareFlags(a.preferred, b.preferred) ||
    compareFlags(a.alias, b.alias) ||
    compareTexts(a.alias, b.alias) ||
    compareTexts(a.card_type, b.card_type)
  );
}

// What the booking's policies say; empty texts when there is no such policy

const selectKeyFacts = listAt(key('nuvi.session.prax.reservation.key_facts_policies'));
/**
 * Where several policies share a code, the first one is taken.
 */
const selectKeyFact = (code: string): Selector<KeyFactsPolicy | undefined> =>
  createSelector([selectKeyFacts], policies => policies.find(policy => policy.code === code));

/**
 * Partial, because a section without policies has no key at all rather than an empty list.
 */
type KeyFactsSections = Partial<Record<KeyFactsPolicy['key_facts_section'], KeyFactsPolicy[]>>;

export const selectKeyFactsPolicySections: Selector<KeyFactsSections> = createSelector(
  [selectKeyFacts],
  policies => {
    const sections: KeyFactsSections = {};
    // The first policy of a section creates its list and later ones are added to it, so TPL
    // followed by CDW under PROTECTIONS gives one list in that order.
    for (const policy of policies) (sections[policy.key_facts_section] ??= []).push(policy);
    return sections;
  },
);
/**
 * Each text falls back by itself, so a policy with a description but no text still shows its
 * description.
 */
export const selectKeyFactsPolicy = (code: string): Selector<{ description: string; policyText: string }> =>
  createSelector([selectKeyFact(code)], policy => ({
    description: policy?.description ?? '',
    policyText: policy?.policy_text ?? '',
  }));
/**
 * Reads the first exclusion of the policy; further ones are not included in the text.
 */
export const selectExclusionPolicyText = (code: string): Selector<string> =>
  createSelector([selectKeyFact(code)], policy => policy?.policy_exclusions?.[0]?.policy_text ?? '');
/**
 * Goes through selectReservationPolicy, not through the key facts that the selectors above search.
 */
export const selectReservationPolicyText = (code: string): Selector<string> =>
  createSelector([selectReservationPolicy(code)], policy => policy?.policy_text ?? '');

// The rental that was looked up

export const selectSessionRental: Selector<Partial<Rental>> = recordAt(key('nuvi.session.rental'));
export const selectRentalSearchCriteria = createSelector(
  [selectSessionRental],
  ({ rental_search_criteria }) => rental_search_criteria,
);
export const selectRentalAgreementId = valueAt(
  key('nuvi.session.rental.rental_agreement.rental_agreement_identifer'),
);
/**
 * An empty id is turned down before the search, since it would otherwise match a stored rental
 * whose own number is empty.
 */
export const selectLookUpRental = (rentalAgreementId: string): Selector<LookupRental | undefined> =>
  createSelector([listAt(key('nuvi.session.rental.lookup_rentals'))], rentals =>
    rentalAgreementId
      ? rentals.find(rental => rental.rental_agreement_identifier === rentalAgreementId)
      : undefined,
  );
export const selectRentalTicket: Selector<RentalTicket | undefined> = plainAt(
  key('nuvi.session.rental.ticket'),
);
export const selectRentalTicketInfo = selectRentalTicket;
export const selectRentalTicketRates = plainAt(
  key('nuvi.session.rental.ticket.car_class_details.vehicle_rates'),
);
export const selectTicketPickupDateTimeStrings: Selector<DateTimeStrings> = dateTimeStringsAt(
  key('nuvi.session.rental.ticket.pickup_time'),
);

/** The charges of a rental as screens show them. */
export interface RentalTicketDetails extends BillSplit {
  priceSummary: Partial<TicketPriceSummary>;
  paymentCardDetails: Partial<RentalTicket['payments'][number]['card_details']>;
  /**
   * Empty when the ticket has no payment with card details.
   */
  paymentType: RentalTicket['payments'][number]['card_details']['payment_type'] | '';
  formattedDifferenceInRentalCost: string;
  formattedEstimatedTotalView: string;
  contractName: string;
  /** At most one of these two is true. */
  showContractName: boolean;
  /**
   * True when the name may be shown and the company pays some of the lines; what it pays is then
   * shown in place of its name.
   */
  showBillTo: boolean;
  billToContractName: string;
  billToFormattedTotalAmount: string;
  hasUnlimitedMileage: boolean;
  returnLocationPhoneNumber: string;
  isEURental: boolean;
  isQuebecRenter: boolean;
}

/**
 * Points into the first vehicle rate. The plain summary in selectRentalTicketDetails is taken from
 * index 0 as well, and both must stay on the same rate for texts and amounts to agree.
 */
const priceSummary = key('nuvi.session.rental.ticket.car_class_details.vehicle_rates.0.price_summary');
/**
 * Lets the bill be split when there are no lines; the result is then empty categories rather than
 * a failure.
 */
const noLines: StoredRecord<Partial<PaymentLines>> = Map<string, unknown>();

/**
 * Reads the ticket in plain form for most fields, and the payment lines and amounts a second time
 * by path, because the immutable formatters work on the persistent form. Without a ticket the same
 * steps run through to empty values.
 */
export const selectRentalTicketDetails: Selector<RentalTicketDetails> = createSelector(
  [
    selectRentalTicket,
    valueAt(below(priceSummary, 'payment_line_items'), noLines),
    valueAt(below(priceSummary, 'difference_in_renter_cost_from_retrieve_ticket')),
    valueAt(below(priceSummary, 'estimated_total_view')),
    valueAt(below(below(below(priceSummary, 'bill_to_subtotals'), 0), 'total_currency')),
  ],
  (ticket, lines, difference, total, billToTotal) => {
    const summary = ticket?.car_class_details?.vehicle_rates?.[0]?.price_summary;
    // The first payment stands for the rental; others are not looked at.
    const card = ticket?.payments?.[0]?.card_details;
    const contract = ticket?.contract_details;
    // A contract whose name may be shown says so.
    const showsName = contract?.hide_contract_name === false;
    const { renter, billTo } = immutableSplitCorporateBill(lines);
    // The split returns its categories even when they are empty, so the length of billTo says
    // nothing. At least one category must hold a line.
    const hasBillTo = billTo.some(category => category.length > 0);
    const address = ticket?.driver_info?.address;
    // A missing hide flag counts as hidden, so both show flags are false then. With the flag
    // false, lines for the company give showBillTo, and no such lines give showContractName. One
    // branch in the European Union, at pickup or at return, is enough for isEURental. Quebec needs
    // subdivision and country together, as the subdivision code alone may come with another
    // country; address is known to exist once the first comparison holds.
    return {
      priceSummary: summary ?? {},
      paymentCardDetails: card ?? {},
      paymentType: card?.payment_type ?? '',
      formattedDifferenceInRentalCost: immutableFormatPrice(difference),
      formattedEstimatedTotalView: immutableFormatPrice(total),
      contractName: contract?.contract_name ?? '',
      showContractName: showsName && !hasBillTo,
      showBillTo: showsName && hasBillTo,
      renter,
      billTo,
      billToContractName: summary?.bill_to_subtotals?.[0]?.contract_name ?? '',
      billToFormattedTotalAmount: immutableFormatPrice(billToTotal),
      hasUnlimitedMileage: ticket?.car_class_details?.mileage_info?.unlimited_mileage ?? false,
      returnLocationPhoneNumber: ticket?.return_location?.phones?.[0]?.formatted_phone_number ?? '',
      isEURental: [ticket?.pickup_location, ticket?.return_location].some(
        branch => branch?.address?.country_region === EuropeanUnionCountryRegion,
      ),
      isQuebecRenter:
        address?.country_subdivision_code === QuebecSubDivisionCode &&
        address.country_code === countryCodes.canada,
    };
  },
);
