/*
 * Runs the hook against the real store with navigation mocked. One mounted instance goes through
 * the preferred card, a card just added, a choice by hand and a removed card, so the order of the
 * steps matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigateTo } from '@/navigation';
import { setUpdatedPaymentMethods } from '@/services/payment-methods';
import { globalState } from '@/state/global-store';
import { key, valueAt } from '@/state/selecting';
import { setReservationPaymentInstrumentId } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useReservationPaymentMethod } from './useReservationPaymentMethod';

jest.mock('@/navigation', () => ({ navigateTo: jest.fn() }));

/**
 * Both ids of a card are the same here, and only the id 'preferred' sets the preferred flag.
 */
const save = (...ids: string[]) =>
  setUpdatedPaymentMethods(
    ids.map(
      id =>
        ({
          payment_type: 'CREDIT_CARD',
          payment_reference_id: id,
          payment_instrument_id: id,
          preferred: id === 'preferred',
        }) as never,
    ),
  );

it('pays with the preferred card, or with the one that was just added', () => {
  // Uses result, which is declared further down, so it can be called only after renderHook.
  const chosen = () => {
    act(() => result.current.onContinue());
    return valueAt(key('app.reservation.prepayAnalyticsPaymentMethod'))(globalState());
  };
  // Must come before renderHook, because the hook looks for the preferred card on its first render
  // only.
  save('other', 'preferred');
  const { result } = renderHook(useReservationPaymentMethod, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current.selectedPaymentId).toBe('preferred');
  expect(chosen()).toBe('prepay.existing_on_profile');

  act(() => {
    save('other', 'preferred', 'new', 'fourth');
    setReservationPaymentInstrumentId('new');
  });
  // Four saved cards reach the limit.
  expect(result.current.canAddPayment).toBe(false);
  expect(chosen()).toBe('prepay.added_to_profile');
  expect(navigateTo).toHaveBeenLastCalledWith({
    pathname: 'reservationPaymentMethodWebview',
    params: { submissionType: 'CVV', paymentInstrumentId: 'new' },
  });
  act(() => result.current.onChangePaymentId('other'));
  expect(chosen()).toBe('prepay.existing_on_profile');

  // Entered anew, a card gets another id.
  act(() => save('preferred'));
  expect(result.current.selectedPaymentId).toBeUndefined();
});
