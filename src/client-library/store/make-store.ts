import { Map } from 'immutable';
import type { Middleware } from 'redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { watchCleaning } from '../actions/reservations/legs';
import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import { CAR_AND_DRIVER_DEFAULTS } from '../constants/state-tree';
import { cleanReducer } from '../reducers/clean';
import { filtersReducer } from '../reducers/filters';
import { nuviStateReducer } from '../reducers/nuvi-state';
import { requestReducer } from '../reducers/request';
import { casteImmutable } from './caste-immutable';
import { DEFAULT_TREE } from './default-tree';
import { reduceState, setReducers } from './reducer-chain';
import type { State } from './state';
import type { ComposeEnhancer, Middlewares, Reducer, Store, StorePlaces, Thunk } from './types';

const { APP, SESSION } = STATE;

/**
 * Makes the app's store. There is one in a process; a test may make another, which then takes over the reducers and
 * the places of app and session.
 */
export function makeStore(
  initialState: object = {},
  reducers: readonly Reducer[] = [],
  middleware: Middlewares = [],
  places: StorePlaces = {},
  composeEnhancer: ComposeEnhancer = enhancer => enhancer,
): Store {
  const tree = makeTree(initialState, places);
  // An action with a type of the library's comes from its own action creators, so it has the form that they give it.
  const own = [cleanReducer, filtersReducer, nuviStateReducer, requestReducer] as Reducer[];
  setReducers([...(Array.isArray(reducers) ? reducers : []), ...own]);
  const chain = applyMiddleware(runThunks, watchCleaning, ...[middleware].flat());
  return createStore(reduceState, tree, composeEnhancer(chain)) as Store;
}

function makeTree(initialState: object, places: StorePlaces): State {
  let tree = DEFAULT_TREE;
  if (CONFIG.CDA_ORIGIN_URL) {
    tree = tree
      .setIn(['nuvi', 'cda'], casteImmutable(CAR_AND_DRIVER_DEFAULTS.cda))
      .setIn(['nuvi', 'ui', 'car_and_driver'], casteImmutable(CAR_AND_DRIVER_DEFAULTS.ui));
  }
  STATE.APP = places.app ?? APP;
  STATE.SESSION = places.session ?? SESSION;
  if (places.app) tree = tree.deleteIn(APP);
  if (places.session) tree = tree.deleteIn(SESSION).setIn(places.session, tree.getIn(SESSION));
  const app = tree.getIn(STATE.APP, Map()) as State;
  return tree.setIn(STATE.APP, app.merge(casteImmutable(initialState) as State));
}

/** Thunks reach neither the app's middlewares nor the reducers. */
const runThunks: Middleware =
  ({ dispatch, getState }) =>
  next =>
  action =>
    typeof action === 'function' ? (action as Thunk<unknown>)(dispatch, getState) : next(action);
