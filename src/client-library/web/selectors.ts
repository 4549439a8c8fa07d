/*
 * Turns paths in the store into functions that take a state and read what is stored there, typed
 * to give undefined as well.
 */
import { STATE } from '../constants';
import type { KeyPath } from '../store/key-path';
import type { State, Stored } from '../store/state';
import { readStored } from '../store/state';

const { GOOGLE_MAPS, ID_VERIFY } = STATE.UI;

/** What a page has loaded. */
export const selectors = {
  googleMaps: { apiLoaded: at(GOOGLE_MAPS.API_LOADED), libraries: at(GOOGLE_MAPS.LIBRARIES) },
  idVerify: { sdkLoading: at(ID_VERIFY.SDK_LOADING), sdkInitialized: at(ID_VERIFY.SDK_INITIALIZED) },
};

/**
 * Has to stay a function declaration: `selectors` calls it while the module loads, before this
 * line is reached, and only hoisting makes that work.
 */
function at<T>(path: KeyPath<T>): (state: State) => Stored<T> | undefined {
  return state => readStored(state, path);
}
