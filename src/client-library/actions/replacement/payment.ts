/*
 * Keeps the card chosen for the replacement rental and takes it through its requests.
 * `paymentInitiate` comes first, because its answer puts the session id in the store that
 * `paymentRecordPaymentTransaction` sends. A successful recording fills the card form, and
 * `paymentConfirm` then sends the reference found there. Hydration can fill the same form from a
 * session instead, in which case no recording is needed before confirming.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession, ReplacementPaymentMethod } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { isNonEmptyObject } from '../../utils/records';
import { fillForm, makeForm } from '../form';

const { CONFIRM } = STATE.UI.REPLACEMENT.PAYMENT;
const { SESSION_ID } = STATE.TOVO.REPLACEMENT.PAYMENT.INITIATE.SUBMISSION_CONTEXT_DATA;

/**
 * These names are both the members of the form and the members of a payment method, which lets a
 * server answer be passed to `fillForm` as it is.
 */
export const paymentFields = {
  card_holder_name: CONFIRM.CARD_HOLDER_NAME,
  card_type: CONFIRM.CARD_TYPE,
  credit_card_expired: CONFIRM.CREDIT_CARD_EXPIRED,
  credit_card_near_expiration: CONFIRM.CREDIT_CARD_NEAR_EXPIRATION,
  description: CONFIRM.DESCRIPTION,
  expiration_date: CONFIRM.EXPIRATION_DATE,
  last_four: CONFIRM.LAST_FOUR,
  masked_number: CONFIRM.MASKED_NUMBER,
  payment_reference_id: CONFIRM.PAYMENT_REFERENCE_ID,
  preferred: CONFIRM.PREFERRED,
  sequence: CONFIRM.SEQUENCE,
  payment_type: CONFIRM.PAYMENT_TYPE,
};

/** The chosen card. */
const paymentConfirmState = makeForm(paymentFields);

/** The card that was just entered, else the first one of the renter. */
export function getPaymentConfirmState(session: StoredRecord<NuviSession>): ReplacementPaymentMethod | null {
  // Reads both candidates, but takes one of them whole: fields of the entered card and the stored
  // card are never combined.
  const entered = readPlain(session, inSession('replacement.payment_response.payment_detail'));
  const stored = readPlain(
    session,
    inSession('replacement.ticket.driver_info.payment_profile.payment_methods.0'),
  );
  // An empty object counts as no card, so an entered detail of {} falls through to the renter's
  // first stored method. Null tells hydration to leave the form alone.
  const method: ReplacementPaymentMethod | undefined = [entered, stored].find(isNonEmptyObject);
  if (!method) return null;
  // `last_four` falls back to the masked number when it is missing or empty: a method with only
  // masked_number '1111' gives last_four '1111'.
  return {
    card_holder_name: method.card_holder_name,
    card_type: method.card_type,
    credit_card_expired: method.credit_card_expired,
    credit_card_near_expiration: method.credit_card_near_expiration,
    description: method.description,
    expiration_date: method.expiration_date,
    last_four: method.last_four || method.masked_number,
    payment_reference_id: method.payment_reference_id,
    preferred: method.preferred,
    sequence: method.sequence,
    payment_type: method.payment_type,
  };
}

/** Opens the page where a card is entered. */
function paymentInitiate(data?: object): Thunk<Promise<RequestResult<unknown>>> {
  return request({ service: tovoReplacementServices.paymentInitiate, data });
}

/** Takes the card over from that page. */
function paymentRecordPaymentTransaction(): Thunk<
  Promise<RequestResult<{ payment_detail?: ReplacementPaymentMethod }>>
> {
  return async (dispatch, getState) => {
    const data = { session_id: readPlain(getState(), SESSION_ID) };
    const service = tovoReplacementServices.paymentRecordPaymentTransaction;
    const result = await dispatch(request({ service, data }));
    // A refused answer may still carry a `payment_detail`, so success is checked before the form
    // is touched. The result goes back to the caller either way.
    if (isSuccess(result) && result.payment_detail) {
      dispatch(fillForm(paymentFields, result.payment_detail));
    }
    return result;
  };
}

function paymentConfirm(): Thunk<Promise<RequestResult<unknown>>> {
  return (dispatch, getState) => {
    // Only the reference is sent, not the other card fields, so the form must hold one before this
    // is dispatched.
    const data = { payment_reference_id: readPlain(getState(), CONFIRM.PAYMENT_REFERENCE_ID) };
    return dispatch(request({ service: tovoReplacementServices.paymentConfirm, data }));
  };
}

export const payment = {
  paymentConfirmState,
  getPaymentConfirmState,
  paymentInitiate,
  paymentRecordPaymentTransaction,
  paymentConfirm,
};
