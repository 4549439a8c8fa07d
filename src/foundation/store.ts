// Filled next.
import type { Store } from '@/client-library';
import { initNuvi } from '@/client-library/store/init-nuvi';
import { initialAppState } from '@/state/initial-app-state';
import { rootReducers } from '@/state/root-reducers';
import { appClientConfig } from './client-config';
import { setGlobalStore } from './global-store';

/** The app's one store. It is made when this module loads, before anything is drawn. */
export const store: Store = initNuvi(appClientConfig, {
  initialState: initialAppState,
  initialReducers: rootReducers,
});

setGlobalStore(store);
