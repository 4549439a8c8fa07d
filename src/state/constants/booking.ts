import type { ClassAvailability } from '@/client-library/records';

// The words of the booking: the server's codes, and the app's own keys.

export const ContractType = {
  CORPORATE: 'CORPORATE',
  PROMOTION: 'PROMOTION',
  RETAIL: 'RETAIL',
} as const;

export const ContractSubType = {
  TOUR: 'TOUR',
  WEEKEND_SPECIAL: 'WEEKEND_SPECIAL',
} as const;

/** The title of that contract's deal. */
export const ContractSubTypeName = { WEEKEND_SPECIAL: 'WEEKEND SPECIAL' } as const;

/** How a renter proves to belong to a contract. */
export const ContractDetailsAuthenticationType = {
  AUTH_PIN: 'AUTH_PIN',
  AUTH_NONE: 'AUTH_NONE',
} as const;

/** The kinds of questions that a contract asks. */
export const AdditionalInformationInputType = {
  TEXT: 'TEXT',
  DROPDOWN: 'DROPDOWN',
  DATE: 'DATE',
} as const;

/** The two sides of a booking. */
export const ExchangeOptions = {
  pickup: 'pickup',
  return: 'return',
} as const;

/** Whether a country asks for a date of the driver's licence. */
export const RequirementOptions = {
  MANDATORY: 'MANDATORY',
  OPTIONAL: 'OPTIONAL',
  UNSUPPORTED: 'UNSUPPORTED',
} as const;

export const VehicleExtrasUnitType = {
  gal: 'gal',
} as const;

export const VehicleExtrasStatus = {
  OPTIONAL: 'OPTIONAL',
  MANDATORY: 'MANDATORY',
  INCLUDED: 'INCLUDED',
  WAIVED: 'WAIVED',
} as const;

export const VehicleExtrasCode = {
  FUEL: 'FUEL',
} as const;

/** Codes that stand for no airline: the renter comes without a flight, or with one that is not in the list. */
export const AirlineCode = {
  WALK_IN: 'WU',
  NOT_LISTED: 'XX',
} as const;

export const BookingCountryCodes = {
  US: 'US',
  CA: 'CA',
} as const;

/** The currency symbol of what is paid with points. */
export const KplusRedemptionRateCode = 'Pts';

export const ExtrasSectionKeys = {
  mandatory: 'mandatory',
  included: 'included',
  optional_products: 'optional_products',
  optional_equipment: 'optional_equipment',
  optional_adaptive_equipment: 'optional_adaptive_equipment',
  optional_selected_protections: 'optional_selected_protections',
  optional_selected_equipments: 'optional_selected_equipments',
} as const;

export type ExtrasSectionKey = keyof typeof ExtrasSectionKeys;

/** What analytics calls a section; the sections of chosen extras have no name there. */
export const ExtraSectionAnalyticKeys = {
  mandatory: 'MANDATORY EXTRAS',
  included: 'INCLUDED EXTRAS',
  optional_products: 'PROTECTION PRODUCTS',
  optional_equipment: 'EQUIPMENT',
  optional_adaptive_equipment: 'Adaptive Driving Devices',
} as const;

/** The unit that a price is for. */
export const RateType = {
  DAILY: 'DAILY',
  DAY: 'DAY',
  WEEKLY: 'WEEKLY',
  WEEK: 'WEEK',
  MONTHLY: 'MONTHLY',
  MONTH: 'MONTH',
  HOURLY: 'HOURLY',
  HOUR: 'HOUR',
  RENTAL: 'RENTAL',
  GALLON: 'GALLON',
  GAL: 'GAL',
  PERCENT: 'PERCENT',
  DAILY_PLURAL: 'DAILY_PLURAL',
  DAY_PLURAL: 'DAY_PLURAL',
  WEEKLY_PLURAL: 'WEEKLY_PLURAL',
  WEEK_PLURAL: 'WEEK_PLURAL',
  MONTHLY_PLURAL: 'MONTHLY_PLURAL',
  MONTH_PLURAL: 'MONTH_PLURAL',
  HOURLY_PLURAL: 'HOURLY_PLURAL',
  HOUR_PLURAL: 'HOUR_PLURAL',
  RENTAL_PLURAL: 'RENTAL_PLURAL',
  GALLON_PLURAL: 'GALLON_PLURAL',
} as const;

/** Who pays a line of a price. */
export const Payers = {
  billTo: 'BILLTO',
  renter: 'RENTER',
} as const;

/** The categories of a price's lines. */
export const DetailCharges = {
  vehicleRate: 'VEHICLE_RATE',
  coverage: 'COVERAGE',
  equipment: 'EQUIPMENT',
  kplusRedemptionSavings: 'KPLUS_REDEMPTION_SAVINGS',
  savings: 'SAVINGS',
  tax: 'TAX',
  fee: 'FEE',
} as const;

