// Filled next.
import type { NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';

/** The class that is charged. There is no other member, and nothing to write whole. */
export const selectCarClassState: {
  set: (type: 'charged_car_class', value: unknown) => Thunk;
  unset: (type: 'charged_car_class') => Thunk;
} = pendingSlice;

export function getSelectCarClassState(session: StoredRecord<NuviSession>): string | undefined;
export function getSelectCarClassState(): string | undefined {
  return undefined;
}

export function selectCarClass(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}
