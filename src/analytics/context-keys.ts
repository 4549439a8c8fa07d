// The keys under which hits tell their facts, and the values that some of them take.

/** What every hit tells. */
export const BaseContext = {
  screenReader: 'screen.reader',
  referringVendor: 'referring.vendor',
  referringTrackingCode: 'referring.trackingCode',
  serverProcessingRule: 'app.platform',
  appCountry: 'user.country_residence',
  fontScale: 'font.scale',
  appVersion: 'app.version',
  sessionReferringVendor: 'session.referring.vendor',
  analyticsVisitorId: 'analytics.visitor_id',
  quantumReplayUrl: 'quantum_replay_url',
  screenName: 'page.page_name',
  appLanguage: 'page_country_page.language',
  loyaltyStateAndTier: 'user.loyaltyState:user.loyaltyTier',
  previousScreen: 'previous.page_name',
  actionValue: 'action.value',
  action: 'a.action',
  products: '&&products',
  events: '&&events',
  processStart: 'process.start',
  processName: 'process.name',
  processScenario: 'process.scenario',
  processEnd: 'process.end',
  campaign: '&&campaign',
} as const;

/**
 * getBaseContext adds loginType for a signed-in user, and the two loyalty keys when the profile
 * has a loyalty number. The number is also part of loyaltyInformation, after the loyalty code, so
 * keeping it out of hits means dropping both.
 */
export const UserContext = {
  textOptIn: 'user.text_optin',
  emailOptIn: 'user.email_optin',
  loginType: 'user.loginType',
  loyaltyNumber: 'user.loyalty_number',
  loyaltyInformation: 'user.loyalty_information',
} as const;

/**
 * Hits carry the strings, not the property names. A property can be renamed with the compiler's
 * help, while a changed string silently becomes another key.
 */
export const ErrorContext = {
  codeAndMessage: 'error.codeerror.message',
  pageName: 'error.page_name',
  serviceEndpoint: 'error.service_endpoint',
  developerLogging: 'developer.logging',
} as const;

/**
 * The two can differ: a phone may be connected to a network that doesn't reach the internet.
 */
export const NetworkContext = {
  isNetworkConnected: 'network.isConnected',
  isInternetReachable: 'network.isInternetReachable',
} as const;

/** For `currency`, replace "{type}" by the currency code in small letters. */
export const CheckInContext = {
  rentalAgreementNumber: 'uci.rental_agreement_number',
  reservationSuccess: 'uci.reservation.success',
  paymentMethod: 'uci.method_of_payment',
  currency: 'frictionless.checkin_currency_{type}',
  profileFound: 'uci.profile_found',
  reservationUpgraded: 'reservation.upgraded',
  impressionTracking: 'uci.impression_tracking',
  reservationDetailsAmountClicked: 'uci.reservation_details_amt_clicked',
} as const;

/**
 * These are values, not keys, and are written in capitals, unlike the property names.
 */
export const ChargeType = {
  paynow: 'PAYNOW',
  paylater: 'PAYLATER',
  prepay: 'PREPAY',
  redemption: 'REDEMPTION',
} as const;

/**
 * Use the value, not the member's name: CANCEL stands for "Cancellation", while MODIFY stays
 * "Modify".
 */
export const ReservationTypes = {
  ORIGINAL: 'Original',
  CANCEL: 'Cancellation',
  MODIFY: 'Modify',
} as const;

export const ContractTypes = {
  NO_CID: 'NO_CID',
} as const;

/**
 * The texts don't follow from the names: EXISTING gives "prepay.existing_on_profile".
 */
export const PrepayPaymentMethodAdded = {
  ONE_TIME: 'prepay.one_time',
  EXISTING: 'prepay.existing_on_profile',
  ADDED_TO_PROFILE: 'prepay.added_to_profile',
} as const;

/**
 * Plain words with spaces, so they can't be derived from the property names by changing case:
 * portOfCall gives "port of call".
 */
export const LocationFilterType = {
  pickUpDate: 'pick up date',
  pickUpTime: 'pick up time',
  dropOffDate: 'drop off date',
  dropOffTime: 'drop off time',
  locationsWithAvailability: 'locations with availability',
  airport: 'airport',
  portOfCall: 'port of call',
  station: 'station',
} as const;
