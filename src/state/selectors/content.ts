/*
 * Selectors for what screens show around a booking: terms, countries, branches, kinds of vehicles,
 * filters and the policies and prices of the reservation. Paths are built with `key` and `below`,
 * read with `valueAt`, `listAt`, `recordAt` or `plainAt`, and `createSelector` derives the rest
 * from those reads. Some exports are ready selectors; others take an argument and return a new
 * selector, which the caller has to keep to profit from its memory. What depends on the user's
 * region is wrapped in `forUser`, which hands the region on beside the state.
 */
import type { KeyPath, State } from '@/client-library';
import type {
  AgeOption,
  Branch,
  ClassDetailsAnswer,
  ContractDetails,
  Country,
  CountryRegion,
  DayHours,
  Policy,
  VehicleClassDetails,
} from '@/client-library/records';
import { getStorageBoolean } from '@/foundation/storage';
import { ContractSubType } from '../constants/booking';
import type { FilterStoreKey } from '../constants/filters';
import { Filters } from '../constants/filters';
import type { VehicleCategoryEntry } from '../formatters/vehicle-categories';
import { formatVehicleCategoryMap } from '../formatters/vehicle-categories';
import type { Selector } from '../selecting';
import {
  below,
  createSelector,
  key,
  keptListAt,
  listAt,
  plainAt,
  recordAt,
  toPlain,
  valueAt,
} from '../selecting';
import { selectSupportNumbers } from './support';
import { forUser, givenRegion } from './user-locale';

export { LocationTypes } from '../constants/location-types';
export * from './support';

/** A selector for one argument. Each call makes a new one with a memory of its own, so keep it. */
type SelectorFor<Arguments extends unknown[], Result> = (...args: Arguments) => Selector<Result>;

// Terms and taxes

export const selectKplusTermsAndConditions: Selector<{ kPlusTermsAndConditions?: string }> = createSelector(
  [valueAt(key('nuvi.tovo.content.terms.loyalty.terms_and_conditions'))],
  kPlusTermsAndConditions => ({ kPlusTermsAndConditions }),
);
/**
 * Stays undefined until loaded, unlike the taxes below, so a caller can tell that there is no
 * version yet.
 */
export const selectKplusTermsAndConditionsVersion = valueAt(
  key('nuvi.tovo.content.terms.loyalty.terms_and_conditions_version'),
);
/**
 * The fallback is applied here because the stored text can be null as well as missing; both become
 * ''.
 */
export const selectTaxesFeesAndSurcharges: Selector<string> = createSelector(
  [valueAt(key('nuvi.tovo.content.taxes.taxes_fees_and_surcharges'))],
  text => text ?? '',
);
export const selectPrepayPolicies = valueAt(
  key('nuvi.tovo.content.terms.prepay.prepay_terms_and_conditions'),
);

/**
 * Mirrors the path in the state. The members are the very selectors exported elsewhere, so reading
 * through this object shares their memory.
 */
export const TovoContentSelectors = {
  nuvi: {
    tovo: {
      content: {
        termsLoyalty: selectKplusTermsAndConditions,
        support: { contact: selectSupportNumbers },
      },
    },
  },
};

// Countries

export const selectCountries: Selector<Country[]> = listAt(key('nuvi.tovo.location.countries.countries'));
/**
 * The code has to match exactly: 'gb' does not find 'GB'.
 */
export const getCountryByCountryCode: SelectorFor<[countryCode: string], Country | undefined> = code =>
  createSelector([selectCountries], countries => countries.find(({ country_code }) => country_code === code));
