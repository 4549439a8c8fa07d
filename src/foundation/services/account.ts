/*
 * Builds the app's requests for sign-in, profile, payment methods, trips and reference content,
 * and sends them through `performAppRequest`. Each request names an entry of the client library's
 * service tables and puts its input where that entry takes it: `payload`, `params` or `endpoint`.
 * Without `silent` a failure is thrown; with it the promise completes with the failure, and the
 * caller has to ask `isSuccess`. The session calls also share the cancel registry and the set of
 * running sign-outs: they cancel older requests before sending their own, and a sign-in first
 * waits for sign-outs to end.
 */
import { services } from '@/client-library/services';
import type { Address, PaymentMethod, Phone } from '@/client-library/records';
import { PaymentCssStyles, PaymentMethodSubmissionConst, PaymentUrls } from '@/state/constants/payment';
import type { PaymentMethodSubmission } from '@/state/constants/payment';
import { ReCaptchaActions } from '../bot-protection';
import { cancelService, CancelServicesKey } from '../cancel-registry';
import { getRegionCode } from '../locale';
import { performAppRequest } from '../request';
import { runningSignOuts, trackSignOut } from '../sign-out-pending';

export { getDealsEndpoint } from '../deals-endpoint';
export { checkIsDealsEnabled, getDeals } from './deals';

const { tovo } = services;

/** Whether a person is a member, as the server says and as paths say. */
export const LoyaltyCode = { kp: 'KP', nl: 'NL' } as const;

// Signing in and the session

/** Stops what was asked before a sign-in or sign-out, so that no old answer comes after it. */
export function cancelNonLoginAuthRequests(): void {
  // The remember-me sign-in is not in this list. `loginService` therefore cancels it itself, and
  // `loginRememberMe` can call this function without touching its own key.
  cancelService(CancelServicesKey.session);
  cancelService(CancelServicesKey.currentTrip);
  cancelService(CancelServicesKey.upcomingTrip);
  cancelService(CancelServicesKey.pastTrip);
}

/**
 * Sent unchanged as the payload of the login call, which is why the members carry the server's
 * spelling.
 */
export interface SignIn {
  username: string;
  password: string;
  remember_credentials: boolean;
  /** The version of new terms that the user has just accepted. */
  accept_decline_version?: string;
}

/**
 * Signs in with a password in a fixed order: wait for running sign-outs, cancel older requests,
 * then send. Cancelling before the wait would miss requests that start during it.
 */
export async function loginService<Silent extends boolean = false>(
  payload: SignIn,
  silent?: Silent,
  skipShowNetworkErrorModal = false,
) {
  // `allSettled` lets the sign-in go on even when a sign-out fails. With none running the wait is
  // skipped, so the cancelling and the request happen at once, before the caller gets its promise.
  if (runningSignOuts.size > 0) await Promise.allSettled(runningSignOuts);
  // Only now: calls that waited for the same sign-out are on their way too.
  cancelNonLoginAuthRequests();
  // A remember-me sign-in that is still under way would otherwise compete with this one for the
  // session.
  cancelService(CancelServicesKey.loginRememberMe);
  return performAppRequest(
    { service: tovo.profile.login, data: { payload } },
    { silent, skipShowNetworkErrorModal, cancelServiceKey: CancelServicesKey.login },
  );
}

/**
 * `silent` is a plain boolean here, not a type parameter, so the type of the answer includes the
 * failure even for a caller that passes false. The same holds for the other functions below with
 * `silent = true`.
 */
export async function loginRememberMe(silent = true) {
  cancelNonLoginAuthRequests();
  return performAppRequest(
    { service: tovo.profile.loginRememberMe },
    { silent, cancelServiceKey: CancelServicesKey.loginRememberMe },
  );
}

/**
 * The request is handed to `trackSignOut` as soon as it starts, so that a `loginService` called
 * meanwhile can find it among the running sign-outs and wait. Sending the logout without that
 * wrapper would let a new sign-in overtake it.
 */
export async function logout<Silent extends boolean = false>(silent?: Silent) {
  cancelNonLoginAuthRequests();
  return trackSignOut(
    performAppRequest(
      { service: tovo.profile.logout },
      { silent, cancelServiceKey: CancelServicesKey.logout },
    ),
  );
}

/** The answer is the session itself. Only the newest call runs. */
export async function getCurrentSession(silent = true) {
  // Has to come before the request, which registers under the same key; the other way round the
  // call would cancel itself.
  cancelService(CancelServicesKey.session);
  return performAppRequest(
    { service: tovo.session.current },
    { silent, cancelServiceKey: CancelServicesKey.session },
  );
}

/**
 * Unlike `logout`, this neither cancels older requests nor is tracked, so `loginService` doesn't
 * wait for it.
 */
export const invalidateUserSession = (silent = true) =>
  performAppRequest({ service: tovo.session.invalidate }, { silent });

// The profile

export const createProfile = <Silent extends boolean = false>(
  payload: object,
  allowMultipleErrors = false,
  silent?: Silent,
) =>
  performAppRequest(
    { service: tovo.profile.createProfile, data: { payload } },
    { silent, allowMultipleErrors, recaptchaProcess: ReCaptchaActions.CreateProfile },
  );

