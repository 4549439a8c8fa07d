/*
 * These tests put small pieces of data into `emptyState` with `write`, at the paths the content
 * selectors read, and then check what the selectors return. The user's region and the weekend
 * switch are not in that state: they are set through `setPreferredLocale` and storage, so one and
 * the same state can give different answers. The filter test differs in that it builds its state
 * by running actions through the real reducer. Several cases read before anything is loaded,
 * because screens rely on the empty values.
 */
import {
  composeFiltersUiShape,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
} from '@/client-library/actions/filters';
import type { Branch, ClassDetailsAnswer, Country, VehicleCategory } from '@/client-library/records';
import { filtersReducer } from '@/client-library/reducers/filters';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { removeFromStorage, setStorageBoolean } from '@/foundation/storage';
import { Filters } from '../constants/filters';
import { write } from '../create-slice';
import { below, key } from '../selecting';
import * as selectors from './content';
import { emptyState, stateWithReservation } from './testing';

// Storage outlives a single test. Without this, a region of 'DE' or a switched-off weekend deal
// would leak into the next test, and those that start from the default region would fail.
afterEach(() => {
  removeFromStorage('androidPreferredLocale');
  removeFromStorage('isWeekendSpecialDisabled');
});

/**
 * The order of the sub-types is the order of the contracts, which matters to
 * `selectHasWeekendDeals`. The number is put together from both codes, as in 'GB WEEKEND_SPECIAL',
 * so an expectation shows which country a contract came from.
 */
const country = (country_code: string, country_name: string, ...contract_sub_types: string[]) =>
  ({
    country_code,
    country_name,
    contracts: contract_sub_types.map(contract_sub_type => ({
      contract_number: `${country_code} ${contract_sub_type}`,
      contract_sub_type,
    })),
  }) as Country;

const withCountries = (...countries: Country[]) =>
  write(emptyState, key('nuvi.tovo.location.countries'), { countries });

test('Countries are ordered by name, whatever its case, and letters with accents come last', () => {
  // Names are compared in lower case by character code: 'albania' < 'zambia' < 'åland', as "å"
  // comes after "z". Without the lower case, 'Zambia' would come before 'albania'.
  const state = withCountries(country('AX', 'Åland'), country('ZM', 'Zambia'), country('AL', 'albania'));
  expect(selectors.selectOrderedContries(state).map(({ country_code }) => country_code)).toEqual([
    'AL',
    'ZM',
    'AX',
  ]);
  // Sorting must not disturb the stored order, so the country written first is still first here.
  expect(selectors.selectCountries(state)[0]?.country_code).toBe('AX');
  expect(selectors.getCountryByCountryCode('ZM')(state)?.country_name).toBe('Zambia');
});

test('The weekend deal is that of the country that the user has chosen last', () => {
  const state = withCountries(
    country('GB', 'Britain', 'TOUR', 'WEEKEND_SPECIAL'),
    country('FR', 'France', 'WEEKEND_SPECIAL'),
  );
  // Called again after each change of region with the same state object, so a result remembered by
  // state alone would fail here.
  const read = () => [
    selectors.selectWeekendDeals(state)?.contract_number,
    selectors.selectHasWeekendDeals(state),
  ];
  // Britain's first contract is 'TOUR', so the flag is false although a weekend contract is found
  // further down its list.
  expect(read()).toEqual(['GB WEEKEND_SPECIAL', false]);
  setPreferredLocale({ regionCode: 'FR' });
  expect(read()).toEqual(['FR WEEKEND_SPECIAL', true]);
  // No country 'DE' is in the list, which reads as having no contracts.
  setPreferredLocale({ regionCode: 'DE' });
  expect(read()).toEqual([undefined, false]);
});

test('Weekend deals can be switched off', () => {
  setStorageBoolean('isWeekendSpecialDisabled', true);
  const state = withCountries(country('GB', 'Britain', 'WEEKEND_SPECIAL'));
  expect(selectors.selectWeekendDeals(state)).toBeUndefined();
});

test('States are listed once their country is loaded', () => {
  const region_lists = [{ country_subdivision_code: 'TX', country_subdivision_name: 'Texas' }];
  const state = write(emptyState, key('nuvi.tovo.location.states_or_provinces'), { US: { region_lists } });
  const read = (code?: string) => selectors.selectStatesOrProvinces(code)(state);
  // A country that is not loaded and a missing code both give an empty list, not undefined.
  expect([read('US'), read('CA'), read()]).toEqual([region_lists, [], []]);
});

test('A branch is read by its id', () => {
  const location = {
    name: 'Northport',
    time_zone_id: 'Europe/London',
    policies: [{ code: 'DROP' }, { code: 'AGE' }],
  } as Branch;
  // The number 1001 becomes the text '1001' as an object key, which is why the reads below can use
  // a string.
  const loaded = write(emptyState, key('nuvi.tovo.location.by_id'), { 1001: { location } });
  const day = { STANDARD: { closed: true, open24Hours: false, hours: [] } };
  const state = write(loaded, key('nuvi.solr.hours'), {
    1001: { peopleSoftId: '1', data: { '2025-06-10': day } },
  });
  const read = (id: string) => [
    selectors.selectLocationDetails(id)(state),
    selectors.selectLocationName(id)(state),
    selectors.selectLocationTimezoneID(id)(state),
    selectors.selectLocationPolicy(id, 'AGE')(state),
    selectors.selectLocationHours(id)(state),
    selectors.filterLocationHoursByDate(id, '2025-06-10')(state),
    selectors.filterLocationHoursByDate(id, '2025-06-11')(state),
  ];
  const hours = { '2025-06-10': day };
  expect(read('1001')).toEqual([
    location,
    'Northport',
    'Europe/London',
    { code: 'AGE' },
    hours,
    day,
    undefined,
  ]);
  // For an unknown branch only the name and the hours have an empty value of their own; the rest
  // is undefined.
  expect(read('1002')).toEqual([undefined, '', undefined, undefined, {}, undefined, undefined]);
});

