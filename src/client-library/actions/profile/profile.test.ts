/** @jest-environment node */
import { STATE } from '../../constants';
import type { NuviSession } from '../../records';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { nuviProfileActions } from './index';

const {
  communicationPreferences,
  communicationPreferencesState,
  history,
  hydrateUiProfileCommunicationPreferencesState,
  hydrateUIProfileModifyState,
  profileModify,
  profileModifyState,
  updateSubscriptions,
} = nuviProfileActions;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

// One sandbox serves the whole file, since only its log and planned answers have to be fresh for
// each test.
beforeAll(async () => {
  sandbox = await startSandbox();
});
// The reset lets a test count log entries from its own first request, and the new store keeps
// changes of one test out of the next.
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

/**
 * A function and not a value, so that each expectation reads the state as it is at that moment.
 */
const changes = () => readPlain(store.getState(), STATE.UI.PROFILE.MODIFY.PATH);
const preferences = () => readPlain(store.getState(), STATE.UI.PROFILE.COMMUNICATION_PREFERENCES.PATH);
/**
 * Without an argument prax.profile is undefined, which is how hydration recognises a guest. The
 * cast allows a session with just the members that are read.
 */
const sessionOf = (profile?: object) => ({ actionSession: { prax: { profile } } as NuviSession });

const contact = { email: 'alice@example.com' };
const address = { city: 'Northport' };
const drivers_license = { license_number: 'A1' };

test('fills the changes of a profile from a member, and leaves nothing of the one before', () => {
  const profile = { basic_profile: { loyalty_data: { loyalty_number: '7' } } };
  store.dispatch(hydrateUIProfileModifyState(sessionOf({ profile, contact_profile: contact })));
  expect(changes()).toEqual({ loyalty_number: '7', contact });

  const other = { address_profile: address, license_profile: drivers_license };
  const listener = jest.fn();
  // Subscribed after the first fill, so the listener counts the second one alone.
  store.subscribe(listener);
  store.dispatch(hydrateUIProfileModifyState(sessionOf(other)));
  expect(changes()).toEqual({ address, drivers_license });
  // One call shows that clearing and writing arrive as a single change; separate dispatches would
  // show subscribers an empty record in between.
  expect(listener).toHaveBeenCalledTimes(1);

  // A guest.
  store.dispatch(hydrateUIProfileModifyState(sessionOf()));
  // Without a source the store's own session is read, and a new store has no member in it.
  store.dispatch(hydrateUIProfileModifyState());
  expect(listener).toHaveBeenCalledTimes(1);
});

test('changes single parts of a profile', () => {
  const { set, unset } = profileModifyState;
  store.dispatch(set(null, { contactState: { contact }, licenseState: { drivers_license } }));
  // Only the address may be taken here. The loyalty number belongs to another type, and it is
  // missing from the expected changes below.
  store.dispatch(set('address', { addressState: { address }, loyaltyState: { loyalty_number: '7' } }));
  // No contactState is given, so the contact written two steps before has to stay.
  store.dispatch(set('contact', {}));
  // The slice has no such member, and the cast gets it past the type check. The state must come
  // through unchanged.
  store.dispatch(set('payment' as 'contact', { contactState: {} }));
  store.dispatch(unset('drivers_license'));
  // toEqual treats a key holding undefined like a missing one, so the cleared licence does not
  // show.
  expect(changes()).toEqual({ contact, address });
  store.dispatch(unset());
  expect(changes()).toEqual({});
});

test('sends the changes with the given values over them', async () => {
  store.dispatch(profileModifyState.set(null, { contactState: { contact }, addressState: { address } }));
  await store.dispatch(profileModify({ address: { city: 'Southport' } }, { modes: { update: true } }));
  // The option modes.update reaches the service as this field of the body, beside the changes
  // themselves.
  const additional_info = { update_profile_mode: 'UPDATE' };
  expect(await sandbox.log()).toMatchObject([
    { path: 'profile/modify', body: { contact, address: { city: 'Southport' }, additional_info } },
  ]);
});

test('keeps the pages of the rewards history by dates', async () => {
  // Plans one answer and then asks for it, so each call gets its own body.
  const load = async (body: object, query?: Parameters<typeof history>[0]) => {
    await sandbox.plan({ method: 'GET', path: 'rewards/history', body });
    return store.dispatch(history(query));
  };
  const dates = { startDate: '2024-01-01', endDate: '2024-03-31' };
  // Neither the query nor the new store has dates, so this page is kept under '-', two empty dates
  // joined by the dash.
  await load({ total_page_count: 1, account_histories: ['latest'] });
  await load({ total_page_count: 2, account_histories: ['a'] }, dates);
  // The dates are those of the call before.
  await load({ total_page_count: 3, account_histories: ['b'] }, { pageNumber: 2 });
  // An answer with an error message is handed back to the caller but must not be stored: neither
  // its count of 9 nor its start date of 2023 turns up in the state below.
  const refusal = { messages: [{ code: 'X', message: 'No', priority: 'ERROR' }], total_page_count: 9 };
  expect(await load(refusal, { startDate: '2023-01-01' })).toEqual(refusal);

  // Both pages of the range share one entry, whose count is that of the later answer, 3.
  // page_number is still 1 although page 2 was loaded, because history writes back the dates and
  // not the page.
  expect(readPlain(store.getState(), STATE.UI.REWARDS.HISTORY_PATH)).toEqual({
    page_number: 1,
    start_date: '2024-01-01',
    end_date: '2024-03-31',
    '-': { total_page_count: 1, pages: { 1: ['latest'] } },
    '2024-01-01-2024-03-31': { total_page_count: 3, pages: { 1: ['a'], 2: ['b'] } },
  });
  // The third request was given a page number only, so its dates prove the fallback to the stored
  // ones. The numbers are text because they travel in the query.
  expect((await sandbox.log())[2]?.query).toMatchObject({
    ...dates,
    pageNumber: '2',
    activitiesPerPage: '5',
  });
});

test('fills, changes and sends which mail a member wants', async () => {
  // Three answers, one for each of the three posts below; the wildcard covers both paths.
  await sandbox.plan({ method: 'POST', path: 'profile/*', body: {}, times: 3 });
  await store.dispatch(communicationPreferences());
  const communication_preferences = { profile: { id: 1 }, individual: { subscriptions: ['news'] } };
  const actionSession = { tovo: { communication_preferences } } as NuviSession;
  store.dispatch(hydrateUiProfileCommunicationPreferencesState({ actionSession }));
  // The store's own session has no preferences, so this second fill must leave the first one
  // standing.
  store.dispatch(hydrateUiProfileCommunicationPreferencesState());
  store.dispatch(communicationPreferencesState.set('consents', ['sms']));
  store.dispatch(communicationPreferencesState.unset('profile'));
  // The cleared profile stays as an empty record, and the consents land beside the subscriptions
  // that were filled before.
  const expected = { profile: {}, individual: { subscriptions: ['news'], consents: ['sms'] } };
  expect(preferences()).toEqual(expected);

  await store.dispatch(communicationPreferences());
  await store.dispatch(updateSubscriptions());
  expect(await sandbox.log()).toMatchObject([
    { path: 'profile/communicationPreferences', body: {} },
    { path: 'profile/communicationPreferences', body: expected },
    { path: 'profile/subscriptions', body: expected },
  ]);
});
