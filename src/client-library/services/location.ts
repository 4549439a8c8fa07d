import { STATE } from '../constants';
import type { BranchAnswer, CountriesAnswer, CountryRegionsAnswer } from '../records';
import type { ServiceArgs, ServiceArgsWith } from '../request/types';
import { below } from '../store/key-path';
import { get, path, plain } from './entry';

/** `iso3` asks for country codes of three letters. */
export const tovoLocationServices = {
  byId: (args: ServiceArgsWith<{ id: string }>) =>
    get<BranchAnswer>(path`location/${args.endpoint.id}`, {
      statePath: below(STATE.TOVO.LOCATION.BY_ID, args.endpoint.id),
    })(args),
  countries: (args: ServiceArgs<{ iso3?: boolean }> = {}) =>
    get<CountriesAnswer>(args.endpoint?.iso3 ? 'location/countries-sorted-by-name' : 'location/countries/', {
      statePath: STATE.TOVO.LOCATION.COUNTRIES,
    })(args),
  statesOrProvinces: (args: ServiceArgsWith<{ countryCode: string; iso3?: boolean }>) => {
    const { countryCode, iso3 } = args.endpoint;
    const regions = iso3 ? 'stateAndProvince' : 'statesorprovinces';
    return get<CountryRegionsAnswer>(path`location/countries/${countryCode}/${regions}`, {
      statePath: below(STATE.TOVO.LOCATION.STATES_OR_PROVINCES, countryCode),
    })(args);
  },
  branchPolicies: (args: ServiceArgsWith<{ countryCode: string }>) =>
    get(path`location/countries/${args.endpoint.countryCode}/branchPolicies`, {
      statePath: below(STATE.TOVO.LOCATION.BRANCH_POLICIES, args.endpoint.countryCode),
    })(args),
  countriesPcir: plain<CountriesAnswer>('GET', 'location/countriesPcir', {
    statePath: STATE.TOVO.LOCATION.COUNTRIES,
  }),
};
