/*
 * Keeps the time and the branch of the pick-up in two slices, reads both from the session's
 * ticket, and sends the time. The time is stored as one stamp: the 'date' and 'time' members each
 * rewrite half of it, so both work on the value that 'timestamp' or hydration put there. The
 * submit thunk sends only what lies under the pick-up date path, not the branch.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { Branch, ClockText, NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { halfMember } from '../half-of-stamp';
import { setNuviState } from '../nuvi-state';
import { makeSlice, write } from '../slice';
import { sendEntered } from './send-entered';

type Session = StoredRecord<NuviSession>;
/**
 * A member map without keys, which leaves a slice with no single member to set.
 */
type Nothing = Record<never, never>;

const { PICKUP_DATE, PICKUP_LOCATION } = STATE.UI.REPLACEMENT;

/** When the car is picked up. "timestamp" writes it whole, "date" and "time" change their half. */
export const pickupTimeState = makeSlice<
  { pickup_time?: ClockText },
  Record<'date' | 'time', { timestamp?: string | null }> & { timestamp: { timestamp?: ClockText | null } },
  Nothing
>({
  // Writing whole without a value stores an empty object, while clearing passes no value at all.
  setWhole: (pickup = {}) => write(setNuviState(PICKUP_DATE.PATH, pickup)),
  clearWhole: () => write(setNuviState(PICKUP_DATE.PATH)),
  members: {
    timestamp: { set: ({ timestamp }) => write(setNuviState(PICKUP_DATE.PICKUP_TIME, timestamp)) },
    date: { set: halfMember({ path: PICKUP_DATE.PICKUP_TIME, part: 'date' }).set },
    time: { set: halfMember({ path: PICKUP_DATE.PICKUP_TIME, part: 'time' }).set },
  },
  isSilent: true,
});

/** Where. It can only be written whole. */
export const pickupLocationState = makeSlice<Partial<Branch>, Nothing>({
  setWhole: (branch = {}) => write(setNuviState(PICKUP_LOCATION, branch)),
  clearWhole: () => write(setNuviState(PICKUP_LOCATION)),
  members: {},
  isSilent: true,
});

/**
 * Null and an empty text both become undefined. Hydration picks its default time with `??`, which
 * would let an empty text through.
 */
export function getPickupTimeState(session: Session): ClockText | undefined {
  return readPlain(session, inSession('replacement.ticket.pickup_time')) || undefined;
}

export function getPickupLocationState(session: Session): Partial<Branch> | undefined {
  return readPlain(session, inSession('replacement.ticket.pickup_location'));
}

function submit(): Thunk<Promise<RequestResult<unknown>>> {
  return sendEntered(tovoReplacementServices.pickupDate, PICKUP_DATE.PATH);
}

export const pickupDate = { pickupTimeState, submit };
