import { STATE } from '../constants';
import type { CouponDetailsAnswer } from '../records';
import { isSuccess } from '../request/is-success';
import { request } from '../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../request/types';
import { tovoCouponServices } from '../services/coupon';
import type { BatchAction } from '../store/actions';
import { batchActions } from '../store/batch-actions';
import { below } from '../store/key-path';
import type { Thunk } from '../store/types';
import { setNuviState } from './nuvi-state';

/** Asks for coupons by their codes and keeps each under its code. */
export function getCouponDetails(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<CouponDetailsAnswer> | BatchAction>> {
  return async dispatch => {
    const result = await dispatch(request({ service: tovoCouponServices.details, data, opts }));
    // Even an empty list of messages means that nothing is kept.
    if (!isSuccess(result) || result.messages || !Array.isArray(result.coupon_details)) return result;
    const { DETAILS } = STATE.TOVO.COUPON;
    return dispatch(
      batchActions(...result.coupon_details.map(coupon => setNuviState(below(DETAILS, coupon.code), coupon))),
    );
  };
}