/** By name. */
export const selectOrderedContries: Selector<Country[]> = createSelector([selectCountries], countries => {
  // Each name is lower-cased once here, not again in every comparison. A country without a name
  // gets '' and so comes first.
  const named = countries.map(country => ({ country, name: country.country_name?.toLowerCase() ?? '' }));
  // Compares character codes, not the rules of a language, so 'åland' comes after 'zambia'. Equal
  // names give 0 and keep their stored order. Sorting in place is fine because `named` is a new
  // array; sorting `countries` itself would reorder the list that `selectCountries` hands out.
  named.sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)));
  return named.map(({ country }) => country);
});
const statesOrProvinces = key('nuvi.tovo.location.states_or_provinces');

/**
 * An empty list while the country is not loaded, and also when the caller has no code yet.
 */
export const selectStatesOrProvinces: SelectorFor<[countryCode?: string], CountryRegion[]> = (
  countryCode = '',
) => listAt(below(below(statesOrProvinces, countryCode), 'region_lists'));
/** Of all countries that were loaded, by the code that was asked for. */
export const selectLoadedStatesOrProvinces = recordAt(statesOrProvinces);

export type CountryContract = Country['contracts'][number];

/** Only of the region's first contract. */
export const selectHasWeekendDeals: Selector<boolean> = forUser((state, region) => {
  // Without such a country, or with no contracts, `first` is undefined and the answer is false.
  // Contracts 'TOUR', 'WEEKEND_SPECIAL' give false too, while `selectWeekendDeals` still finds the
  // second one.
  const [first] = contractsOf(selectCountries(state), region);
  return first !== undefined && isWeekendSpecial(first);
});
/**
 * Looks through all contracts of the region and gives the first weekend one, unless the switch in
 * storage turns the deals off. The region is an input of its own, so a new region gives a new
 * result even when the state is the same object.
 */
export const selectWeekendDeals: Selector<CountryContract | undefined> = forUser(
  createSelector([selectCountries, givenRegion], (countries, region) =>
    getStorageBoolean('isWeekendSpecialDisabled')
      ? undefined
      : contractsOf(countries, region).find(isWeekendSpecial),
  ),
);

/**
 * Used by the two selectors above before it is declared. That works because they call it only when
 * they run, after the module has loaded. An unknown region gives no contracts.
 */
const contractsOf = (countries: readonly Country[], region: string): CountryContract[] =>
  countries.find(({ country_code }) => country_code === region)?.contracts ?? [];
const isWeekendSpecial = ({ contract_sub_type }: CountryContract) =>
  contract_sub_type === ContractSubType.WEEKEND_SPECIAL;

// Branches and ages of renters

const branchPath = (locationId: string) =>
  below(below(key('nuvi.tovo.location.by_id'), locationId), 'location');

export const selectLocationDetails: SelectorFor<[locationId: string], Branch | undefined> = locationId =>
  plainAt(branchPath(locationId));
/**
 * Reads just the name, so other changes to the branch do not matter to it. '' until the branch is
 * loaded.
 */
export const selectLocationName: SelectorFor<[locationId: string], string> = locationId =>
  createSelector([valueAt(below(branchPath(locationId), 'name'))], name => name ?? '');
export const selectLocationTimezoneID: SelectorFor<[locationId: string], string | undefined> = locationId =>
  valueAt(below(branchPath(locationId), 'time_zone_id'));
/**
 * The first policy with the code. While the branch is not loaded the list is empty, so the result
 * is undefined.
 */
export const selectLocationPolicy: SelectorFor<[locationId: string, code: string], Policy | undefined> = (
  locationId,
  code,
) =>
  createSelector([listAt(below(branchPath(locationId), 'policies'))], policies =>
    policies.find(policy => policy.code === code),
  );

/**
 * Each kind of hours can be missing, even on a day that is loaded.
 */
type HoursOfDay = { STANDARD?: DayHours; DROP?: DayHours; AFTER?: DayHours };

/**
 * Hours lie in another part of the state than the details of the branch, so either can be there
 * without the other.
 */
const hoursByDate = (locationId: string) => below(below(key('nuvi.solr.hours'), locationId), 'data');

