// Filled next.
import type { NuviSession, ReplacementPaymentMethod } from '../../records';
import type { RequestResult } from '../../request/types';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

/** The chosen card. */
export const paymentConfirmState: Slice<
  ReplacementPaymentMethod,
  Required<ReplacementPaymentMethod>
> = pendingSlice;

export function getPaymentConfirmState(session: StoredRecord<NuviSession>): ReplacementPaymentMethod | null;
export function getPaymentConfirmState(): ReplacementPaymentMethod | null {
  return null;
}

/** Opens the page where a card is entered. */
export function paymentInitiate(data?: object): Thunk<Promise<RequestResult<unknown>>>;
export function paymentInitiate() {
  return pendingThunk;
}

/** Takes the card over from that page. */
export function paymentRecordPaymentTransaction(): Thunk<
  Promise<RequestResult<{ payment_detail?: ReplacementPaymentMethod }>>
> {
  return pendingThunk;
}

export function paymentConfirm(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export const payment = {
  paymentConfirmState,
  getPaymentConfirmState,
  paymentInitiate,
  paymentRecordPaymentTransaction,
  paymentConfirm,
};
