// Filled next.
import type { LibraryAction } from '../store/actions';
import type { State } from '../store/state';

export function filtersReducer(state: State, action: LibraryAction): State;
export function filtersReducer(state: State) {
  return state;
}
