import type { AxiosRequestConfig } from 'axios';
import axios, { AxiosError } from 'axios';
import axiosRetry, { isNetworkOrIdempotentRequestError } from 'axios-retry';
import { CONFIG } from '../config/config';
import { HTTP_TIMEOUT_ERROR_CODE } from '../constants';

/**
 * The HTTP client of all calls, with the hooks of the configuration around each attempt. It would look for a token in the
 * cookies before each call, and in the browser that takes a while; no server of ours sends one.
 */
export const httpClient = axios.create({ xsrfCookieName: '' });

httpClient.interceptors.request.use(request => CONFIG.HTTP_INTERCEPTORS.request?.(request) ?? request);
httpClient.interceptors.response.use(
  response => CONFIG.HTTP_INTERCEPTORS.response?.(response) ?? response,
  (failure: AxiosError) => {
    nameCause(failure);
    return Promise.reject(CONFIG.HTTP_INTERCEPTORS.responseError?.(failure) ?? failure);
  },
);
// After the hooks: the other way round, the answer of a repeated call would go through them twice.
axiosRetry(httpClient, { retries: 0 });

/** How often a call is repeated, and when. */
export function retryPolicy(): AxiosRequestConfig['axios-retry'] {
  return {
    retries: CONFIG.HTTP_RETRY_COUNT,
    retryDelay: () => CONFIG.HTTP_RETRY_DELAY,
    onRetry: () => CONFIG.HTTP_RETRY_CALLBACK.callback?.(),
    retryCondition: failure => {
      if (failure.code === HTTP_TIMEOUT_ERROR_CODE || axios.isCancel(failure)) return false;
      const isWorthIt = CONFIG.HTTP_RETRY_CONDITION_CALLBACK?.callback ?? isNetworkOrIdempotentRequestError;
      return isWorthIt(failure);
    },
  };
}

/**
 * Phones and browsers know two causes of a call without an answer: no network, and no time left. Node has a code for
 * each kind of broken connection.
 */
function nameCause(failure: AxiosError): void {
  if (!axios.isAxiosError(failure) || axios.isCancel(failure) || !failure.request || failure.response) return;
  // Android tells it like any other failure, and only its text names it.
  const { responseText } = failure.request as { responseText?: unknown };
  const isTimeout =
    failure.code === HTTP_TIMEOUT_ERROR_CODE ||
    failure.code === AxiosError.ETIMEDOUT ||
    responseText === 'timeout';
  failure.code = isTimeout ? HTTP_TIMEOUT_ERROR_CODE : AxiosError.ERR_NETWORK;
}
