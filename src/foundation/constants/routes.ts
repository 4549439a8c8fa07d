/**
 * Whom a page is for. Others are led on: guests home, and from a locked profile to its password. Say "members, unless
 * locked" of a page with which a stranger could take the account over. A page that "asks itself" leads them on by its own
 * rule.
 */
export type Audience = 'everybody' | 'members' | 'members, unless locked' | 'asks itself';

/** The pages of no group. The root stack keeps each to whom it is for. */
const rootPages = {
  webViewModal: 'everybody',
  error: 'everybody',
  confirmMyReturn: 'everybody',
  resetPassword: 'everybody',
  localDealsScreen: 'everybody',
  localDealsDetailsScreen: 'everybody',
  reservationLocationPolicy: 'everybody',
  reservationLocationPolicyDetail: 'everybody',
  localNotification: 'everybody',
  directionsFromTerminal: 'everybody',
  countrySelector: 'everybody',
  editMemberDetails: 'members, unless locked',
  editDriversLicense: 'members, unless locked',
  addPaymentMethods: 'members, unless locked',
  editPaymentMethods: 'members, unless locked',
  editBillingNumber: 'members, unless locked',
  editPaymentMethodsWebView: 'members, unless locked',
  changePasswordScreen: 'members, unless locked',
  onboarding: 'everybody',
  aboutPoints: 'members',
  aboutTierBenefits: 'members',
  kovaraPlusProgramDetails: 'everybody',
  kPlusCardAndBenefits: 'asks itself',
  termsOfUseWebViewModal: 'everybody',
  locationFilters: 'everybody',
} as const satisfies Record<string, Audience>;

/** The pages in groups. Their stacks ask nobody, so a page that is only for members stands above, or asks itself. */
const groupPages = {
  // Group (drawer)
  supportContact: 'everybody',
  dashboard: 'everybody',
  appSettings: 'everybody',
  myRentals: 'everybody',
  profileScreen: 'asks itself',
  aboutKovaraPlus: 'everybody',
  myRewardsAndBenefits: 'asks itself',
  // Group (auth)
  dataCollectionNotice: 'everybody',
  biometrics: 'everybody',
  enrollmentWelcome: 'everybody',
  // Group (kPlusEnrollment), inside (auth)
  enrollmentStep1: 'everybody',
  enrollmentStep2: 'everybody',
  enrollmentStep3: 'everybody',
  enrollmentCombined: 'everybody',
  // Group (reservation)
  ldtScreen: 'everybody',
  cidPinAuthentication: 'everybody',
  calendar: 'everybody',
  timePickerScreen: 'everybody',
  locationSearch: 'everybody',
  map: 'everybody',
  filterByVehicleClass: 'everybody',
  vehicleClass: 'everybody',
  selectPaymentOption: 'everybody',
  vehicleClassDetails: 'everybody',
  taxesAndFees: 'everybody',
  vehicleExtras: 'everybody',
  extraInfo: 'everybody',
  branchInfoWebviewModal: 'everybody',
  vehicleFilters: 'everybody',
  vehicleClassRentalTerms: 'everybody',
  prepayPolicies: 'everybody',
  reviewAndReserve: 'everybody',
  reservationPaymentMethod: 'everybody',
  reservationPaymentMethodWebview: 'everybody',
  reservationConfirmation: 'everybody',
  passengerVanTerms: 'everybody',
  reservationPrivacyWebViewModal: 'everybody',
  reservationSMSWebviewModal: 'everybody',
  deliveryAndCollection: 'everybody',
  flightDetailScreen: 'everybody',
  filterAirlineScreen: 'everybody',
  driverDetails: 'everybody',
  keyFactsAboutRental: 'everybody',
  keyFactsPolicyWebView: 'everybody',
  accountTermsAndConditions: 'everybody',
  locationDetails: 'everybody',
  contractAdditionalInformation: 'everybody',
  regionMandatedCoverage: 'everybody',
  startAnotherReservation: 'everybody',
  redeemPointsScreen: 'everybody',
  sippPolicyRequirement: 'everybody',
  // Group (checkIn)
  checkInStart: 'everybody',
  headStart: 'everybody',
  confirmDriverDetails: 'everybody',
  searchForProfile: 'everybody',
  confirmReservationDetails: 'everybody',
  addDriverDetails: 'everybody',
  checkInSignIn: 'everybody',
  protections: 'everybody',
  checkInAddPayment: 'everybody',
  checkInPaymentMethod: 'everybody',
  checkInPaymentDetails: 'everybody',
  checkInTermsAndConditions: 'everybody',
  checkInCompleted: 'everybody',
  checkInConfirmExtras: 'everybody',
  checkInLocationDetails: 'everybody',
  // Group (postCheckInModify)
  postCheckInHeadStart: 'everybody',
  postCheckInConfirmDriverDetails: 'everybody',
  postCheckInConfirmReservation: 'everybody',
  postCheckInProtections: 'everybody',
  postCheckInConfirmExtras: 'everybody',
  postCheckInAddPayment: 'everybody',
  postCheckInPaymentDetails: 'everybody',
  postCheckInTermsAndConditions: 'everybody',
  postCheckInModifyCompleted: 'everybody',
  postCheckInLocationDetails: 'everybody',
  // Group (confirmModify)
  modifyMyReturn: 'everybody',
  modifyReturnSummary: 'everybody',
  // Group (myRentalDetails)
  rentalReceipt: 'everybody',
  myRentalDetails: 'everybody',
  lookUpRental: 'everybody',
  lookUpCurrentRental: 'everybody',
  confirmIdentity: 'everybody',
  lookUpUpcomingRental: 'everybody',
  lookUpRentalCheckMessage: 'everybody',
  lookUpPastRental: 'everybody',
  getAReceipt: 'everybody',
  // Group (settings)
  termsAndPolicies: 'everybody',
  appPreferences: 'everybody',
  thirdPartyLicenses: 'everybody',
  privacyOptions: 'everybody',
  privacyWebViewModal: 'everybody',
  globalPrivacyPortalWebViewModal: 'everybody',
  consumerHealthDataWebViewModal: 'everybody',
} as const satisfies Record<string, 'everybody' | 'asks itself'>;

