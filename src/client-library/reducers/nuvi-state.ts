// Filled next.
import type { LibraryAction } from '../store/actions';
import type { State } from '../store/state';

export function nuviStateReducer(state: State, action: LibraryAction): State;
export function nuviStateReducer(state: State) {
  return state;
}
