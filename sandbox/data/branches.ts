/*
 * Holds the sample branches as short facts and turns them into the full records that callers read.
 * branchRecord looks an id up, fills gaps with defaults, adds the hours from opening-times and
 * keeps the result in a map for the whole module. branchValidity judges a visit by the same facts
 * and the same first day as those hours. Both end with a refusal when the id is unknown. The
 * tables are built while the module loads, so constants that they use have to stand above them,
 * whereas function declarations such as policy may follow.
 */
import type {
  AgeOption,
  Branch,
  BrandCode,
  IndicatorCode,
  LocationType,
  Policy,
  TimeValidity,
} from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { refusal } from '../core/call';
import type { OpeningTimes, Visit } from './opening-times';
import { openingDays, validityAt } from './opening-times';
import { dayOf } from './time';

/** What sets a branch apart; all else follows from its place. */
export interface BranchFacts {
  id: string;
  name: string;
  /** How it is called where its name alone says too little. */
  longName?: string;
  /**
   * Extract keeps just those of the listed names that LocationType has. A name missing there would
   * drop out of this union without an error on this line.
   */
  type: Extract<LocationType, 'airport' | 'city' | 'RAIL' | 'PORT_OF_CALL' | 'TRUCK'>;
  indicator?: IndicatorCode;
  brand?: BrandCode;
  /**
   * Not implied by the type: 4001 is an airport without a code, and its record has airport_code
   * undefined.
   */
  airportCode?: string;
  place: Place;
  /** Without one it stands in the middle of its place. */
  position?: Position;
  phone?: string;
  /**
   * Holds what differs from the usual hours, so open and close may be missing. Read them through
   * openingTimes, which fills them in.
   */
  times?: Partial<OpeningTimes>;
  multiTerminal?: boolean;
  picksUpRenters?: boolean;
  airlines?: Branch['airline_details'];
  wayfindings?: string[];
  /**
   * These follow the general policies in the record and replace none of them.
   */
  policies?: Policy[];
  addenda?: Branch['branch_local_addenda'];
}

/** Latitude, longitude. */
export type Position = readonly [number, number];

/**
 * One object can serve many branches, as northport does. Street and postal code belong to it too,
 * so branches that share a place have the same postal address and differ by position.
 */
export interface Place {
  centre: Position;
  city: string;
  street: string;
  postal: string;
  subdivision?: string;
  country: string;
  region: Branch['address']['country_region'];
  timeZone: string;
  currency: string;
}

/**
 * A branch as the mobile API tells it. The record is shared by all answers of the day, so nobody may change it.
 * An unknown id ends the call.
 */
export function branchRecord(id: string, { start }: Pick<CallContext, 'start'>): Branch {
  // Day zero for the opening hours: closedIn counts from here, and the published days begin one
  // day earlier.
  const firstDay = dayOf(start);
  // The day is part of the key because the hours in a record are dated from it. On the next day
  // the same branch needs a new record.
  const key = `${firstDay} ${id}`;
  let record = records.get(key);
  if (!record) {
    // Empties the whole map instead of dropping single entries. With 24 branches the limit is 14 *
    // 24 = 336 records, so the 337th starts the map afresh. Records handed out before stay usable;
    // just the map lets go of them.
    if (records.size >= MAX_RECORDS) records.clear();
    // knownBranch throws before anything is stored, so an unknown id never takes up a place in the
    // map.
    record = createRecord(knownBranch(id), firstDay);
    records.set(key, record);
  }
  return record;
}

/** Whether a branch serves somebody who comes at a time of its own clock, "2025-06-12T10:00". */
export function branchValidity(
  id: string,
  visit: Visit,
  time: string,
  { start }: Pick<CallContext, 'start'>,
): TimeValidity {
  // The first day must come from the same start as in branchRecord, or closedIn would mean another
  // date than in the published hours. With a first day of 2025-06-12, the closedIn of 6 shuts 1001
  // on 2025-06-18: a pickup then is INVALID_ALL_DAY, a return VALID_AFTER_HOURS.
  return validityAt(openingTimes(knownBranch(id)), visit, time, dayOf(start));
}

/**
 * The first match wins, so ids have to be unique. Callers that can't go on without a branch use
 * knownBranch instead.
 */
function findBranch(id: string): BranchFacts | undefined {
  return branches.find(branch => branch.id === id);
}

export function positionOf({ position, place }: BranchFacts): Position {
  return position ?? place.centre;
}

/**
 * The branch's own times are spread over the defaults: 1002 gives just 09:00 for open and so gets
 * 09:00 to 18:00. A key present with the value undefined would wipe out its default, so leave such
 * keys out.
 */
export function openingTimes({ times }: BranchFacts): OpeningTimes {
  return { open: '08:00', close: '18:00', ...times };
}

/** The ages that renters choose from, the same everywhere. */
export const renterAges: AgeOption[] = [
  ...Array.from({ length: 7 }, (_, index) => String(18 + index)).map(age => ({ label: age, value: age })),
  { label: '25-29', value: '25' },
  { label: '30+', value: '30' },
].map(age => ({ ...age, selected: age.value === '30' }));

