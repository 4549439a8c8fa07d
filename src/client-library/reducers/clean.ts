/*
 * Removes or resets chosen parts of the state tree, one case per cleaning action. Most cases go
 * through `reset`, which puts back what `DEFAULT_TREE` holds at a path or removes the path if the
 * default has nothing there. The state is threaded through each chain of steps, so every step
 * works on the result of the one before. What a missing list means differs from case to case: for
 * locations and Solr it clears everything, for messages it picks two services, and for
 * reservations it does nothing.
 */
import { isCollection } from 'immutable';
import { CLEAN, STATE } from '../constants';
import type { CleanFlags, LibraryAction, SolrEndpoint } from '../store/actions';
import { DEFAULT_TREE } from '../store/default-tree';
import type { KeyPath } from '../store/key-path';
import { below } from '../store/key-path';
import type { State } from '../store/state';
import { isArrayNotEmpty } from '../utils/records';
import { removeAt, writeAt } from './write';

/** Forgets parts of the state tree. */
export function cleanReducer(state: State, action: LibraryAction): State {
  switch (action.type) {
    case CLEAN.CLEAN_DATA_BY_STORE_KEY:
      return cleanData(state, action.dataKey, action.storeKey);
    case CLEAN.CLEAN_LOCATIONS_STATE:
      return cleanLocations(state, action.locationIds);
    case CLEAN.CLEAN_MESSAGES:
      return cleanMessages(state, action.serviceTypes);
    case CLEAN.CLEAN_PROFILE_STATE:
      return cleanProfile(state);
    case CLEAN.CLEAN_RESERVATION_STATE:
      return cleanReservation(state, action.cleanState);
    case CLEAN.CLEAN_SOLR_STATE:
      return cleanSolr(state, action.endpoints);
    default:
      return state;
  }
}

/** Back to how the tree starts. What it starts without is removed. */
function reset(state: State, path: KeyPath): State {
  // `hasIn` asks whether the path exists, not whether its value is truthy, so a default of `null`
  // or `false` is written back instead of being removed.
  return DEFAULT_TREE.hasIn(path) ? writeAt(state, path, DEFAULT_TREE.getIn(path)) : removeAt(state, path);
}

function cleanData(state: State, dataKey: unknown, storeKey: unknown): State {
  const areTexts = typeof dataKey === 'string' && typeof storeKey === 'string';
  // Both keys must be strings; otherwise the same state object is returned.
  return areTexts ? removeAt(state, ['nuvi', 'data', dataKey, storeKey]) : state;
}

function cleanLocations(state: State, ids: readonly string[] | undefined): State {
  const path = STATE.TOVO.LOCATION.BY_ID;
  if (!isArrayNotEmpty(ids)) return reset(state, path);
  return ids.reduce((next, id) => removeAt(next, below(path, id)), state);
}

function cleanMessages(state: State, serviceTypes: readonly string[] | undefined): State {
  // Without a list, `CDA` messages stay; they go only when named. Case does not matter, so `'cda'`
  // works, and a list of unknown names alone changes nothing.
  const names = isArrayNotEmpty(serviceTypes) ? serviceTypes : ['TOVO', 'SOLR'];
  return names
    .map(name => name.toUpperCase())
    .filter(name => name === 'TOVO' || name === 'SOLR' || name === 'CDA')
    .reduce(
      (next, type) => reset(reset(next, STATE.MESSAGES[type]), STATE.MESSAGES[`${type}_SERVICES`]),
      state,
    );
}

/**
 * Keeps the `RETRIEVE` entry through the reset. It is read from the old `state`, and if it was
 * absent there it is removed again, so that no default appears in its place.
 */
function cleanProfile(state: State): State {
  const { RETRIEVE } = STATE.TOVO.TRIPS;
  const places = [['nuvi', 'tovo', 'trips'], STATE.TOVO.REWARDS.REWARDS_PATH, STATE.UI.REWARDS.HISTORY_PATH];
  const cleaned = places.reduce(reset, state);
  return state.hasIn(RETRIEVE)
    ? writeAt(cleaned, RETRIEVE, state.getIn(RETRIEVE))
    : removeAt(cleaned, RETRIEVE);
}

const RESERVATION_PLACES: [flag: keyof CleanFlags, path: KeyPath][] = [
  ['cleanCarClassState', STATE.UI.RESERVATIONS.CAR_CLASS],
  ['cleanCommitState', STATE.UI.RESERVATIONS.COMMIT],
  ['cleanExtrasState', STATE.UI.RESERVATIONS.EXTRAS],
  ['cleanTovoReservationState', ['nuvi', 'tovo', 'reservation']],
  ['cleanInitiateState', STATE.UI.RESERVATIONS.INITIATE],
  ['cleanVehicleFilters', below(STATE.UI.FILTERS, 'car_classes')],
  ['cleanDriverProfile', STATE.UI.RESERVATIONS.DRIVER_PROFILE],
];

/**
 * Without flags nothing is cleaned; each place needs its own flag set.
 */
function cleanReservation(state: State, flags: CleanFlags = {}): State {
  return RESERVATION_PLACES.filter(([flag]) => flags[flag]).reduce(
    (next, [, path]) => reset(next, path),
    state,
  );
}

function cleanSolr(state: State, endpoints: readonly SolrEndpoint[] | undefined): State {
  if (!isArrayNotEmpty(endpoints)) return reset(state, ['nuvi', 'solr']);
  return endpoints.reduce(cleanSolrEndpoint, state);
}

function cleanSolrEndpoint(state: State, { key, data }: SolrEndpoint): State {
  // `hasOwn` also turns away inherited names such as `'toString'`.
  if (!Object.hasOwn(STATE.SOLR, key)) return state;
  const path: KeyPath = STATE.SOLR[key];
  // Writes an empty object here, not the default that `reset` would restore.
  if (!isArrayNotEmpty(data)) return writeAt(state, path, {});

  // `data` is one path, not a list of siblings: `['a', 'b']` removes `b` inside `a`.
  const cleaned = removeAt(state, [...path, ...data]);
  // A branch of which nothing is left.
  const holder = [...path, data[0]];
  const rest = cleaned.getIn(holder);
  // With a single step the holder is the very thing just removed, so the check applies only to
  // longer paths. It looks only at the branch under the first step.
  return data.length > 1 && isCollection(rest) && rest.isEmpty() ? removeAt(cleaned, holder) : cleaned;
}
