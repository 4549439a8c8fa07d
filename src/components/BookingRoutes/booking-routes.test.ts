/*
 * Checks where the helpers of a booking lead: to the payment, to its start, to its review and to
 * its confirmation. The helpers read the global store, so tests that depend on state first set one
 * that holds just the part they need. The others pass a navigator with made-up routes.
 * `fakeRouter.ways` lists the navigations in order, and writes a return as "back to".
 */
import { act } from '@testing-library/react-native';
import { fromJS } from 'immutable';

import type { State } from '@/client-library';
import { makeStore } from '@/client-library/store/make-store';
import { fakeRouter } from '@/navigation/testing';
import { setGlobalStore } from '@/state/global-store';
import { key } from '@/state/selecting';

import {
  confirmationOfShown,
  navigateToLdt,
  navigateToPaymentMethod,
  returnToReview,
} from './booking-routes';

it('leads members to their cards and guests to the card page', () => {
  // Reacts to one action only, so that the same store is a guest's at first and a member's after
  // the dispatch.
  const signIn = (state: State, { type }: { type: string }) =>
    type === 'sign in' ? state.setIn(key('nuvi.session.tovo.logged_in'), fromJS(true)) : state;
  const store = makeStore({}, [signIn]);
  setGlobalStore(store);
  navigateToPaymentMethod();
  act(() => void store.dispatch({ type: 'sign in' }));
  navigateToPaymentMethod();
  expect(fakeRouter.ways).toEqual([
    'reservationPaymentMethodWebview?submissionType=ONE_TIME_PAYMENT',
    'reservationPaymentMethod',
  ]);
});

it('returns to an open start of a booking instead of opening a second one', () => {
  // The first stack holds the start of the booking under another screen, so the call goes back to
  // it. The second has none, so the call opens it.
  for (const names of [['ldtScreen', 'search'], ['search']]) {
    navigateToLdt({ getState: () => ({ routes: names.map(name => ({ name })) }) }, 'dashboard');
  }
  expect(fakeRouter.ways).toEqual(['back to ldtScreen?lastPage=dashboard', 'ldtScreen?lastPage=dashboard']);
});

it('returns to the last review as it was opened: the change of a booking can have two', () => {
  const name = 'reviewAndReserve';
  const params = { lastPage: 'vehicleExtras' };
  // The later review is the one to return to, so its "vehicleExtras" must come along and not the
  // "reservationConfirmation" of this one.
  const first = { name, params: { lastPage: 'reservationConfirmation' } };
  const routes = [first, { name, params }, { name: 'reservationPaymentMethodWebview' }];
  returnToReview({ getState: () => ({ routes }) });
  expect(fakeRouter.ways).toEqual(['back to reviewAndReserve?lastPage=vehicleExtras']);
});

// Both rows use the same differences in price. The amount is handed on only for a change, and is
// undefined otherwise.
it.each([
  [false, 'false', undefined],
  [true, 'true', '-12.50'],
])('confirms a booking that is changed (%s)', (modify, isModify, modifiedResPriceDifferenceAmount) => {
  // With two entries a wrong pick would show: the expected -12.50 belongs to
  // `PREVIOUS_RESERVATION`, not to the first in the list.
  const price_differences = [
    { difference_type: 'PREPAY', difference_amount_view: { amount: '-9.50' } },
    { difference_type: 'PREVIOUS_RESERVATION', difference_amount_view: { amount: '-12.50' } },
  ];
  const session = {
    tovo: { reservation: { modify } },
    prax: { reservation: { car_class_details: { price_differences } } },
  };
  setGlobalStore(makeStore({}, [state => state.setIn(key('nuvi.session'), fromJS(session))]));
  expect(confirmationOfShown()).toEqual({
    pathname: 'reservationConfirmation',
    params: { lastScreen: 'reviewAndReserve', isModify, modifiedResPriceDifferenceAmount },
  });
});
