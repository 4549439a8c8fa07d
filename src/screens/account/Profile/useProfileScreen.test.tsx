/*
 * Runs the profile hook against the app's store and a fake router, to show that a route parameter
 * works once for each arrival. The helper comeFrom sets the parameters, renders twice and returns
 * the toast it found, hiding it for the next round.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Provider } from 'react-redux';

import type { RouteParams } from '@/navigation';
import { fakeRouter } from '@/navigation/testing';
import { hideToast } from '@/state/app-slices';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { useProfileScreen } from './useProfileScreen';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('acts once on what it was opened with', () => {
  const { result, rerender } = renderHook(useProfileScreen, { wrapper });
  const scrollTo = jest.fn();
  result.current.paymentsRef.current = { scrollTo } as never;
  // The second layout has no height and must not replace 640, which the scroll is expected to use
  // later.
  for (const layout of [
    { y: 640, height: 300 },
    { y: 0, height: 0 },
  ]) {
    result.current.handleLayout({ nativeEvent: { layout } } as LayoutChangeEvent);
  }
  const comeFrom = (params: RouteParams) => {
    fakeRouter.params = params;
    rerender({});
    // Gives an effect whose parameter was not cleared the chance to run again.
    rerender({});
    const toast = selectToastVisible(store.getState());
    if (toast) act(() => hideToast(toast));
    return toast;
  };

  expect(comeFrom({ updatedPassword: 'false' })).toBeFalsy();
  // The same value twice shows two toasts only because the parameter is cleared in between.
  expect([1, 2].map(() => comeFrom({ updatedPassword: 'true' }))).toEqual([
    'passwordUpdated',
    'passwordUpdated',
  ]);
  expect(scrollTo).not.toHaveBeenCalled();
  comeFrom({ previousScreen: 'addPaymentMethods' });
  expect(scrollTo.mock.calls).toEqual([[{ y: 640, animated: true }]]);
  expect(fakeRouter.params).toEqual({});
});
