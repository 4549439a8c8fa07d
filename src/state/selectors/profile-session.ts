// Filled next.
import type { StoredRecord } from '@/client-library';
import type {
  BillingPaymentMethod,
  CardPaymentMethod,
  KeyFactsPolicy,
  LicenseProfile,
  LookupRental,
  PaymentMethod,
  Phone,
  Profile,
  Rental,
  RentalTicket,
  TicketPriceSummary,
} from '@/client-library/records';
import type { Selector } from '@/foundation/selecting';
import { createSelector, key, plainAt, recordAt, valueAt } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import type { BillSplit } from '../formatters/charges';
import type { DateTimeStrings } from './date-time-strings';

// The member

export const getMemberFirstName = valueAt(key('nuvi.session.prax.profile.profile.basic_profile.first_name'));
export const getMemberLastName = valueAt(key('nuvi.session.prax.profile.profile.basic_profile.last_name'));
export const getMemberAge = valueAt(key('nuvi.session.prax.profile.profile.basic_profile.age'));
export const selectUserFirstAndLastName: Selector<{ userFirstName: string; userLastName: string }> =
  unfilled();
export const getMemberLoyaltyPoints: Selector<number> = state =>
  valueAt(key('nuvi.session.prax.profile.profile.basic_profile.loyalty_data.points_to_date'))(state) ?? 0;
export const selectContractInformation: Selector<{ contractName: string; contractNumber: string }> =
  unfilled();
export const selectSessionProfile: Selector<Profile | undefined> = plainAt(key('nuvi.session.prax.profile'));
/** In its persistent form. */
export const selectProfilePreference: Selector<StoredRecord<Profile['preference']>> = unfilled();
export const selectUserEmailPrefSpecialOffers = valueAt(
  key('nuvi.session.prax.profile.preference.email_preference.special_offers'),
  false,
);
/** The member may not rent. */
export const selectDNRError: Selector<boolean> = unfilled();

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

export const selectContactInformation: Selector<ProfileContactInformation> = unfilled();

export interface PaymentMethodGroups {
  hasPaymentMethods: boolean;
  billingNumbers: BillingPaymentMethod[];
  /** The preferred one first, then those with a name. */
  creditCards: CardPaymentMethod[];
}

export const selectPaymentMethods: Selector<PaymentMethodGroups> = unfilled();
export const selectPaymentMethodById: (
  paymentReferenceId: string,
) => Selector<{ paymentMethod?: PaymentMethod }> = unfilled();
export const selectPaymentMethodByInstrumentId: (
  paymentInstrumentId: string,
) => Selector<CardPaymentMethod | undefined> = unfilled();

// What the booking's policies say; empty texts when there is no such policy

export const selectKeyFactsPolicySections: Selector<
  Partial<Record<KeyFactsPolicy['key_facts_section'], KeyFactsPolicy[]>>
> = unfilled();
export const selectKeyFactsPolicy: (code: string) => Selector<{ description: string; policyText: string }> =
  unfilled();
export const selectExclusionPolicyText: (code: string) => Selector<string> = unfilled();
export const selectReservationPolicyText: (code: string) => Selector<string> = unfilled();

// The rental that was looked up

export const selectSessionRental: Selector<Partial<Rental>> = recordAt(key('nuvi.session.rental'));
export const selectRentalSearchCriteria = createSelector(
  [selectSessionRental],
  ({ rental_search_criteria }) => rental_search_criteria,
);
export const selectRentalAgreementId = valueAt(
  key('nuvi.session.rental.rental_agreement.rental_agreement_identifer'),
);
export const selectLookUpRental: (rentalAgreementId: string) => Selector<LookupRental | undefined> =
  unfilled();
export const selectRentalTicket: Selector<RentalTicket | undefined> = plainAt(
  key('nuvi.session.rental.ticket'),
);
export const selectRentalTicketInfo = selectRentalTicket;
export const selectRentalTicketRates = plainAt(
  key('nuvi.session.rental.ticket.car_class_details.vehicle_rates'),
);
export const selectTicketPickupDateTimeStrings: Selector<DateTimeStrings> = unfilled();

/** The charges of a rental as screens show them. */
export interface RentalTicketDetails extends BillSplit {
  priceSummary: Partial<TicketPriceSummary>;
  paymentCardDetails: Partial<RentalTicket['payments'][number]['card_details']>;
  paymentType: RentalTicket['payments'][number]['card_details']['payment_type'] | '';
  formattedDifferenceInRentalCost: string;
  formattedEstimatedTotalView: string;
  contractName: string;
  /** At most one of these two is true. */
  showContractName: boolean;
  showBillTo: boolean;
  billToContractName: string;
  billToFormattedTotalAmount: string;
  hasUnlimitedMileage: boolean;
  returnLocationPhoneNumber: string;
  isEURental: boolean;
  isQuebecRenter: boolean;
}

export const selectRentalTicketDetails: Selector<RentalTicketDetails> = unfilled();
