// Filled next.
import type { CouponDetailsAnswer } from '../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../request/types';
import type { BatchAction } from '../store/actions';
import type { Thunk } from '../store/types';
import { pendingThunk } from './pending';

/** Asks for coupons by their codes and keeps each under its code. */
export function getCouponDetails(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<CouponDetailsAnswer> | BatchAction>>;
export function getCouponDetails() {
  return pendingThunk;
}
