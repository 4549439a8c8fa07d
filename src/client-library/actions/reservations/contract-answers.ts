/*
 * Makes the setter and clearer for a list of answers stored at a given path. Both look at the
 * current state first, because the path to write or delete depends on the answers already there.
 */
import type { ContractAnswer } from '../../records';
import type { KeyPath } from '../../store/key-path';
import type { Thunk } from '../../store/types';
import { getAdditionalInfoSetOpts, getAdditionalInfoUnsetPath } from '../../utils/additional-information';
import { deleteNuviState, setNuviState } from '../nuvi-state';

/** What renters answer to a company's questions. Clearing needs an id, or clears all answers. */
export const contractAnswers = (basePath: KeyPath<ContractAnswer[]>) => ({
  set:
    ({ additional_information: info }: { additional_information: ContractAnswer }): Thunk =>
    (dispatch, getState) => {
      const { path, value } = getAdditionalInfoSetOpts({ info, state: getState(), basePath });
      dispatch(setNuviState(path, value));
    },
  unset:
    ({ id }: { id?: string }): Thunk =>
    (dispatch, getState) => {
      const path = getAdditionalInfoUnsetPath({ id, state: getState(), basePath });
      // Without a path there is nothing to delete, so the store is left untouched.
      if (path) dispatch(deleteNuviState(path));
    },
});
