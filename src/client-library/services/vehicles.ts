/*
 * Describes the vehicle calls. Answers that depend on a country are kept under its code, so one
 * country's list does not replace another's; `availability` names no place in the state.
 */
import { STATE } from '../constants';
import type { AvailabilityAnswer, VehicleCategoriesAnswer } from '../records';
import type { ServiceArgs } from '../request/types';
import { below } from '../store/key-path';
import { get, post } from './entry';

/** `cor` is the country of residence. */
type OfCountry = ServiceArgs & { params: { cor: string } };

export const tovoVehiclesServices = {
  list: (args: OfCountry) =>
    get('vehicles/vehicleList', { statePath: below(STATE.TOVO.VEHICLES.BY_COUNTRY, args.params.cor) })(args),
  availability: post<AvailabilityAnswer>('vehicles/availability'),
  // With a `cor` of "GB" the answer goes to the member "GB" below `BY_COUNTRY`.
  categoriesByCountryCode: (args: OfCountry) =>
    get<VehicleCategoriesAnswer>('vehicles/categories', {
      statePath: below(STATE.TOVO.VEHICLES.CATEGORIES.BY_COUNTRY, args.params.cor),
    })(args),
  categoriesByCountries: get('vehicles/categoriesByCountries', {
    statePath: STATE.TOVO.VEHICLES.CATEGORIES.BY_COUNTRIES,
  }),
};
