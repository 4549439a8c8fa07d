/*
 * Checks the smaller helpers, from delayed calls and map distances to ids, vehicle lists and
 * country rules, mostly on records built in each test. Two tests replace something shared, the
 * clock and `console.warn`, and put it back at their end. Ids are counted from call to call, so
 * the steps of that test must keep their order.
 */
import { STATE } from '../constants';
import type { Country, VehicleCategory } from '../records';
import { callFunctionWithObjPathValues } from './call-with-values';
import { getCountryFieldRules } from './country-rules';
import { debounce } from './debounce';
import { getKilometersBetweenPoints, getRegionForCoordinates, getSearchRadiusForRegion } from './geography';
import { getNuviConstants } from './nuvi-constants';
import { removePrecedingAndTraillingSpaces } from './texts';
import { getUidByPrefix, resetUidByPrefix, uid } from './uid';
import { mergeVehicleData, reshapeVehicleCategoriesData } from './vehicle-categories';

test.each([
  // The time of each run, and of the call whose argument it got.
  ['after the last', false, ['700:300', '1600:1200']],
  ['at the first', true, ['0:0', '1200:1200']],
])('runs once for a burst of calls: %s', (_, immediate, expected) => {
  jest.useFakeTimers({ now: 0 });
  const runs: string[] = [];
  const run = debounce((call: number) => runs.push(`${Date.now()}:${call}`), 400, immediate);
  // Each call passes its own time as the argument. With a wait of 400, the calls at 0, 100 and 300
  // are one burst that ends at 300 + 400 = 700, and the call at 1200 starts another. A late run
  // gets the argument 300, an immediate one gets 0.
  for (const call of [0, 100, 300, 1200]) setTimeout(run, call, call);
  jest.runAllTimers();
  jest.useRealTimers();
  expect(runs).toEqual(expected);
});

test('calls a function with the values that are there', () => {
  const fn = jest.fn((...values: unknown[]) => values.length);
  const obj = { a: { b: 'x' }, zero: 0, empty: '' };
  expect(callFunctionWithObjPathValues({ obj, paths: ['zero', 'a.b', 'none'], fn })).toBe(1);
  expect(fn).toHaveBeenCalledWith('x');
  // A single path to 0, to an empty text or to nothing gives null without a call, so the count
  // below stays at one.
  for (const path of ['zero', 'empty', 'none']) {
    expect(callFunctionWithObjPathValues({ obj, path, fn })).toBeNull();
  }
  expect(fn).toHaveBeenCalledTimes(1);
});

test('measures distances and the parts of a map', () => {
  const point = { latitude: '0', longitude: '1' };
  expect(getKilometersBetweenPoints({ latitude: 0, longitude: 0 }, point)).toBeCloseTo(111.19, 2);
  // The texts became numbers in the caller's own record, so `point` holds numbers from here on.
  expect(point).toEqual({ latitude: 0, longitude: 1 });
  expect(getKilometersBetweenPoints(point, point)).toBe(0);

  // The distance is cut to 12, so the height is 2 * 12 * 0.008999, about 0.215983 degrees. At
  // latitude 60 the cosine is 0.5, which halves the width.
  const region = getRegionForCoordinates({ latitude: 60, longitude: '10' }, '12.9');
  expect(region).toMatchObject({ latitude: 60, longitude: 10 });
  expect(region.latitudeDelta).toBeCloseTo(0.215983, 6);
  expect(region.longitudeDelta).toBeCloseTo(region.latitudeDelta / 2, 6);
  // A square of 24 km: half its diagonal.
  expect(getSearchRadiusForRegion(getRegionForCoordinates(point))).toBeCloseTo(12 * Math.SQRT2, 1);
});

test('counts ids for each prefix', () => {
  expect(getUidByPrefix('a')).toBe('');
  // The members are evaluated from left to right. Asking for the last id of a prefix uses up no
  // number, and 'b' has a count of its own.
  expect([uid('a'), uid('a'), uid('b'), getUidByPrefix('a')]).toEqual(['a-1', 'a-2', 'b-1', 'a-2']);
  // The reset itself takes 'a-1', so the next id is 'a-2'.
  expect([resetUidByPrefix('a'), uid('a')]).toEqual(['a-1', 'a-2']);
});