/** By date, "YYYY-MM-DD". */
export const selectLocationHours: SelectorFor<
  [locationId: string],
  Partial<Record<string, HoursOfDay>>
> = locationId => recordAt(hoursByDate(locationId));
/**
 * The date must be written as the key is, such as '2025-06-10'. A date outside the loaded ones
 * gives undefined.
 */
export const filterLocationHoursByDate: SelectorFor<
  [locationId: string, date: string],
  HoursOfDay | undefined
> = (locationId, date) => plainAt(below(hoursByDate(locationId), date));

/** For a country or a branch. */
export const selectRenterAgeRange: SelectorFor<[countryOrBranch: string], AgeOption[]> = countryOrBranch =>
  listAt(below(key('nuvi.solr.renter_age'), countryOrBranch));
/**
 * The same function under a second name; ages of countries and of branches share one record, by
 * whichever key was asked for.
 */
export const selectBranchAgeRange = selectRenterAgeRange;
/**
 * 30 until something is stored. The stored age may be a text, so convert it before calculating or
 * comparing strictly.
 */
export const selectRenterAge: Selector<number | string> = valueAt(
  key('nuvi.ui.reservations.initiate.renter_age'),
  30,
);

// Kinds of vehicles, and their filters

const vehiclesOf = (countryCode: string) =>
  below(below(key('nuvi.tovo.vehicles.categories.by_country'), countryCode), 'vehicles');

/** Of the user's region. */
export const getCarClassCategories: Selector<VehicleCategoryEntry[]> = forUser(
  createSelector([(state: State, region: string) => valueAt(vehiclesOf(region))(state)], vehicles =>
    formatVehicleCategoryMap(toPlain(vehicles)),
  ),
);
/**
 * Needs no `forUser`, since the caller names the country. `listAt` already gives a plain list
 * here, where the selector above has to call `toPlain` itself.
 */
export const getCarClassCategoriesWithCountry: SelectorFor<
  [countryCode: string],
  VehicleCategoryEntry[]
> = countryCode => createSelector([listAt(vehiclesOf(countryCode))], formatVehicleCategoryMap);
export const selectAllCarClasses = listAt(key('nuvi.session.prax.reservation.car_classes'));

/**
 * Below each store, 'filters' holds what is chosen, 'nextFilters' what is tried out, and 'items'
 * the entries with their 'filtered' part. The selectors below rely on that layout.
 */
const filterStore = (store: FilterStoreKey) => below(key('nuvi.ui.filters'), store);

/** What the filters of the vehicle list leave. */
export const selectFilteredVehicleList: typeof selectAllCarClasses = keptListAt([
  ...filterStore(Filters.vehicleSelectFilter),
  'items',
  'filtered',
]);

// Filters by class have one group, whose values are sub-categories. A preview is what the user is trying out.
export const selectChosenCarClasses: SelectorFor<[store: FilterStoreKey], string[]> = store =>
  listAt([...filterStore(store), 'filters', 0, 'values']);
/**
 * The preview has a 'filters' level of its own inside 'nextFilters'; otherwise the path is that of
 * the chosen values.
 */
export const selectTickedCarClasses: SelectorFor<[store: FilterStoreKey], string[]> = store =>
  listAt([...filterStore(store), 'nextFilters', 'filters', 0, 'values']);
/** The codes of the classes that are left. */
const selectFilteredCodes = (store: FilterStoreKey): Selector<string[]> => {
  // One class can be in several sub-categories, so the set drops repeats: ['A', 'B'] and ['B',
  // 'C'] give 'A', 'B', 'C', in the order of first appearance.
  const filtered: KeyPath<VehicleCategoryEntry[]> = [...filterStore(store), 'items', 'filtered'];
  return createSelector([listAt(filtered)], entries =>
    Array.from(new Set(entries.flatMap(({ topCategoryCodes }) => topCategoryCodes))),
  );
};

