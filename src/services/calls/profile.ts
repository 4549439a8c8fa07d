import type { Address, Phone } from '@/client-library/records';
import { services } from '@/client-library/services';
import { ReCaptchaActions } from '../bot-protection';
import { performAppRequest } from '../request';

const { tovo } = services;

/** Whether a person is a member, as the server says and as paths say. */
export const LoyaltyCode = { kp: 'KP', nl: 'NL' } as const;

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

export const getProfile = () => performAppRequest({ service: tovo.profile.getProfile });

export const searchProfileByDriverLicense = (payload: {
  country: string;
  driver_license_number: string;
  last_name: string;
}) => performAppRequest({ service: tovo.profile.searchProfileByDriverLicense, data: { payload } });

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
