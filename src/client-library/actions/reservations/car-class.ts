// Filled next.
import type { CarClassSelection, SessionAnswer, WholeSessionAnswer } from '../../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

type CarClassValues = {
  [Member in 'code' | 'bundle_code' | 'prepay_selected' | 'redemption_day_count']: Pick<
    CarClassSelection,
    Member
  >;
};

/** The chosen vehicle class. Writing it whole replaces it; `unset` always clears it whole. */
export const carClassState: Slice<CarClassSelection, CarClassValues> = pendingSlice;

/** Chooses a class at the server, the stored one when none is given, and keeps it after a success. */
export function selectCarClass(
  carClass?: CarClassSelection | null,
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function selectCarClass() {
  return pendingThunk;
}

/** Takes an offered upgrade, and keeps the class that the server answers with. */
export function upgradeCarClass(
  carClassCode: string,
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<WholeSessionAnswer>>>;
export function upgradeCarClass() {
  return pendingThunk;
}
