/*
 * Keeps the optional equipment and the protections of a replacement rental in the store and sends
 * their quantities to the server. An offer written whole goes through `withDecisions`, which
 * carries earlier answers over to the new entries, while a single choice goes through `change`,
 * which finds its entry by code. The submit thunks read the lists when they are dispatched, so a
 * choice has to be written before it is submitted.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession, ReplacementExtra, ReplacementExtras } from '../../records';
import { request } from '../../request/request';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { KeyPath } from '../../store/key-path';
import type { State, StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { setNuviState } from '../nuvi-state';
import { makeSlice, write } from '../slice';

const { PATH, EQUIPMENT, INSURANCE } = STATE.UI.REPLACEMENT.EXTRAS;

type Count = 'add' | 'remove';

/** Equipment is counted up and down, protections are accepted or not. */
const state = makeSlice<
  ReplacementExtras | null,
  {
    extras: { extra: ReplacementExtra; action: Count };
    /** "ACCEPT", or another decision. */
    protections: { extra: ReplacementExtra; action: string };
  }
>({
  // Only undefined becomes an empty offer; null is stored as null. The old decisions are read from
  // the state before this write replaces them.
  setWhole:
    (offer = {}) =>
    (dispatch, getState) =>
      dispatch(setNuviState(PATH, offer && withDecisions(getState(), offer))),
  clearWhole: () => write(setNuviState(PATH, {})),
  members: {
    extras: {
      // The count starts from the extra passed in, not from the stored one, so callers must pass
      // current quantities.
      set: ({ extra, action }) => change(EQUIPMENT, extra, { selected_quantity: countOf(extra, action) }),
      unset: () => write(setNuviState(EQUIPMENT, [])),
    },
    protections: {
      set: ({ extra, action }) =>
        change(INSURANCE, extra, { selected_quantity: action === 'ACCEPT' ? 1 : 0, action }),
      unset: () => write(setNuviState(INSURANCE, [])),
    },
  },
  isSilent: true,
});

/**
 * Reads the first vehicle rate only. Without one the result is an empty object, so hydration
 * empties the extras instead of leaving old ones.
 */
export function getExtrasState(session: StoredRecord<NuviSession>): ReplacementExtras {
  const path = inSession('replacement.ticket.car_class_details.vehicle_rates.0.extras');
  return readPlain(session, path) ?? {};
}

const submitProtections = () => sendQuantities(tovoReplacementServices.protections, INSURANCE);

const submitExtras = () => sendQuantities(tovoReplacementServices.extras, EQUIPMENT);

export const extras = { state, getExtrasState, submitProtections, submitExtras };

type ExtrasPath = KeyPath<ReplacementExtra[]>;

const extrasAt = (tree: State, path: ExtrasPath) => readPlain(tree, path) ?? [];

/**
 * Both services take their list under the key `extras`. Entries with quantity 0 are sent too, and
 * a list that is not stored goes out as an empty array.
 */
function sendQuantities(
  service: typeof tovoReplacementServices.extras,
  path: ExtrasPath,
): Thunk<Promise<RequestResult<unknown>>> {
  return (dispatch, getState) => {
    const entries = extrasAt(getState(), path);
    const chosen = entries.map(({ code, selected_quantity }) => ({ code, quantity: selected_quantity }));
    return dispatch(request({ service, data: { extras: chosen } }));
  };
}

/** Changes every stored extra that has the code of the given one. */
function change(path: ExtrasPath, { code }: ReplacementExtra, changes: Partial<ReplacementExtra>): Thunk {
  return (dispatch, getState) => {
    const changed = extrasAt(getState(), path).map(extra =>
      extra.code === code ? { ...extra, ...changes } : extra,
    );
    dispatch(setNuviState(path, changed));
  };
}

/**
 * A missing quantity counts as 0 and a missing maximum as no limit. With 2 of at most 2, 'add'
 * stays at 2; with 0, 'remove' stays at 0.
 */
function countOf({ selected_quantity, max_quantity }: ReplacementExtra, action: Count): number | undefined {
  const count = selected_quantity ?? 0;
  switch (action) {
    case 'add':
      return count >= (max_quantity ?? Infinity) ? count : count + 1;
    case 'remove':
      return Math.max(count - 1, 0);
  }
}

/** New extras of the server, with what the renter had decided about them. */
function withDecisions(
  tree: State,
  { equipment, insurance, ...others }: ReplacementExtras,
): ReplacementExtras {
  // A list that the offer lacks adds no key here, so it is not filled from the stored one.
  return {
    ...others,
    ...(equipment && { equipment: decided(equipment, extrasAt(tree, EQUIPMENT)) }),
    ...(insurance && { insurance: decided(insurance, extrasAt(tree, INSURANCE)) }),
  };
}

/**
 * Only the action is carried over, by code; the quantity is the one in the new offer. A protection
 * accepted earlier and offered again with quantity 0 therefore has 'ACCEPT' beside 0.
 */
function decided(offered: ReplacementExtra[], before: ReplacementExtra[]): ReplacementExtra[] {
  const actions = new Map(before.filter(({ action }) => action).map(({ code, action }) => [code, action]));
  return offered.map(extra =>
    actions.has(extra.code) ? { ...extra, action: actions.get(extra.code) } : extra,
  );
}
