import { is, Map } from 'immutable';
import { BATCH_ACTIONS } from '../constants';
import type { BatchAction } from './actions';
import type { State } from './state';
import type { Action, Reducer, UnknownAction } from './types';

let chain: readonly Reducer[] = [];

export function setReducers(reducers: readonly Reducer[]): void {
  chain = reducers.filter(reducer => typeof reducer === 'function');
}

/** Adds reducers behind all others. */
export function combineReducers(reducers: Reducer | readonly Reducer[]): void {
  setReducers([...chain, ...(typeof reducers === 'function' ? [reducers] : reducers)]);
}

/**
 * The first reducer that changes the tree by value decides, and the others never see the action. A tree that is equal
 * by value is not a change: the old one stays, so that nobody renders again for nothing.
 */
export function reduceState(state: State = Map(), action: Action): State {
  if (isBatch(action)) return action.actions.reduce(reduceState, state);
  for (const reducer of chain) {
    const next = reducer(state, action as UnknownAction);
    if (!is(next, state)) return next;
  }
  return state;
}

function isBatch(action: Action): action is BatchAction {
  return action.type === BATCH_ACTIONS;
}
