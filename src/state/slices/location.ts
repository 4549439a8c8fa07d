/*
 * Holds the state behind the search for a branch: the filter, cached locations, map flags and the
 * way the user came in. Two slices write to app.locationFilter, one by merging several fields at
 * once and the other field by field, so the merge must start from what is stored now.
 */
import type { State } from '@/client-library';
import type { ExchangeType } from '@/client-library/records';
import type { LocationFilterUiState, NavigationSource } from '../app-ui-state';
import { createSlice, set, setWhole, write } from '../create-slice';
import { initialAppState } from '../initial-app-state';
import { key, toPlain } from '../selecting';

const location = createSlice({
  // Fields missing from changes keep their value, but a field passed explicitly as undefined still
  // overwrites the stored one, as the spread copies it.
  setFilterLocations: (state: State, changes: Partial<LocationFilterUiState>) => {
    // Made plain first, so that the spread below copies the filter's own fields. Without a stored
    // filter, the initial one is the base.
    const filter = toPlain<LocationFilterUiState>(state.getIn(key('app.locationFilter')));
    return write(state, key('app.locationFilter'), {
      ...(filter ?? initialAppState.locationFilter),
      ...changes,
    });
  },
  setSoldOutArea: set(key('app.soldOutArea')),
  cacheUnavailableLocations: setWhole(key('app.unavailableLocations')),
});

export const { setFilterLocations, setSoldOutArea, cacheUnavailableLocations } = location.actions;
export const locationReducer = location.reducers;

/**
 * forgetBooking resets the map branch but carries the tooltip flag over.
 */
const map = createSlice({
  setAlreadyDisplayedLocationFilterTooltip: set(key('app.map.alreadyDisplayedLocationFilterTooltip')),
  setOneWayFilter: set(key('app.map.shouldAddOneWayFilter')),
  setShouldTrackMapState: set(key('app.map.shouldTrackState')),
  setShouldByPassOneWayFilter: set(key('app.map.shouldByPassOneWayFilter')),
});

export const {
  setAlreadyDisplayedLocationFilterTooltip,
  setOneWayFilter,
  setShouldTrackMapState,
  setShouldByPassOneWayFilter,
} = map.actions;
export const mapReducer = map.reducers;

/** How the user came to the search for a branch. */
const navigation = createSlice({
  setNavigationSource: set<NavigationSource | null>(key('app.navigation.source')),
});

export const { setNavigationSource } = navigation.actions;
export const navigationReducer = navigation.reducers;

const locationFilter = createSlice({
  setSpatialLocations: setWhole(key('app.spatialLocations')),
  setFilterPickupDate: set(key('app.locationFilter.pickupDate')),
  setFilterReturnDate: set(key('app.locationFilter.returnDate')),
  setFilterPickupTime: set(key('app.locationFilter.pickupTime')),
  setFilterReturnTime: set(key('app.locationFilter.returnTime')),
  // The side becomes part of the path: 'return' gives app.locationFilter.returnDate. It empties
  // that date and leaves the time of the same side as it is.
  clearFilterDate: (state: State, side: ExchangeType) =>
    write(state, key(`app.locationFilter.${side}Date`), ''),
});

export const {
  setSpatialLocations,
  setFilterPickupDate,
  setFilterReturnDate,
  setFilterPickupTime,
  setFilterReturnTime,
  clearFilterDate,
} = locationFilter.actions;
export const locationFilterReducer = locationFilter.reducers;
