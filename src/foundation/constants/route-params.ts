import type { ParsedBarCode } from '../licence-barcode';

/**
 * The parameters of the routes. Whoever goes to a route can give it no others, and its screen can read no others. A
 * screen that reads parameters needs its line here; a route without one takes anything.
 */
export interface RouteParamNames {
  // Of no group
  webViewModal:
    | 'uri'
    | 'option'
    | 'title'
    | 'leftIconName'
    | 'rightIconName'
    | 'shouldNavigateToDashboard'
    | 'bottomButtonTitle';
  confirmMyReturn: 'tripIdentifier';
  localDealsDetailsScreen: 'cid' | 'isWeekendSpecial' | 'isDeeplink';
  reservationLocationPolicy: 'locationId' | 'useReservationPolicies';
  reservationLocationPolicyDetail:
    | 'policyCode'
    | 'locationId'
    | 'useReservationPolicies'
    | 'useLocalAddendum';
  directionsFromTerminal: 'locationId' | 'navigateFromGeofence';
  countrySelector: 'countryCode' | 'updateAppPreference';
  locationFilters: 'isOneWay';
  editPaymentMethods: 'deletedBilling';
  editBillingNumber: 'paymentId';
  editPaymentMethodsWebView: 'paymentInstrumentId';
  // Group (drawer)
  dashboard: 'joinNow' | 'isSignInStatusChange';
  myRentals: 'isSignInStatusChange' | 'rentalType';
  profileScreen: 'updatedPassword' | 'previousScreen';
  // Group (auth)
  signIn: 'lastPage' | 'loyaltyNumber' | 'emailAddress' | 'rentalType';
  forgotPassword: 'openAccordion';
  dataCollectionNotice: 'nextPath' | 'from';
  biometrics: 'lastPage' | 'rentalType';
  enrollmentStep2: 'isNonLoyalty';
  // Group (reservation)
  ldtScreen: 'lastPage' | 'shouldClearPromo' | 'shouldToggleOnCid' | 'successfullSignIn';
  timePickerScreen: 'lastPage';
  locationSearch: 'lastPage' | 'isOneWay';
  map:
    | 'title'
    | 'type'
    | 'latitude'
    | 'longitude'
    | 'countryCode'
    | 'canResetFilters'
    | 'isOneWay'
    | 'oneWayPickupLocationData'
    | 'showUserLocation';
  redeemPointsScreen: 'previousScreen';
  sippPolicyRequirement: 'policyCode';
  taxesAndFees: 'previousScreen';
  keyFactsPolicyWebView: 'code';
  reservationPrivacyWebViewModal: 'uri';
  reservationSMSWebviewModal: 'uri';
  vehicleExtras: 'lastPage' | 'shouldGoToFirstStep';
  reviewAndReserve: 'lastPage' | 'hideProgressBar';
  reservationPaymentMethodWebview: 'submissionType' | 'paymentInstrumentId';
  reservationConfirmation:
    | 'confirmationNumber'
    | 'lastScreen'
    | 'isFromUpcoming'
    | 'isModify'
    | 'modifiedResPriceDifferenceAmount';
  /** What of the last booking can be taken over, as the server lists it. */
  startAnotherReservation: 'eligibleFields';
  driverDetails: 'fromSignIn';
  accountTermsAndConditions: 'title';
  locationDetails:
    | 'locationId'
    | 'isOneWay'
    | 'lastScreen'
    | 'isSoldOut'
    | 'isClosedAtPickup'
    | 'isClosedAtReturn'
    | 'isInvalidOneWay'
    | 'pickupValidity'
    | 'dropoffValidity';
  contractAdditionalInformation: 'step';
  // Group (checkIn)
  checkInStart: 'lastPage';
  headStart: 'fromScreen';
  confirmDriverDetails: 'isMissingSecondaryLegalId' | 'fromDlExpiryModal';
  /** The driver that nobody found, and what a scanned licence told. */
  addDriverDetails: 'driversCountry' | 'driversState' | 'driversNumber' | keyof ParsedBarCode;
  checkInSignIn: 'lastPage';
  checkInCompleted: 'shouldTrackState' | 'blockGoBack';
  checkInLocationDetails: 'locationId' | 'backScreen';
  // Group (postCheckInModify)
  postCheckInLocationDetails: 'locationId' | 'backScreen';
  postCheckInModifyCompleted: 'blockGoBack';
  // Group (confirmModify)
  modifyMyReturn: 'isModify';
  modifyReturnSummary: 'isModify';
  // Group (myRentalDetails)
  confirmIdentity: 'ticketNumber' | 'confirmModifyFlow';
  lookUpRentalCheckMessage: 'inputType' | 'tripIdentifier' | 'confirmModifyFlow';
  myRentalDetails: 'ticketNumber' | 'previousScreen';
  rentalReceipt: 'tripId' | 'lastPage';
  // Group (settings)
  appPreferences: 'isSignInStatusChange';
  privacyOptions: 'backAction';
  privacyWebViewModal: 'title' | 'navigateRoute';
  globalPrivacyPortalWebViewModal: 'title' | 'navigateRoute';
  consumerHealthDataWebViewModal: 'title' | 'navigateRoute';
  // Folder locationFilters
  'locationFilters/calendar': 'isOneWay';
  'locationFilters/filtersTimePicker': 'isOneWay';
  'locationFilters/vehicle': 'previousScreen';
  // Where links lead
  '(deeplink)/en/universal-deeplink.html': 'lang' | 'path' | 'stop' | 'token' | 'p1' | 'mcid' | 'mmc';
  '(deeplink)/en/': 'lang' | 'filename' | 'mcid' | 'mmc';
}
