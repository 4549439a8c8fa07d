// Filled next.
import { STATE } from '../constants';
import type { BranchAnswer, CountriesAnswer, CountryRegionsAnswer } from '../records';
import type { ServiceArgs, ServiceArgsWith } from '../request/types';
import { plain } from './entry';
import { pending, pendingWith } from './pending';

export const tovoLocationServices = {
  byId: pendingWith<ServiceArgsWith<{ id: string }>, BranchAnswer>(),
  countries: pending<ServiceArgs<{ iso3?: boolean }>, CountriesAnswer>(),
  statesOrProvinces: pendingWith<
    ServiceArgsWith<{ countryCode: string; iso3?: boolean }>,
    CountryRegionsAnswer
  >(),
  branchPolicies: pendingWith<ServiceArgsWith<{ countryCode: string }>, unknown>(),
  countriesPcir: plain<CountriesAnswer>('GET', 'location/countriesPcir', {
    statePath: STATE.TOVO.LOCATION.COUNTRIES,
  }),
};
