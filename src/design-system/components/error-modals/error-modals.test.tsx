/*
 * Runs the error modals against a real store and checks what a press does to the visible modal, to
 * the handlers and to the dialler. The helper open builds a new store for each modal, registers it
 * globally, renders the modal and only then shows it by id. The visible helper reads that same
 * store afterwards, so a test can tell a modal that hid itself from one that left this to its
 * owner.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { i18n } from '@/localization';
import { modalsReducer, showModal } from '@/state/app-slices';
import { setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import {
  ContactUsModal,
  ContactUsTestIDs,
  DefaultErrorModal,
  ReCaptchaErrorModal,
  type DefaultErrorModalProps,
} from '.';

// Installed once for all tests here, because they look for these texts on the screen.
i18n.install('en_GB', {
  error_generic_title: 'Something went wrong',
  standard_button_call: 'Call',
  error_modal_ok_cta: 'OK',
});

/**
 * Replaced by each call of open; visible reads the variable anew every time, so it follows the
 * latest store.
 */
let store: ReturnType<typeof makeStore>;
const visible = () => selectModalVisible(store.getState());

/**
 * The order matters: showModal is given no store, so the global one must be set before it is
 * called. The void keeps act from getting a return value that it might wait for.
 */
function open(modal: ReactElement, id: ModalId, text?: string) {
  store = makeStore({ modal: '' }, [modalsReducer]);
  setGlobalStore(store);
  render(<Provider store={store}>{modal}</Provider>);
  act(() => void showModal(id, text));
}

describe('DefaultErrorModal', () => {
  const calls: string[] = [];
  const onPressClose = () => void calls.push('close');
  const onPressButton = () => void calls.push('button');

  // The last column is the modal still visible after the press. A modal that is given a handler
  // stays open, so its owner has to hide it. With onPressClose alone, the button falls back to it,
  // hence two times "close".
  it.each<[string, DefaultErrorModalProps, string[], string]>([
    ['hides it by itself', {}, [], ''],
    ['takes one handler for both', { onPressClose }, ['close', 'close'], ModalIds.defaultError],
    ['takes two handlers', { onPressClose, onPressButton }, ['close', 'button'], ModalIds.defaultError],
  ])('%s', (_, props, expectedCalls, left) => {
    calls.length = 0;
    // Each control gets a modal of its own, since the first press may already have hidden it. The
    // calls add up over both rounds.
    for (const part of ['Close', 'Button']) {
      open(<DefaultErrorModal {...props} />, ModalIds.defaultError);
      fireEvent.press(screen.getByTestId(`defaultError_modal${part}`));
      expect(visible()).toBe(left);
      screen.unmount();
    }
    expect(calls).toEqual(expectedCalls);
  });

  // The errorMessage wins over the text given to showModal, and the generic title stands in when
  // neither says anything.
  it.each([
    [undefined, '', 'Something went wrong'],
    ['', 'No car is left', 'No car is left'],
    ['The card was refused', 'No car is left', 'The card was refused'],
  ])('with the message %j, and shown with "%s", says "%s"', (errorMessage, text, said) => {
    open(<DefaultErrorModal errorMessage={errorMessage} />, ModalIds.defaultError, text);
    expect(screen.getByTestId('defaultError_modalDescription')).toHaveTextContent(said);
  });

  // The store shows signOut here, so the modal appears only because of isForceVisible. The
  // maxHeight of the caller has to win over the modal's own style.
  it('shows under another modal’s id when it is forced to, and as high as its owner allows', () => {
    open(<DefaultErrorModal isForceVisible containerStyle={{ maxHeight: '100%' }} />, ModalIds.signOut);
    const backdrop = screen.getByTestId('defaultError_modalBody');
    const [container] = backdrop.children;
    if (!container || typeof container === 'string') throw new Error('The modal is empty.');
    expect(StyleSheet.flatten(container.props.style)).toMatchObject({ maxHeight: '100%' });
  });
});

it('stays open behind the dialler', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const dismiss = jest.fn();

  open(<ContactUsModal contactUs="+44 20" />, ModalIds.callSupport);
  // The mocked Linking calls answer with promises, so the async act lets them settle before the
  // store is read.
  await act(async () => fireEvent.press(screen.getByTestId(ContactUsTestIDs.callUsCta)));
  expect(visible()).toBe(ModalIds.callSupport);
  fireEvent.press(screen.getByTestId(ContactUsTestIDs.closeCta));
  expect(visible()).toBe('');
  screen.unmount();

  const id = ModalIds.enrollReCaptchaErrorModal;
  open(<ReCaptchaErrorModal id={id} description="" contactUs="+44 30" onModalDismissed={dismiss} />, id);
  await act(async () => fireEvent.press(screen.getByText('Call')));
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('OK'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  // Both modals dialled once, in this order, and the space in each number is kept.
  expect(dial.mock.calls).toEqual([['tel:+44 20'], ['tel:+44 30']]);
});
