/*
 * Exercises the add-payment hook against the real store, with translation, navigation and the
 * server calls mocked. The function open puts a check-in into the store and renders the hook
 * inside a stack for a new or a changed check-in. The tests then call the returned handlers and
 * look at the mocks and at the error state in the store.
 */
import { act, renderHook } from '@testing-library/react-native';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CheckIn } from '@/client-library/records';
import { dismissToScreen, navigateBack } from '@/navigation';
import { recordCheckInCard } from '@/services/booking/check-in-card';
import { checkInPaymentInitiate } from '@/services/calls/check-in';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectCheckInErrorMessage, selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { inStack } from '../testing';
import { useCheckInAddPayment } from './useCheckInAddPayment';

jest.mock('@/localization', () => ({ tx: (key: string) => key }));
jest.mock('@/navigation');
jest.mock('@/services/booking/check-in-card');
jest.mock('@/services/calls/check-in');

function open({ isModify = false, region = 'EU' } = {}) {
  // The store is shared by the tests, so a modal left by an earlier one is closed first.
  hideModal();
  const checkIn = {
    ticket: { pickup_location: { address: { country_region: region } } },
    driver_info: { profile: { basic_profile: { first_name: 'Ann', last_name: 'Lee' } } },
  };
  store.dispatch(setNuviState(key('nuvi.session.check_in'), checkIn as CheckIn));
  return renderHook(() => useCheckInAddPayment(), { wrapper: inStack(isModify) }).result;
}

// The region decides whether the check-in has a payment method step. With "NA" the way back is
// that step, even in a changed check-in; with "EU" it is the payment details page, whose route
// depends on isModify.
it.each([
  [{}, 'checkInPaymentDetails'],
  [{ isModify: true }, 'postCheckInPaymentDetails'],
  [{ isModify: true, region: 'NA' }, 'checkInPaymentMethod'],
])('with %j a card leads back to %s', async (situation, pathname) => {
  const { current: card } = open(situation);
  await act(() => card.onSuccess('S1'));
  expect(recordCheckInCard).toHaveBeenLastCalledWith('S1');
  expect(dismissToScreen).toHaveBeenLastCalledWith({ pathname });
});

it('tells why a card is not taken, and forgets it on the way back', async () => {
  const refusal = { code: 'X', message: 'Not this card' };
  // Refuses a single call, so later calls of the mock are not affected.
  jest.mocked(recordCheckInCard).mockRejectedValueOnce(refusal);
  const card = open();
  await act(() => card.current.onSuccess('S1'));
  // A function, so that the store is read when the expectation runs and not before.
  const told = () => [
    selectCheckInErrorMessage(globalState()),
    selectModalText(globalState()),
    selectModalVisible(globalState()),
  ];
  expect(told()).toEqual([refusal.message, refusal.message, 'defaultError']);
  act(() => card.current.onErrorClosed());
  expect(selectCheckInErrorMessage(globalState())).toBe('');
  // One call in total: the refusal itself must not leave the page, only closing the error does.
  expect(navigateBack).toHaveBeenCalledTimes(1);
});

it('opens the page in the name of the member, or else of the driver', () => {
  const { current: card } = open();
  void card.startPaymentMethodSession('Carl', 'Meyer');
  void card.startPaymentMethodSession();
  // Without arguments the names come from the driver in the store, here Ann Lee.
  const names = jest.mocked(checkInPaymentInitiate).mock.calls.map(([first, last]) => `${first} ${last}`);
  expect(names).toEqual(['Carl Meyer', 'Ann Lee']);
});
