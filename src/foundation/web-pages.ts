import { apiOrigins } from './build-settings';
import {
  AsiaCountryCodes,
  EuropeCountryCodes,
  LACLanguageCodes,
  MiddleEastCountryCodes,
} from './constants/country-groups';
import {
  EndpointConstants,
  euFeeScheduleUrls,
  ProdWebUrlConstants,
  ProdWebUrlConstantsByRegion,
} from './constants/web-urls';
import { getTovoEnv, isProdTOVO } from './environments';
import { getLanguageTag } from './locale';

/** Languages whose users get the web site of their own country. All others get the one of the United States. */
const tagsWithOwnSite: readonly string[] = ['es_US', 'en_CA', 'fr_CA', 'fr_FR', 'de_DE', 'en_IE', 'es_ES'];

/** The brand's web site in the user's language. It ends in "/". */
export function getWebUrl(): string {
  if (!isProdTOVO()) return `${apiOrigins.content(getTovoEnv())}/en/`;
  const tag = getLanguageTag();
  return (tagsWithOwnSite.includes(tag) && entryOf(ProdWebUrlConstants, tag)) || ProdWebUrlConstants.en_US;
}

export const getCompleteEnrollmentUrl = (): string => getWebUrl() + EndpointConstants.completeEnrollment;

/** Questions and answers. */
export const getSupportFaqUrl = (region: string, languageTag: string): string =>
  getSupportPage(region, languageTag, 'faqs.html');

/** The form for a message to the company. */
export const getSupportSendMessageUrl = (region: string, languageTag: string): string =>
  getSupportPage(region, languageTag, 'contact.html');

export const getEUFeeScheduleUrl = (languageTag = ''): string =>
  entryOf(euFeeScheduleUrls, languageTag) ?? euFeeScheduleUrls.en_GB;

/** Appends parameters as they are: callers encode what needs it. An absent value leaves its place empty. */
export function urlWithUrlParams(url: string, parameters: Readonly<Record<string, unknown>>): string {
  const query = Object.entries(parameters)
    .map(([name, value]) => `${name}=${value == null ? '' : String(value)}`)
    .join('&');
  return (query && `${url}${url.includes('?') ? '&' : '?'}${query}`) || url;
}

function getSupportPage(region: string, languageTag: string, page: string): string {
  if (Object.hasOwn(LACLanguageCodes, languageTag)) return `${ProdWebUrlConstants.es_US}ayuda/${page}`;
  const withBritishSite = [EuropeCountryCodes, MiddleEastCountryCodes, AsiaCountryCodes].some(group =>
    Object.hasOwn(group, region),
  );
  const base =
    entryOf(ProdWebUrlConstants, languageTag) ??
    entryOf(ProdWebUrlConstantsByRegion, region) ??
    ProdWebUrlConstants[withBritishSite ? 'en_UK' : 'en_US'];
  return `${base}help/${page}`;
}

function entryOf(table: Readonly<Record<string, string>>, key: string): string | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
