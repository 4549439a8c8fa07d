/** What the client library calls its requests and the steps of one. */
export { REQUEST as NUVIRequestActionTypes } from '@/client-library/constants/names';

/** The two kinds of booking. */
export const TripTypesList = {
  ROUND_TRIP: 'ROUND_TRIP',
  ONE_WAY: 'ONE_WAY',
} as const;

export type TripType = keyof typeof TripTypesList;

/** What the client library calls the members of a booking's first record. */
export const ReservationActions = {
  additionalInformation: 'additional_information',
  bookingAgent: 'booking_agent',
  carClass: 'car_class',
  carClasses: 'car_classes',
  contract: 'contract',
  coupon: 'coupon',
  location: 'location',
  renterAge: 'renter_age',
  renterAgeLabel: 'renter_age_label',
  timestamp: 'timestamp',
  date: 'date',
  time: 'time',
  bundleProfile: 'bundle_profile',
  partnerRewardProgramCode: 'partner_reward_program_code',
  partnerRewardProgramMemberId: 'partner_reward_program_member_id',
  partnerRewardProgramName: 'partner_reward_program_name',
  preferredCarClassCodes: 'preferred_car_class_codes',
  preferredCarCategoryCode: 'preferred_car_category_code',
  updateProfileWithPartnerRewards: 'update_profile_with_partner_rewards',
  product_code: 'product_code',
  iata_number: 'iata_number',
  travel_purpose: 'travel_purpose',
  vehicleLogistics: 'vehicle_logistics',
  authPin: 'auth_pin',
} as const;

/** The same for the record that the booking is sent with. */
export const CommitStateActions = {
  additionalInformation: 'additional_information',
  billingAccount: 'billing_account',
  billingAccountType: 'billing_account_type',
  code: 'code',
  emailAddress: 'email_address',
  firstName: 'first_name',
  flightNumber: 'flight_number',
  lastName: 'last_name',
  paymentIds: 'payment_ids',
  phone: 'phone',
  requestEmailPromotions: 'request_email_promotions',
  autoCommsConsentOptIn: 'auto_comms_consent_opt_in',
} as const;

export const CarClassActions = {
  prepaySelected: 'prepay_selected',
} as const;

/** The step at which a change of a booking begins. */
export const OneClickModifyType = {
  RESERVE_ROUTE_START: 'start',
  RESERVE_ROUTE_VEHICLE_SELECT: 'car_select',
  RESERVE_ROUTE_ADD_ONS: 'extras',
} as const;
