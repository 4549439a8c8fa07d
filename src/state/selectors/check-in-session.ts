// Filled next.
import type { State, StoredRecord } from '@/client-library';
import type {
  Address,
  Branch,
  CheckIn,
  CheckInDriver,
  CheckInLicense,
  CheckInTicket,
  ContractDetails,
  Extra,
  ImageTemplate,
  NationalId,
  CardDetailsAnswer,
  PaymentLine,
  TicketPriceSummary,
  TicketVehicle,
  TovoSession,
} from '@/client-library/records';
import type { Selector } from '@/foundation/selecting';
import { key, plainAt, valueAt } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import type { ReservationEligibility } from './commit-state';

/** Pick-up countries with rules of their own for payment. */
export const alternativePaymentRegionList: readonly string[] = ['GB', 'IE'];

export const LineOfBusiness = { CORPORATE: 'CORPORATE', OTHER: 'OTHER' } as const;

/** A developer's choice of how the check-in speaks of payment. */
export const CheckInPaymentLanguageOptimizationBehavior = {
  debugForceOn: 'debugForceOn',
  default: 'default',
  debugForceOff: 'debugForceOff',
} as const;

type CheckInPolicy = CheckIn['policies'][number];
type CheckInState = NonNullable<TovoSession['check_in']>;

// The check-in

/** In its persistent form; empty without a check-in. */
export const selectSessionCheckIn: Selector<StoredRecord<Partial<CheckIn>>> = unfilled();
export const selectNationalIDFlags: Selector<{ nationalIdRequired: boolean }> = unfilled();
export const selectNationalIdDetails: Selector<NationalId | undefined> = unfilled();
export const selectSessionIsCheckInEligible: Selector<boolean> = state =>
  valueAt(key('nuvi.session.prax.reservation.frictionless_data.universal_check_in_eligible'))(state) ?? false;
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
export const selectAvailablePaymentMethod = plainAt(key('nuvi.session.check_in.available_payment_method'));
export const selectCISAPolicy: Selector<CheckInPolicy[]> = unfilled();
export const selectCIPTPolicy: Selector<CheckInPolicy[]> = unfilled();
export const selectWSCIPolicy: Selector<CheckInPolicy[]> = unfilled();
export const selectREQ3Policy: Selector<CheckInPolicy[]> = unfilled();
export const selectREQ4Policy: Selector<CheckInPolicy[]> = unfilled();
export const selectREQ5Policy: Selector<CheckInPolicy[]> = unfilled();
/** In its persistent form. */
export const selectTovoCheckIn: Selector<StoredRecord<CheckInState> | undefined> = valueAt(
  key('nuvi.session.tovo.check_in'),
);
export const selectDeclinedProtectionCodes: Selector<string[]> = unfilled();

// Its ticket

/** In its persistent form. */
export const selectCheckInTicket: Selector<StoredRecord<CheckInTicket> | undefined> = valueAt(
  key('nuvi.session.check_in.ticket'),
);
export const selectCheckInTicketObject: Selector<CheckInTicket | undefined> = plainAt(
  key('nuvi.session.check_in.ticket'),
);
export const selectCheckInRentalData = selectCheckInTicketObject;
export const selectConfirmationNumber = valueAt(key('nuvi.session.check_in.ticket.confirmation_number'), '');
export const selectDebitCardAllowed = valueAt(key('nuvi.session.check_in.ticket.debit_card_allowed'), false);
/** In its persistent form. */
export const selectCheckInCarClassDetails: Selector<StoredRecord<TicketVehicle> | undefined> = valueAt(
  key('nuvi.session.check_in.ticket.car_class_details'),
);
export const selectCheckInCarClassCode = valueAt(key('nuvi.session.check_in.ticket.car_class_details.code'));
export const selectCheckInCarClass = plainAt(key('nuvi.session.check_in.ticket.car_class_details'));
export const selectCheckInCarClassData: Selector<{
  name: string;
  makeModel: string;
  image?: StoredRecord<ImageTemplate>;
}> = unfilled();
export const selectCheckInVehicleUpgrade = plainAt(
  key('nuvi.session.check_in.ticket.next_upgrade_car_class'),
);
export const selectPriceSummary: Selector<TicketPriceSummary | undefined> = plainAt(
  key('nuvi.session.check_in.ticket.car_class_details.vehicle_rates.0.price_summary'),
);

/** The estimated charges by section. */
export interface EstimatedChargesBreakdown {
  estimatedTotalAmount: string;
  estimatedTotalSymbol: string;
  estimatedTotalSeparator: string;
  resDays: string;
  dailyVehicleRate: string;
  dailyRateType: string;
  isUnlimitedMiles: boolean;
  vehicleList: PaymentLine[];
  protectionProductsList: PaymentLine[];
  extrasProductList: PaymentLine[];
  taxesAndFeesList: PaymentLine[];
  adjustmentsList: PaymentLine[];
}