const northport: Place = {
  centre: [51.5, -0.1],
  city: 'Northport',
  street: '1 Main Road',
  postal: 'NP1 1AA',
  country: 'GB',
  region: 'GB',
  timeZone: 'Europe/London',
  currency: 'GBP',
};
const chicago: Place = {
  centre: [41.85, -87.65],
  city: 'Chicago',
  street: '1 Terminal Way',
  postal: '60638',
  subdivision: 'IL',
  country: 'US',
  region: 'NA',
  timeZone: 'America/Chicago',
  currency: 'USD',
};

/**
 * Counted from Sunday as 0, because hoursOn compares allDayOn with getUTCDay.
 */
const SATURDAY = 6;

const airlines = [
  { code: 'AA1', description: 'Alpha Air' },
  { code: 'BB2', description: 'Beta Air' },
  { code: 'XX', description: 'Other' },
];

/**
 * The four vans get their ids from their index, 3001 to 3004, so other entries must stay out of
 * that range.
 */
export const branches: BranchFacts[] = [
  {
    id: '1001',
    name: 'Northport Airport',
    type: 'airport',
    airportCode: 'NPT',
    place: northport,
    position: [51.518, -0.127],
    times: { closedIn: 6, returnsAfterHours: true },
    airlines,
    wayfindings: [
      '<p>Leave the baggage hall and turn left.</p>',
      '<p>Follow the signs to the car rental centre.</p>',
      '<p>Our desk is beside the lifts on level 1.</p>',
    ],
    policies: [
      policy(
        'AFHR',
        'After-hours return',
        'Park in a marked bay and drop the key in the box beside the door.',
      ),
    ],
  },
  {
    id: '1002',
    name: 'Northport City',
    type: 'city',
    place: northport,
    position: [51.501, -0.098],
    times: { open: '09:00' },
    picksUpRenters: true,
  },
  {
    id: '1003',
    name: 'Northport Station',
    type: 'RAIL',
    indicator: 'TRN',
    place: northport,
    position: [51.5045, -0.086],
  },
  {
    id: '1004',
    name: 'Northport Harbour',
    type: 'PORT_OF_CALL',
    indicator: 'POC',
    place: northport,
    position: [51.489, -0.075],
  },
  {
    id: '1005',
    name: 'Northport Exotics',
    type: 'city',
    indicator: 'EXC',
    place: northport,
    position: [51.508, -0.109],
  },
  {
    id: '1006',
    name: 'Northport Late Desk',
    type: 'city',
    place: northport,
    position: [51.4965, -0.112],
    times: { open: '06:00', close: '24:00', allDayOn: SATURDAY },
  },
  {
    id: '1007',
    name: 'Northport North',
    type: 'city',
    brand: 'ZORVI',
    place: northport,
    position: [51.523, -0.101],
  },
  {
    id: '1008',
    name: 'Northport South',
    type: 'city',
    brand: 'PELLMARK',
    place: northport,
    position: [51.478, -0.099],
  },
  { id: '1011', name: 'Farside', type: 'city', place: northport, position: [51.4835, -0.124] },
  { id: '1012', name: 'Faraway', type: 'city', place: northport, position: [51.513, -0.071] },
  { id: '1013', name: 'Emptyfield', type: 'city', place: northport, position: [51.4915, -0.092] },
  {
    id: '1014',
    name: 'Shutgate',
    type: 'city',
    place: northport,
    position: [51.507, -0.136],
    times: { closedAlways: true },
  },
  {
    id: '2001',
    name: 'Cancun Beach',
    type: 'city',
    place: {
      centre: [21.135, -86.75],
      city: 'Cancun',
      street: '1 Avenida del Mar',
      postal: '77500',
      country: 'MX',
      region: 'NA',
      timeZone: 'America/Cancun',
      currency: 'MXN',
    },
  },
  {
    id: '2002',
    name: 'Recife Centre',
    type: 'city',
    place: {
      centre: [-8.063, -34.873],
      city: 'Recife',
      street: '1 Rua do Porto',
      postal: '50010-000',
      country: 'BR',
      region: 'NA',
      timeZone: 'America/Recife',
      currency: 'BRL',
    },
  },
  ...(
    [
      [51.486, -0.111],
      [51.515, -0.09],
      [51.499, -0.069],
      [51.494, -0.131],
    ] satisfies Position[]
  ).map(
    (position, index): BranchFacts => ({
      id: String(3001 + index),
      name: `Northport Vans ${index + 1}`,
      type: 'TRUCK',
      indicator: 'TR',
      place: northport,
      position,
    }),
  ),
  {
    id: '4001',
    name: 'Twin Terminals',
    type: 'airport',
    place: northport,
    position: [51.48, -0.083],
    multiTerminal: true,
    airlines,
  },
  {
    id: '5001',
    name: 'Works Ahead',
    type: 'city',
    place: northport,
    position: [51.5125, -0.117],
    policies: [
      policy(
        'URG',
        'Road works',
        'The road to our door is being repaired. <a href="https://outside.example/road-works">Find the way round</a>.',
      ),
    ],
  },
  {
    id: '6001',
    name: 'Chicago Airport',
    type: 'airport',
    airportCode: 'CHX',
    place: chicago,
    position: [41.79, -87.74],
  },
  {
    id: '6002',
    name: 'Downtown',
    longName: 'Chicago Downtown',
    type: 'city',
    place: {
      ...chicago,
      centre: [41.88, -87.63],
      city: 'Springfield',
      street: '1 Main St',
      postal: '62701',
    },
    phone: '(555) 010-0000',
  },
  {
    id: '6101',
    name: 'Maple Falls',
    type: 'city',
    place: {
      centre: [45.415, -75.7],
      city: 'Maple Falls',
      street: '1 Lake Street',
      postal: 'K1A 0B1',
      subdivision: 'ON',
      country: 'CA',
      region: 'NA',
      timeZone: 'America/Toronto',
      currency: 'CAD',
    },
  },
  {
    id: '7001',
    name: 'Neustadt Mitte',
    type: 'city',
    place: {
      centre: [49.354, 8.141],
      city: 'Neustadt',
      street: 'Hauptstraße 1',
      postal: '67433',
      country: 'DE',
      region: 'EU',
      timeZone: 'Europe/Berlin',
      currency: 'EUR',
    },
    addenda: [
      {
        code: 'WINT',
        description: 'Winter tyres',
        display_text: '<p>From October to April all cars have winter tyres.</p>',
      },
    ],
  },
];

