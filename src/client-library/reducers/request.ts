/*
 * Follows a request through the state. A start lists its key as running and can clear old messages
 * and the old answer. An error or a success then stores messages or the answer, and neither ends
 * the call: only a completion takes the key off the list, so it has to follow in both cases. Keys
 * and messages are kept per service, and actions without a service leave them alone.
 */
import { List } from 'immutable';
import type { ServiceType } from '../constants';
import { REQUEST, STATE } from '../constants';
import type { LibraryAction, RequestAction } from '../store/actions';
import { below } from '../store/key-path';
import type { State } from '../store/state';
import { removeAt, writeAt } from './write';

/** Keeps what is running, what failed, the answers and the session. */
export function requestReducer(state: State, action: LibraryAction): State {
  switch (action.type) {
    case REQUEST.REQUEST_START:
      return start(state, action);
    case REQUEST.REQUEST_ERROR:
      return fail(state, action);
    case REQUEST.REQUEST_SUCCESS:
      return action.statePath ? writeAt(state, action.statePath, action.resp) : state;
    case REQUEST.REQUEST_COMPLETE:
      return complete(state, action);
    case REQUEST.UPDATE_SESSION:
      return writeAt(state, sessionPath(action.serviceType), action.session);
    default:
      return state;
  }
}

type ActionOf<Type extends RequestAction['type']> = Extract<RequestAction, { type: Type }>;

function start(state: State, action: ActionOf<typeof REQUEST.REQUEST_START>): State {
  const { serviceType, fetchingKey, statePath } = action;
  let next = state;
  // Comes before the check for a service, so the place of the answer is emptied for calls without
  // one, too.
  if (statePath && action.clearStateOnRequest) next = writeAt(next, statePath, {});
  if (!serviceType) return next;

  const { messages, messagesByKey } = messagePlaces(serviceType);
  if (action.clearMessagesOnRequest) {
    // Clears the messages of the whole service, but by key just those of this call.
    next = removeAt(writeAt(next, messages, []), below(messagesByKey, fetchingKey));
  }
  // Such a call clears like the others but is not listed. Its completion then finds no key and
  // returns the state as it is, unless a listed call shares the key.
  if (action.cancelFetching) return next;
  const running = runningKeys(next, serviceType);
  // A key is listed once however often it starts, so the first completion ends it for the others
  // as well.
  return setRunning(next, serviceType, running.includes(fetchingKey) ? running : running.push(fetchingKey));
}

function fail(
  state: State,
  { serviceType, fetchingKey, messages }: ActionOf<typeof REQUEST.REQUEST_ERROR>,
): State {
  if (!serviceType) return state;
  const places = messagePlaces(serviceType);
  // A list of the plain records: screens read messages as the server sent them.
  const list = List(messages);
  return writeAt(writeAt(state, below(places.messagesByKey, fetchingKey), list), places.messages, list);
}

function complete(
  state: State,
  { serviceType, fetchingKey }: ActionOf<typeof REQUEST.REQUEST_COMPLETE>,
): State {
  if (!serviceType) return state;
  const running = runningKeys(state, serviceType);
  // Returning the same state object spares a write for a key that is not listed.
  if (!running.includes(fetchingKey)) return state;
  return setRunning(
    state,
    serviceType,
    running.filter(key => key !== fetchingKey),
  );
}

function messagePlaces(serviceType: ServiceType) {
  return {
    messages: STATE.MESSAGES[serviceType],
    messagesByKey: STATE.MESSAGES[`${serviceType}_SERVICES`],
  };
}

function runningKeys(state: State, serviceType: ServiceType): List<unknown> {
  const keys = state.getIn(STATE.FETCHING[`${serviceType}_SERVICES`]);
  return List.isList(keys) ? keys : List();
}

/**
 * The flag is derived from the list and written along with it, so change the list through here or
 * the two will disagree.
 */
function setRunning(state: State, serviceType: ServiceType, keys: List<unknown>): State {
  const listed = writeAt(state, STATE.FETCHING[`${serviceType}_SERVICES`], keys);
  return writeAt(listed, STATE.FETCHING[serviceType], !keys.isEmpty());
}

/**
 * Anything but `CDA`, an absent service type included, goes to the general session.
 */
function sessionPath(serviceType: ServiceType | undefined) {
  return serviceType === REQUEST.CDA ? STATE.CDA.SESSION.CURRENT_PATH : STATE.SESSION;
}
