/*
 * Runs the reducers through a real store: actions are dispatched, then the state is read back at a
 * path and compared as plain data. A new store before each test keeps the cases independent, while
 * steps within one test build on each other. Where an action must change nothing, the state object
 * itself is compared, so a needless copy fails too. The groups cover general writes, the life of a
 * request, sessions and cleaning.
 */
import {
  cleanDataByStoreKey,
  cleanLocationByIdState,
  cleanMessages,
  cleanNonSessionProfileState,
  cleanNonSessionReservationState,
  cleanSolrStateByType,
} from '../actions/clean';
import { deleteNuviState, setNuviState } from '../actions/nuvi-state';
import { NUVI, REQUEST, STATE } from '../constants';
import { DEFAULT_STATE } from '../constants/state-tree';
import type { ServiceMessage } from '../records';
import type { LibraryAction, RequestAction, StateAction } from '../store/actions';
import type { KeyPath } from '../store/key-path';
import { makeStore } from '../store/make-store';
import { readPlain, readStored } from '../store/state';
import type { Store } from '../store/types';

let store: Store;
// Runs before the hooks inside the groups, so a group can put a store with other contents in its
// place.
beforeEach(() => {
  store = makeStore();
});

/**
 * Gives plain objects and arrays, which `toEqual` can compare with literals. Tests that care about
 * the stored records themselves use `readStored`.
 */
const read = <T>(path: KeyPath<T>) => readPlain(store.getState(), path);
const dispatchAll = (...actions: LibraryAction[]) => {
  for (const action of actions) store.dispatch(action);
};

describe('the general state actions', () => {
  // Has a null, a text, a list and a record, so that paths can run into each kind of value.
  const start = { empty: null, text: 'x', list: [{ id: 1 }, { id: 2 }], record: { a: 1 } };
  // Splitting makes a list position a text, as in `list.1.id`. Immutable takes `'1'` as an index
  // for a list.
  const inApp = (path: string) => [...STATE.APP, ...path.split('.')];

  beforeEach(() => {
    store = makeStore(start);
  });

  test.each([
    ['a place to which nothing leads', 'new.a.b', { new: { a: { b: 0 } } }],
    ['a place below null', 'empty.a.b', { empty: { a: { b: 0 } } }],
    ['a place below a text', 'text.a', { text: { a: 0 } }],
    ['a place in a list', 'list.1.id', { list: [{ id: 1 }, { id: 0 }] }],
    ['one member of a record', 'record.b', { record: { a: 1, b: 0 } }],
  ])('write %s', (_, path, expected) => {
    // 0 is falsy, so a write that skips such values would show up here.
    store.dispatch(setNuviState(inApp(path), 0));
    // Comparing with the whole of `start` also proves that the neighbours of the written place
    // survive.
    expect(read(STATE.APP)).toEqual({ ...start, ...expected });
  });

  test('delete what is there, and nothing else', () => {
    const before = store.getState();
    // None of these paths exists in the state: below null, below a text, below an unknown name and
    // past the end of the list. `length` is a member of a JavaScript string, but not a place in
    // the state.
    dispatchAll(...['empty.a', 'text.length', 'none.a', 'list.9'].map(path => deleteNuviState(inApp(path))));
    expect(store.getState()).toBe(before);
    // Deleting position 0 closes the gap, so the record with id 2 moves to the front.
    dispatchAll(deleteNuviState(inApp('record.a')), deleteNuviState(inApp('list.0')));
    expect(read(STATE.APP)).toEqual({ ...start, record: {}, list: [{ id: 2 }] });
  });

  type ListUpdate = Partial<Extract<StateAction, { uid: unknown }>>;
  test.each<[string, ListUpdate, object[]]>([
    ['changes members', { uid: 2 }, [{ id: 1 }, { id: 2, a: 1, b: 3 }]],
    ['replaces the record', { uid: 2, replace: true }, [{ id: 1 }, { b: 3 }]],
    ['appends a new one', { uid: '2' }, [{ id: 1 }, { id: 2, a: 1, b: 2 }, { b: 3 }]],
    ['or does not', { uid: '2', createNew: false }, [{ id: 1 }, { id: 2, a: 1, b: 2 }]],
    [
      'matches no record without an id',
      { uid: undefined, uidKey: 'a', createNew: false },
      [{ id: 1 }, { id: 2, a: 1, b: 2 }],
    ],
  ])('find a record in a list by its id: %s', (_, update, expected) => {
    const path = inApp('list');
    const type = NUVI.UPDATE_NUVI_STATE_LIST_BY_UID;
    // `update` is spread last, so a row overrides the defaults, even with `uid: undefined`, which
    // takes the place of 0. The list is set first because the rows expect members that `start`
    // lacks.
    dispatchAll(setNuviState(path, [{ id: 1 }, { id: 2, a: 1, b: 2 }]), {
      type,
      path,
      value: { b: 3 },
      uid: 0,
      uidKey: 'id',
      ...update,
    });
    expect(read(path)).toEqual(expected);
  });
});

