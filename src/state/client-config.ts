import { isNetworkOrIdempotentRequestError } from 'axios-retry';
import type { Config, DateTimeFormat } from '@/client-library';
import { setAppConfig } from '@/client-library/config/set-app-config';
import type { HttpFailure, HttpRequest, HttpResponse } from '@/client-library/request/types';
import { getDateTimeLocale, setDateTimeConfig } from '@/client-library/utils/dates';
import { ServiceKeys } from '@/foundation/build-settings';
import {
  getLocallyStoredCookies,
  isPersistentCookieEmpty,
  setCookies,
  shouldUseLocalCookies,
} from '@/foundation/cookie-jar';
import { getWeeksMin } from '@/foundation/dates';
import { getDealsEndpoint } from '@/foundation/deals-endpoint';
import { getAppVersion, getPlatform } from '@/foundation/device';
import { getSolrUrl, getTovoUrl } from '@/foundation/environments';
import { getLanguageCode, getLanguageTag, getRegionCode } from '@/foundation/locale';
import { kmLogWarn, LogType } from '@/foundation/log';
import {
  getStorageBoolean,
  getStorageString,
  setStorageBoolean,
  setStorageString,
} from '@/foundation/storage';
import { capitalize } from '@/foundation/texts';
import { readNetworkState } from '@/platform/network';
import { watchSession } from './session-gate';

// How often a failed call is tried again. Nothing in the app changes it.
export const getIsClientRetryEnabled = (): boolean => getStorageBoolean('isClientRetryEnabled') ?? true;
export const setClientRetryValue = (value: boolean): void => setStorageBoolean('isClientRetryEnabled', value);
/** In milliseconds. */
export const getClientRetryDelay = (): number => readNumber('clientRetryDelay', 500);
export const setClientRetryDelay = (value: string): void => setStorageString('clientRetryDelay', value);
export const getClientRetryCount = (): number => readNumber('clientRetryCount', 2);
export const setClientRetryCount = (value: string): void => setStorageString('clientRetryCount', value);

function readNumber(key: string, whenAbsent: number): number {
  const text = getStorageString(key).trim();
  const value = text === '' ? whenAbsent : Number(text);
  if (Number.isFinite(value)) return value;
  kmLogWarn(LogType.General, `The stored value "${key}" can't be read.`);
  return whenAbsent;
}

const origins = () => ({
  TOVO_ORIGIN_URL: getTovoUrl(),
  DYNAMIC_CONTENT_ORIGIN_URL: getTovoUrl(),
  SOLR_ORIGIN_URL: getSolrUrl(),
});
const appHeaders = () => ({ TOVO_HEADERS: { APP_VERSION: getAppVersion(), PLATFORM: getPlatform() } });

/** How dates are written in the phone's language. The library lays it over what the date library knows of it. */
function readDateTimeFormat(): DateTimeFormat {
  // A new process starts in English.
  setDateTimeConfig({ language: getLanguageCode(), format: {} });
  const { longDateFormat, months, monthsShort, week, weekdays, weekdaysShort } = getDateTimeLocale();
  const { L, LL, LT, ll } = longDateFormat;
  return {
    longDateFormat: { L, LL, LT, ll },
    months: months.map(capitalize),
    monthsShort: monthsShort.map(capitalize),
    week,
    weekdays: weekdays.map(capitalize),
    weekdaysShort,
    weekdaysMin: getWeeksMin(),
  };
}

/** A repeated call passes here again. */
function addCookies(request: HttpRequest): HttpRequest {
  const isOurs = shouldUseLocalCookies(request.url) && !isPersistentCookieEmpty();
  // With credentials, the phone's own store would add its cookies.
  request.withCredentials = !isOurs;
  if (isOurs) request.headers.set('Cookie', getLocallyStoredCookies(request));
  return request;
}

function keepCookies(response: HttpResponse): HttpResponse {
  if (shouldUseLocalCookies(response.config.url)) setCookies(response);
  return response;
}

async function canRepeat(failure: HttpFailure): Promise<boolean> {
  const { method = 'get', url = '' } = failure.config ?? {};
  // Sent twice, some calls would book, pay or turn something twice.
  if (method.toLowerCase() === 'post' || url.endsWith('reservations/prepay/flop')) return false;
  return isNetworkOrIdempotentRequestError(failure) && !(await isOffline());
}

/** Only when the phone says so. One that can't tell may have a network. */
async function isOffline(): Promise<boolean> {
  const network = await readNetworkState().catch(() => undefined);
  return network !== undefined && !network.isConnected && network.type !== 'UNKNOWN';
}

/** The client library's configuration as it is at the start. Each later change starts from it again. */
export const appClientConfig: Partial<Config> = {
  BRAND: 'KOVARA',
  CHANNEL: 'MOBILE',
  COUNTRY: getRegionCode(),
  DATE_TIME_FORMAT: readDateTimeFormat(),
  ERROR_DEFAULT: 'An error has occurred, please try again.',
  LANGUAGE: getLanguageCode(),
  LOCALE: getLanguageTag(),
  PRAX_TIME_FORMAT: 'YYYY-MM-DDTHH:mm',
  SOLR_API_KEY: ServiceKeys.locationSearch,
  HTTP_ENABLE_RETRY: getIsClientRetryEnabled(),
  HTTP_RETRY_DELAY: getClientRetryDelay(),
  HTTP_RETRY_COUNT: getClientRetryCount(),
  HTTP_RETRY_CONDITION_CALLBACK: { callback: canRepeat },
  HTTP_INTERCEPTORS: { request: addCookies, response: keepCookies },
  SESSION_GATE: watchSession,
  HEALTH_CHECK_REQ: { method: 'GET', origin: getDealsEndpoint('US'), endpoint: '' },
  ...origins(),
  ...appHeaders(),
};

/** For a new country of residence: "CA", "fr_CA". */
export const updateNuviLocale = (COUNTRY: string, LOCALE: string): void =>
  setAppConfig({ ...appClientConfig, COUNTRY, LOCALE });
export const updateNuviEnvironments = (): void => setAppConfig({ ...appClientConfig, ...origins() });
export const updateAppVersion = (): void => setAppConfig({ ...appClientConfig, ...appHeaders() });
