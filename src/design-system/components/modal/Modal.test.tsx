/*
 * Runs the modal parts against a small store that holds the id of the visible modal. The tests
 * change that id with `showModal`, `hideModal` or a press, or take the focus from the screen, and
 * then look at what is drawn, what was reported, where the focus went or which id is left.
 * Analytics and screen reader focus are replaced by recorders, which are emptied before each test,
 * when the store is made anew as well.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Keyboard, ScrollView, Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { fakeRouter } from '@/navigation/testing';
import { hideModal, modalsReducer, showModal } from '@/state/app-slices';
import { setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { Modal, ModalControl } from '.';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside names only if they
 * start with "mock". The arrow functions in it read the array when they are called, by which time
 * it exists.
 */
const mockTracked: string[] = [];
jest.mock('@/analytics', () => ({
  trackActionForModal: (id: string) => mockTracked.push(`action ${id}`),
  trackStateForModal: (id: string) => mockTracked.push(`state ${id}`),
}));

const mockFocused = jest.fn();
jest.mock('@/platform/screen-reader-focus', () => ({
  focusScreenReader: (view: unknown) => mockFocused(view),
}));

let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  mockTracked.length = 0;
  mockFocused.mockClear();
  store = makeStore({ modal: '' }, [modalsReducer]);
  setGlobalStore(store);
});

const visible = () => selectModalVisible(store.getState());
const drawn = (children: ReactNode) => <Provider store={store}>{children}</Provider>;

// The third modal has the empty id, which is also what the store holds when nothing shows. That
// must not count as a match, so "Never" may not appear.
it('shows the one modal that the store names, and gives its title the focus each time', () => {
  render(
    drawn(
      <>
        <Modal.Root id="signOut">
          <Modal.Title title="Sign out?" />
        </Modal.Root>
        <Modal.Root id="callSupport">
          <Modal.Title title="Call us" />
        </Modal.Root>
        <Modal.Root id="">
          <Modal.Title title="Never" />
        </Modal.Root>
      </>,
    ),
  );
  const titles = () => screen.queryAllByText(/./).map(title => title.props.children);
  const seen = [titles()];
  // The second step goes from one modal straight to the other, with no hide between them.
  for (const change of [() => showModal('signOut'), () => showModal('callSupport'), () => hideModal()]) {
    act(change);
    seen.push(titles());
  }
  expect(seen).toEqual([[], ['Sign out?'], ['Call us'], []]);
  // One move of the focus for each of the two modals shown. The hide adds none.
  expect(mockFocused).toHaveBeenCalledTimes(2);
  expect(mockTracked).toEqual(['action signOut', 'state signOut', 'action callSupport', 'state callSupport']);
});

it('closes the keyboard when it shows, and leaves it to who types in it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const modal = () => drawn(<Modal.Root id="signOut" body={<TextInput />} />);
  const { rerender } = render(modal());
  expect(dismiss).not.toHaveBeenCalled();
  act(() => showModal('signOut'));
  // Drawing the open modal again, as typing in a field may do, must not dismiss a second time, or
  // the keyboard would vanish under the typist.
  rerender(modal());
  expect(dismiss).toHaveBeenCalledTimes(1);
});

it('leads a screen reader to its text where it has no title', () => {
  // Named before the first render, so the modal has to handle being visible from its mount on.
  showModal('signOut');
  render(
    drawn(
      <Modal.Root id="signOut">
        <Modal.Description takesFocus title="Signed out" />
        <Modal.Description title="See you soon" />
      </Modal.Root>,
    ),
  );
  expect(mockFocused).toHaveBeenCalledTimes(1);
});

// Parts are sorted by the type of the direct children, with nested arrays opened up. The fragment
// and `Wrapped` conceal their buttons from that, so these scroll with the body, while a
// `ModalControl` goes to the header even with a button in it. The `header` prop is ignored because
// there are children.
it('keeps titles and buttons in place while all else scrolls', () => {
  const Wrapped = () => <Modal.Button label="Wrapped" />;
  render(
    drawn(
      <Modal.Root id="" forceVisible header={<Text>Ignored</Text>}>
        {false}
        <Modal.Button label="Continue" />
        {[[<Modal.Description key="text" title="Text" />], <Modal.Title key="title" title="Title" />]}
        <Modal.Header title="Heading" />
        <>
          <Modal.Button label="Grouped" />
        </>
        <Wrapped />
        <ModalControl id="signOut">
          <Modal.Button label="Controlled" />
        </ModalControl>
      </Modal.Root>,
    ),
  );
  const texts = (root: Pick<typeof screen, 'getAllByText'>) =>
    root.getAllByText(/./).map(text => text.props.children);
  expect(texts(screen)).toEqual(['Title', 'Controlled', 'Text', 'Heading', 'Grouped', 'Wrapped', 'Continue']);
  // Header and footer stay outside the scroll view only while there is room: with a window height
  // below 500 per unit of font scale, the whole card would scroll.
  expect(texts(within(screen.UNSAFE_getByType(ScrollView)))).toEqual([
    'Text',
    'Heading',
    'Grouped',
    'Wrapped',
  ]);
});

// The second case guards other modals: a screen that loses focus may clear the store only if its
// own modal is the visible one.
it.each([
  { visibleId: 'signOut', props: {}, left: '' },
  { visibleId: 'callSupport', props: {}, left: 'callSupport' },
  { visibleId: 'signOut', props: { dismissOnNavigation: false }, left: 'signOut' },
] as const)('leaving its screen turns $visibleId into "$left" with $props', ({ visibleId, props, left }) => {
  const screenWithModal = () => drawn(<Modal.Root id="signOut" {...props} body={<Text>Body</Text>} />);
  const { rerender } = render(screenWithModal());
  act(() => showModal(visibleId));
  fakeRouter.isFocused = false;
  // The new render lets the modal take in the changed focus.
  rerender(screenWithModal());
  expect(visible()).toBe(left);
});

it('is reported again when its screen comes back', () => {
  const screenWithModal = () => drawn(<Modal.Root id="signOut" forceVisible />);
  const { rerender } = render(screenWithModal());
  for (const isFocused of [false, true]) {
    fakeRouter.isFocused = isFocused;
    rerender(screenWithModal());
  }
  // An action and a state for the first showing, nothing on leaving, and both again on the return:
  // 2 + 0 + 2.
  expect(mockTracked).toHaveLength(4);
});

// Without an `actionType` the press toggles: it hides the control's own modal if that is visible
// and otherwise shows it, even in place of another. "close" clears the store although a modal
// other than the named one is showing.
it.each([
  { props: { actionType: 'open' }, from: 'callSupport', to: 'signOut' },
  { props: { actionType: 'close' }, from: 'callSupport', to: '' },
  { props: {}, from: 'signOut', to: '' },
  { props: {}, from: 'callSupport', to: 'signOut' },
] as const)('a press with $props turns $from into "$to"', ({ props, from, to }) => {
  showModal(from);
  render(
    <ModalControl id="signOut" {...props} testID="control">
      <Modal.Close testID="own" />
    </ModalControl>,
  );
  fireEvent.press(screen.getByTestId('control'));
  expect(visible()).toBe(to);
});