export const selectEstimatedDrawerData: Selector<EstimatedChargesBreakdown> = unfilled();
export const selectCheckInExtras = plainAt(
  key('nuvi.session.check_in.ticket.car_class_details.vehicle_rates.0.extras'),
);
/** The mandatory ones, then all others; nothing without a rate. */
export const selectProtections: Selector<[mandatory: Extra[], others: Extra[]] | []> = unfilled();
export const selectYoungRenterFee: Selector<PaymentLine | undefined> = unfilled();
export const selectCheckInPickupLocation: Selector<Branch | undefined> = plainAt(
  key('nuvi.session.check_in.ticket.pickup_location'),
);
export const selectCheckInReturnLocation: Selector<Branch | undefined> = plainAt(
  key('nuvi.session.check_in.ticket.return_location'),
);
export const selectCheckInPickupTime = valueAt(key('nuvi.session.check_in.ticket.pickup_time'), '');
export const selectCheckInReturnTime = valueAt(key('nuvi.session.check_in.ticket.return_time'), '');
export const selectCheckInMethodOfPickup = plainAt(key('nuvi.session.check_in.ticket.method_of_pickup'));
/** By how much the pick-up can be moved. The server does not say it yet. */
export const selectPickUpAdjustRange: (state: State) => unknown = unfilled();
export const selectSecureLotIndicator = valueAt(
  key('nuvi.session.check_in.ticket.pickup_location.secured_lot_indicator'),
  false,
);
export const selectOwnerEntityName = valueAt(
  key('nuvi.session.check_in.ticket.pickup_location.owner_entity_name'),
  '',
);
export const selectPickUpLocationInfo: Selector<{ timezone: string; hours?: Branch['hours'] }> = unfilled();
export const selectIsPickupLocationInNorthAmerica: Selector<boolean> = unfilled();
export const selectCustomerFirstName = valueAt(
  key('nuvi.session.check_in.ticket.driver_info.first_name'),
  '',
);
export const selectTicketDriverDetails: Selector<{ firstName?: string; lastName?: string }> = unfilled();
export const selectTicketCheckInDriverInfo = plainAt(key('nuvi.session.check_in.ticket.driver_info'));

// Its driver

export const selectCheckInDriverInfo: Selector<CheckInDriver | undefined> = plainAt(
  key('nuvi.session.check_in.driver_info'),
);
export const selectCheckInLicenseProfile = plainAt(key('nuvi.session.check_in.driver_info.license_profile'));
export const selectCheckInAddressProfile = plainAt(key('nuvi.session.check_in.driver_info.address_profile'));
export const selectCheckInStartDriverInfo: Selector<{ licenseProfile?: CheckInLicense; address?: Address }> =
  unfilled();
export const selectCheckInDriversLicenseData: Selector<{
  expirationDate: string;
  address: string;
  isExpired: boolean;
}> = unfilled();
/** The driver may not rent. */
export const selectCheckinDNR = valueAt(
  key('nuvi.session.check_in.driver_info.license_profile.do_not_rent_indicator'),
  false,
);
export const selectCheckinDLExpired = valueAt(
  key('nuvi.session.check_in.driver_info.license_profile.expired'),
  false,
);
export const selectCheckinDLExpiringDuringReservation = valueAt(
  key('nuvi.session.check_in.driver_info.license_profile.expires_during_reservation'),
  false,
);

/** A member in the form of a check-in's driver. */
export type MatchingDriver = Pick<CheckInDriver, 'first_name' | 'last_name' | 'contact_profile'> & {
  address_profile: Partial<Address>;
  license_profile?: Partial<CheckInLicense>;
  profile: {
    basic_profile: {
      first_name: string;
      last_name: string;
      individual_id?: string;
      redemption_days_limit?: number;
    };
    default_contract?: ContractDetails;
  };
};

/** The member, when the ticket's driver has the same last name. */
export const selectLastNameMatchDriverInfoPRAX: Selector<MatchingDriver | undefined> = unfilled();

// Its payment, and what follows from it

export interface CheckInPaymentDetails {
  lineOfBusiness?: CheckInTicket['line_of_business'];
  loyaltyRedemptionCustomer?: boolean;
  chargeType: TicketVehicle['vehicle_rates'][number]['charge_type'] | '';
  europeanCountry: boolean;
  contractName?: string;
  redemptionDayCount?: number;
  declinedProtections?: CheckInState['declined_protections'];
  mileageInfo?: TicketVehicle['mileage_info'];
  countryRegion?: Branch['address']['country_region'];
  countryCode?: string;
  selectedCard?: Partial<CardDetailsAnswer>;
  noAdditionalDebitCardPolicy: boolean;
}

export const selectCheckInPaymentDetailsScreenData: Selector<CheckInPaymentDetails> = unfilled();
/** Whether the check-in has the step for a payment method, and the words that go with it. */
export const selectIsPaymentLanguageOptimizations: (ignoreCheckedIn?: boolean) => Selector<boolean> =
  unfilled();
export const selectCheckInNeedsPaymentMethod: Selector<boolean> = unfilled();
export const selectCheckInCompletedScreenData: Selector<
  Pick<CheckInPaymentDetails, 'lineOfBusiness' | 'countryRegion' | 'countryCode' | 'selectedCard'> & {
    priceSummary?: TicketPriceSummary;
    noAdditionalDebitCardPolicy?: boolean;
  }
> = unfilled();
export const selectPostCheckInReservationEligibility: Selector<ReservationEligibility> = unfilled();
