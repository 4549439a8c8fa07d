/** Every toast of the app. They are shown one after the other, in the order of `showToast`. */
export const ToastIds = {
  forgotPasswordEmail: 'forgotPasswordEmail',
  calendarClosedDates: 'calendarClosedDates',
  calendarForgotPickUpDate: 'calendarForgotPickUpDate',
  calendarForgotReturnDate: 'calendarForgotReturnDate',
  pickupTimeSelectionError: 'pickupTimeSelectionError',
  returnTimeSelectionError: 'returnTimeSelectionError',
  receiptSaved: 'receiptSaved',
  driverDetailSignInSuccess: 'driverDetailSignInSuccess',
  signedOut: 'signedOut',
  upgradeVehicle: 'upgradeVehicle',
  addedEventToCalendar: 'addedEventToCalendar',
  reservationCancelled: 'reservationCancelled',
  postCheckInReservationCancelled: 'postCheckInReservationCancelled',
  myRentalSignInSuccess: 'myRentalSignInSuccess',
  maxDurationExceeded: 'maxDurationExceeded',
  additionalInfoNotProvided: 'additionalInfoNotProvided',
  creditCardDeleted: 'creditCardDeleted',
  billingNumberDeleted: 'billingNumberDeleted',
  passwordUpdated: 'passwordUpdated',
  willMessageThirdParty: 'willMessageThirdParty',
  dealsApplied: 'dealsApplied',
  maxRedemptionReached: 'maxRedemptionReached',
  redemptionPointsUnsupported: 'redemptionPointsUnsupported',
  clearedStoredMobileAnalyticsAndAppHistoricalData: 'clearedStoredMobileAnalyticsAndAppHistoricalData',
} as const;

/**
 * The union of the values above, which are literal types only because of `as const`; without it
 * this would be plain `string`. 'signedOut' fits, while 'signedout' does not compile. A new entry
 * in the table widens the union by itself, and a removed one makes code that still passes its text
 * as a `ToastId` fail to compile. Nothing checks this at run time.
 */
export type ToastId = (typeof ToastIds)[keyof typeof ToastIds];
