import { services } from '@/client-library/services';
import { getRegionCode } from '@/foundation/locale';
import type { CallOptions } from '../request';
import { performAppRequest } from '../request';

const { tovo } = services;

/** Whom to call in a country; in the user's own without one. */
export const fetchSupportContact = <Silent extends boolean = false>(
  silent?: Silent,
  country?: string,
  options?: CallOptions,
) =>
  performAppRequest(
    'reads',
    { service: tovo.content.supportContact, data: { endpoint: { country: country ?? getRegionCode() } } },
    { ...options, silent },
  );

export const fetchKplusTermsAndConditions = (silent = true, options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.content.termsLoyalty }, { ...options, silent });

export const fetchCountries = (silent = true, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.location.countries, data: { endpoint: { iso3: true } } },
    { ...options, silent },
  );

export const getCountryStatesOrProvinces = (countryCode: string, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.location.statesOrProvinces, data: { endpoint: { countryCode, iso3: true } } },
    options,
  );

/** Whether a link opens a check-in. */
export const isCheckInLink = ({ path, stop }: Readonly<Partial<Record<string, string>>>): boolean =>
  /check-?in/.test(path || stop || '');

/** Opens what a link leads to, also in place of the booking that is open. */
export const validateDeeplink = (params: Readonly<Partial<Record<string, string>>>, options?: CallOptions) =>
  performAppRequest(
    isCheckInLink(params) ? 'opens check-in' : 'follows link',
    { service: tovo.deeplink, data: { params, endpoint: { version: '3' } } },
    options,
  );

export const getWalletLoyaltyCard = (options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.mobileWallet.getLoyaltyCard }, options);
