/*
 * Runs the steps of a checkout without a counter as thunks over the reservation services. Starting
 * it and changing its vehicle, products or payment all write their ticket to `INITIATE`, so that
 * place holds the latest one, while committing writes to `COMMIT`. The steps after the first name
 * the session by `ticketSessionId`, so a session has to exist before them. Vehicle lists are kept
 * apart from the tickets, by session id, and cancelling goes to the server without a write to the
 * store here.
 */
import { STATE } from '../../constants';
import type { RentalChangeTicket } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import type { Thunk } from '../../store/types';
import { deleteNuviState } from '../nuvi-state';
import { write } from '../slice';
import type { ChangeArgs, Outcome } from './rental-change';
import { keepByKey, keepTicket } from './rental-change';

export const { SOLVANE_CHECKOUT } = STATE.TOVO;
const { INITIATE, COMMIT, VEHICLES } = SOLVANE_CHECKOUT;

/**
 * What ties a later step to the checkout it belongs to.
 */
interface OfSession {
  ticketSessionId: string;
}

// Members of the Solvane Club take a car without a counter. Each step completes with the ticket, or with the refusal.

export function initiateSolvaneCheckout(
  data: ChangeArgs<{ confirmationNumber: string }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return keepTicket(tovoReservationsServices.initiateSolvaneCheckout, data, INITIATE, opts);
}

/**
 * Shares `INITIATE` with the first step, so readers of that path see the ticket as it stands after
 * the change.
 */
export function selectSolvaneCheckoutVehicle(
  data: ChangeArgs<OfSession & { vin: string }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return keepTicket(tovoReservationsServices.selectSolvaneCheckoutVehicle, data, INITIATE, opts);
}

export function updateSolvaneCheckoutProducts(
  data: ChangeArgs<OfSession & { products: unknown }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return keepTicket(tovoReservationsServices.updateSolvaneCheckoutProducts, data, INITIATE, opts);
}

export function updateSolvaneCheckoutPaymentMethod(
  data: ChangeArgs<OfSession & { payment_ids: unknown }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return keepTicket(tovoReservationsServices.updateSolvaneCheckoutPaymentMethod, data, INITIATE, opts);
}

/**
 * Has a path of its own, so the ticket from before the commit stays readable under `INITIATE`.
 */
export function commitSolvaneCheckout(
  data: ChangeArgs<OfSession & { additional_infos?: unknown; payment_ids?: unknown }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return keepTicket(tovoReservationsServices.commitSolvaneCheckout, data, COMMIT, opts);
}

/** Completes with the vehicles of all sessions so far, by session id. */
export function listSolvaneCheckoutVehicle(
  { params, payload }: ChangeArgs<OfSession>,
  opts?: RequestOpts,
): Outcome<Record<string, unknown[]>, { vehicles?: unknown[] }> {
  return async dispatch => {
    const service = tovoReservationsServices.listSolvaneCheckoutVehicle;
    const result = await dispatch(request({ service, data: { params, payload }, opts }));
    // A refusal, or an answer without a list, is handed back as it came and leaves the stored
    // lists alone. An empty list is truthy, so it is kept for its session.
    if (!isSuccess(result) || !result.vehicles) return result;
    return dispatch(keepByKey(VEHICLES.BY_SESSION_ID, payload.ticketSessionId, result.vehicles));
  };
}

export function cancelSolvaneCheckoutVehicle(
  { params, payload }: ChangeArgs<{ ticket_number: string }>,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<unknown>>> {
  // A stored ticket outlives the cancellation; forgetting it takes `clearSolvaneCheckoutState`.
  const service = tovoReservationsServices.cancelSolvaneCheckoutVehicle;
  return request({ service, data: { params, payload }, opts });
}

/** Forgets the tickets, except those whose flag is false. */
export function clearSolvaneCheckoutState({
  initiate = true,
  commit = true,
}: { initiate?: boolean; commit?: boolean } = {}): Thunk {
  // `{ commit: false }` deletes just the `INITIATE` ticket, and no argument deletes both. The
  // vehicles by session id stay in each case.
  return write(
    ...(initiate ? [deleteNuviState(INITIATE)] : []),
    ...(commit ? [deleteNuviState(COMMIT)] : []),
  );
}
