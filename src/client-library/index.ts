export { actions } from './actions';
export { setAppConfig } from './config/set-app-config';
export { services } from './services';
export { initAsync, initNuvi } from './store/init-nuvi';
export { utils } from './utils';
export { selectors } from './web/selectors';

export type { Config, DateTimeFormat } from './config/config';
export type { NuviState } from './constants/state-tree';
export type * from './request/types';
export type { KeyPath, PathIn, ValueAt } from './store/key-path';
export type { State, Stored, StoredRecord } from './store/state';
export type { Action, Dispatch, Middleware, Reducer, Store, Thunk, UnknownAction } from './store/types';
