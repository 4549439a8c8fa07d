/*
 * Renders whole screens and checks what a screen reader finds, how much room the content keeps
 * below itself, and whether the footer rises with the keyboard. `onPhone` gives them the store and
 * fixed insets. Modals and toasts are shown through the store, inside `act`, so that the screen is
 * drawn anew before `read` lists its texts. The store outlives a test, which is why the modal is
 * hidden before each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { ReactTestInstance } from 'react-test-renderer';

import { fakeRouter } from '@/navigation/testing';
import { hideModal, hideToast, showModal, showToast } from '@/state/app-slices';
import { store } from '@/state/store';
import { Modal } from '../modal';
import { Screen, type ScreenProps } from '.';

// Jest lifts this above the imports, so the modals load these empty functions.
jest.mock('@/analytics', () => ({ trackActionForModal: jest.fn(), trackStateForModal: jest.fn() }));

const EDGE = 24;
const onPhone = (children: ReactNode) => (
  <Provider store={store}>
    <SafeAreaInsetsContext value={{ top: 32, right: 0, bottom: EDGE, left: 0 }}>
      {children}
    </SafeAreaInsetsContext>
  </Provider>
);

/** What a screen reader finds. */
const read = () => screen.queryAllByText(/./).map(text => text.props.children);

beforeEach(() => {
  act(() => void hideModal());
});

/** Brings its own modal, as a web view does. */
function Page() {
  // The count lives in the page and not in the modal, so it shows that the page keeps its state
  // while it is hidden.
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Text>Page</Text>
      <Modal.Root
        id="aboutToLeaveApp"
        body={<Text onPress={() => setPresses(presses + 1)}>{`${presses} presses`}</Text>}
      />
    </>
  );
}

it('leaves a screen reader nothing but the modal that shows, wherever in the screen that stands', () => {
  render(
    onPhone(
      <Screen
        header={<Text>Header</Text>}
        footer={<Text>Footer</Text>}
        toasts={{ receiptSaved: 'Saved' }}
        modals={<Modal.Root id="signOut" body={<Text>Sign out?</Text>} />}
      >
        <Page />
      </Screen>,
    ),
  );
  const all = ['Header', 'Page', 'Footer'];
  expect(read()).toEqual(all);
  act(() => void showModal('signOut'));
  expect(read()).toEqual(['Sign out?']);
  // The second modal takes the place of the first with no `hideModal` between them.
  act(() => void showModal('aboutToLeaveApp'));
  fireEvent.press(screen.getByText('0 presses'));
  expect(read()).toEqual(['1 presses']);
  // Unlike a modal, a toast leaves the rest readable. `void` keeps the array from being returned
  // to `act`.
  act(() => void [hideModal(), showToast('receiptSaved')]);
  expect(read()).toEqual(['Header', 'Page', 'Saved', 'Footer']);
  act(() => void hideToast('receiptSaved'));
  expect(read()).toEqual(all);
});

it('can be read while a modal waits on the screen below, and while the one that was asked for stands nowhere', () => {
  const below = (isFocused: boolean) => {
    fakeRouter.isFocused = isFocused;
    return onPhone(
      <>
        <Modal.Root id="termsAndConditionsModal" dismissOnNavigation={false} />
        <Screen>
          <Text>The terms</Text>
        </Screen>
      </>,
    );
  };
  const { rerender } = render(below(true));
  act(() => void showModal('termsAndConditionsModal'));
  // This modal has no body, so with the terms hidden nothing is left to read.
  expect(read()).toEqual([]);
  // The store still asks for the modal, but without the focus it must not keep the terms hidden.
  rerender(below(false));
  expect(read()).toEqual(['The terms']);
  // No `signOut` modal stands here: hiding the content by the ID in the store alone would leave an
  // empty screen.
  act(() => void showModal('signOut'));
  expect(read()).toEqual(['The terms']);
});

// In the second row `paddingVertical` wins over `padding` at the lower edge, and the inset is
// added: 16 + 24 = 40. Above a bar only the content's own 4 stay.
it.each<[string, ScreenProps, number | undefined]>([
  ['a page that ends by itself', {}, EDGE],
  ['its own padding', { contentStyle: { padding: 10, paddingVertical: 16 } }, 16 + EDGE],
  ['a list', { scrolls: false }, EDGE],
  ['a footer', { footer: <Text>Go on</Text> }, undefined],
  ['a bar', { bottomBar: <Text>Total</Text>, contentStyle: { paddingBottom: 4 } }, 4],
])('the content keeps clear of the edge of the phone once, with %s', (_, props, room) => {
  render(
    onPhone(
      <Screen {...props}>
        <Text>Last line</Text>
      </Screen>,
    ),
  );
  expect(roomBelow(screen.getByText('Last line'))).toBe(room);
});

/**
 * Climbs from the text to the nearest view with a `paddingBottom`. A scroll view has it in
 * `contentContainerStyle`, which is therefore read before `style`.
 */
function roomBelow({ parent }: ReactTestInstance): number | undefined {
  if (!parent) return undefined;
  const { style, contentContainerStyle = style } = parent.props;
  return StyleSheet.flatten(contentContainerStyle)?.paddingBottom ?? roomBelow(parent);
}

it.each([
  ['comes along with the keyboard', 500, true],
  ['stays below it where a field would have no room', 300, false],
])('the footer %s', (_, height, rises) => {
  render(
    onPhone(
      <Screen footer={<Text>Go on</Text>}>
        <Text>Field</Text>
      </Screen>,
    ),
  );
  // Tests measure no layout, so the height is handed in by an event, which climbs from the text to
  // the nearest `onLayout`.
  fireEvent(screen.getByText('Field'), 'layout', { nativeEvent: { layout: { height } } });
  // The view that moves with the keyboard is known by its `offset` prop, and `enabled` tells
  // whether it moves.
  let view = screen.getByText('Go on').parent;
  while (view && !('offset' in view.props)) view = view.parent;
  expect(view?.props.enabled).toBe(rises);
});