/** Makes a member of a known customer, whose `individual_id` the record holds. */
export const cloneProfile = <Silent extends boolean = false>(
  payload: object,
  allowMultipleErrors = false,
  silent?: Silent,
) =>
  performAppRequest(
    { service: tovo.profile.cloneProfile, data: { endpoint: { loyalty: LoyaltyCode.kp }, payload } },
    { silent, allowMultipleErrors },
  );

/**
 * Passes no options, so a failure is thrown as a `RequestError`.
 */
export const getProfile = () => performAppRequest({ service: tovo.profile.getProfile });

export const searchProfileByDriverLicense = (payload: {
  country: string;
  driver_license_number: string;
  last_name: string;
}) => performAppRequest({ service: tovo.profile.searchProfileByDriverLicense, data: { payload } });

/**
 * Silent by default, unlike `passwordReset` below: a caller that only catches errors would miss a
 * failed start.
 */
export const passwordResetStart = (
  payload: { first_name: string; last_name: string; email?: string; user_id?: string },
  silent = true,
) => performAppRequest({ service: tovo.profile.resetPasswordStart, data: { payload } }, { silent });

export const passwordReset = (username: string, new_password: string, accept_decline_version?: string) =>
  performAppRequest({
    service: tovo.profile.resetPassword,
    data: { payload: { username, new_password, accept_decline_version } },
  });

export const updatePassword = (new_password: string) =>
  performAppRequest({ service: tovo.profile.updatePassword, data: { payload: { new_password } } });

/**
 * Its place differs by service: the profile changes put it under `additional_info`, while
 * `addPaymentToProfile` spreads it into the payload itself. `updatePayment` doesn't use it and
 * sets a mode in `opts` instead.
 */
const updateMode = { update_profile_mode: 'UPDATE' } as const;

/**
 * Members left out still appear in the payload, with the value undefined.
 */
export interface DriverLicenseUpdate {
  countryCode?: string;
  countryName?: string;
  licenseExpiryDate?: string;
  licenseNumber?: string;
  issuingAuthority?: string;
  countrySubdivisionCode?: string;
  licenseIssueDate?: string;
}

export const updateDriverLicenseInfo = (license: DriverLicenseUpdate) =>
  performAppRequest({
    service: tovo.profile.modify,
    data: {
      payload: {
        additional_info: updateMode,
        drivers_license: {
          country_code: license.countryCode,
          country_name: license.countryName,
          license_number: license.licenseNumber,
          license_expiration_date: license.licenseExpiryDate,
          license_issue_date: license.licenseIssueDate,
          issuing_authority: license.issuingAuthority,
          country_subdivision_code: license.countrySubdivisionCode,
        },
      },
    },
  });

/**
 * `updateDriverInfo` sends `contact` as null unless both `email` and `phones` are truthy. An
 * e-mail address alone is thus not sent, while an empty list of phones beside an address does
 * count and goes out as it is.
 */
export interface DriverUpdate {
  country?: string;
  countryCode?: string;
  countrySubCode?: string;
  city?: string;
  zipCode?: string;
  addresses?: Address['street_addresses'];
  email?: string;
  phones?: Partial<Phone>[];
  isSpecialOffers?: boolean;
}

/** E-mail address and phones are changed only together. */
export const updateDriverInfo = <Silent extends boolean = false>(driver: DriverUpdate, silent?: Silent) =>
  performAppRequest(
    {
      service: tovo.profile.modify,
      data: {
        payload: {
          additional_info: updateMode,
          contact: driver.email && driver.phones ? { email: driver.email, phones: driver.phones } : null,
          preference: { email_preference: { special_offers: driver.isSpecialOffers } },
          address: {
            street_addresses: driver.addresses,
            city: driver.city,
            postal: driver.zipCode,
            country_name: driver.country,
            country_code: driver.countryCode,
            country_subdivision_code: driver.countrySubCode,
          },
        },
      },
    },
    { silent },
  );

// Payment methods, and the page where a card is entered

export const addPaymentToProfile = (method: { payment_session_id: string; preferred?: boolean }) =>
  performAppRequest({
    service: tovo.profile.addPayment,
    data: { payload: { ...updateMode, payment_method: { ...method } } },
  });

/**
 * The changes are nested under `payment.payment_method`, and the update mode travels in `opts`,
 * beside the payload and not within it.
 */
export const updatePayment = (payment_method: Partial<PaymentMethod>) =>
  performAppRequest({
    service: tovo.profile.modify,
    data: { payload: { payment: { payment_method } }, opts: { modes: { update: true } } },
  });

/**
 * The id is part of the endpoint; there is no payload.
 */
export const removePayment = (payment_id: string) =>
  performAppRequest({ service: tovo.profile.removePayment, data: { endpoint: { payment_id } } });