describe('running calls', () => {
  // The key contains slashes, a dot and a question mark, and must still act as one single key in
  // the state.
  const call = { serviceType: REQUEST.TOVO, fetchingKey: 'location/1.2?a=/b' };
  const start = (more: object = {}): RequestAction => ({
    type: REQUEST.REQUEST_START,
    ...call,
    clearMessagesOnRequest: true,
    ...more,
  });
  const complete: RequestAction = { type: REQUEST.REQUEST_COMPLETE, ...call };

  test('are listed once by their key, until the first of them ends', () => {
    // The same key starts twice but is listed once, so one completion removes it. The flag of the
    // service stays true as long as `profile` is still listed.
    dispatchAll(start(), start(), start({ fetchingKey: 'profile' }));
    expect(read(STATE.FETCHING.TOVO_SERVICES)).toEqual([call.fetchingKey, 'profile']);
    store.dispatch(complete);
    expect(read(STATE.FETCHING.TOVO_SERVICES)).toEqual(['profile']);
    expect(read(STATE.FETCHING.TOVO)).toBe(true);
    store.dispatch({ ...complete, fetchingKey: 'profile' });
    expect(read(STATE.FETCHING.TOVO)).toBe(false);
  });

  test('may stay unseen, and may empty the place of their answer', () => {
    const statePath = STATE.TOVO.CONTENT.TAXES;
    // The second action names a `statePath` but does not ask to clear it, so the old answer stays
    // while the call runs.
    dispatchAll({ type: REQUEST.REQUEST_SUCCESS, resp: { old: 1 }, statePath }, start({ statePath }));
    expect(read(statePath)).toEqual({ old: 1 });
    // Takes the key off the list. Otherwise the empty list expected at the end could not tell
    // whether `cancelFetching` kept the next call out.
    store.dispatch(complete);
    dispatchAll(start({ statePath, clearStateOnRequest: true, cancelFetching: true }));
    expect(read(statePath)).toEqual({});
    expect(read(STATE.FETCHING.TOVO_SERVICES)).toEqual([]);
  });

  test('clear the last messages of their service, and their own', () => {
    const messages: ServiceMessage[] = [{ code: 'A', message: 'No' }];
    const fail = (fetchingKey: string): RequestAction => ({
      type: REQUEST.REQUEST_ERROR,
      ...call,
      fetchingKey,
      messages,
    });
    // The order matters: the list of the service holds the messages of the last failure, while the
    // map by key keeps those of both calls.
    dispatchAll(fail('profile'), fail(call.fetchingKey));
    // `toBe` checks for the very same object: the list is an Immutable one, but the messages in it
    // stay the plain records that were passed in.
    expect(readStored(store.getState(), STATE.MESSAGES.TOVO)?.first()).toBe(messages[0]);
    store.dispatch(start({ clearMessagesOnRequest: false }));
    expect(read(STATE.MESSAGES.TOVO)).toEqual(messages);
    // Empties the list of the service and the entry of its own key. The entry of `profile` belongs
    // to another call and has to survive.
    store.dispatch(start());
    expect(read(STATE.MESSAGES.TOVO)).toEqual([]);
    expect(read(STATE.MESSAGES.TOVO_SERVICES)).toEqual({ profile: messages });
  });
});

test('a new session replaces the old one whole, in its own place', () => {
  const type = REQUEST.UPDATE_SESSION;
  // Goes to the place of its own service, so the general session must still equal the default.
  store.dispatch({ type, serviceType: REQUEST.CDA, session: { cda: { a: 1 } } });
  expect(read(STATE.SESSION)).toEqual(DEFAULT_STATE.nuvi.session);
  expect(read(STATE.CDA.SESSION.CURRENT_PATH)).toEqual({ cda: { a: 1 } });
  // The members of the default session must be gone afterwards, which a merge would not achieve.
  store.dispatch({ type, serviceType: REQUEST.TOVO, session: { prax: {} } });
  expect(read(STATE.SESSION)).toEqual({ prax: {} });

  const before = store.getState();
  // The timeout is dispatched like the others but leaves the state as it is, down to the same
  // object.
  store.dispatch({ type: REQUEST.SESSION_TIMED_OUT, payload: 300 });
  expect(store.getState()).toBe(before);
});

