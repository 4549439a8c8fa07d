/*
 * Sets, deletes or updates whatever the path of an action points to. The list update finds a
 * record by its id and then writes the whole list back through the same helper as a plain set.
 */
import { List, Map } from 'immutable';
import { NUVI } from '../constants';
import type { LibraryAction, StateAction } from '../store/actions';
import { casteImmutable } from '../store/caste-immutable';
import type { State } from '../store/state';
import { removeAt, writeAt } from './write';

/** Writes any place of the state tree. All slices write through it. */
export function nuviStateReducer(state: State, action: LibraryAction): State {
  switch (action.type) {
    case NUVI.SET_NUVI_STATE:
      return writeAt(state, action.path, action.value);
    case NUVI.DELETE_NUVI_STATE:
      return removeAt(state, action.path);
    case NUVI.UPDATE_NUVI_STATE_LIST_BY_UID:
      return updateListByUid(state, action);
    default:
      return state;
  }
}

type ListUpdate = Extract<StateAction, { type: typeof NUVI.UPDATE_NUVI_STATE_LIST_BY_UID }>;

function updateListByUid(
  state: State,
  { path, value, uid, uidKey = 'uid', createNew = true, replace = false }: ListUpdate,
): State {
  const found = state.getIn(path);
  // Anything but a list at the path counts as an empty one, and gets replaced when a record is
  // appended.
  const list = List.isList(found) ? found : List<unknown>();
  // The comparison is strict, so `'2'` does not find 2. Without `has`, an undefined `uid` would
  // match the first record that lacks the key.
  const index = list.findIndex(item => Map.isMap(item) && item.has(uidKey) && item.get(uidKey) === uid);
  if (index === -1) return createNew ? writeAt(state, path, list.push(casteImmutable(value))) : state;

  const item = list.get(index) as Map<string, unknown>;
  const next = casteImmutable(value, item) as Map<string, unknown>;
  // Merging is shallow: `{ b: 3 }` into `{ id: 2, b: 2 }` gives `{ id: 2, b: 3 }`, while replacing
  // leaves `{ b: 3 }` without its id.
  return writeAt(state, path, list.set(index, replace ? next : item.merge(next)));
}
