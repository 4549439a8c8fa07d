/*
 * Keeps the charged car class at a single path and passes that path on when the choice is to be
 * sent. The class a session already has is only read here; storing it is left to the caller,
 * through the slice.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { setNuviState } from '../nuvi-state';
import { makeSlice, write } from '../slice';
import { sendEntered } from './send-entered';

const { CHARGED_CAR_CLASS } = STATE.UI.REPLACEMENT.SELECT_CAR_CLASS;

/** The class that is charged. There is no other member, and nothing to write whole. */
export const selectCarClassState: {
  set: (type: 'charged_car_class', value: unknown) => Thunk;
  unset: (type: 'charged_car_class') => Thunk;
} = makeSlice<never, { charged_car_class: unknown }>({
  // makeSlice asks for both whole-record functions, so they write an empty list of changes. The
  // declared type above leaves out a null type and thus keeps callers to the one member.
  setWhole: () => write(),
  clearWhole: () => write(),
  members: {
    charged_car_class: {
      set: value => write(setNuviState(CHARGED_CAR_CLASS, value)),
      // Clears with null, so the key stays in the state and holds no class.
      unset: () => write(setNuviState(CHARGED_CAR_CLASS, null)),
    },
  },
  isSilent: true,
});

export function getSelectCarClassState(session: StoredRecord<NuviSession>): string | undefined {
  return readPlain(session, inSession('replacement.ticket.car_class_details.code'));
}

export function selectCarClass(): Thunk<Promise<RequestResult<unknown>>> {
  return sendEntered(tovoReplacementServices.selectCarClass, CHARGED_CAR_CLASS);
}
