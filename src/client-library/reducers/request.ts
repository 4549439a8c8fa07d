// Filled next.
import type { LibraryAction } from '../store/actions';
import type { State } from '../store/state';

export function requestReducer(state: State, action: LibraryAction): State;
export function requestReducer(state: State) {
  return state;
}
