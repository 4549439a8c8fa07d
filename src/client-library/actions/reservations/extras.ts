// Filled next.
import type { ExtraSelection, Reservation, SessionAnswer } from '../../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

/** The chosen extras. Writing them whole replaces the list. */
export const extrasState: Slice<
  ExtraSelection[],
  { extra: { extra: Omit<ExtraSelection, 'quantity'>; quantity: number } },
  { extra: { code: string } }
> = pendingSlice;

/** Sends the chosen extras. When the server refuses them, the list goes back to those of the booking. */
export function extrasUpdate(
  opts?: RequestOpts,
  data?: ServiceArgs,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function extrasUpdate() {
  return pendingThunk;
}

/** The selected extras of a booking: those of its "PAYLATER" rate, or of the first rate when it has none. */
export function getBookedExtras(
  reservation: Pick<Partial<Reservation>, 'car_class_details'> | undefined,
): ExtraSelection[];
export function getBookedExtras() {
  return [];
}
