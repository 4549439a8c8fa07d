// Filled next.
import type { Branch, NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice, SliceClearer } from '../slice';

type Session = StoredRecord<NuviSession>;

/** When the car is picked up. "timestamp" writes it whole, "date" and "time" change their half. */
export const pickupTimeState: Slice<
  { pickup_time?: string },
  Record<'timestamp' | 'date' | 'time', { timestamp?: string | null }>
> = pendingSlice;

/** Where. It can only be written whole. */
export const pickupLocationState: {
  set: (type?: null, value?: Partial<Branch>) => Thunk;
  unset: SliceClearer<object>;
} = pendingSlice;

export function getPickupTimeState(session: Session): string | undefined;
export function getPickupTimeState(): string | undefined {
  return undefined;
}

export function getPickupLocationState(session: Session): Partial<Branch> | undefined;
export function getPickupLocationState(): Partial<Branch> | undefined {
  return undefined;
}

function submit(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export const pickupDate = { pickupTimeState, submit };
