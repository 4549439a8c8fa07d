import { services } from '@/client-library/services';
import { getRegionCode } from '@/foundation/locale';
import { performAppRequest } from '../request';

const { tovo } = services;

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

export const getCountryStatesOrProvinces = (countryCode: string) =>
  performAppRequest({
    service: tovo.location.statesOrProvinces,
    data: { endpoint: { countryCode, iso3: true } },
  });

/** Opens what a link leads to. */
export const validateDeeplink = (params: Readonly<Partial<Record<string, string>>>) =>
  performAppRequest({ service: tovo.deeplink, data: { params, endpoint: { version: '3' } } });

export const getWalletLoyaltyCard = () => performAppRequest({ service: tovo.mobileWallet.getLoyaltyCard });