export const ChargeTypeConsts = {
  PAYNOW: 'PAYNOW',
  PAYLATER: 'PAYLATER',
  PREPAY: 'PREPAY',
  REDEMPTION: 'REDEMPTION',
} as const;

/** What a vehicle class's price is compared with. */
export const DifferenceTypeConst = {
  PREVIOUS_RESERVATION: 'PREVIOUS_RESERVATION',
  PROMOTION: 'PROMOTION',
  COUPON: 'COUPON',
  CONTRACT: 'CONTRACT',
  PREPAY: 'PREPAY',
} as const;

export const TravelPurposeConstants = {
  BUSINESS: 'BUSINESS',
  LEISURE: 'LEISURE',
} as const;

/** The renter enters an address, or chooses one of the branch's sites. */
export const DeliveryCollectionTypeConstants = {
  STANDARD: 'STANDARD',
  RESTRICTED: 'RESTRICTED',
} as const;

export const RentalStateValues = {
  NO_MATCH: 'NO_MATCH',
  ON_REQUEST: 'ON_REQUEST',
  UPCOMING: 'UPCOMING',
  ARRIVING: 'ARRIVING',
  VEHICLE_CHOSEN: 'VEHICLE_CHOSEN',
  PENDING_ARRIVAL: 'PENDING_ARRIVAL',
  ON_RENT: 'ON_RENT',
  RETURNING_SOON: 'RETURNING_SOON',
  OVER_DUE: 'OVER_DUE',
  RETURNED: 'RETURNED',
  PENDING_CONFIRMATION: 'PENDING_CONFIRMATION',
} as const;

export const VehicleSortingOptions = {
  FEATURED: 'FEATURED',
  PRICE_LOW_TO_HIGH: 'PRICE_LOW_TO_HIGH',
  PRICE_HIGH_TO_LOW: 'PRICE_HIGH_TO_LOW',
} as const;

export type VehicleSortingOption = keyof typeof VehicleSortingOptions;

export const CarClassesFilterOptions = {
  VEHICLECLASS: 'CLASS',
  FUEL: 'FUEL',
  DRIVE: 'DRIVE',
  PASSENGERS: 'PASSENGERS',
  TRANSMISSION: 'TRANSMISSION',
  MILEAGE: 'MILEAGE',
} as const;

export const MileageFilter = {
  UNLIMITED: 'UNLIMITED',
  LIMITED: 'LIMITED',
} as const;

export const VehicleClassStatus = {
  SOLD_OUT: 'SOLD_OUT',
  MODIFY_UNAVAILABLE: 'MODIFY_UNAVAILABLE',
  AVAILABLE_AT_RETAIL_RATE: 'AVAILABLE_AT_RETAIL_RATE',
  ON_REQUEST: 'ON_REQUEST',
  ON_REQUEST_AT_CONTRACT_RATE: 'ON_REQUEST_AT_CONTRACT_RATE',
  ON_REQUEST_AT_PROMOTIONAL_RATE: 'ON_REQUEST_AT_PROMOTIONAL_RATE',
  AVAILABLE_AT_PROMOTIONAL_RATE: 'AVAILABLE_AT_PROMOTIONAL_RATE',
  AVAILABLE_AT_CONTRACT_RATE: 'AVAILABLE_AT_CONTRACT_RATE',
  RESTRICTED_AT_RETAIL_RATE: 'RESTRICTED_AT_RETAIL_RATE',
  RESTRICTED_AT_PROMOTIONAL_RATE: 'RESTRICTED_AT_PROMOTIONAL_RATE',
  RESTRICTED_AT_CONTRACT_RATE: 'RESTRICTED_AT_CONTRACT_RATE',
} as const;

/** A branch's `location_type`; of exotic cars, the code of its first indicator. */
export const LocationTypesForMapPin = {
  AIRPORT: 'airport',
  PORT_OF_CALL: 'PORT_OF_CALL',
  RAIL: 'RAIL',
  CITY: 'city',
  EXOTICS: 'EXC',
  TRUCK: 'TRUCK',
} as const;

/** Whether a branch has cars of a class for the asked time. */
export const VehicleClassAvailabilityStatus = {
  Available: 'AVAILABLE',
  OnRequest: 'ON_REQUEST',
  Unavailable: 'UNAVAILABLE',
  NotOffered: 'NOT_OFFERED',
} as const satisfies Record<string, ClassAvailability['car_classes'][number]['status']>;

/** How many ticked vehicle classes change what a page shows: none, or the one that it names. */
export const FilterCount = {
  ZERO_FILTER_COUNT: 0,
  SINGLE_FILTER_COUNT: 1,
} as const;
