import type { AxiosRequestConfig } from 'axios';
import axios from 'axios';
import { CONFIG } from '../config/config';
import { types } from '../utils/types';
import { dropNulls } from './drop-nulls';
import { ReqError } from './errors';
import { httpClient, retryPolicy } from './http-client';
import type { HttpResponse, ServiceDescriptor } from './types';

/** In milliseconds, when the configuration has none. */
const TIME_LIMIT = 60_000;

/** Makes one HTTP call. Completes with the answer's body, or fails with a `ReqError`. */
export function sendRequest<Answer>(
  descriptor: ServiceDescriptor<Answer> & { fullResponse: true },
): Promise<HttpResponse<Answer>>;
export function sendRequest<Answer>(descriptor: ServiceDescriptor<Answer>): Promise<Answer>;
export async function sendRequest(descriptor: ServiceDescriptor): Promise<unknown> {
  const url = addressOf(descriptor);
  try {
    const response = await httpClient.request<unknown>(toHttpRequest(descriptor, url));
    dropNulls(response.data);
    return descriptor.fullResponse ? response : response.data;
  } catch (failure) {
    throw await toReqError(failure, url);
  }
}

function addressOf({ origin, endpoint }: ServiceDescriptor): string {
  if (origin !== CONFIG.SOLR_ORIGIN_URL) return origin + endpoint;
  return `${origin}${CONFIG.BRAND.toLowerCase()}/${CONFIG.CHANNEL.toLowerCase()}/${endpoint}`;
}

function toHttpRequest(descriptor: ServiceDescriptor, url: string): AxiosRequestConfig {
  const { method = 'GET', origin, params = {}, data, signal, cancelFn } = descriptor;
  const hasBody = ['POST', 'PUT'].includes(method.toUpperCase());
  if (origin === CONFIG.SOLR_ORIGIN_URL) addSearchMembers(params);
  return {
    url,
    method,
    params,
    ...accessOf(descriptor),
    timeout: CONFIG.SERVICE_REQUEST_TIMEOUT || TIME_LIMIT,
    ...(hasBody && { data: data ?? {} }),
    ...(signal && { signal }),
    ...(cancelFn && { cancelToken: new axios.CancelToken(cancelFn) }),
    ...(CONFIG.HTTP_ENABLE_RETRY && !isSentOnce(descriptor) && { 'axios-retry': retryPolicy() }),
  };
}

/** The location search gets these with every query. They end up in the record of the call, too. */
function addSearchMembers(params: Record<string, unknown>): void {
  const { COUNTRY: cor, LOCALE: locale, SOLR_DTO: dto } = CONFIG;
  for (const [name, value] of Object.entries({ cor, locale, dto })) if (value) params[name] = value;
}

/** Headers and cookies. What the configuration says goes over what the call says. */
function accessOf({ origin, headers, withCredentials = false }: ServiceDescriptor) {
  const { LOCALE, COUNTRY, BRAND, CHANNEL, SOLR_API_KEY } = CONFIG;
  const own = {
    'Content-Type': 'application/json',
    ...headers,
    ...(origin === CONFIG.SOLR_ORIGIN_URL && SOLR_API_KEY && { 'x-api-key': SOLR_API_KEY }),
  };
  if (origin === CONFIG.TOVO_ORIGIN_URL) {
    const user = { locale: LOCALE, domain_country_of_residence: COUNTRY, BRAND, CHANNEL };
    // The answers name people, and carry their session.
    const secrecy = { 'Cache-Control': 'no-store' };
    return {
      headers: { ...own, ...user, ...secrecy, ...recordOf(CONFIG.TOVO_HEADERS) },
      withCredentials: true,
    };
  }
  if (origin === CONFIG.CDA_ORIGIN_URL) {
    return { headers: { ...own, ...recordOf(CONFIG.CDA_HEADERS) }, withCredentials: true };
  }
  return { headers: own, withCredentials };
}

function recordOf(headers: Record<string, string>): Record<string, string> {
  return types(headers).isObject ? headers : {};
}

/** Sent twice, these would book, pay or turn something twice. */
function isSentOnce({ method = 'GET', endpoint }: ServiceDescriptor): boolean {
  return method.toUpperCase() === 'POST' || endpoint === 'reservations/prepay/flop';
}

/** What failures have in common, whoever made them. */
interface Failure {
  message?: string;
  code?: string;
  status?: string | number;
  request?: unknown;
  response?: HttpResponse;
  then?: unknown;
}

async function toReqError(thrown: unknown, url: string): Promise<ReqError> {
  const { message, code, status, request, response, then } = asFailure(thrown);
  if (typeof then === 'function') {
    // A hook is still finding out what went wrong.
    const found = asFailure(await Promise.resolve(thrown).catch((reason: unknown) => reason));
    return new ReqError(found.status, {}, url, found.message, false, found.code);
  }
  if (axios.isCancel(thrown)) return new ReqError('0', {}, url, message, true, code);
  if (response) return new ReqError(response.status, dropNulls(response.data), url, message, false, code);
  if (request) return new ReqError(status, request, url, message, false, code);
  return new ReqError(status || '0', {}, url, message, false, code);
}

function asFailure(value: unknown): Failure {
  return types(value).isObject ? (value as Failure) : {};
}
