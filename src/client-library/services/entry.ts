import { CONFIG } from '../config/config';
import type { ServiceArgs, ServiceDescriptor } from '../request/types';

type PathValue = string | number | boolean | null | undefined;

/**
 * Encodes a value for a path. A part of nothing but dots would still change the path when encoded, so it gets an
 * encoded space behind it.
 */
function encodePart(value: PathValue): string {
  const text = String(value ?? '');
  return text === '.' || text === '..' ? `${text}%20` : encodeURIComponent(text);
}

/** A path with its values encoded: path`location/countries/${code}/branchPolicies`. */
export function path(pieces: TemplateStringsArray, ...values: PathValue[]): string {
  return String.raw({ raw: pieces }, ...values.map(encodePart));
}

/** "/" and the encoded value, or nothing when there is none. */
export function segment(value: PathValue): string {
  return value ? `/${encodePart(value)}` : '';
}

/** Where an answer is kept, which member of it, and what it is when it is no record. */
type Kept = Pick<ServiceDescriptor, 'statePath' | 'trimRespProp' | 'answers'>;

// The usual calls of the mobile API. Tables build the others on them. A query is copied, because the HTTP call may add
// to it and callers may pass constants.

/** Sends the query. */
export function get<Answer>(endpoint: string, kept?: Kept) {
  return ({ params }: ServiceArgs = {}): ServiceDescriptor<Answer> => ({
    method: 'GET',
    origin: CONFIG.TOVO_ORIGIN_URL,
    endpoint,
    params: { ...params },
    ...kept,
  });
}

/** Sends the payload and the query. */
export function post<Answer>(endpoint: string, kept?: Kept) {
  return ({ params, payload = {} }: ServiceArgs = {}): ServiceDescriptor<Answer> => ({
    method: 'POST',
    origin: CONFIG.TOVO_ORIGIN_URL,
    endpoint,
    params: { ...params },
    data: payload,
    ...kept,
  });
}

/** Sends the query and no payload, even when it is given one. */
export function postQuery<Answer>(endpoint: string, kept?: Kept) {
  return ({ params }: ServiceArgs = {}): ServiceDescriptor<Answer> => ({
    method: 'POST',
    origin: CONFIG.TOVO_ORIGIN_URL,
    endpoint,
    params: { ...params },
    ...kept,
  });
}

/** Sends its whole argument as the body. */
export function postBody<Answer, Body = object>(endpoint: string, kept?: Kept) {
  return (body?: Body): ServiceDescriptor<Answer> => ({
    method: 'POST',
    origin: CONFIG.TOVO_ORIGIN_URL,
    endpoint,
    data: body ?? {},
    ...kept,
  });
}

/** Sends nothing, whatever it is given. */
export function plain<Answer>(method: 'GET' | 'POST', endpoint: string, kept?: Kept) {
  return (): ServiceDescriptor<Answer> => ({ method, origin: CONFIG.TOVO_ORIGIN_URL, endpoint, ...kept });
}
