import type { Middleware, Store } from '@/client-library';
import { initNuvi } from '@/client-library/store/init-nuvi';
import { cancelAllServices, CancelServicesKey } from '@/foundation/cancel-registry';
import { ports } from '@/foundation/ports';
import { appClientConfig } from './client-config';
import { setGlobalStore } from './global-store';
import { initialAppState } from './initial-app-state';
import { rootReducers } from './root-reducers';

/** Its owner comes later than the store, so the port is read with each action. */
const reportRequestErrors: Middleware = api => next => action =>
  ports.requestErrorMiddleware(api)(next)(action);

/**
 * Whatever was asked for a member must not arrive after the sign-out. Each of its actions carries its key: so this runs
 * when it starts, and again for what was asked meanwhile when it ends.
 */
const cancelOnSignOut: Middleware = () => next => action => {
  const result = next(action);
  const { fetchingKey } = action as { fetchingKey?: string };
  if (fetchingKey === CancelServicesKey.logout) cancelAllServices();
  return result;
};

/** The app's one store. It is made when this module loads, before anything is drawn. */
export const store: Store = initNuvi(appClientConfig, {
  initialState: initialAppState,
  initialReducers: rootReducers,
  middleware: [reportRequestErrors, cancelOnSignOut],
});

setGlobalStore(store);
