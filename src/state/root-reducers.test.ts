/*
 * Checks the assembled store: its first state, that the slices made are exactly the root reducers
 * and share no action name, and that a dispatch without effect keeps the tree's identity. The
 * tests use one real store, so a change made by one is seen by the next.
 */
import { setDashboardForceLoading } from './app-slices';
import { createSlice } from './create-slice';
import { initialAppState } from './initial-app-state';
import { rootReducers } from './root-reducers';
import { toPlain } from './selecting';
import { store } from './store';

// Jest lifts this above the imports, so slices made while modules load are recorded too. The real
// function still does the work.
jest.mock('./create-slice', () => {
  const real = jest.requireActual('./create-slice');
  return { ...real, createSlice: jest.fn(real.createSlice) };
});

test('The app begins with its initial state', () => {
  expect(toPlain(store.getState().get('app'))).toEqual(initialAppState);
  expect(initialAppState.phone.selectedRegionCode).toBe('GB');
});

test('No two slices share the name of an action, which only the first would ever get', () => {
  const slices = jest.mocked(createSlice).mock.results.map(({ value }) => value);
  expect(new Set(slices.map(({ reducers }) => reducers))).toEqual(new Set(rootReducers));
  const names = slices.flatMap(({ actions }) => Object.keys(actions));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('What changes nothing leaves the state the very same', () => {
  const before = store.getState();
  store.dispatch({ type: 'unknown' });
  setDashboardForceLoading(false);
  expect(store.getState()).toBe(before);
});
