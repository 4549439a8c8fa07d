/*
 * Describes the call for a coupon's details, whose answer gets no place in the state.
 */
import type { CouponDetailsAnswer } from '../records';
import { post } from './entry';

export const tovoCouponServices = {
  details: post<CouponDetailsAnswer>('coupon/details'),
};
