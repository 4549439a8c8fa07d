// Filled next.
import { STATE } from '../constants';
import type { AvailabilityAnswer, VehicleCategoriesAnswer } from '../records';
import type { ServiceArgs } from '../request/types';
import { get, post } from './entry';
import { pendingWith } from './pending';

export const tovoVehiclesServices = {
  list: pendingWith<ServiceArgs & { params: { cor: string } }, unknown>(),
  availability: post<AvailabilityAnswer>('vehicles/availability'),
  categoriesByCountryCode: pendingWith<ServiceArgs & { params: { cor: string } }, VehicleCategoriesAnswer>(),
  categoriesByCountries: get('vehicles/categoriesByCountries', {
    statePath: STATE.TOVO.VEHICLES.CATEGORIES.BY_COUNTRIES,
  }),
};
