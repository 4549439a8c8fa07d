// Filled next.
import type { Config } from '@/client-library';
import { setAppConfig } from '@/client-library/config/set-app-config';
import { ServiceKeys } from './build-settings';
import { getDealsEndpoint } from './deals-endpoint';
import { getAppVersion, getPlatform } from './device';
import { getSolrUrl, getTovoUrl } from './environments';
import { getLanguageCode, getLanguageTag, getRegionCode } from './locale';
import { getStorageBoolean, getStorageString, setStorageBoolean, setStorageString } from './storage';

// How often a failed call is tried again. Nothing in the app changes it.
export const getIsClientRetryEnabled = (): boolean => getStorageBoolean('isClientRetryEnabled') ?? true;
/**
 * Changes storage only. `appClientConfig` read the setting once, when this module loaded, and the
 * updates below spread that same object, so a new value gets into it only when the module is
 * loaded anew. A stored `false` holds, because `??` falls back only on null or undefined.
 */
export const setClientRetryValue = (value: boolean): void => setStorageBoolean('isClientRetryEnabled', value);
/** In milliseconds. */
export const getClientRetryDelay = (): number => Number(getStorageString('clientRetryDelay')) || 500;
export const setClientRetryDelay = (value: string): void => setStorageString('clientRetryDelay', value);
/**
 * A stored "5" gives 5. Nothing stored, a text that is no number and "0" all end as 2, since `||`
 * replaces NaN and zero alike.
 */
export const getClientRetryCount = (): number => Number(getStorageString('clientRetryCount')) || 2;
export const setClientRetryCount = (value: string): void => setStorageString('clientRetryCount', value);

/**
 * A function and not a constant, so that each call asks for the addresses that hold at that
 * moment.
 */
const origins = () => ({
  TOVO_ORIGIN_URL: getTovoUrl(),
  DYNAMIC_CONTENT_ORIGIN_URL: getTovoUrl(),
  SOLR_ORIGIN_URL: getSolrUrl(),
});
/**
 * The spread is shallow: `TOVO_HEADERS` replaces the earlier object whole, so every header has to
 * be listed here.
 */
const appHeaders = () => ({ TOVO_HEADERS: { APP_VERSION: getAppVersion(), PLATFORM: getPlatform() } });

/** The client library's configuration as it is at the start. Each later change starts from it again. */
export const appClientConfig: Partial<Config> = {
  BRAND: 'KOVARA',
  CHANNEL: 'MOBILE',
  COUNTRY: getRegionCode(),
  ERROR_DEFAULT: 'An error has occurred, please try again.',
  LANGUAGE: getLanguageCode(),
  LOCALE: getLanguageTag(),
  PRAX_TIME_FORMAT: 'YYYY-MM-DDTHH:mm',
  SOLR_API_KEY: ServiceKeys.locationSearch,
  HTTP_ENABLE_RETRY: getIsClientRetryEnabled(),
  HTTP_RETRY_DELAY: getClientRetryDelay(),
  HTTP_RETRY_COUNT: getClientRetryCount(),
  HEALTH_CHECK_REQ: { method: 'GET', origin: getDealsEndpoint('US'), endpoint: '' },
  ...origins(),
  ...appHeaders(),
};

/** For a new country of residence: "CA", "fr_CA". */
export const updateNuviLocale = (COUNTRY: string, LOCALE: string): void =>
  setAppConfig({ ...appClientConfig, COUNTRY, LOCALE });
/**
 * `origins()` has to come after the spread, or the addresses read at load would win over the fresh
 * ones.
 */
export const updateNuviEnvironments = (): void => setAppConfig({ ...appClientConfig, ...origins() });
export const updateAppVersion = (): void => setAppConfig({ ...appClientConfig, ...appHeaders() });
