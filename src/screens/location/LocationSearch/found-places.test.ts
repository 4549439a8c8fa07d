/*
 * Runs the selector against the real store. `find` writes an answer under the key that the
 * selector reads, then boils the result down to titles, ids and codes that compare as short
 * arrays. The cases share the store, so each writes its answer before it reads.
 */
import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Branch, LocationSearchResult } from '@/client-library/records';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import '@/state/store';
import { selectLocationSearch } from './found-places';

const branch = (id: string) => ({ id, name: `Branch ${id}` }) as Branch;
/**
 * Has no id, which is what sends it down the city path of the conversion.
 */
const city = (long_name: string) => ({
  address: { city: long_name } as Branch['address'],
  gps: { latitude: 1, longitude: 2 },
  additional_data: { long_name },
});

/**
 * The wider type admits lists that the record type doesn't name, such as `islands`. A city's id
 * comes out empty, so its name is shown instead.
 */
function find(answer: Partial<LocationSearchResult> & Record<string, unknown>) {
  void globalDispatch(setNuviState(key('nuvi.solr.text'), answer));
  const { searchSectionList, formattedCountries, ...sums } = selectLocationSearch(globalState());
  const sections = searchSectionList.map(({ title, data }) => [
    title,
    ...data.map(({ id, name }) => id || name),
  ]);
  return { sections, countries: formattedCountries.data.map(({ countryCode }) => countryCode), ...sums };
}

const country = (countryCode: string) => ({ countryCode, countryNameTranslation: countryCode });

// The sum of 7 is five places and two countries. Branch 3 follows Paris because the answer names
// `cities` before `islands`.
test('an answer shows in the order of the app, with plain ids and with the lists that are new to it', () => {
  expect(
    find({
      countries: { partialMatches: [country('US')], exactMatches: [country('GB')] },
      branches: [branch('1_closed'), branch('2')],
      cities: [city('Paris')],
      islands: [branch('3')],
      airports: [branch('4_sold_out')],
    }),
  ).toEqual({
    sections: [
      ['location_search_ariports', '4'],
      ['location_search_truck_rental'],
      ['location_search_exotics'],
      ['location_search_trains'],
      ['location_search_ports'],
      ['location_search_cities', 'Paris', '3'],
      ['branches', '1', '2'],
    ],
    countries: ['GB', 'US'],
    totalSum: 7,
    emptySearchResult: false,
  });
});

// The first answer has a countries object without lists, the second no countries at all.
test('without an answer, or with an empty one, nothing is listed', () => {
  expect(find({ countries: {} as LocationSearchResult['countries'] })).toMatchObject({
    emptySearchResult: true,
  });
  expect(find({})).toMatchObject({ countries: [], totalSum: 0, emptySearchResult: true });
});