describe('cleaning', () => {
  const { nuvi } = DEFAULT_STATE;
  const TRIPS = ['nuvi', 'tovo', 'trips'];
  const RESERVATIONS = ['nuvi', 'ui', 'reservations'];
  const SOLR = ['nuvi', 'solr'];
  // With these four flags off, `initiate` and `commit` keep their contents, while `extras` still
  // returns to its default.
  const flagsOff = {
    cleanCommitState: false,
    cleanTovoReservationState: false,
    cleanInitiateState: false,
    cleanVehicleFilters: false,
  };
  // `B1` has two days and `B2` one, so removing `d1` from both leaves `{ d2: 2 }` in the first and
  // takes the second away altogether.
  const hours = { B1: { d1: 1, d2: 2 }, B2: { d1: 1 } };

  // A row gives the title, the place, its contents before, the action and the contents expected
  // after. Ids or keys that are not there, such as `'4'` or `OTHER`, must be passed over without
  // harm to the rest. An empty list of ids means all branches, not none.
  test.each<[string, path: KeyPath, before: unknown, LibraryAction, expected: unknown]>([
    [
      'one saved list',
      ['nuvi', 'data'],
      { a: { b: 1, c: 2 } },
      cleanDataByStoreKey('a', 'b'),
      { a: { c: 2 } },
    ],
    [
      'some branches',
      STATE.TOVO.LOCATION.BY_ID,
      { 1: 1, 2: 2, 3: 3 },
      cleanLocationByIdState(['1', '3', '4']),
      { 2: 2 },
    ],
    ['all branches', STATE.TOVO.LOCATION.BY_ID, { 1: 1, 2: 2 }, cleanLocationByIdState([]), {}],
    [
      'trips, but not those that were looked up',
      TRIPS,
      { current: { a: 1 }, other: 1, retrieve: { b: 1 } },
      cleanNonSessionProfileState(),
      { ...nuvi.tovo.trips, retrieve: { b: 1 } },
    ],
    [
      'rewards',
      STATE.TOVO.REWARDS.REWARDS_PATH,
      { transaction_history: 1 },
      cleanNonSessionProfileState(),
      nuvi.tovo.rewards,
    ],
    [
      'the rewards history',
      STATE.UI.REWARDS.HISTORY_PATH,
      { page_number: 3 },
      cleanNonSessionProfileState(),
      nuvi.ui.rewards.history,
    ],
    ['a booking', RESERVATIONS, {}, cleanNonSessionReservationState(), nuvi.ui.reservations],
    [
      'parts of a booking',
      RESERVATIONS,
      { initiate: { a: 1 }, commit: { a: 1 }, extras: [1] },
      cleanNonSessionReservationState(flagsOff),
      { ...nuvi.ui.reservations, initiate: { a: 1 }, commit: { a: 1 } },
    ],
    [
      'answers for a booking',
      ['nuvi', 'tovo', 'reservation'],
      { payment: 1 },
      cleanNonSessionReservationState(),
      nuvi.tovo.reservation,
    ],
    [
      'vehicle filters',
      STATE.UI.FILTERS,
      { car_classes: {}, b: {} },
      cleanNonSessionReservationState(),
      { b: {} },
    ],
    ['the location search', SOLR, { hours, all: {} }, cleanSolrStateByType(), nuvi.solr],
    [
      'all of one kind',
      SOLR,
      { all: [1], hours },
      cleanSolrStateByType([{ key: 'ALL' }]),
      { all: {}, hours },
    ],
    [
      'days, and a branch with its last one',
      STATE.SOLR.HOURS,
      hours,
      cleanSolrStateByType([
        { key: 'HOURS', data: ['B1', 'd1'] },
        { key: 'HOURS', data: ['B2', 'd1'] },
        { key: 'OTHER' as 'ALL' },
      ]),
      { B1: { d2: 2 } },
    ],
  ])('forgets %s', (_, path, before, action, expected) => {
    // The contents are written over the defaults first, so an expected default proves that the
    // action restored it.
    dispatchAll(setNuviState(path, before), action);
    expect(read(path)).toEqual(expected);
  });

  test('forgets messages of the named services, or of all but car and driver', () => {
    // Each service has a list and a map by key, and cleaning has to treat the two as a pair.
    const filled = {
      cda: [1],
      solr: [1],
      tovo: [1],
      cda_services: { a: [1] },
      solr_services: { a: [1] },
      tovo_services: { a: [1] },
    };
    const path = ['nuvi', 'messages'];
    dispatchAll(setNuviState(path, filled), cleanMessages(['tovo']));
    expect(read(path)).toEqual({ ...filled, tovo: [], tovo_services: {} });
    // Continues from the state above, where `tovo` is already empty. What this step adds is that
    // `solr` is emptied and `cda` stays.
    store.dispatch(cleanMessages());
    expect(read(path)).toEqual({ ...nuvi.messages, cda: [1], cda_services: { a: [1] } });
  });
});
