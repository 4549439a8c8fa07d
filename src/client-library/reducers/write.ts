import { isCollection, Map } from 'immutable';
import { casteImmutable } from '../store/caste-immutable';
import type { KeyPath } from '../store/key-path';
import type { State } from '../store/state';

/** Puts a value at a path. What can't have members, such as null or a text, counts as missing on the way there. */
export function writeAt(state: State, path: KeyPath, value: unknown): State {
  const obstacle = path.findIndex((_, depth) => !isCollection(state.getIn(path.slice(0, depth), Map())));
  const free = obstacle === -1 ? state : state.setIn(path.slice(0, obstacle), Map());
  return free.setIn(path, casteImmutable(value, free.getIn(path)));
}

export function removeAt(state: State, path: KeyPath): State {
  return state.hasIn(path) ? state.deleteIn(path) : state;
}
