/*
 * Holds the date and type of a follow-up call as a form, reads the same two values from a session,
 * and sends the stored form as one request body. Hydration passes the result of `getFollowUpState`
 * to `state.set`, and the submit thunk later sends whatever stands at the form's path.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import type { FormOf } from '../form';
import { makeForm } from '../form';
import { deleteNuviState } from '../nuvi-state';
import { write } from '../slice';
import { sendEntered } from './send-entered';

const { FOLLOW_UP } = STATE.UI.REPLACEMENT;

const fields = {
  follow_up_date: FOLLOW_UP.FOLLOW_UP_DATE,
  follow_up_type: FOLLOW_UP.FOLLOW_UP_TYPE,
};

/** When and why the renter is called again. `delete` removes a member, `unset` leaves null. */
const state = {
  ...makeForm(fields),
  // Without a type, or with a name outside `fields`, nothing is deleted. A deleted member is
  // missing from the next request body, whereas an unset one is sent as null.
  delete: (type?: keyof typeof fields | null): Thunk =>
    type && Object.hasOwn(fields, type) ? write(deleteNuviState(fields[type])) : write(),
};

export function getFollowUpState(session: StoredRecord<NuviSession>): FormOf<typeof fields> | undefined {
  const follow_up_type = readPlain(session, inSession('replacement.follow_up_type'));
  const follow_up_date = readPlain(session, inSession('replacement.follow_up_date'));
  // A date without a type counts as no follow-up at all, and hydration then leaves the step as it
  // was.
  if (!follow_up_type) return undefined;
  return { follow_up_type, ...(follow_up_date && { follow_up_date }) };
}

function submitFollowUpDateConfirm(): Thunk<Promise<RequestResult<unknown>>> {
  return sendEntered(tovoReplacementServices.followUpDateConfirm, FOLLOW_UP.PATH);
}

export const followUp = { submitFollowUpDateConfirm, state, getFollowUpState };
