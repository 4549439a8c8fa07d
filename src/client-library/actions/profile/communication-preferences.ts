// Filled next.
import { STATE } from '../../constants';
import type { CommunicationPreferences, NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import type { SetStateAction } from '../../store/actions';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';
import { setNuviState } from '../nuvi-state';

export const { COMMUNICATION_PREFERENCES } = STATE.UI.PROFILE;
const { PATH, PROFILE, SUBSCRIPTIONS, CONSENTS } = COMMUNICATION_PREFERENCES;

export const setCommunicationPreferences = (value: CommunicationPreferences): SetStateAction =>
  setNuviState(PATH, value);
export const setCommunicationPreferencesProfile = (value: unknown): SetStateAction =>
  setNuviState(PROFILE, value);
export const setCommunicationPreferencesSubscriptions = (value: unknown): SetStateAction =>
  setNuviState(SUBSCRIPTIONS, value);
export const setCommunicationPreferencesConsents = (value: unknown): SetStateAction =>
  setNuviState(CONSENTS, value);

export const clearCommunicationPreferences = (): SetStateAction => setNuviState(PATH, {});
export const clearCommunicationPreferencesProfile = (): SetStateAction => setNuviState(PROFILE, {});
export const clearCommunicationPreferencesSubscriptions = (): SetStateAction =>
  setNuviState(SUBSCRIPTIONS, {});
export const clearCommunicationPreferencesConsents = (): SetStateAction => setNuviState(CONSENTS, {});

/** Which mail a member wants. */
export const communicationPreferencesState: Slice<
  CommunicationPreferences,
  Record<'profile' | 'subscriptions' | 'consents', unknown>
> = pendingSlice;

/** Fills them from the session, or from the given one. */
export function hydrateUiProfileCommunicationPreferencesState(options?: {
  actionSession?: NuviSession | null;
}): Thunk<unknown>;
export function hydrateUiProfileCommunicationPreferencesState() {
  return pendingThunk;
}

export function communicationPreferences(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

/** Sends the same as a change of subscriptions. */
export function updateSubscriptions(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}
