/*
 * Turns the stored answer of the text search into a fixed row of sections, a list of countries and
 * their totals. `listPlaces` makes the sections empty, files each list of the answer by its name,
 * and counts last.
 */
import type { Branch, FoundCity, FoundCountry, LocationSearchResult } from '@/client-library/records';
import { isFakeShowMoreTruckLocation, LocationSearchKey } from '@/components/LocationSearch/location-search';
import { removeLocationIdSuffix } from '@/foundation/locale';
import { isArray } from '@/foundation/values';
import { createSelector, key, recordAt, type Selector } from '@/state/selecting';

/** The order of the sections, whatever that of the answer. Countries follow below them. */
export const LocationIndex = {
  airports: 0,
  trucks: 1,
  exotics: 2,
  railStations: 3,
  portsOfCall: 4,
  cities: 5,
  branches: 6,
} as const;

type SectionName = keyof typeof LocationIndex;

/** A branch, or a city: that has no id. */
export type FoundPlace = Partial<Branch> & { id: string };

/**
 * Present even when nothing was found for it, with empty `data`.
 */
export interface FoundSection {
  /** For all but the branches also the key of the title. */
  title: (typeof LocationSearchKey)[SectionName];
  data: FoundPlace[];
}

export interface FoundPlaces {
  searchSectionList: FoundSection[];
  formattedCountries: { title: typeof LocationSearchKey.countries; data: FoundCountry[] };
  /**
   * Countries count too, so a result of countries alone isn't empty.
   */
  emptySearchResult: boolean;
  totalSum: number;
}

export const selectLocationSearch: Selector<FoundPlaces> = createSelector(
  [recordAt(key('nuvi.solr.text'))],
  listPlaces,
);

/**
 * The numbers in `LocationIndex` must match the order of its keys: the keys build the array and
 * the numbers address it.
 */
function listPlaces(answer: Partial<LocationSearchResult>): FoundPlaces {
  const sections = Object.keys(LocationIndex).map(
    (name): FoundSection => ({ title: LocationSearchKey[name as SectionName], data: [] }),
  );
  const countries: FoundCountry[] = [];
  // Arrays are places; any other value has to be the object with the two country lists.
  for (const [name, found] of Object.entries(answer)) {
    if (isArray(found)) sections[indexOf(name)]?.data.push(...found.map(toPlace));
    else countries.push(...listCountries(found));
  }
  const trucks = sections[LocationIndex.trucks];
  // Repeats the ids, so an id alone can't serve as a row's key.
  if (trucks && isFakeShowMoreTruckLocation()) trucks.data = [trucks.data, trucks.data, trucks.data].flat();

  // Starts from the countries: 5 places and 2 countries give 7.
  const totalSum = sections.reduce((sum, { data }) => sum + data.length, countries.length);
  return {
    searchSectionList: sections,
    formattedCountries: { title: LocationSearchKey.countries, data: countries },
    emptySearchResult: totalSum === 0,
    totalSum,
  };
}

/** Either list can be missing. */
const listCountries = ({
  exactMatches = [],
  partialMatches = [],
}: Partial<LocationSearchResult['countries']>): FoundCountry[] => [...exactMatches, ...partialMatches];

/** Lists that the app doesn't know yet show among the cities. */
const indexOf = (name: string): number =>
  name in LocationIndex ? LocationIndex[name as SectionName] : LocationIndex.cities;

/**
 * "1_closed" becomes "1"; a city gets an empty id and its long name.
 */
function toPlace(found: Branch | FoundCity): FoundPlace {
  if ('id' in found) return { ...found, id: removeLocationIdSuffix(found.id) };
  const { additional_data, ...city } = found;
  return { ...city, id: '', name: additional_data.long_name };
}
