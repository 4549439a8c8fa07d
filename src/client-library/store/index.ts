import { batchActions } from './batch-actions';
import { casteImmutable } from './caste-immutable';
import { observeStore } from './observe-store';
import { combineReducers } from './reducer-chain';

/** For apps that work with the store directly. */
export const storeHelpers = { batchActions, combineReducers, observeStore, casteImmutable };
