import type { Branch, ClassAvailability } from '@/client-library/records';
import type { LocationFilterUiState } from '../app-ui-state';
import type { TripType } from '../constants/action-keys';
import { TripTypesList } from '../constants/action-keys';
import { VehicleClassAvailabilityStatus } from '../constants/booking';
import { isLocationValidityClosed } from '../formatters/location-validity';
import type { Selector } from '../selecting';
import { createRecordSelector, createSelector, key, wholeListAt } from '../selecting';
import {
  selectByPassOneWayFilter,
  selectLocationFilters,
  selectOneWayFilter,
  selectReservationTripType,
  selectUnavailableLocations,
} from './app-ui';
import { selectLocationActiveCarClassFilters, selectLocationCarClassFilteredCodes } from './content';
import { selectInitiatePickupLocationId, selectInitiateReturnLocationId } from './initiate';

/** A branch on the map, with what stands in the way of a rental at the times of the search. */
export interface FoundBranch extends Branch {
  isClosedAtPickup?: boolean;
  isClosedAtReturn?: boolean;
  isSoldOut?: boolean;
  /** Its cars can't be returned at the other branch of the trip, or the other way round. */
  isInvalidOneWay?: boolean;
}

export interface FilteredLocations {
  filteredLocations: FoundBranch[];
  /** Branches that can't be booked as things stand. */
  moreLocations: FoundBranch[];
}

/** The branches of the map's last search. `isOneWayReturn`: the map looks for the return branch of a one-way trip. */
export const selectFilteredLocations = (isOneWayReturn: boolean): Selector<FilteredLocations> =>
  isOneWayReturn ? selectForReturn : selectForPickup;

/** What such a map is filtered by. Whoever only brings a car back has no use for those that a branch has. */
export const selectMapFilters = (isOneWayReturn: boolean): typeof selectLocationFilters =>
  isOneWayReturn ? selectReturnFilters : selectLocationFilters;
const selectReturnFilters = createSelector([selectLocationFilters], filters => ({
  ...filters,
  vehicleAvailability: false,
}));

/** The same of vehicle classes. */
export const selectMapCarClasses = (isOneWayReturn: boolean): Selector<string[]> =>
  isOneWayReturn ? () => noClasses : selectLocationActiveCarClassFilters;
const noClasses: string[] = [];

/** The same branches as they came. */
export const selectSpatialLocations = wholeListAt(key('app.spatialLocations'));

/** Whether the filter says from when to when. Nobody knows before which branches have cars. */
export const selectHasFilterTimes: Selector<boolean> = state => {
  const { pickupDate, pickupTime, returnDate, returnTime } = selectLocationFilters(state);
  return Boolean(pickupDate && pickupTime && returnDate && returnTime);
};

/** Whether a map of pick-up branches can be asked for those alone that fit the return branch. */
export const selectCanFilterOneWay: Selector<boolean> = state =>
  selectHasFilterTimes(state) &&
  selectReservationTripType(state) === TripTypesList.ONE_WAY &&
  Boolean(selectInitiateReturnLocationId(state));

/** The other branch of a one-way trip, while the map looks for branches that fit it. */
export const selectOneWayPartnerId =
  (isOneWayReturn: boolean): Selector<string | undefined> =>
  state => {
    const isWanted =
      selectOneWayFilter(state) &&
      selectReservationTripType(state) === TripTypesList.ONE_WAY &&
      selectHasFilterTimes(state);
    const selectPartner = isOneWayReturn ? selectInitiatePickupLocationId : selectInitiateReturnLocationId;
    return (isWanted && selectPartner(state)) || undefined;
  };

/** What decides where a branch is listed. */
interface Situation {
  availability: ClassAvailability[];
  classCodes: string[];
  filters: Partial<LocationFilterUiState>;
  hasClassFilter: boolean;
  /** Absent also when the server could not say which branches fit it. */
  partnerId?: string;
  tripType?: TripType;
}

const selectSituation = (isOneWayReturn: boolean): Selector<Situation> => {
  const selectPartnerId = selectOneWayPartnerId(isOneWayReturn);
  return createRecordSelector<Situation>({
    availability: selectUnavailableLocations,
    classCodes: selectLocationCarClassFilteredCodes,
    filters: selectMapFilters(isOneWayReturn),
    hasClassFilter: state => selectMapCarClasses(isOneWayReturn)(state).length > 0,
    partnerId: state => (selectByPassOneWayFilter(state) ? undefined : selectPartnerId(state)),
    tripType: selectReservationTripType,
  });
};

const selectFor = (isOneWayReturn: boolean) =>
  createSelector([selectSpatialLocations, selectSituation(isOneWayReturn)], (branches, situation) =>
    filterLocations(branches, situation, isOneWayReturn),
  );
const selectForPickup = selectFor(false);
const selectForReturn = selectFor(true);

