import type { Address, Phone } from '@/client-library/records';
import { services } from '@/client-library/services';
import { ReCaptchaActions } from '../bot-protection';
import { defaultCatcher } from '../errors';
import { briefly } from '../in-time';
import type { CallOptions } from '../request';
import { performAppRequest, quietly } from '../request';
import { isEmpty } from '../send';
import { loginService, signInApart } from './session';

const { tovo } = services;

/** Whether a person is a member, as the server says and as paths say. */
export const LoyaltyCode = { kp: 'KP', nl: 'NL' } as const;

export const createProfile = <Silent extends boolean = false>(
  payload: object,
  allowMultipleErrors = false,
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'joins',
    { service: tovo.profile.createProfile, data: { payload } },
    {
      ...options,
      silent,
      allowMultipleErrors,
      recaptchaProcess: ReCaptchaActions.CreateProfile,
    },
  );

/** Makes a member of a known customer, whose `individual_id` the record holds. */
export const cloneProfile = <Silent extends boolean = false>(
  payload: object,
  allowMultipleErrors = false,
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'joins',
    { service: tovo.profile.cloneProfile, data: { endpoint: { loyalty: LoyaltyCode.kp }, payload } },
    { ...options, silent, allowMultipleErrors },
  );

export const getProfile = (options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.profile.getProfile }, options);

export const searchProfileByDriverLicense = (
  payload: { country: string; driver_license_number: string; last_name: string },
  options?: CallOptions,
) =>
  performAppRequest(
    'looks up',
    { service: tovo.profile.searchProfileByDriverLicense, data: { payload } },
    options,
  );

export const passwordResetStart = (
  payload: { first_name: string; last_name: string; email?: string; user_id?: string },
  silent = true,
  options?: CallOptions,
) =>
  performAppRequest(
    'looks up',
    { service: tovo.profile.resetPasswordStart, data: { payload } },
    { ...options, silent },
  );

export const passwordReset = (
  username: string,
  new_password: string,
  accept_decline_version?: string,
  options?: CallOptions,
) =>
  signInApart(
    () =>
      performAppRequest(
        'signs in',
        {
          service: tovo.profile.resetPassword,
          data: { payload: { username, new_password, accept_decline_version } },
        },
        options,
      ),
    // The link counts once.
    () =>
      loginService(
        { username, password: new_password, remember_credentials: false, accept_decline_version },
        false,
        options,
      ),
  );

export const updatePassword = (new_password: string, options?: CallOptions) =>
  performAppRequest(
    'saves membership',
    { service: tovo.profile.updatePassword, data: { payload: { new_password } } },
    options,
  );

/** Pages show the profile that comes with the answer. Without one it is asked for. */
async function takeProfile<Answer>(answer: Answer): Promise<Answer> {
  if (isEmpty(answer)) await briefly(getProfile(quietly)).catch(defaultCatcher('getProfile'));
  return answer;
}

export const updateMode = { update_profile_mode: 'UPDATE' } as const;

export interface DriverLicenseUpdate {
  countryCode?: string;
  countryName?: string;
  licenseExpiryDate?: string;
  licenseNumber?: string;
  issuingAuthority?: string;
  countrySubdivisionCode?: string;
  licenseIssueDate?: string;
}

export const updateDriverLicenseInfo = (license: DriverLicenseUpdate, options?: CallOptions) =>
  performAppRequest(
    'saves membership',
    {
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
    },
    options,
  ).then(takeProfile);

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

/** What is left out stays as it is. E-mail address and phones are changed only together. */
export const updateDriverInfo = <Silent extends boolean = false>(
  driver: DriverUpdate,
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'saves membership',
    {
      service: tovo.profile.modify,
      data: {
        payload: {
          additional_info: updateMode,
          contact: driver.email && driver.phones ? { email: driver.email, phones: driver.phones } : null,
          ...(driver.isSpecialOffers !== undefined && {
            preference: { email_preference: { special_offers: driver.isSpecialOffers } },
          }),
          address: driver.addresses && {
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
    { ...options, silent },
  ).then(takeProfile);
