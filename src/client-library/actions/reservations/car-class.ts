/*
 * Keeps the chosen vehicle class in the store and settles it with the server. `carClassState`
 * changes the stored record directly, while the two request thunks send a class code first and
 * write through `setCarClass` after a successful answer. Selecting stores the caller's choice,
 * upgrading stores what the server returned. Both narrow the record with `pick`, so members other
 * than code, name and terms are not stored by them.
 */
import { STATE } from '../../constants';
import type { CarClassSelection, SessionAnswer, WholeSessionAnswer } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import { below } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { setNuviState } from '../nuvi-state';
import type { Slice } from '../slice';
import { makeSlice, members, write } from '../slice';
import { praxOf } from './prax';

const { CAR_CLASS } = STATE.UI.RESERVATIONS;

/**
 * Each member is set through an object that repeats its name, such as `{ code: 'X' }` for `code`.
 */
type CarClassValues = {
  [Member in 'code' | 'bundle_code' | 'prepay_selected' | 'redemption_day_count']: Pick<
    CarClassSelection,
    Member
  >;
};

const setCarClass = (carClass: CarClassSelection = {}) => write(setNuviState(CAR_CLASS, carClass));
const clearCarClass = () => write(setNuviState(CAR_CLASS, {}));

/** The chosen vehicle class. Writing it whole replaces it; `unset` always clears it whole. */
export const carClassState: Slice<CarClassSelection, CarClassValues> = {
  ...makeSlice<CarClassSelection, CarClassValues, object>({
    setWhole: setCarClass,
    clearWhole: clearCarClass,
    members: members({
      code: below(CAR_CLASS, 'code'),
      bundle_code: below(CAR_CLASS, 'bundle_code'),
      prepay_selected: below(CAR_CLASS, 'prepay_selected'),
      redemption_day_count: below(CAR_CLASS, 'redemption_day_count'),
    }),
    isSilent: true,
  }),
  unset: clearCarClass,
};

/** Chooses a class at the server, the stored one when none is given, and keeps it after a success. */
export function selectCarClass(
  carClass?: CarClassSelection | null,
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return async (dispatch, getState) => {
    // Null and undefined both fall back to the store, which is read when the thunk runs.
    const chosen = carClass ?? readPlain(getState(), CAR_CLASS) ?? {};
    // Falsy terms are not sent: `{ code: 'X', prepay_selected: false }` gives the payload `{
    // car_class_code: 'X' }`.
    const payload = { car_class_code: chosen.code, ...pick(chosen, TERMS, Boolean) };
    const result = await dispatch(
      request({ service: tovoReservationsServices.selectCarClass, data: { ...data, payload }, opts }),
    );
    if (isSuccess(result)) {
      // Milder than the payload's test: `false`, 0 and null stay, so the same example is stored
      // with `prepay_selected: false`. As the write replaces the record, terms of an earlier class
      // don't linger.
      dispatch(setCarClass(pick(chosen, ['code', 'name', ...TERMS], value => value !== undefined)));
    }
    return result;
  };
}

/** Takes an offered upgrade, and keeps the class that the server answers with. */
export function upgradeCarClass(
  carClassCode: string,
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<WholeSessionAnswer>>> {
  return async dispatch => {
    const payload = { car_class_code: carClassCode };
    const result = await dispatch(
      request({ service: tovoReservationsServices.upgradeSelect, data: { ...data, payload }, opts }),
    );
    // False after a failure and undefined when the answer has no class details; either way the
    // stored class stays.
    const upgraded = isSuccess(result) && praxOf(result)?.reservation?.car_class_details;
    if (upgraded) dispatch(setCarClass(pick(upgraded, ['code', 'name', ...TERMS], Boolean)));
    return result;
  };
}

/** On which terms a class is booked. */
const TERMS = ['bundle_code', 'prepay_selected', 'redemption_day_count'] as const;

function pick(
  carClass: CarClassSelection,
  names: readonly (keyof CarClassSelection)[],
  isKept: (value: unknown) => boolean,
): CarClassSelection {
  return Object.fromEntries(names.map(name => [name, carClass[name]]).filter(([, value]) => isKept(value)));
}
