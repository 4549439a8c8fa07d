/*
 * Keeps the chosen extras as one list at a single state path and sends them to the server. The
 * setter for one extra looks its code up before adding, which keeps codes from repeating. After a
 * refusal, extrasUpdate rewrites the list from the stored booking through getBookedExtras, which
 * hydration uses as well.
 */
import { STATE } from '../../constants';
import type { ExtraSelection, Reservation, SessionAnswer } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import { below } from '../../store/key-path';
import type { State } from '../../store/state';
import { readPlain, readStored } from '../../store/state';
import type { Thunk } from '../../store/types';
import { reservationPath } from '../../utils/reservation-details';
import { getSelectedExtrasFromReservation } from '../../utils/reservation-extras';
import { setNuviState } from '../nuvi-state';
import { makeSlice, write } from '../slice';

const { EXTRAS } = STATE.UI.RESERVATIONS;

/** The chosen extras. Writing them whole replaces the list. */
export const extrasState = makeSlice<
  ExtraSelection[],
  { extra: { extra: Omit<ExtraSelection, 'quantity'>; quantity: number } },
  { extra: { code: string } }
>({
  setWhole: extras => write(setNuviState(EXTRAS, extras)),
  // Clearing writes an empty list instead of deleting the path.
  clearWhole: () => write(setNuviState(EXTRAS, [])),
  members: {
    extra: {
      set:
        ({ extra: { code, name }, quantity }) =>
        (dispatch, getState) => {
          const extras = chosenExtras(getState());
          const known = extras.find(extra => extra.code === code);
          // A known code keeps its place and stored name. Quantity 0 does not remove the entry:
          // after GPS 1, CST 2 and GPS 0, the list is GPS 0, CST 2. Removal is left to unset.
          if (known) known.quantity = quantity;
          else extras.push({ code, name, quantity });
          dispatch(setNuviState(EXTRAS, extras));
        },
      unset:
        ({ code }) =>
        (dispatch, getState) => {
          const extras = chosenExtras(getState()).filter(extra => extra.code !== code);
          dispatch(setNuviState(EXTRAS, extras));
        },
    },
  },
  isSilent: true,
});

/** Sends the chosen extras. When the server refuses them, the list goes back to those of the booking. */
export function extrasUpdate(
  opts?: RequestOpts,
  data?: ServiceArgs,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return async (dispatch, getState) => {
    // The name is for display in the state and is not part of what is sent.
    const extras = chosenExtras(getState()).map(({ code, quantity }) => ({ code, quantity }));
    const result = await dispatch(
      request({
        service: tovoReservationsServices.extrasUpdate,
        data: { ...data, payload: { extras } },
        opts,
      }),
    );
    // A cancelled call is no success either, but it is no verdict on the choice, so it must not
    // undo it.
    const isRefused = !isSuccess(result) && !result.cancelled;
    // The state is read again after the wait, because the answer may have brought a new session.
    // Without this check, a missing booking would yield an empty list and wipe the choice.
    if (isRefused && readStored(getState(), reservationPath())) {
      const car_class_details = readPlain(getState(), below(reservationPath(), 'car_class_details'));
      dispatch(setNuviState(EXTRAS, getBookedExtras({ car_class_details })));
    }
    return result;
  };
}

/** The selected extras of a booking: those of its "PAYLATER" rate, or of the first rate when it has none. */
export function getBookedExtras(
  reservation: Pick<Partial<Reservation>, 'car_class_details'> | undefined,
): ExtraSelection[] {
  const rates = reservation?.car_class_details?.vehicle_rates ?? [];
  // With PREPAY first and PAYLATER second, the second is taken; with PREPAY alone, that one.
  // Without rates the charge type is undefined.
  const rate = rates.find(({ charge_type }) => charge_type === 'PAYLATER') ?? rates[0];
  return getSelectedExtrasFromReservation({ reservation, chargeType: rate?.charge_type });
}

export const chosenExtras = (state: State) => readPlain(state, EXTRAS) ?? [];