/** For the profile. With the id of a saved card it is changed. */
export const startPaymentMethodSession = (
  renterFirstName: string,
  renterLastName: string,
  instrumentId?: string,
) =>
  performAppRequest({
    service: tovo.profile.cardSubmissionSession,
    data: {
      payload: cardSession(
        PaymentCssStyles[instrumentId ? 'EDIT' : 'ADD_TO_PROFILE'],
        renterFirstName,
        renterLastName,
        instrumentId,
      ),
    },
  });

/** For a booking. */
export const startReservationPaymentMethodSession = (
  submissionType: PaymentMethodSubmission,
  instrumentId: string | undefined,
  renterFirstName: string,
  renterLastName: string,
) =>
  performAppRequest({
    service:
      submissionType === PaymentMethodSubmissionConst.ADD_TO_PROFILE
        ? tovo.profile.cardSubmissionSession
        : tovo.reservations.cardSubmissionSession,
    data: {
      payload: cardSession(PaymentCssStyles[submissionType], renterFirstName, renterLastName, instrumentId),
    },
  });

/**
 * Shared by the profile and the booking, so both use the same success and failure addresses. The
 * callers choose the style sheet: the profile by whether there is an instrument id, the booking by
 * its submission type. In a booking that type also picks the service: `ADD_TO_PROFILE` goes to the
 * profile's, the others to the reservations'.
 */
function cardSession(
  style_sheet_url: string,
  renter_first_name: string,
  renter_last_name: string,
  payment_instrument_id?: string,
) {
  // The instrument id is added only when it is truthy. For 'x' the payload gains
  // `payment_instrument_id: 'x'`; for undefined the member is missing altogether, not present with
  // an undefined value.
  return {
    success_url: PaymentUrls.success,
    failure_url: PaymentUrls.failure,
    style_sheet_url,
    renter_first_name,
    renter_last_name,
    ...(payment_instrument_id && { payment_instrument_id }),
  };
}

// Trips

export const getCurrentTrips = (silent = true) =>
  performAppRequest(
    { service: tovo.trips.current, data: { params: { checkReturnConfirmed: true } } },
    { silent, cancelServiceKey: CancelServicesKey.currentTrip },
  );

/**
 * Without `params` the request has no `data` at all; with `{ tripsLimit: 5 }` it becomes `data: {
 * params: { tripsLimit: 5 } }`. Its key is among those that a sign-in or sign-out cancels.
 */
export const fetchAuthUpcomingReservations = (params?: { tripsLimit?: number }) =>
  performAppRequest(
    { service: tovo.trips.upcoming, ...(params && { data: { params } }) },
    { cancelServiceKey: CancelServicesKey.upcomingTrip },
  );

export interface TripReference {
  confirmation_number: string;
  first_name: string;
  last_name: string;
}

/**
 * Finds trips by number and name. Its key is not in `cancelNonLoginAuthRequests`, so that function
 * leaves a running lookup alone.
 */
export const retrieveTrips = (trips: readonly TripReference[]) =>
  performAppRequest(
    { service: tovo.trips.retrieve, data: { payload: { trips }, params: { allowPartialSuccess: true } } },
    { cancelServiceKey: CancelServicesKey.retrieveTrips },
  );

export const fetchAuthPastTrips = (membership_number: string) =>
  performAppRequest(
    { service: tovo.trips.past, data: { payload: { membership_number } } },
    { cancelServiceKey: CancelServicesKey.pastTrip },
  );

/**
 * Uses the same service as `fetchAuthPastTrips`, but identifies the renter by last name and
 * licence instead of a membership number. It has no cancel key, so it can't be stopped by name.
 */
export const fetchUnauthPastTrips = (renter: { lastName: string; driversLicense: string }) =>
  performAppRequest({
    service: tovo.trips.past,
    data: { payload: { last_name: renter.lastName, driver_license: renter.driversLicense } },
  });

export const fetchInvoice = (params: { invoiceNumber: string; lastName: string }) =>
  performAppRequest({ service: tovo.trips.invoice, data: { params } });

// Reference content

/** Whom to call in a country; in the user's own without one. */
export const fetchSupportContact = <Silent extends boolean = false>(silent?: Silent, country?: string) =>
  performAppRequest(
    { service: tovo.content.supportContact, data: { endpoint: { country: country ?? getRegionCode() } } },
    { silent },
  );

export const fetchKplusTermsAndConditions = (silent = true) =>
  performAppRequest({ service: tovo.content.termsLoyalty }, { silent });

export const fetchCountries = (silent = true) =>
  performAppRequest({ service: tovo.location.countries, data: { endpoint: { iso3: true } } }, { silent });

/**
 * Sets `iso3` as `fetchCountries` does, so keep the two alike when changing either.
 */
export const getCountryStatesOrProvinces = (countryCode: string) =>
  performAppRequest({
    service: tovo.location.statesOrProvinces,
    data: { endpoint: { countryCode, iso3: true } },
  });

/** Opens what a link leads to. */
export const validateDeeplink = (params: Readonly<Partial<Record<string, string>>>) =>
  performAppRequest({ service: tovo.deeplink, data: { params, endpoint: { version: '3' } } });

/**
 * Takes no input, and a failure is thrown.
 */
export const getWalletLoyaltyCard = () => performAppRequest({ service: tovo.mobileWallet.getLoyaltyCard });
