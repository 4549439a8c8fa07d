// Filled next.
import { pendingThunk } from '../actions/pending';
import type { Thunk } from '../store/types';

/** Adds the maps script to the page, once. */
export function loadGoogleMapsApi(settings: {
  key: string;
  language?: string;
  libraries?: string[];
  callback?: () => void;
}): Thunk;
export function loadGoogleMapsApi() {
  return pendingThunk;
}
