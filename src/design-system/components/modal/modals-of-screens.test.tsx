/*
 * Checks how modals behave when screens change, with the real router and the app's real store.
 * `open` mounts a set of routes at "/", and the tests then change the store or navigate inside
 * `act`, so that effects have run before anything is read. They cover which modal stays visible,
 * who gets the back key and how dark a layout's header is.
 */
import { router, Stack } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { pressBack } from '@/platform/back-press/listeners';
import { hideModal, hideModalIfShown, showLoaderToLeave, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { LoadingModal } from '../loading-modal';
import { LayoutHeader, Modal, ScreensWithHeader } from '.';

jest.unmock('expo-router');
jest.mock('../loader', () => ({ Loader: () => null }));
// `onBackPress` becomes the plain registration from the listeners module, so `pressBack`, which
// comes from that same module, reaches whatever the components register.
jest.mock('@/platform/back-press', () => ({
  onBackPress: jest.requireActual<{ addBackPressListener: unknown }>('@/platform/back-press/listeners')
    .addBackPressListener,
}));

function open(screens: Record<string, () => ReactNode>) {
  const Root = () => (
    <Provider store={store}>
      <Stack />
    </Provider>
  );
  // The store outlives a single test, so a modal left visible by the last one has to go before the
  // new screens mount.
  hideModal();
  renderRouter({ _layout: Root, other: () => null, ...screens }, { initialUrl: '/' });
}

test.each([false, true])(
  'a modal that a screen shows at once stays, though the screen below has it too (shown: %s)',
  wasShownBelow => {
    // Both screens hold a modal of this id. The one below hides it on losing focus, and that must
    // happen before the new screen's effect shows it, or "/failing" would end up without its
    // modal.
    const Host = () => <Modal.Root id="defaultError" />;
    function Failing() {
      useEffect(() => showModal('defaultError'), []);
      return <Host />;
    }
    open({ index: Host, failing: Failing });
    const go = (address: '/failing' | '/other') => {
      act(() => router.push(address));
      return selectModalVisible(globalState());
    };
    if (wasShownBelow) act(() => showModal('defaultError'));
    expect(go('/failing')).toBe('defaultError');
    expect(go('/other')).toBe('');
  },
);

test('a loader takes the back key before the screen hears of it, unless people may leave', () => {
  let heard = 0;
  function Work() {
    useNativeBackHandler(false, () => {
      heard += 1;
      return false;
    });
    return <LoadingModal />;
  }
  open({ index: Work });

  const pressAfter = (change: () => void) => {
    act(change);
    // Reset after the change, so that the count covers the one press below.
    heard = 0;
    // The order matters: the press comes first, and `heard` is read after it. [true, 0] means that
    // the loader took the key, [false, 1] that the screen heard it and let it pass.
    return [pressBack(), heard];
  };
  expect(pressAfter(() => showModal('loadingModal'))).toEqual([true, 0]);
  expect(pressAfter(() => showLoaderToLeave('loadingModal'))).toEqual([false, 1]);
  expect(pressAfter(() => showModal('defaultError'))).toEqual([false, 1]);

  // The screen listens anew when it comes back, so its listener is the last one.
  act(() => router.push('/other'));
  act(() => showModal('loadingModal'));
  expect(pressAfter(() => router.back())).toEqual([true, 0]);
  expect(pressAfter(() => hideModalIfShown('loadingModal'))).toEqual([false, 1]);
});

test('the header that a layout draws is as dark as the page below a modal, until that is closed or its screen left', () => {
  const Host = () => (
    <ScreensWithHeader header={<LayoutHeader testID="header" />}>
      <Modal.Root id="defaultError" backgroundColor="navy" />
    </ScreensWithHeader>
  );
  open({ index: Host });
  const after = (change: () => void) => {
    act(change);
    // A covered header is hidden from screen readers, and the lookup has to find it all the same.
    // It has no children of its own here, so each child is a backdrop.
    const { children } = screen.getByTestId('header', { includeHiddenElements: true });
    return children.map(
      shade => typeof shade !== 'string' && StyleSheet.flatten(shade.props.style).backgroundColor,
    );
  };
  expect(after(() => showModal('defaultError'))).toEqual(['navy']);
  expect(after(hideModal)).toEqual([]);
  expect(after(() => showModal('defaultError'))).toEqual(['navy']);
  expect(after(() => router.push('/other'))).toEqual([]);
});
