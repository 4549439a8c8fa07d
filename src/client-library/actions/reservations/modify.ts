import type { SessionAnswer } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import type { Thunk } from '../../store/types';
import { cleanNonSessionReservationState } from '../clean';
import { hydrateUiReservationsState } from './hydration';

/** Opens a change of the booking in the session, and fills everything from it. */
export function modifyStart(
  data: ServiceArgs = {},
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return async dispatch => {
    const result = await dispatch(request({ service: tovoReservationsServices.modifyStart, data, opts }));
    if (isSuccess(result)) {
      // Nothing of a half-made booking may get into the changed one.
      dispatch(
        cleanNonSessionReservationState({ cleanTovoReservationState: false, cleanVehicleFilters: false }),
      );
      await dispatch(hydrateUiReservationsState({ initiateFromTovo: true }));
    }
    return result;
  };
}

/** Gives the change up, and forgets what was filled in. */
export function modifyAbort(
  data: ServiceArgs = {},
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return async dispatch => {
    const result = await dispatch(request({ service: tovoReservationsServices.modifyAbort, data, opts }));
    if (isSuccess(result)) dispatch(cleanNonSessionReservationState());
    return result;
  };
}

/** Opens a change at one step of the booking. */
export function oneClickModify(
  stepToModify: string,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return request({
    service: tovoReservationsServices.oneClickModify,
    data: { payload: { stepToModify } },
    opts,
  });
}
