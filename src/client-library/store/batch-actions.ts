import { BATCH_ACTIONS } from '../constants';
import type { BatchAction } from './actions';
import type { Action } from './types';

/** Makes one action of several. The store tells its listeners once, after the last. */
export function batchActions(...actions: Action[]): BatchAction {
  return { type: BATCH_ACTIONS, actions };
}