test('lists vehicles by sub-category, and joins two lists of them', () => {
  const categories = { category_code: 'S', category_name: 'SUV', category_weight: 2 };
  const vehicles: VehicleCategory[] = [
    {
      code: 'IFAR',
      categories: {
        ...categories,
        subcategories: [{ subcategory_name: 'Small' }, { subcategory_name: 'Big' }],
      },
    },
    { code: 'XXXX', categories: { ...categories, category_name: '', subcategories: [] } },
  ];
  const entries = reshapeVehicleCategoriesData(vehicles);
  expect(entries.map(({ code, sub_category }) => `${code} ${sub_category.name}`)).toEqual([
    'IFAR Small',
    'IFAR Big',
  ]);
  expect(entries[0]?.category).toEqual({ code: 'S', name: 'SUV', weight: 2 });
  expect(reshapeVehicleCategoriesData(undefined)).toBeUndefined();

  const primary = [{ code: 'A', name: 'first' }, { code: '' }, { code: 'B' }];
  const secondary = [{ code: 'A', name: 'second', seats: 5 }, { code: '' }, { code: 'A', seats: 7 }];
  // Only 'A' stands in both lists. The first list wins for `name`, and the earlier 'A' of the
  // second list gives `seats` as 5, not 7. Empty codes and 'B', which has no partner, drop out.
  expect(mergeVehicleData(primary, secondary)).toEqual([{ code: 'A', name: 'first', seats: 5 }]);
});

test('knows which fields a country has', () => {
  const country = (license_issue_date: string, license_expiry_date: string) => ({
    country_code: 'US',
    country_iso3_code: 'USA',
    country_content: {
      postal_code_type: 'ZIP',
      enable_country_sub_division: true,
      license_issue_date,
      license_expiry_date,
    },
  });
  const countries = [country('OPTIONAL', 'MANDATORY')] as Country[];
  const known = {
    enablePostal: true,
    enableSubdivisions: true,
    subdivisionType: 'state',
    showIssueDate: true,
    showExpirationDate: true,
    isIssueDateOptional: true,
    isExpirationDateOptional: false,
  };
  expect(getCountryFieldRules({ countries })).toEqual(known);
  expect(getCountryFieldRules({ countries, selectedCountryCode: 'USA' })).toEqual(known);
  // Case counts in country codes, so 'usa' finds no entry: the flags are falsy and 'county' is the
  // one value left by the filter below.
  const unknown = getCountryFieldRules({ countries, selectedCountryCode: 'usa' });
  expect(unknown.subdivisionType).toBe('county');
  expect(Object.values(unknown).filter(Boolean)).toEqual(['county']);
  expect(getCountryFieldRules({ selectedCountryCode: 'CA' }).subdivisionType).toBe('province');
});

test('trims texts, and warns of anything else', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(removePrecedingAndTraillingSpaces('\t a b \n')).toBe('a b');
  expect(warn).not.toHaveBeenCalled();
  expect(removePrecedingAndTraillingSpaces(5)).toBe(5);
  expect(removePrecedingAndTraillingSpaces(null)).toBeNull();
  // Both 5 and null bring one warning each, but only the text for 5 says that it is not a string.
  expect(warn.mock.calls.map(([text]) => String(text).includes('not a string'))).toEqual([true, false]);
  warn.mockRestore();
});

test('hands out a copy of the constants as they stand', () => {
  const copy = getNuviConstants();
  expect(copy.STATE).toEqual(STATE);
  expect(copy.FILTERS.SET_NEXT_FILTERS_UI).toBe('SET_NEXT_FILTERS_UI,');
  copy.STATE.SESSION = [];
  expect(STATE.SESSION).toEqual(['nuvi', 'session']);
});
