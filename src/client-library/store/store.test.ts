/*
 * Checks the store as apps use it: its first tree, the reducer chain, batches, thunks, movable
 * places and observers. Most tests put small reducers in front of the library's and read back what
 * these wrote into the app's state. The reducer chain and the places in `STATE` are shared by the
 * whole module and set anew by `makeStore`, so each test makes its own store before it dispatches.
 */
import { fromJS, is, Map } from 'immutable';
import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import { batchActions } from './batch-actions';
import { initAsync, initNuvi } from './init-nuvi';
import { makeStore } from './make-store';
import { observeStore } from './observe-store';
import { combineReducers } from './reducer-chain';
import type { State } from './state';
import { readPlain, readStored } from './state';
import type { Action, Middleware, Reducer, UnknownAction } from './types';

/** Notes the actions it gets under its name. */
const noting =
  (name: string, types: string[]): Reducer =>
  (state, { type }) =>
    types.includes(type) ? state.updateIn(['app', name], (seen = '') => `${String(seen)}${type}`) : state;

/**
 * Looks up `STATE.APP` at each call, because `makeStore` may have moved it.
 */
const appOf = (state: State) => readPlain(state, STATE.APP);

test('starts from the defaults, with the state of the app in its place', async () => {
  const store = initNuvi({}, { initialState: { modal: '', deals: [1] } });
  const state = store.getState();

  expect(appOf(state)).toEqual({ modal: '', deals: [1] });
  expect(readPlain(state, STATE.UI.RESERVATIONS.CAR_CLASS)).toEqual({ redemption_day_count: false });
  expect(readPlain(state, STATE.SESSION)).toEqual({ analytics: {}, prax: {}, tovo: {}, ticket: {} });
  expect(readPlain(state, STATE.SOLR.ALL)).toEqual([]);
  expect(readPlain(state, STATE.TOVO.TICKET.TICKET_PAYMENT_CARD_DETAILS)).toBeUndefined();

  // State that is persistent already is merged as it is.
  const persistent = await initAsync({}, { initialState: Map({ modal: '' }) });
  expect(appOf(persistent.getState())).toEqual({ modal: '' });
});

test('lets the first reducer that changes the tree decide', () => {
  // Builds a new tree that is equal by value. The chain must pass over it, or the reducers behind
  // it would never get an action.
  const sameByValue: Reducer = state => fromJS(state.toJS()) as State;
  const store = makeStore({}, [sameByValue, noting('first', ['a']), noting('second', ['a', 'b'])]);
  const before = store.getState();

  store.dispatch({ type: 'nobody handles this' });
  expect(store.getState()).toBe(before);

  // These go behind the library's own reducers too. "a" stops at `first` and "b" at `second`, so
  // `last` gets only "c".
  combineReducers([noting('last', ['a', 'b', 'c'])]);
  for (const type of ['a', 'b', 'c']) store.dispatch({ type });
  expect(appOf(store.getState())).toEqual({ first: 'a', second: 'b', last: 'c' });
});

test('takes a batch for one change, in order, batches inside it too', () => {
  const seen: string[] = [];
  const watch: Middleware = () => next => action => {
    seen.push((action as Action).type);
    return next(action);
  };
  const store = makeStore({}, [noting('seen', ['a', 'b', 'c', 'd'])], watch);
  const told = jest.fn();
  store.subscribe(told);

  store.dispatch(batchActions({ type: 'a' }, batchActions({ type: 'b' }, { type: 'c' }), { type: 'd' }));
  expect(appOf(store.getState())).toEqual({ seen: 'abcd' });
  // The app's middleware sees the outer batch alone; the actions inside are unpacked later, in
  // `reduceState`.
  expect(seen).toEqual(['BATCH_ACTIONS']);
  expect(told).toHaveBeenCalledTimes(1);

  const before = store.getState();
  // With no actions to reduce, the tree comes back as the same object.
  store.dispatch(batchActions());
  expect(store.getState()).toBe(before);
});

test('runs thunks before the middlewares of the app, which see actions in their order', () => {
  const seen: string[] = [];
  const watch =
    (name: string): Middleware =>
    () =>
    next =>
    action => {
      seen.push(name + (action as UnknownAction).type);
      return next(action);
    };
  const store = makeStore({}, [noting('seen', ['a'])], [watch('1'), watch('2')]);

  // The thunk itself never gets to `watch`, which would note it as "1undefined". The action it
  // dispatches runs through the whole chain and is reduced before `getState` reads the tree.
  const result = store.dispatch((dispatch, getState) => {
    dispatch({ type: 'a' });
    return appOf(getState());
  });
  expect(result).toEqual({ seen: 'a' });
  expect(seen).toEqual(['1a', '2a']);
});

test('moves app and session for one store, and back for the next', () => {
  // Kept first, because the next line replaces `STATE.SESSION`.
  const session = STATE.SESSION;
  const moved = makeStore({ modal: 'x' }, [], [], { app: ['ui', 'app'], session: ['x', 'y'] }).getState();
  expect(moved.getIn(['ui', 'app', 'modal'])).toBe('x');
  expect(moved.has('app')).toBe(false);
  expect(STATE.SESSION).toEqual(['x', 'y']);
  expect(readPlain(moved, STATE.SESSION)).toEqual({ analytics: {}, prax: {}, tovo: {}, ticket: {} });
  expect(moved.hasIn(['nuvi', 'session'])).toBe(false);

  // Without places, `makeStore` returns to those it noted when its module was loaded, whatever the
  // last store used.
  const next = makeStore().getState();
  expect(STATE.SESSION).toEqual(session);
  expect(is(next.getIn(session), readStored(moved, ['x', 'y']))).toBe(true);
});

test('keeps car and driver only when there is a service for it', () => {
  const path = STATE.UI.CAR_AND_DRIVER.INITIATE.PASSENGERS;
  expect(makeStore().getState().hasIn(path)).toBe(false);

  // The setting is read while the tree is built, so it must stand before `makeStore` is called.
  CONFIG.CDA_ORIGIN_URL = 'https://cda.example/';
  const state = makeStore().getState();
  // Put back before the assertions, so that a failing one does not leave it set for later tests.
  CONFIG.CDA_ORIGIN_URL = '';
  expect(readPlain(state, path)).toBe(1);
  expect(readPlain(state, STATE.CDA.RESERVATION.AIRLINE_LIST)).toEqual([]);
});

test('tells observers of a selected value, once it was there', () => {
  const set: Reducer = (state, { type, value }) =>
    type === 'set' ? state.setIn(['app', 'value'], value) : state;
  const store = makeStore({}, [set]);
  const onChange = jest.fn();
  const stop = observeStore(store, state => state.getIn(['app', 'value']), onChange);

  // The value goes from undefined to 1, which is not reported.
  store.dispatch({ type: 'set', value: 1 });
  expect(onChange).not.toHaveBeenCalled();
  store.dispatch({ type: 'set', value: 2 });
  store.dispatch({ type: 'set', value: 2 });
  // Going from 2 to undefined does count, since only the earlier value must be present. With the
  // step from 1 to 2 that makes two calls; the repeated 2 adds none.
  store.dispatch({ type: 'set', value: undefined });
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(onChange).toHaveBeenLastCalledWith(store.getState());

  stop();
  store.dispatch({ type: 'set', value: 3 });
  expect(onChange).toHaveBeenCalledTimes(2);
});
