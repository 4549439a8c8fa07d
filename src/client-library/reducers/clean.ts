// Filled next.
import type { LibraryAction } from '../store/actions';
import type { State } from '../store/state';

export function cleanReducer(state: State, action: LibraryAction): State;
export function cleanReducer(state: State) {
  return state;
}
