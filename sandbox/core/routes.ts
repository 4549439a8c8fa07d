import type { Call, CallTable } from './call';

/** The mobile API, the location search and the content files. */
type Family = 'api' | 'search' | 'content';

export interface Target {
  family: Family;
  /** The endpoint as it was sent, without what all endpoints of its family begin with. */
  path: string;
}

const API = '/kovara-kwt/';
const SEARCH = '/kovara-sls/search/location/kovara/mobile/';
const CONTENT = /^\/bin\/ecom\/|^\/[^/]+\/car-rental\/deals\/[^/]+\/[^/]+\.data\.json$/;

/** Which call a path on the server means; none for pages and pictures. */
export function targetOf(path: string): Target | undefined {
  if (path.startsWith(API)) return { family: 'api', path: path.slice(API.length) };
  if (path.startsWith(SEARCH)) return { family: 'search', path: path.slice(SEARCH.length) };
  return CONTENT.test(path) ? { family: 'content', path } : undefined;
}

export interface FoundCall {
  call: Call;
  /** Decoded once. */
  params: Record<string, string>;
}

/** Reads tables of calls once and finds them by method and path, those of an earlier table first. */
export function router(tables: CallTable[]): (method: string, target: Target) => FoundCall | undefined {
  const routes = tables
    .flatMap(table => Object.entries(table))
    .map(([key, call]) => ({ ...readKey(key), call }))
    // "location/countries-sorted-by-name" goes before "location/{id}".
    .toSorted((one, other) => other.fixed - one.fixed);

  return (method, { family, path }) => {
    for (const route of routes) {
      const found = route.method === method && route.family === family && route.pattern.exec(path);
      if (found) return { call: route.call, params: decode(found.groups) };
    }
    return undefined;
  };
}

function readKey(key: string) {
  const [method = '', address = ''] = key.split(' ');
  const search = address.startsWith('search:');
  const path = search ? address.slice('search:'.length) : address;
  const family: Family = search ? 'search' : path.startsWith('/') ? 'content' : 'api';
  const pieces = path.split(/\{\w+\}/);
  const names = path.match(/(?<=\{)\w+(?=\})/g) ?? [];
  const pattern = pieces
    .map((piece, index) => piece.replaceAll('.', '\\.') + (names[index] ? `(?<${names[index]}>[^/]+)` : ''))
    .join('');
  return { method, family, pattern: new RegExp(`^${pattern}$`), fixed: pieces.join('').length };
}

function decode(parts: Record<string, string> = {}): Record<string, string> {
  return Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, decodeURIComponent(part)]));
}
