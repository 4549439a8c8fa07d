import type { Config } from '../config/config';
import { setAppConfig } from '../config/set-app-config';
import { makeStore } from './make-store';
import type { Store, StoreParts, StorePlaces } from './types';

/** Starts the library: sets its configuration and makes the app's one store. */
export function initNuvi(
  config: Partial<Config>,
  { initialState, initialReducers, middleware, composeEnhancer }: StoreParts,
  places?: StorePlaces,
): Store {
  setAppConfig(config);
  return makeStore(initialState, initialReducers, middleware, places, composeEnhancer);
}

/** The same as a promise, for apps that load the library on demand. */
export async function initAsync(
  config: Partial<Config>,
  parts: Omit<StoreParts, 'composeEnhancer'>,
  places?: StorePlaces,
): Promise<Store> {
  const { initialState, initialReducers, middleware } = parts;
  return initNuvi(config, { initialState, initialReducers, middleware }, places);
}
