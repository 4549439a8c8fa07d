/*
 * Keeps a member's mail preferences as one record in the UI state and sends that record to the
 * profile service. Values come in through the slice or from a session, and both requests read the
 * same path when they are dispatched. A fill or a change therefore has to be dispatched before the
 * request that should carry it.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { CommunicationPreferences } from '../../records';
import { request } from '../../request/request';
import type { RequestResult } from '../../request/types';
import { tovoProfileServices } from '../../services/profile';
import type { SetStateAction } from '../../store/actions';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import type { HydrationSource } from '../hydration-source';
import { sessionFor } from '../hydration-source';
import { setNuviState } from '../nuvi-state';
import { makeSlice, write } from '../slice';

export const { COMMUNICATION_PREFERENCES } = STATE.UI.PROFILE;
/**
 * PROFILE sits directly in the record, while SUBSCRIPTIONS and CONSENTS sit one level deeper: {
 * profile, individual: { subscriptions, consents } }.
 */
const { PATH, PROFILE, SUBSCRIPTIONS, CONSENTS } = COMMUNICATION_PREFERENCES;

export const setCommunicationPreferences = (value: CommunicationPreferences): SetStateAction =>
  setNuviState(PATH, value);
export const setCommunicationPreferencesProfile = (value: unknown): SetStateAction =>
  setNuviState(PROFILE, value);
export const setCommunicationPreferencesSubscriptions = (value: unknown): SetStateAction =>
  setNuviState(SUBSCRIPTIONS, value);
export const setCommunicationPreferencesConsents = (value: unknown): SetStateAction =>
  setNuviState(CONSENTS, value);

/**
 * Clearing writes an empty record and does not remove the key, so after unset('profile') a request
 * still carries profile: {}.
 */
export const clearCommunicationPreferences = (): SetStateAction => setNuviState(PATH, {});
export const clearCommunicationPreferencesProfile = (): SetStateAction => setNuviState(PROFILE, {});
export const clearCommunicationPreferencesSubscriptions = (): SetStateAction =>
  setNuviState(SUBSCRIPTIONS, {});
export const clearCommunicationPreferencesConsents = (): SetStateAction => setNuviState(CONSENTS, {});

/** Which mail a member wants. */
export const communicationPreferencesState = makeSlice<
  CommunicationPreferences,
  Record<'profile' | 'subscriptions' | 'consents', unknown>
>({
  // The default covers undefined only: set(null) without a value writes {}, the same as clearing.
  // The record is replaced, so parts that the value lacks are gone afterwards.
  setWhole: (preferences = {}) => write(setCommunicationPreferences(preferences)),
  clearWhole: () => write(clearCommunicationPreferences()),
  members: {
    profile: {
      set: (value = {}) => write(setCommunicationPreferencesProfile(value)),
      unset: () => write(clearCommunicationPreferencesProfile()),
    },
    subscriptions: {
      set: (value = {}) => write(setCommunicationPreferencesSubscriptions(value)),
      unset: () => write(clearCommunicationPreferencesSubscriptions()),
    },
    consents: {
      set: (value = {}) => write(setCommunicationPreferencesConsents(value)),
      unset: () => write(clearCommunicationPreferencesConsents()),
    },
  },
  isSilent: true,
});

/** Fills them from the session, or from the given one. */
export function hydrateUiProfileCommunicationPreferencesState(source: HydrationSource = {}): Thunk {
  return (dispatch, getState) => {
    const preferences = readPlain(
      sessionFor(getState(), source),
      inSession('tovo.communication_preferences'),
    );
    // A session without preferences leaves the stored ones as they are. The null type addresses
    // the whole record, not one of its parts.
    if (preferences) dispatch(communicationPreferencesState.set(null, preferences));
  };
}

export function communicationPreferences(): Thunk<Promise<RequestResult<unknown>>> {
  return send(tovoProfileServices.communicationPreferences);
}

/** Sends the same as a change of subscriptions. */
export function updateSubscriptions(): Thunk<Promise<RequestResult<unknown>>> {
  return send(tovoProfileServices.updateSubscriptions);
}

function send(
  service: typeof tovoProfileServices.communicationPreferences,
): Thunk<Promise<RequestResult<unknown>>> {
  // The payload is read inside the thunk, so it holds what is stored at dispatch and not what was
  // stored when the action was created.
  return (dispatch, getState) =>
    dispatch(request({ service, data: { payload: readPlain(getState(), PATH) } }));
}
