/*
 * Runs the hook on the app's store and storage module for guests and members. open writes login,
 * loyalty number, booking, saved list and flags before it renders, because the hook settles its
 * tick on the first render and would not follow later changes. The tests then look at the
 * checkbox, at whether the question would be asked, and at the names left in the saved list.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { removeFromStorage, setStorageBoolean, setStorageString } from '@/foundation/storage';
import { clearSavedReservations, getSavedReservations, saveReservation } from '@/services/saved-reservations';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { useKeptReservation } from './useKeptReservation';

// With an empty AnalyticsAction the actions are undefined, which the empty tracking function
// ignores.
jest.mock('@/analytics', () => ({ AnalyticsAction: {}, trackActionForAdobe: () => {} }));

interface Situation {
  member?: string;
  /** The member whose profile has the booking. */
  owner?: string;
  /**
   * Confirmation number of an entry already on the phone, stored under the name Old. The booking
   * in sight is 70001, so another number means another trip.
   */
  saved?: string;
  optedIn?: boolean;
  neverAsk?: boolean;
}

/**
 * Without a member, logged_in is false and the loyalty number empty, which makes a guest. Store
 * and storage outlive a case, so everything is set or removed each time, also what a case does not
 * mention.
 */
function open({ member = '', owner, saved, optedIn = false, neverAsk = false }: Situation) {
  const loyalty = key('nuvi.session.prax.profile.profile.basic_profile.loyalty_data.loyalty_number');
  store.dispatch(setNuviState(key('nuvi.session.tovo.logged_in'), member !== ''));
  store.dispatch(setNuviState(loyalty, member));
  const booking = {
    confirmation_number: '70001',
    driver_info: { first_name: 'Ann', last_name: 'Lee' },
    profile_details: owner && { loyalty_data: { loyalty_number: owner } },
  };
  store.dispatch(setNuviState<unknown>(['nuvi', 'session', 'prax', 'reservation'], booking));
  clearSavedReservations();
  if (saved) saveReservation({ confirmationNumber: saved, firstName: 'Old', lastName: 'Name' });
  setStorageBoolean('hasOptedInSaveReservation', optedIn);
  if (neverAsk) setStorageString('neverAskToSaveReservationAgain', 'true');
  else removeFromStorage('neverAskToSaveReservationAgain');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(useKeptReservation, { wrapper }).result;
}

/**
 * First names tell the entries apart: Old was put there by open, Ann was saved by the hook.
 */
const names = () => getSavedReservations().map(({ firstName }) => firstName);

// The last column is the list right after mount. For the guest who kept it, Old has turned into
// Ann, since a ticked booking is saved again with the names on the page. The opt-in ticks the box
// for a guest but not for a member, not even with somebody else's booking.
test.each<[string, Situation, { shown: boolean; ticked: boolean; asks: boolean; kept: string[] }]>([
  ['a guest', {}, { shown: true, ticked: false, asks: true, kept: [] }],
  ['a guest who keeps all', { optedIn: true }, { shown: true, ticked: true, asks: false, kept: ['Ann'] }],
  ['a guest who kept it', { saved: '70001' }, { shown: true, ticked: true, asks: false, kept: ['Ann'] }],
  [
    'a guest who wants no question',
    { neverAsk: true },
    { shown: true, ticked: false, asks: false, kept: [] },
  ],
  [
    'a member',
    { member: 'A1', owner: 'A1', optedIn: true },
    { shown: false, ticked: false, asks: false, kept: [] },
  ],
  [
    "a member with somebody else's booking",
    { member: 'A1', owner: 'B2', optedIn: true },
    { shown: true, ticked: false, asks: false, kept: [] },
  ],
])('%s', (_, situation, { shown, ticked, asks, kept }) => {
  const { current } = open(situation);
  expect(current.shouldShowSaveResCheckbox).toBe(shown);
  expect(current.checkBoxStatus).toBe(ticked ? 'checked' : 'unchecked');
  expect(current.shouldAskToKeep()).toBe(asks);
  expect(names()).toEqual(kept);
});

test('the tick keeps and forgets the booking at once', () => {
  // Number 8 is another trip, so the box starts empty. The first press adds 70001 beside it, the
  // second removes 70001 and leaves 8 alone.
  const kept = open({ saved: '8' });
  const seen = [1, 2].map(() => {
    act(() => kept.current.handleSwitchCheckBoxStatus());
    // Read through current after each press, because a handler from an earlier render would still
    // see the old tick.
    return [kept.current.checkBoxStatus, ...names()];
  });
  expect(seen).toEqual([
    ['checked', 'Old', 'Ann'],
    ['unchecked', 'Old'],
  ]);
});

test.each([
  ['keepFromNowOn', ['Ann']],
  ['keepNothing', []],
] as const)('after %s with a tick nobody asks again', (answer, expected) => {
  const kept = open({});
  // The tick has to be set before the answer, since the answer is what stores it.
  act(() => kept.current.handleModalCheckBoxStatus());
  act(() => kept.current[answer]());
  // After keepFromNowOn the booking is kept, which alone would stop the question. After
  // keepNothing only the stored tick does.
  expect(kept.current.shouldAskToKeep()).toBe(false);
  expect(names()).toEqual(expected);
});
