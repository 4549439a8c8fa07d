/*
 * Answers the searches for branches: by text, around a point on the map, by country, and for the
 * hours or renter ages of one branch. Each search filters the same table of branches and turns the
 * hits into records through one function, so that types are spelled alike everywhere. The map
 * search can also judge a pick-up and a return, using the sandbox's clock from the call context.
 * Bad numbers and unknown branches end in a thrown refusal instead of a result.
 */
import type {
  AgeOption,
  Branch,
  BranchAnswer,
  BranchHours,
  FoundCity,
  FoundCountry,
  LocationSearchResult,
  LocationType,
  LocationValidity,
  SpatialSearchAnswer,
} from '../../src/client-library/records';
import { time } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import type { BranchFacts, Place, Position } from '../data/branches';
import {
  branches,
  branchRecord,
  branchValidity,
  knownBranch,
  openingTimes,
  positionOf,
  renterAges,
} from '../data/branches';
import { countries, findCountry } from '../data/countries';
import type { Visit } from '../data/opening-times';
import { hoursOn, publishedDays, withoutColon } from '../data/opening-times';
import { dayOf } from '../data/time';
import { availabilityCalls } from './availability';

/**
 * The tests reach the keys that begin with "search:" below the path of the location search
 * service. The availability calls are spread in last, so one with the same key would replace an
 * entry above.
 */
export const searchCalls: CallTable = {
  'GET location/{id}': {
    answer: (context): BranchAnswer => ({ location: branchRecord(context.params.id ?? '', context) }),
  },
  'GET search:text/{text}': { answer: searchByText },
  'GET search:spatial/{latitude}/{longitude}': { answer: searchAround },
  'GET search:country/{country}': {
    // A country that is not in the table matches no branch and gives an empty list.
    answer: context =>
      branches.filter(isIn(context.params.country ?? '')).map(branch => foundBranch(branch, context)),
  },
  'GET search:hours/{id}': { answer: publishedHours },
  'GET search:renterage/country/{country}': { answer: (): AgeOption[] => renterAges },
  'GET search:renterage/{id}': {
    answer: ({ params }): AgeOption[] => {
      // Called for its refusal of an unknown id; the result is not needed, since the same ages are
      // returned for each known branch.
      knownBranch(params.id ?? '');
      return renterAges;
    },
  },
  ...availabilityCalls,
};

/**
 * Used when the query has no radius.
 */
const SEARCH_RADIUS_KM = 24;
const EARTH_RADIUS_KM = 6371;
/**
 * Half the circumference is π × 6371, about 20,015 km, so a greater radius would hardly find more.
 */
const HALF_ROUND_THE_WORLD_KM = 20_000;

/** Branches that have something special to tell in searches for certain dates. */
const idEndings: Record<string, string> = { '1013': '_sold_out', '1014': '_closed' };

/** The location search spells its types in capitals and knows exotic cars as a type of their own. */
function searchType({ type, indicator }: BranchFacts): LocationType {
  // This comes first because an exotic branch also has an ordinary type and would otherwise be
  // listed under that.
  if (indicator === 'EXC') return 'EXOTICS';
  if (type === 'airport') return 'AIRPORT';
  // Types other than airport and city pass through unchanged, so the data must already spell them
  // in the search's way.
  return type === 'city' ? 'CITY' : type;
}

/** A branch as searches find it: its hours are a search of their own. */
function foundBranch(branch: BranchFacts, context: CallContext): Branch {
  // The two members after the spread replace those of the record, so their place matters.
  return { ...branchRecord(branch.id, context), location_type: searchType(branch), hours: [] };
}

function searchByText(context: CallContext): LocationSearchResult {
  const { params, query } = context;
  const wanted = (params.text ?? '').trim().toLowerCase();
  // A name that is missing, such as the airport code of a city branch, does not fit. A blank text
  // is trimmed to nothing and fits each name that is there.
  const fits = (name: string | undefined) => name?.toLowerCase().includes(wanted) ?? false;
  const found = branches.filter(({ name, longName, airportCode, place }) =>
    [name, longName, airportCode, place.city].some(fits),
  );
  // A branch has one search type and so lands in one list at most. Exotic branches are left out
  // completely unless the query asks for them.
  const ofType = (type: LocationType) =>
    found.filter(branch => searchType(branch) === type).map(branch => foundBranch(branch, context));
  // Keyed by city, so the many branches of Northport give one entry. The city itself must fit:
  // "npt" finds airport 1001 by another name and therefore no city.
  const cities = new Map(
    found.filter(({ place }) => fits(place.city)).map(({ place }) => [place.city, place]),
  );
  return {
    airports: ofType('AIRPORT'),
    trucks: ofType('TRUCK'),
    exotics: query.includeExotics === 'true' ? ofType('EXOTICS') : [],
    railStations: ofType('RAIL'),
    portsOfCall: ofType('PORT_OF_CALL'),
    cities: [...cities.values()].map(foundCity),
    branches: ofType('CITY'),
    countries: foundCountries(query.includeCountries === 'true' ? wanted : undefined),
  };
}

/**
 * Without a wanted text both lists stay empty; that is how the caller switches countries off.
 */
function foundCountries(wanted: string | undefined): LocationSearchResult['countries'] {
  const those = (fit: (name: string) => boolean): FoundCountry[] =>
    countries
      .filter(({ country_name: name }) => wanted !== undefined && fit(name.toLowerCase()))
      .map(country => ({ countryCode: country.country_code, countryNameTranslation: country.country_name }));
  // The two conditions exclude each other, so a country is never in both lists.
  return {
    exactMatches: those(name => name === wanted),
    partialMatches: those(name => name !== wanted && name.includes(wanted ?? '')),
  };
}

