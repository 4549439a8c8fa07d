import { CONFIG } from '../config/config';
import type { BrandSitesAnswer, SessionAnswer } from '../records';
import type { QueryParams, ServiceArgs, ServiceDescriptor } from '../request/types';
import { getObjFromStrPairs } from '../utils/records';
import { path } from './entry';

type DeeplinkArgs = Omit<ServiceArgs<{ version?: string }>, 'params'> & { params?: QueryParams | string };

/** The web sites of a brand. Some brands still answer with a list. */
export function countryToDomain({
  endpoint,
  opts,
}: ServiceArgs<{ brand?: string }> = {}): ServiceDescriptor<BrandSitesAnswer> {
  const brand = (endpoint?.brand || CONFIG.BRAND).toLowerCase();
  return {
    method: 'GET',
    origin: CONFIG.TOVO_ORIGIN_URL,
    endpoint: opts?.legacy ? path`${brand}/deeplinks` : path`countryToDomain/${brand}`,
    answers: 'list',
  };
}

/** Opens what a link from an e-mail, message or page leads to. */
export function deeplink({ endpoint, params }: DeeplinkArgs = {}): ServiceDescriptor<SessionAnswer> {
  return {
    method: 'GET',
    origin: CONFIG.TOVO_ORIGIN_URL,
    endpoint: path`deeplink/v${endpoint?.version ?? '2'}`,
    params: typeof params === 'string' ? getObjFromStrPairs(params) : { ...params },
  };
}
