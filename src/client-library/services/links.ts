// Filled next.
import type { BrandSitesAnswer, SessionAnswer } from '../records';
import type { QueryParams, ServiceArgs } from '../request/types';
import { pending } from './pending';

type DeeplinkArgs = Omit<ServiceArgs<{ version?: string }>, 'params'> & { params?: QueryParams | string };

/** The web sites of a brand. */
export const countryToDomain = pending<ServiceArgs<{ brand?: string }>, BrandSitesAnswer>();

/** Opens what a link from an e-mail, message or page leads to. */
export const deeplink = pending<DeeplinkArgs, SessionAnswer>();
