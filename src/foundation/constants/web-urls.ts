import { AppSites, BrandSites, PageIds } from '../build-settings';

/** The brand's web site for a language tag. Each ends in "/": pages are appended. */
export const ProdWebUrlConstants = {
  en_US: `${BrandSites.us}/en/`,
  es_US: `${BrandSites.us}/es/`,
  en_CA: `${BrandSites.ca}/en/`,
  fr_CA: `${BrandSites.ca}/fr/`,
  fr_FR: `${BrandSites.fr}/fr/`,
  en_FR: `${BrandSites.fr}/en/`,
  de_DE: `${BrandSites.de}/de/`,
  en_DE: `${BrandSites.de}/en/`,
  en_IE: `${BrandSites.ie}/en/`,
  en_ES: `${BrandSites.es}/en/`,
  es_ES: `${BrandSites.es}/es/`,
  en_UK: `${BrandSites.gb}/en/`,
  en_GB: `${BrandSites.gb}/en/`,
} as const;

/** The same for a region, in its main language. */
export const ProdWebUrlConstantsByRegion = {
  US: `${BrandSites.us}/en/`,
  CA: `${BrandSites.ca}/en/`,
  FR: `${BrandSites.fr}/fr/`,
  DE: `${BrandSites.de}/de/`,
  IE: `${BrandSites.ie}/en/`,
  ES: `${BrandSites.es}/es/`,
  UK: `${BrandSites.gb}/en/`,
  GB: `${BrandSites.gb}/en/`,
} as const;

/** Pages of those sites. */
export const EndpointConstants = {
  completeEnrollment: 'activate.html',
  enrollKPlus: 'enroll.html',
} as const;

/** What a rental can cost besides, in Europe. */
export const euFeeScheduleUrls = {
  en_GB: `${BrandSites.gb}/fees`,
  en_DE: `${BrandSites.de}/fees`,
  de_DE: `${BrandSites.de}/degebuhren`,
  en_ES: `${BrandSites.es}/fees`,
  es_ES: `${BrandSites.es}/escargos`,
  en_FR: `${BrandSites.fr}/fees`,
  fr_FR: `${BrandSites.fr}/frais`,
  en_IE: `${BrandSites.ie}/fees`,
} as const;

/** For regions whose support contacts name no privacy policy. */
export const FallbackPrivacyPolicyUrl = `${AppSites.privacy}/en-us/home.html`;

export const SmsPolicyUrl = `${AppSites.privacy}/en-us/home/sms-policy.html`;

/** What the loyalty programme does with personal data, for members in the United States. */
export const USTermsOFUseUrls = {
  EN: `${AppSites.privacy}/en-us/home/privacy-policy.html/#loyalty-programs`,
  ES: `${AppSites.privacy}/es-us/home/privacy-policy.html/#programas-de-fidelidad`,
} as const;

export const appSettingsUrls = {
  globalPrivacyPortal: `${AppSites.privacyPortal}/webform/${PageIds.privacyPortalOwner}/${PageIds.privacyRequestForm}`,
  dataDeletionPolicy: `${AppSites.privacyPortal}/webform/${PageIds.privacyPortalOwner}/${PageIds.dataDeletionForm}`,
  consumerHealthEn: `${AppSites.privacy}/en-us/home/consumer-health-data-privacy-statement.html`,
  consumerHealthEs: `${AppSites.privacy}/es-us/home/consumer-health-data.html`,
} as const;

export const TrafficRules = {
  UK: 'https://www.gov.uk/guidance/the-highway-code',
  EU: 'https://europa.eu/youreurope/citizens/travel/driving-abroad/road-rules-and-safety/index_en.htm',
} as const;
