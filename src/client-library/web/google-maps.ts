/*
 * Loads the maps script on demand and records in the store that it is there. The thunk leaves a
 * global function in the page, then adds the script, whose address names that function as its
 * callback.
 */
import { setNuviState } from '../actions/nuvi-state';
import { EXTERNAL_API, STATE } from '../constants';
import { readPlain } from '../store/state';
import type { Thunk } from '../store/types';
import { isArrayNotEmpty } from '../utils/records';
import { createScriptTag } from './page';

const { API_LOADED, LIBRARIES } = STATE.UI.GOOGLE_MAPS;

/** What the maps script finds in the page and leaves there. */
interface MapsPage {
  onMapsApiLoaded?: () => void;
  google?: { maps?: unknown };
}

/** Adds the maps script to the page, once. */
export function loadGoogleMapsApi({
  key,
  language = 'en',
  libraries = [],
  callback,
}: {
  key: string;
  language?: string;
  libraries?: string[];
  callback?: () => void;
}): Thunk {
  return (dispatch, getState) => {
    // Once the flag is set, a call ends here, without running its `callback`.
    if (readPlain(getState(), API_LOADED)) return;
    const page: typeof globalThis & MapsPage = globalThis;
    // Must keep the name given in the script's address, and must exist before the script runs.
    page.onMapsApiLoaded = () => {
      if (!page.google?.maps) return;
      dispatch(setNuviState(API_LOADED, true));
      if (isArrayNotEmpty(libraries)) dispatch(setNuviState(LIBRARIES, libraries));
      callback?.();
    };
    const wanted = isArrayNotEmpty(libraries) ? `&libraries=${libraries.join(',')}` : '';
    createScriptTag(
      `${EXTERNAL_API.GOOGLE_MAPS}?key=${key}&language=${language}${wanted}&callback=onMapsApiLoaded`,
    );
  };
}
