import { CONFIG } from '../config/config';
import type { ServiceDescriptor } from '../request/types';
import { tovoDynamicContentServices } from './dynamic-content';
import { countryToDomain, deeplink } from './links';
import { tovoSessionServices } from './session';
import { tovoStatusServices } from './status';

// Entries read it when the table below calls them.
Object.assign(CONFIG, {
  TOVO_ORIGIN_URL: 'api/',
  DYNAMIC_CONTENT_ORIGIN_URL: 'content/',
  BRAND: 'KOVARA',
  CHANNEL: 'MOBILE',
  COUNTRY: 'GB',
  LOCALE: 'en_GB',
});

const { getDynamicContent } = tovoDynamicContentServices;
const { clear, invalidate, current, token, extendReservationSession } = tovoSessionServices;
const given = { params: { a: '1' }, payload: { b: 2 } };

test.each<[string, ServiceDescriptor, Partial<ServiceDescriptor>]>([
  ['GET api/session/current', current(given), { params: given.params }],
  ['GET api/session/sc/token', token(), { params: {} }],
  ['POST api/session/clear', clear(), {}],
  ['POST api/session/invalidate', invalidate(given), { params: given.params }],
  ['POST api/session/reservation/extend', extendReservationSession(), {}],
  ['GET api/status', tovoStatusServices.status(), {}],
  [
    'GET content/mobile/dictionary/en_GB',
    getDynamicContent(given),
    { params: given.params, headers: { domain_country_of_residence: 'GB' } },
  ],
  ['GET api/countryToDomain/kovara', countryToDomain(), { answers: 'list' }],
  [
    'GET api/zor%2Fvi/deeplinks',
    countryToDomain({ endpoint: { brand: 'ZOR/VI' }, opts: { legacy: true } }),
    { answers: 'list' },
  ],
  ['GET api/deeplink/v2', deeplink(), { params: {} }],
  [
    'GET api/deeplink/v3',
    deeplink({ endpoint: { version: '3' }, params: '?path=checkin&token=T%2D1' }),
    { params: { path: 'checkin', token: 'T-1' } },
  ],
])('%s', (call, { method, origin, endpoint, ...rest }, expected) => {
  expect(`${method} ${origin}${endpoint}`).toBe(call);
  expect(rest).toEqual(expected);
});