/**
 * The same policy objects go into each record, ahead of the branch's own, which is one more reason
 * to leave records unchanged.
 */
const generalPolicies = [
  policy('AGE', 'Minimum age', 'Renters are at least 21 years old.'),
  policy('LRQ', 'Licence requirements', 'Bring a licence that has been valid for a year.'),
  policy('PYMT', 'Forms of payment', 'Bring a card in your own name.'),
  policy('DROP', 'One-way rentals', 'Returning the car at another branch can cost more.'),
  policy('PETS', 'Pets', 'Pets are welcome in a clean car.'),
];

/** Two weeks of sample days; a record is some 60 KB. */
const MAX_RECORDS = 14 * branches.length;
/**
 * Lives as long as the module and serves all calls, so nothing that belongs to a single caller may
 * go into a record.
 */
const records = new Map<string, Branch>();

export function knownBranch(id: string): BranchFacts {
  const branch = findBranch(id);
  if (!branch) throw refusal('SANDBOX_REFUSED', `There is no branch "${id}".`);
  return branch;
}

/**
 * Gaps in the facts become defaults here, so readers find empty lists and false flags;
 * airport_code and country_subdivision_code can still be undefined. The line with city and postal
 * code leaves out a missing subdivision: "Springfield, IL 62701" for 6002, but "Northport, NP1
 * 1AA" for 1001. The closed flag tells of closedAlways alone; a single shut day shows in the
 * hours.
 */
function createRecord(branch: BranchFacts, firstDay: string): Branch {
  const { id, name, place, times } = branch;
  const [latitude, longitude] = positionOf(branch);
  const { city, subdivision, postal } = place;
  // Made from the id where the facts have no number: 1001 gives "0100 1001", and the record also
  // holds the bare digits 01001001.
  const phone = branch.phone ?? `0100 ${id}`;
  const legalName = `Kovara Rentals ${city}`;
  return {
    id,
    station_id: `S${id}`,
    name,
    brand: branch.brand ?? 'KOVARA',
    location_type: branch.type,
    indicators: [{ code: branch.indicator ?? 'KOV' }],
    airport_code: branch.airportCode,
    address: {
      street_addresses: [place.street],
      city,
      country_subdivision_code: subdivision,
      postal,
      country_code: place.country,
      country_region: place.region,
    },
    gps: { latitude, longitude },
    phones: [{ phone_number: phone.replace(/\D/g, ''), formatted_phone_number: phone }],
    time_zone_id: place.timeZone,
    time_zone_name: place.timeZone,
    currency_code: place.currency,
    multi_terminal: branch.multiTerminal ?? false,
    after_hours_return: times?.returnsAfterHours ?? false,
    secured_lot_indicator: false,
    owner_entity_name: legalName,
    description: legalName,
    airline_details: branch.airlines ?? [],
    wayfindings: (branch.wayfindings ?? []).map(text => ({ text })),
    available_business_types: branch.picksUpRenters ? [{ code: 'DSR' }] : [],
    policies: [...generalPolicies, ...(branch.policies ?? [])],
    branch_local_addenda: branch.addenda ?? [],
    hours: [{ type: 'STANDARD', days: openingDays(openingTimes(branch), firstDay) }],
    additional_data: {
      long_name: branch.longName ?? name,
      closed: times?.closedAlways ?? false,
      formatted_city_state_zip: `${city}, ${[subdivision, postal].filter(Boolean).join(' ')}`,
      age_options: renterAges,
    },
  };
}

/**
 * The text goes into the paragraph as it is, so markup in it, like the link of 5001, stays markup.
 */
function policy(code: string, description: string, text: string): Policy {
  return { code, description, policy_text: `<p>${text}</p>` };
}
