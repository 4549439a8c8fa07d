import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import type { AgeOption, Branch, BranchHours, LocationSearchResult, SpatialSearchAnswer } from '../records';
import type { ServiceArgs, ServiceArgsWith, ServiceDescriptor } from '../request/types';
import { below, type KeyPath } from '../store/key-path';
import { path } from './entry';

/** Branches, their hours and the ages of their renters. */
export const solrServices = {
  all: (args?: ServiceArgs) => search<unknown[]>('all', STATE.SOLR.ALL, args),
  country: (args: ServiceArgsWith<{ country: string }>) => {
    const { country } = args.endpoint;
    return search<Branch[]>(path`country/${country}`, below(STATE.SOLR.COUNTRY, country), args);
  },
  countryState: (args: ServiceArgsWith<{ country: string; state: string }>) => {
    const { country, state } = args.endpoint;
    return search<Branch[]>(
      path`country/${country}/state/${state}`,
      below(below(STATE.SOLR.COUNTRY_STATE, country), state),
      args,
    );
  },
  hours: (args: ServiceArgsWith<{ peopleSoftId: string }>) => {
    const { peopleSoftId } = args.endpoint;
    return {
      ...search<BranchHours>(path`hours/${peopleSoftId}`, below(STATE.SOLR.HOURS, peopleSoftId), args),
      fullResponse: args.fullResponse,
      cancelFn: args.cancelFn,
    };
  },
  /** The hours of several branches. Who asks keeps each under its branch. */
  allHours: ({ params, payload = {} }: ServiceArgs = {}): ServiceDescriptor<BranchHours[]> => ({
    method: 'POST',
    origin: CONFIG.SOLR_ORIGIN_URL,
    endpoint: 'hours',
    params: { ...params },
    data: payload,
  }),
  renterAge: (args: ServiceArgs<{ country?: string }> = {}) => {
    const country = args.endpoint?.country ?? CONFIG.COUNTRY;
    return search<AgeOption[]>(
      path`renterage/country/${country}`,
      below(STATE.SOLR.RENTER_AGE, country),
      args,
    );
  },
  renterAgeBranch: (args: ServiceArgsWith<{ branchId: string }>) => {
    const { branchId } = args.endpoint;
    return search<AgeOption[]>(path`renterage/${branchId}`, below(STATE.SOLR.RENTER_AGE, branchId), args);
  },
  spatial: (args: ServiceArgs = {}) => ({
    ...search<SpatialSearchAnswer>('spatial', STATE.SOLR.SPATIAL, args),
    cancelFn: args.cancelFn,
  }),
  text: (args: ServiceArgsWith<{ query: string }>) =>
    search<LocationSearchResult>(path`text/${args.endpoint.query}`, STATE.SOLR.TEXT, args),
  branches: ({ methodOfDelivery = '' }: { methodOfDelivery?: string } = {}): ServiceDescriptor => ({
    method: 'GET',
    origin: CONFIG.SOLR_ORIGIN_URL,
    endpoint: path`branches?methodOfDelivery=${methodOfDelivery}`,
    statePath: below(STATE.SOLR.METHOD_OF_DELIVERY, methodOfDelivery),
  }),
};

function search<Answer>(
  endpoint: string,
  statePath: KeyPath,
  { params }: ServiceArgs = {},
): ServiceDescriptor<Answer> {
  return { method: 'GET', origin: CONFIG.SOLR_ORIGIN_URL, endpoint, params: { ...params }, statePath };
}
