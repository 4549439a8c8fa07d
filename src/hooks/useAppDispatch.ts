/*
 * Gives components the global store's dispatch, without a React context.
 */
import type { Dispatch } from '@/client-library';
import { globalDispatch } from '@/state/global-store';

export const useAppDispatch = (): Dispatch => globalDispatch;
