import { DEFAULT_STATE } from '../constants/state-tree';
import { casteImmutable } from './caste-immutable';
import type { State } from './state';

/** The tree at the start, in the form in which the store keeps it. */
export const DEFAULT_TREE: State = casteImmutable(DEFAULT_STATE);
