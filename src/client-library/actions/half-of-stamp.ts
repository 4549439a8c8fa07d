import type { ClockText } from '../records';
import type { DeleteStateAction, SetStateAction } from '../store/actions';
import type { KeyPath } from '../store/key-path';
import type { State } from '../store/state';
import type { Thunk } from '../store/types';
import { formatTimeStamp } from '../utils/time-stamp';
import { deleteNuviState, setNuviState } from './nuvi-state';
import { write } from './slice';

/** A date or a time within a "YYYY-MM-DDTHH:mm" of the state tree. */
interface Half {
  path: KeyPath<ClockText>;
  part: 'date' | 'time';
}

export function setHalf(state: State, { path, part }: Half, ts?: string | null): SetStateAction {
  return setNuviState(path, formatTimeStamp({ state, path, part, ts }).ts);
}

/** Removes the stamp with its second half. Nothing to do when the half is empty already. */
export function clearHalf(state: State, { path, part }: Half): (SetStateAction | DeleteStateAction)[] {
  const { ts, isNewTs } = formatTimeStamp({ state, path, part });
  if (!isNewTs) return [];
  return [ts === 'T' ? deleteNuviState(path) : setNuviState(path, ts)];
}

/** A half as a member of a slice. */
export const halfMember = (half: Half) => ({
  set:
    ({ timestamp }: { timestamp?: string | null }): Thunk =>
    (dispatch, getState) => {
      dispatch(setHalf(getState(), half, timestamp));
    },
  unset: (): Thunk => (dispatch, getState) => dispatch(write(...clearHalf(getState(), half))),
});
