import type { Policy } from './common';

export type BrandCode = 'KOVARA' | 'ZORVI' | 'PELLMARK';

/**
 * The location search spells the types in capitals, the mobile API spells airports and cities in small
 * letters.
 */
export type LocationType =
  | 'AIRPORT'
  | 'CITY'
  | 'RAIL'
  | 'PORT_OF_CALL'
  | 'TRUCK'
  | 'EXOTICS'
  | 'airport'
  | 'city';

/** Kovara, exotic cars, port of call, railway station, vans. */
export type IndicatorCode = 'KOV' | 'EXC' | 'POC' | 'TRN' | 'TR';

/** Whether a branch can serve the asked time. */
export type TimeValidity = 'VALID' | 'VALID_AFTER_HOURS' | 'INVALID_AT_THAT_TIME' | 'INVALID_ALL_DAY';

/** One age that renters can choose. */
export interface AgeOption {
  label: string;
  value: string;
  selected: boolean;
}

export interface OpeningDay {
  day: string;
  /** YYYY-MM-DD */
  date: string;
  open_all_day: boolean;
  closed_all_day: boolean;
  /** "0800"; inside a check-in ticket "08:00". */
  open_close_times: { open_time: string; close_time: string }[];
}

export interface LocationValidity {
  validityType: TimeValidity;
  locationHours: { STANDARD: { hours: { open: string; close: string }[] } };
}

export interface Branch {
  id: string;
  station_id: string;
  name: string;
  /** Cities in a text search have none. */
  brand?: BrandCode;
  location_type: LocationType;
  indicators: { code: IndicatorCode }[];
  airport_code?: string;
  address: {
    street_addresses: string[];
    city: string;
    country_subdivision_code?: string;
    postal: string;
    country_code: string;
    country_region: 'NA' | 'EU' | 'GB' | 'IE';
  };
  gps: { latitude: number; longitude: number };
  phones: { phone_number: string; formatted_phone_number: string }[];
  time_zone_id: string;
  time_zone_name: string;
  currency_code: string;
  multi_terminal: boolean;
  after_hours_return: boolean;
  secured_lot_indicator: boolean;
  owner_entity_name: string;
  /** The legal name. */
  description: string;
  airline_details: { code: string; description: string }[];
  /** HTML */
  wayfindings: { text: string }[];
  available_business_types: { code: string }[];
  policies: Policy[];
  branch_local_addenda: { code: string; description: string; display_text: string }[];
  hours: { type: string; days: OpeningDay[] }[];
  additional_data: {
    long_name: string;
    closed: boolean;
    formatted_city_state_zip: string;
    age_options: AgeOption[];
    pickup_validity?: LocationValidity;
    dropoff_validity?: LocationValidity;
  };
}

/** A city found by text: a place on the map, not a branch. */
export type FoundCity = Pick<Branch, 'address' | 'gps'> & { additional_data: { long_name: string } };

export interface FoundCountry {
  countryCode: string;
  countryNameTranslation: string;
}

/** The answer of the text search. */
export interface LocationSearchResult {
  airports: Branch[];
  trucks: Branch[];
  exotics: Branch[];
  railStations: Branch[];
  portsOfCall: Branch[];
  cities: FoundCity[];
  branches: Branch[];
  countries: { exactMatches: FoundCountry[]; partialMatches: FoundCountry[] };
}

export interface DayHours {
  closed: boolean;
  open24Hours: boolean;
  hours: { open: string; close: string }[];
}

/** Opening hours by date, for usual service, returns and after-hours returns. */
export interface BranchHours {
  peopleSoftId: string;
  data: Record<string, { STANDARD?: DayHours; DROP?: DayHours; AFTER?: DayHours }>;
}