test('Kinds of vehicles are those of the user’s country', () => {
  const vehicles = [
    {
      code: 'ECAR',
      categories: {
        category_name: 'Cars',
        category_code: '100',
        subcategories: [{ subcategory_name: 'Small' }],
      },
    } as VehicleCategory,
  ];
  // Only 'FR' has vehicles, so the default region gives an empty list until the preferred region
  // changes.
  const state = write(emptyState, key('nuvi.tovo.vehicles.categories.by_country'), { FR: { vehicles } });
  expect(selectors.getCarClassCategories(state)).toEqual([]);
  setPreferredLocale({ regionCode: 'FR' });
  // The vehicle's own code ends up in `topCategoryCodes` of the entry for its sub-category.
  const small = [
    { categoryName: 'Cars', categoryCode: '100', subcategory: 'Small', topCategoryCodes: ['ECAR'] },
  ];
  expect(selectors.getCarClassCategories(state)).toEqual(small);
  expect(selectors.getCarClassCategoriesWithCountry('FR')(state)).toEqual(small);
});

test('A filter tells what is chosen, what is tried out, and which classes are left', () => {
  const storeKey = Filters.ldtVehicleFilter;
  // 'B' is in two groups on purpose: choosing both must still give it once.
  const items = [
    { subcategory: 'Small', topCategoryCodes: ['A', 'B'] },
    { subcategory: 'Electric', topCategoryCodes: ['B', 'C'] },
    { subcategory: 'Large', topCategoryCodes: ['D'] },
  ];
  const choice = (...values: string[]) => [{ keyPath: 'subcategory', values }];
  // The actions are applied in this order to one state: first the shape, then the choice, then the
  // preview.
  const state = [
    composeFiltersUiShape({ items, storeKey, filters: [{ category: 'class', keyPath: 'subcategory' }] }),
    setFiltersUiByKey(storeKey, choice('Small', 'Electric')),
    setNextFiltersUiByKey(storeKey, choice('Large')),
  ].reduce(filtersReducer, emptyState);

  expect(selectors.selectLdtActiveCarClassFilters(state)).toEqual(['Small', 'Electric']);
  expect(selectors.selectLdtPreviewCarClassFilters(state)).toEqual(['Large']);
  // Small gives A and B, Electric gives B and C. D is absent because Large is only being tried
  // out. Sorting keeps the test independent of the order of the codes.
  expect(selectors.selectLdtCarClassFilteredCodes(state).toSorted()).toEqual(['A', 'B', 'C']);
  expect(selectors.selectCheckIfFilterExists(storeKey)(state)).toBe(true);

  expect(selectors.selectCheckIfFilterExists(storeKey)(emptyState)).toBe(false);
  // The other store was never composed, and its selectors still give lists.
  expect(selectors.selectLocationActiveCarClassFilters(state)).toEqual([]);
  expect(selectors.selectLocationCarClassFilteredCodes(state)).toEqual([]);
});

test('Prices of a class are kept by the days that are paid with points', () => {
  const answer = (amount: string) =>
    ({
      car_class_details: {
        vehicle_rates: [{ price_summary: { estimated_total_view: { amount } } }],
      },
    }) as ClassDetailsAnswer;
  // The bare code holds the answer for zero days, and 'ICAR-3' the one for three.
  const state = write(emptyState, key('nuvi.tovo.reservation.car_class_details'), {
    NCAR: answer('0.00'),
    ICAR: answer('0'),
    'ICAR-3': answer('10.00'),
  });
  // Only the exact text '0.00' counts. '0' is the same amount but gives false, and so does a class
  // without an answer.
  expect(['NCAR', 'ICAR', 'NONE'].map(code => selectors.selectVehicleRateAmount(code)(state))).toEqual([
    true,
    false,
    false,
  ]);
  expect(selectors.selectRedemptionDayCount('ICAR', 0)(state)).toEqual(answer('0'));
  expect(selectors.selectRedemptionDayCount('ICAR', 3)(state)).toEqual(answer('10.00'));
  expect(selectors.selectVehicleClassDetails('ICAR')(state)).toEqual(answer('0').car_class_details);
  expect(selectors.selectVehicleClassDetails()(state)).toEqual({});
});

test('Terms, ages and policies have their empty value until they are loaded', () => {
  expect(selectors.selectRenterAge(emptyState)).toBe(30);
  expect(selectors.selectTaxesFeesAndSurcharges(emptyState)).toBe('');
  expect(selectors.selectKplusTermsAndConditionsVersion(emptyState)).toBeUndefined();
  expect(selectors.selectRenterAgeRange('GB')(emptyState)).toEqual([]);
  expect(selectors.selectReservationPolicy('LRQ')(emptyState)).toBeUndefined();
  expect(selectors.selectReservationPolicy('LRQ')(stateWithReservation('70001'))).toMatchObject({
    description: 'Licence requirements',
  });
  const taxes = key('nuvi.tovo.content.taxes');
  // A stored null is not the same as a missing value, and it must read as an empty text too. The
  // cast gets it past the type of the path.
  const emptied = write(emptyState, below(taxes, 'taxes_fees_and_surcharges'), null as never);
  expect(selectors.selectTaxesFeesAndSurcharges(emptied)).toBe('');
});