function filterLocations(
  branches: Branch[],
  situation: Situation,
  isOneWayReturn: boolean,
): FilteredLocations {
  const { filters } = situation;
  const types = chosenTypes(filters);
  const ofChosenType = branches.filter(
    ({ location_type }) => types.length === 0 || types.includes(location_type),
  );
  const found = markBranches(ofChosenType, situation, isOneWayReturn);

  const isObstructed = (branch: FoundBranch) =>
    (branch.isSoldOut && !filters.vehicleAvailability) ||
    branch.isClosedAtPickup ||
    branch.isClosedAtReturn ||
    branch.isInvalidOneWay;
  const moreLocations = found.filter(isObstructed);
  const others = found.filter(branch => !isObstructed(branch));
  return { filteredLocations: standApart(others.filter(isWanted(situation, isOneWayReturn))), moreLocations };
}

/** Whether a branch has what the filters ask for. Until the server has told about cars, every branch passes. */
function isWanted(
  { availability, classCodes, filters, hasClassFilter }: Situation,
  isOneWayReturn: boolean,
): (branch: FoundBranch) => boolean {
  if (availability.length === 0) return () => true;
  const ownEntries = availability.filter(isRoundTrip);
  const codes = new Set(classCodes);
  const demands = [
    filters.vehicleAvailability && idsOf(ownEntries, entry => !entry.no_vehicles_available),
    hasClassFilter &&
      idsOf(ownEntries, entry =>
        entry.car_classes?.some(
          ({ code, status }) => status === VehicleClassAvailabilityStatus.Available && codes.has(code),
        ),
      ),
  ].filter(ids => ids instanceof Set);
  return ({ id, isSoldOut }) => (isOneWayReturn || !isSoldOut) && demands.every(ids => ids.has(id));
}

function markBranches(branches: Branch[], situation: Situation, isOneWayReturn: boolean): FoundBranch[] {
  const { availability, partnerId, tripType } = situation;
  const isOneWay = tripType === TripTypesList.ONE_WAY;
  const soldOut = idsOf(availability, entry => isRoundTrip(entry) && entry.no_vehicles_available);
  const eligible = partnerId ? findPartnersOf(partnerId, availability, isOneWayReturn) : undefined;
  return branches.map(branch => {
    const { pickup_validity, dropoff_validity } = branch.additional_data ?? {};
    const obstacles = {
      isClosedAtPickup: !(isOneWay && isOneWayReturn) && isLocationValidityClosed(pickup_validity),
      isClosedAtReturn: (!isOneWay || isOneWayReturn) && isLocationValidityClosed(dropoff_validity),
      isSoldOut: soldOut.has(branch.id),
      isInvalidOneWay: eligible !== undefined && !eligible.has(branch.id),
    };
    return Object.values(obstacles).includes(true) ? { ...branch, ...obstacles } : branch;
  });
}

/** The branches from which or to which a one-way trip can go whose other branch is the partner. */
export function findPartnersOf(
  partnerId: string,
  availability: ClassAvailability[],
  isOneWayReturn: boolean,
): Set<string> {
  const possible = availability.filter(({ no_vehicles_available }) => !no_vehicles_available);
  return isOneWayReturn
    ? new Set(possible.map(entry => entry.return_location_id))
    : idsOf(possible, entry => !isRoundTrip(entry) || entry.pickup_location_id === partnerId);
}

const isRoundTrip = (entry: ClassAvailability) => entry.pickup_location_id === entry.return_location_id;

const idsOf = (entries: ClassAvailability[], isWanted: (entry: ClassAvailability) => boolean) =>
  new Set(entries.filter(isWanted).map(entry => entry.pickup_location_id));

function chosenTypes(filters: Partial<LocationFilterUiState>): string[] {
  const types = {
    AIRPORT: filters.airportSelected,
    PORT_OF_CALL: filters.portSelected,
    RAIL: filters.railSelected,
    CITY: filters.citySelected,
    TRUCK: filters.truckSelected,
    EXOTICS: filters.exoticsSelected,
  };
  return Object.entries(types).flatMap(([type, isSelected]) => (isSelected ? type : []));
}

type Position = Branch['gps'];

const KILOMETERS_PER_DEGREE = 111.32;
const STEP = 0.4 / KILOMETERS_PER_DEGREE;
const REACH = 0.1 / KILOMETERS_PER_DEGREE;

/** Branches of several brands share a building. Their pins would hide each other, so later ones step aside. */
function standApart(branches: FoundBranch[]): FoundBranch[] {
  const taken = new Map<string | undefined, Position[]>();
  return branches.map(branch => {
    // Some have neither.
    const { address, gps }: Partial<Branch> = branch;
    if (!gps) return branch;
    const street = address?.street_addresses?.[0];
    const neighbours = taken.get(street) ?? [];
    let position = gps;
    while (neighbours.some(neighbour => isHidden(neighbour, position))) position = stepAside(position);
    neighbours.push(position);
    taken.set(street, neighbours);
    return position === gps ? branch : { ...branch, gps: position };
  });
}

// Over such distances the earth is flat.

function isHidden(one: Position, other: Position): boolean {
  const north = other.latitude - one.latitude;
  const east = (other.longitude - one.longitude) * narrowing(one);
  return north ** 2 + east ** 2 < REACH ** 2;
}

const stepAside = (position: Position): Position => ({
  latitude: position.latitude + STEP,
  longitude: position.longitude + STEP / narrowing(position),
});

/** How much shorter a degree of longitude is here than at the equator. */
const narrowing = ({ latitude }: Position) => Math.cos((latitude * Math.PI) / 180);