/**
 * These six are made once while the module loads, so they keep their memory between calls. The
 * functions that make them must therefore stay above this point.
 */
export const selectLdtActiveCarClassFilters = selectChosenCarClasses(Filters.ldtVehicleFilter);
export const selectLdtPreviewCarClassFilters = selectTickedCarClasses(Filters.ldtVehicleFilter);
export const selectLdtCarClassFilteredCodes = selectFilteredCodes(Filters.ldtVehicleFilter);
export const selectLocationActiveCarClassFilters = selectChosenCarClasses(Filters.locationVehicleFilter);
export const selectLocationPreviewCarClassFilters = selectTickedCarClasses(Filters.locationVehicleFilter);
export const selectLocationCarClassFilteredCodes = selectFilteredCodes(Filters.locationVehicleFilter);
/**
 * True as soon as the store has an entry, even if nothing in it is chosen.
 */
export const selectCheckIfFilterExists: SelectorFor<[store: FilterStoreKey], boolean> = store => state =>
  state.hasIn(filterStore(store));

// The booking

/** Of an account or a promotion; an empty record until they are loaded. */
export const selectDealsContractDetails: SelectorFor<
  [contractNumber: string],
  Partial<ContractDetails>
> = contractNumber =>
  recordAt(below(below(key('nuvi.tovo.contract.details'), contractNumber), 'contract_details'));

/** Prices of a class, with the days that are paid with points. */
const classDetailsPath = (code: string, days = 0) =>
  below(key('nuvi.tovo.reservation.car_class_details'), days === 0 ? code : `${code}-${days}`);

/**
 * The whole answer of the server. ('ICAR', 3) reads the key 'ICAR-3', and ('ICAR', 0) the bare
 * 'ICAR'.
 */
export const selectRedemptionDayCount: SelectorFor<
  [code: string, days: number],
  Partial<ClassDetailsAnswer>
> = (code, days) => recordAt(classDetailsPath(code, days));
/** Of a class by its code; an empty record until it is loaded. */
export const selectVehicleClassDetails: SelectorFor<
  [code?: string, days?: number],
  Partial<VehicleClassDetails>
> = (code = '', days) => recordAt(below(classDetailsPath(code, days), 'car_class_details'));
/** Whether the class has a net rate, whose price is not shown. */
export const selectVehicleRateAmount: SelectorFor<[code: string, days?: number], boolean> = (code, days) => {
  // Only the first rate of the class is looked at.
  const rates = below(below(classDetailsPath(code, days), 'car_class_details'), 'vehicle_rates');
  const total = below(below(below(rates, 0), 'price_summary'), 'estimated_total_view');
  // Compares texts, not numbers: '0.00' gives true, while '0' or a missing amount gives false.
  return state => state.getIn(below(total, 'amount')) === '0.00';
};
export const selectRentalTermsConditions = recordAt(key('nuvi.tovo.reservation.rental_terms'));
export const selectReservationPolicies = listAt(key('nuvi.session.prax.reservation.policies'));
/**
 * The first policy with the code among those of the reservation itself, without the fallback to
 * the branch that the next selector has.
 */
export const selectReservationPolicy: SelectorFor<[code: string], Policy | undefined> = code =>
  createSelector([selectReservationPolicies], policies => policies.find(policy => policy.code === code));
/** For who reads them: once the booking is made, they come with its branch alone. */
export const selectReadablePolicies: Selector<Policy[]> = createSelector(
  [selectReservationPolicies, listAt(key('nuvi.session.prax.reservation.pickup_location.policies'))],
  (ofBooking, ofBranch) => (ofBooking.length > 0 ? ofBooking : ofBranch),
);
/**
 * From the pick-up branch of the reservation in the session, not from the branches that are kept
 * by id.
 */
export const selectLocalAddendumPolicy = listAt(
  key('nuvi.session.prax.reservation.pickup_location.branch_local_addenda'),
);
