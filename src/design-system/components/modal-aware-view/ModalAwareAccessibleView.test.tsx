/*
 * Reads how two views rank for screen readers before, during and after a modal is named in the
 * store. One of them sets an importance of its own.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { hideModal, modalsReducer, showModal } from '@/state/app-slices';
import { setGlobalStore } from '@/state/global-store';
import { ModalAwareAccessibleView } from '.';

it('is out of reach for screen readers while a modal shows', () => {
  const store = makeStore({ modal: '' }, [modalsReducer]);
  // `showModal` is handed no store, so the one under test is made the global one too.
  setGlobalStore(store);
  render(
    <Provider store={store}>
      <ModalAwareAccessibleView testID="screen" />
      <ModalAwareAccessibleView testID="own" importantForAccessibility="no" />
    </Provider>,
  );
  // Hidden elements are included so that the lookup finds the view in either state.
  const importance = (id: string) =>
    screen.getByTestId(id, { includeHiddenElements: true }).props.importantForAccessibility;
  const seen = [importance('screen')];
  act(() => void showModal('signOut'));
  seen.push(importance('screen'), importance('own'));
  act(() => void hideModal());
  expect([...seen, importance('screen')]).toEqual(['yes', 'no-hide-descendants', 'no', 'yes']);
});