function foundCity({ centre, city, subdivision, country, region }: Place): FoundCity {
  return {
    address: {
      street_addresses: [],
      city,
      country_subdivision_code: subdivision,
      postal: '',
      country_code: country,
      country_region: region,
    },
    gps: { latitude: centre[0], longitude: centre[1] },
    additional_data: { long_name: `${city}, ${findCountry(country)?.country_name}` },
  };
}

/** The nearest branches first; for certain dates also whether they can serve them. */
function searchAround(context: CallContext): SpatialSearchAnswer {
  const { params, query } = context;
  const centre: Position = [
    numberWithin(90, params.latitude, 'latitude'),
    numberWithin(180, params.longitude, 'longitude'),
  ];
  // A radius of "0" is a non-empty string and counts as given.
  const radius = query.radius
    ? numberWithin(HALF_ROUND_THE_WORLD_KM, query.radius, 'radius')
    : SEARCH_RADIUS_KM;
  const pickupTime = visitTime(query, 'pickup');
  const returnTime = visitTime(query, 'dropoff');
  // Distances are worked out once, for the filter and the sorting, and records are built just for
  // the branches that remain. A branch exactly at the radius is still included.
  const result = branches
    .map(branch => ({ branch, distance: distanceInKm(centre, positionOf(branch)) }))
    .filter(({ distance }) => distance <= radius)
    .toSorted((one, other) => one.distance - other.distance)
    .map(({ branch }) => {
      const found = foundBranch(branch, context);
      // A search without dates returns the plain record, with neither validity keys nor an ending
      // on the id.
      if (!pickupTime && !returnTime) return found;
      // The ending goes on the id of the answer alone: 1013 becomes 1013_sold_out, while the
      // validity is looked up with the branch's own id. If one visit has no time, its validity is
      // undefined.
      return {
        ...found,
        id: found.id + (idEndings[found.id] ?? ''),
        additional_data: {
          ...found.additional_data,
          pickup_validity: validityRecord(branch, 'pickup', pickupTime, context),
          dropoff_validity: validityRecord(branch, 'return', returnTime, context),
        },
      };
    });
  return { result };
}

function numberWithin(limit: number, value: string | undefined, name: string): number {
  const number = Number(value);
  // Written as a negated comparison because NaN fails every comparison: "abc" or a missing value
  // is refused here, whereas a plain "greater than" would let it through.
  if (!(Math.abs(number) <= limit))
    throw refusal('SANDBOX_REFUSED', `${name} is not a number up to ${limit}`);
  return number;
}

function visitTime(query: CallContext['query'], visit: 'pickup' | 'dropoff'): string | undefined {
  // Both parts are needed. 2025-06-16 and 08:30 become 2025-06-16T08:30, which time then checks
  // under the name of both query members. The query says "dropoff" where the branch data says
  // "return".
  const [day, clock] = [query[`${visit}Date`], query[`${visit}Time`]];
  return day && clock ? time(`${day}T${clock}`, `${visit}Date with ${visit}Time`) : undefined;
}

function validityRecord(
  branch: BranchFacts,
  visit: Visit,
  visitTime: string | undefined,
  context: CallContext,
): LocationValidity | undefined {
  if (!visitTime) return undefined;
  // The first ten characters of the time are its day, and the hours are those of that day,
  // whatever the verdict on the time itself.
  const { hours } = hoursOn(openingTimes(branch), visitTime.slice(0, 10), dayOf(context.start));
  return {
    validityType: branchValidity(branch.id, visit, visitTime, context),
    locationHours: {
      STANDARD: {
        hours: hours.map(({ open, close }) => ({ open: withoutColon(open), close: withoutColon(close) })),
      },
    },
  };
}

/**
 * The haversine formula, with positions as latitude, then longitude, in degrees. One degree of
 * latitude gives 6371 × π / 180, about 111.2 km, so the default radius spans roughly 0.22 degrees.
 */
function distanceInKm(from: Position, to: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const [latitude, longitude] = [radians(to[0] - from[0]), radians(to[1] - from[1])];
  // The cosines shrink the difference in longitude towards the poles, where the meridians meet.
  const chord =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(radians(from[0])) * Math.cos(radians(to[0])) * Math.sin(longitude / 2) ** 2;
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(chord));
}

function publishedHours({ params, query, start }: CallContext): BranchHours {
  // Days are compared as text, which works because they are written year first. The defaults sort
  // before and after any such day, so a missing end leaves the range open.
  const { from = '', to = '9999' } = query;
  const branch = knownBranch(params.id ?? '');
  const firstDay = dayOf(start);
  const times = openingTimes(branch);
  const days = publishedDays(firstDay).filter(day => from <= day && day <= to);
  // An entry for returns after hours, even a closed one, tells the app that the branch offers them.
  const drop = times.returnsAfterHours && { DROP: { closed: false, open24Hours: true, hours: [] } };
  // Where the branch takes no returns after hours, spreading drop adds nothing and the DROP key is
  // absent.
  return {
    peopleSoftId: branch.id,
    data: Object.fromEntries(
      days.map(day => [day, { STANDARD: hoursOn(times, day, firstDay), ...drop }] as const),
    ),
  };
}

function isIn(countryCode: string): (branch: BranchFacts) => boolean {
  // Looked up once, before the filter runs, so that branches are compared with the code from the
  // table and not with the spelling in the path.
  const country = findCountry(countryCode)?.country_code;
  return ({ place }) => place.country === country;
}