/**
 * The name of every route, as the navigation functions take it. A group's name stands in parentheses and is no part
 * of an address.
 */
export const RouteConstants = {
  ...namesOf(rootPages),
  ...namesOf(groupPages),
  // Called otherwise than by their key, and open to everybody
  // Group (auth)
  authSignIn: 'signIn',
  authForgotPassword: 'forgotPassword',
  // Folder locationFilters
  filtersCalendar: 'locationFilters/calendar',
  filtersVehicle: 'locationFilters/vehicle',
  filtersTimePicker: 'locationFilters/filtersTimePicker',
  // The groups
  auth: '(auth)',
  confirmModifyStack: '(confirmModify)',
  kPlusEnrollment: '(kPlusEnrollment)',
  drawer: '(drawer)',
  settings: '(settings)',
  reservation: '(reservation)',
  myRentalDetailsStack: '(myRentalDetails)',
  checkInStack: '(checkIn)',
  // Where links lead
  universalDeeplink: '(deeplink)/en/universal-deeplink.html',
  generalDeeplink: '(deeplink)/en/',
} as const;

export type RouteName = (typeof RouteConstants)[keyof typeof RouteConstants];

/** Whom a route of the root stack is for. */
export const audienceOf = (route: string): Audience =>
  Object.hasOwn(rootPages, route) ? rootPages[route as keyof typeof rootPages] : 'everybody';

/** The section that `authForgotPassword` opens with, in its parameter `openAccordion`. */
export const ForgotPasswordRoutingParams = {
  forgotPassword: 'forgotPassword',
  forgotUserName: 'forgotUserName',
} as const;

/** When `contractAdditionalInformation` asks, in its parameter `step`: before prices are known, or at the review. */
export const ContractAdditionalInfoStepRouteParams = {
  PRE_RATE: 'PRE_RATE',
  REVIEW: 'REVIEW',
} as const;

function namesOf<Pages extends object>(pages: Pages) {
  return Object.fromEntries(Object.keys(pages).map(name => [name, name])) as { [Name in keyof Pages]: Name };
}
