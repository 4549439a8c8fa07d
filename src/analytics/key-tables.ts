// Keys of what hits tell about bookings, cars, cancellations, enrolment and check-in.

export const ReservationContext = {
  bookingCountryCode: 'reservation.booking_country_code',
  cancellation: 'reservation.cancellation',
  checkinDate: 'reservation.checkin_date',
  checkinStation: 'reservation.checkin_station',
  checkoutDate: 'reservation.checkout_date',
  checkoutStation: 'reservation.checkout_station',
  collectionStatus: 'reservation.collection_status',
  confirmationNumber: 'reservation.confirmation_number',
  consentEligible: 'reservation.consent_eligible',
  corporateContract: 'reservation.corporate_contract',
  couponUsed: 'coupon.used',
  coupons: 'coupons.code',
  currencyCode: 'reservation.currency_code',
  currencyEUR: 'reservation.currency_eur',
  currencyGBP: 'reservation.currency_gbp',
  currencyUSD: 'reservation.currency_usd',
  customerType: 'reservation.customer_type',
  daysRedeemed: 'reservation.days_redeemed',
  deliveryStatus: 'reservation.delivery_status',
  equipmentType: 'reservation.equipment_type',
  extrasAmount: 'reservation.extras_amount',
  extrasAmountViewer: 'reservation.extras_amount_viewer',
  extrasDaysBooked: 'reservation.extras_days_booked',
  flightAdded: 'reservation.flight_added',
  leadTime: 'reservation.lead_time',
  lengthRental: 'reservation.length_rental',
  locationType: 'reservation.location.type',
  modifyNegative: 'reservation.modify_negative',
  modifyPositive: 'reservation.modify_positive',
  oneWayNotAvailable: 'reservation.one_way_not_available',
  oneway: 'reservation.oneway',
  optInAccepted: 'reservation.opt_in_accepted',
  payLater: 'reservation.pay_later',
  payLaterSwitch: 'reservation.pay_later_switch',
  paymentAdded: 'reservation.payment_added',
  paymentMethod: 'reservation.payment_method',
  paymentType: 'reservation.payment_type',
  prePay: 'reservation.pre_pay',
  prepayAddedToProfile: 'reservation.prepay_added_to_profile',
  prepayExistingOnProfile: 'reservation.prepay_existing_on_profile',
  prepayOneTime: 'reservation.prepay_one_time',
  promotionContract: 'reservation.promotion_contract',
  purchase: 'reservation.purchase',
  purchaseID: 'reservation.purchase_id',
  redemption: 'reservation.redemption',
  rentalAgreement: 'reservation.rental_agreement',
  reservationUpgraded: 'reservation.reservation_upgraded',
  reservationVolatileCurrency: 'reservation.reservation_volatile_currency',
  revenue: 'reservation.revenue',
  reviewUpgradeSelected: 'reservation.review_upgrade_selected',
  soldOutArea: 'reservation.sold_out_area',
  taxesAmount: 'reservation.taxes_amount',
  type: 'reservation.type',
  upgradeShown: 'reservation.upgrade_shown',
} as const;

/**
 * The property names serve the code and the values are the keys of a context. The two do not
 * always follow each other: reservationSIPPUpgrade stands for "car.sipp_upgrade", without the word
 * "reservation". Take a key from this table rather than composing it from the property name.
 */
export const CarContext = {
  displayLength: 'car.display_length',
  filterCategory: 'car.filter_category',
  onRequest: 'car.on_request',
  reservationSIPP: 'car.reservation_sipp',
  reservationSIPPUpgrade: 'car.sipp_upgrade',
  selectVehicle: 'car.select_vehicle',
} as const;

/**
 * Two separate keys, because a context holds one value for each name. If both amounts were put
 * under the same key, merging would keep the later one and lose the other.
 */
export const CancellationContext = {
  canceledRevenue: 'cancellation.canceled_revenue',
  canceledPrepaidRevenue: 'cancellation.canceled_prepaid_revenue',
} as const;

/**
 * The names start and processStart lie close together but are different keys, "enrollment.start"
 * and "enrollment.process_start". Mixing them up tells the fact under the wrong name.
 * normalizeContext copies names unchanged, so a value edited here changes the name in what is
 * sent.
 */
export const EnrollmentContext = {
  start: 'enrollment.start',
  contactDetails: 'enrollment.contact_details',
  profileInfo: 'enrollment.profile_info',
  success: 'enrollment.success',
  processName: 'enrollment.process_name',
  processStart: 'enrollment.process_start',
  processInteraction: 'enrollment.process_interaction',
  processEnd: 'enrollment.process_end',
} as const;

/**
 * The property checkin_complete is written like its key, unlike the two above it, so code has to
 * use that spelling. As with other contexts, a step set to false is dropped by normalizeContext;
 * only a step that is true appears, as the text "true".
 */
export const FrictionlessContext = {
  modifyComplete: 'frictionless.modify_complete',
  confirmComplete: 'frictionless.confirm_complete',
  checkin_complete: 'frictionless.checkin_complete',
} as const;

/** How the user signed in. After a session check or a confirmed password it is "rememberMe" too. */
export const SignInTypes = {
  manual: 'manual',
  rememberMe: 'rememberMe',
} as const;

/**
 * The union of the table's values, here "manual" and "rememberMe". It is derived from the table,
 * so a way of signing in added there widens the type without a second edit.
 */
export type SignInType = (typeof SignInTypes)[keyof typeof SignInTypes];
