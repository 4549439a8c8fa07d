// Filled next.
import { STATE } from '../../constants';
import type { RentalChangeAnswer, RentalChangeTicket } from '../../records';
import type { QueryParams, RequestOpts, RequestResult } from '../../request/types';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';

export const { SOLVANE_CHECKOUT } = STATE.TOVO;

export interface ChangeArgs<Payload> {
  params?: QueryParams;
  payload: Payload;
}

type Outcome<Kept> = Thunk<Promise<Kept | RequestResult<RentalChangeAnswer>>>;

interface OfSession {
  ticketSessionId: string;
}

// Members of the Solvane Club take a car without a counter. Each step completes with the ticket, or with the refusal.

export function initiateSolvaneCheckout(
  data: ChangeArgs<{ confirmationNumber: string }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket>;
export function initiateSolvaneCheckout() {
  return pendingThunk;
}

export function selectSolvaneCheckoutVehicle(
  data: ChangeArgs<OfSession & { vin: string }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket>;
export function selectSolvaneCheckoutVehicle() {
  return pendingThunk;
}

export function updateSolvaneCheckoutProducts(
  data: ChangeArgs<OfSession & { products: unknown }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket>;
export function updateSolvaneCheckoutProducts() {
  return pendingThunk;
}

export function updateSolvaneCheckoutPaymentMethod(
  data: ChangeArgs<OfSession & { payment_ids: unknown }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket>;
export function updateSolvaneCheckoutPaymentMethod() {
  return pendingThunk;
}

export function commitSolvaneCheckout(
  data: ChangeArgs<OfSession & { additional_infos?: unknown; payment_ids?: unknown }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket>;
export function commitSolvaneCheckout() {
  return pendingThunk;
}

/** Completes with the vehicles of all sessions so far, by session id. */
export function listSolvaneCheckoutVehicle(
  data: ChangeArgs<OfSession>,
  opts?: RequestOpts,
): Outcome<Record<string, unknown[]>>;
export function listSolvaneCheckoutVehicle() {
  return pendingThunk;
}

export function cancelSolvaneCheckoutVehicle(
  data: ChangeArgs<{ ticket_number: string }>,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<unknown>>>;
export function cancelSolvaneCheckoutVehicle() {
  return pendingThunk;
}

/** Forgets the tickets, except those whose flag is false. */
export function clearSolvaneCheckoutState(flags?: { initiate?: boolean; commit?: boolean }): Thunk;
export function clearSolvaneCheckoutState() {
  return pendingThunk;
}
