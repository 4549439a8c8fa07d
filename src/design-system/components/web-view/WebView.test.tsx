import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle, type ReactElement } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import type { WebViewProps as PhoneWebViewProps } from '@/platform/web-view';
import { hideModal, modalsReducer, showModal } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { AboutToLeaveAppModal, testIds } from '../leave-app-modal/AboutToLeaveAppModal';
import { ModalBody } from '../modal/ModalBody';
import { ModalWebView, WebView, WebViewTestID, type WebViewProps } from '.';

/** What was asked of the phone and of the page. */
const mockCalls: string[] = [];
/**
 * The back listener registered last; tests call it as the back key would.
 */
let mockPressBack: () => boolean;

// Jest lifts these mocks above the imports and lets their factories use outer variables only when
// the names start with "mock".
jest.mock('@/foundation/links', () => ({
  openUrl: async (url: string) => void mockCalls.push(`open ${url}`),
}));
jest.mock('@/platform/dialogs', () => ({
  showDialog: ({ title }: { title: string }) => void mockCalls.push(title),
}));
jest.mock('@/platform/back-press', () => ({
  onBackPress: (listener: () => boolean) => {
    mockPressBack = listener;
    return () => undefined;
  },
}));

/**
 * Passes its props on to a plain view, where `page` can read them, and offers the ref methods that
 * the component calls on the phone's view.
 */
function MockPhoneWebView({ ref, ...props }: PhoneWebViewProps) {
  useImperativeHandle(ref, () => ({
    goBack: () => mockCalls.push('back'),
    stopLoading: () => mockCalls.push('stop'),
    injectJavaScript: script => mockCalls.push(script),
  }));
  return <View {...props} />;
}
jest.mock('@/platform/web-view', () => ({
  // The arrow puts off the lookup of `MockPhoneWebView` until something is drawn, by which time it
  // is defined.
  WebView: (props: PhoneWebViewProps) => <MockPhoneWebView {...props} />,
}));

beforeEach(() => {
  // Emptied in place, because the mocks hold on to this same array.
  mockCalls.length = 0;
});

function show(element: ReactElement) {
  const store = makeStore({ modal: '' }, [modalsReducer]);
  // `showModal`, `hideModal` and `globalState` are called without a store, so they need to reach
  // the one that the provider gives to the components.
  setGlobalStore(store);
  render(<Provider store={store}>{element}</Provider>);
}

/**
 * Read anew at each call, so that a handler from an earlier render is never used.
 */
const page = () => screen.getByTestId(WebViewTestID).props as PhoneWebViewProps;
/**
 * Asks the component whether a url may load, as the phone does before a page opens. Undefined
 * means that it gave no handler.
 */
function ask(url: string): boolean | undefined {
  let answer: boolean | undefined;
  act(() => {
    answer = page().shouldLoad?.(url);
  });
  return answer;
}
const isAsking = () => screen.queryByTestId(testIds.component) !== null;

/**
 * `uri`, `inside` and `document` share a host, as do `outside` and `policies`. Within each group
 * only the path differs, so a different outcome comes from the path.
 */
const uri = 'https://www.kovara.example/en/help/faqs.html';
const inside = 'https://www.kovara.example/en/terms.html';
const outside = 'https://outside.example/terms.html';
const policies = 'https://outside.example/policies/rental.html';
const document = 'https://www.kovara.example/terms.pdf';
const refuseAll = () => false;

// Each row holds a name, the props, the url asked for, the answer, and what is opened outside the
// view. A false answer with an empty list means that the link goes nowhere.
it.each<[string, WebViewProps, string, boolean, string[]]>([
  ['a page of a known host', { uri }, inside, true, []],
  ['a page that the screen refuses', { uri, onShouldStartLoadWithRequest: refuseAll }, inside, false, []],
  ['an unknown host', { uri }, outside, false, []],
  ['an unknown host without the check', { uri, validateDomains: false }, outside, true, []],
  ['policies elsewhere', { uri }, policies, false, [`open ${policies}`]],
  ['policies that the screen refuses', { uri, onShouldStartLoadWithRequest: refuseAll }, policies, false, []],
  ['policies for another app', { uri }, 'intent://policies', false, []],
  ['a link in HTML', { html: '<p>' }, outside, true, []],
  [
    'a link in HTML that the screen refuses',
    { html: '<p>', handleShouldStartLoad: refuseAll },
    outside,
    false,
    [],
  ],
])('judges %s', (_, props, url, isAllowed, calls) => {
  show(<WebView {...props} />);
  expect(ask(url)).toBe(isAllowed);
  expect(mockCalls).toEqual(calls);
  expect(isAsking()).toBe(false);
});

it('asks each time before it leaves for a document', async () => {
  // The screen refuses everything here, yet the question still comes: for a document it doesn't
  // depend on the screen's own check.
  show(<WebView uri={uri} validateDomains={false} onShouldStartLoadWithRequest={refuseAll} />);
  expect(ask(document)).toBe(false);
  fireEvent.press(screen.getByTestId(testIds.cancelCta));
  expect([isAsking(), mockCalls]).toEqual([false, []]);

  for (const _ of ['first', 'again']) {
    ask(document);
    expect(isAsking()).toBe(true);
    // `openUrl` is async here, so the awaited `act` lets its promise settle before the test looks
    // again.
    await act(async () => fireEvent.press(screen.getByTestId(testIds.continueCta)));
    expect(isAsking()).toBe(false);
  }
  expect(mockCalls).toEqual([`open ${document}`, `open ${document}`]);
});

it('keeps questions and answers among themselves, with one notice for each attempt', () => {
  show(<WebView uri={uri} option="faq" />);
  const tell = (url: string, loading: boolean) =>
    page().onNavigationStateChange?.({ url, loading, canGoBack: false });
  const notices = () => mockCalls.filter(call => call === 'This link is not available in the app.').length;

  // The first page reports its own load too, and that must not count as following a link.
  tell(uri, true);
  expect(mockCalls).toEqual([]);
  // One attempt reports twice, as loading and as loaded, but may add only one notice. The second
  // round shows that a repeat of the same link is told again.
  for (const attempt of [1, 2]) {
    ask(inside);
    tell(inside, true);
    tell(inside, false);
    expect(notices()).toBe(attempt);
  }
  expect(mockCalls).toContain('stop');
});

it('leaves the changes of a page to the screen that wants them', () => {
  const onNavigationStateChange = jest.fn();
  show(<WebView uri={uri} option="faq" onNavigationStateChange={onNavigationStateChange} />);
  const state = { url: inside, loading: true, canGoBack: false };
  page().onNavigationStateChange?.(state);
  // Besides the state the screen gets a ref to the view. The empty list then shows that neither
  // the notice nor the stop happened.
  expect(onNavigationStateChange).toHaveBeenCalledWith(state, { current: expect.anything() });
  expect(mockCalls).toEqual([]);
});

it('adds its scripts after every load, and hears when a page unloads', () => {
  const onBeforeUnload = jest.fn();
  show(<WebView uri={uri} option="paymentMethod" onBeforeUnload={onBeforeUnload} />);
  page().onLoad?.();
  page().onLoad?.();
  // A new page has lost the scripts of the one before, so two loads give the same pair twice, in
  // the same order.
  expect(mockCalls).toEqual(
    [/beforeunload/, /hpp-body/, /beforeunload/, /hpp-body/].map(part => expect.stringMatching(part)),
  );
  page().onMessage?.('something else');
  expect(onBeforeUnload).not.toHaveBeenCalled();
  page().onMessage?.('beforeunload');
  expect(onBeforeUnload).toHaveBeenCalledTimes(1);
});

it('tells once that a page does not come, and shows it as soon as it may', () => {
  show(<WebView uri={uri} />);
  const fail = () => act(() => page().onError?.());
  const isThere = () => screen.queryByTestId(WebViewTestID) !== null;
  const message = () => selectModalVisible(globalState());

  fail();
  expect([isThere(), message()]).toEqual([false, 'networkErrorModal']);
  // Closing the message is what brings the page back. The second failure then takes the page away
  // without a message.
  act(() => void hideModal());
  expect(isThere()).toBe(true);
  fail();
  expect([isThere(), message()]).toEqual([false, '']);
});

it('shows a page that the phone has ended anew, once by itself, then when people ask for it', () => {
  jest.useFakeTimers();
  show(<WebView uri={uri} />);
  /** Whether another view takes the place of the one that ends, and what people read. */
  const end = () => {
    const old = screen.getByTestId(WebViewTestID);
    act(() => page().onGone?.());
    // Runs all timers that the end of the page has started before the test looks for a new view.
    act(() => void jest.runAllTimers());
    const next = screen.queryByTestId(WebViewTestID);
    return [next !== null && next !== old, selectModalVisible(globalState())];
  };

  // The first end is repaired without a word; the second leaves no view and shows the message.
  expect(end()).toEqual([true, '']);
  expect(end()).toEqual([false, 'mainFallbackErrorModal']);
  act(() => void hideModal());
  // `end` starts by getting the view and would throw without one, so this call also proves that
  // closing the message drew the page again.
  expect(end()).toEqual([false, '']);
  jest.useRealTimers();
});

it.each<[string, WebViewProps]>([
  ['pages', { uri }],
  ['HTML', { html: '<p>' }],
])('goes back through %s with the back key, then leaves the key to the app', (_, props) => {
  show(<WebView {...props} />);
  // False leaves the key to the app. The listener follows the last `canGoBack` that the page
  // reported, and before any report there is nothing to go back to.
  expect(mockPressBack()).toBe(false);
  const tell = (canGoBack: boolean) =>
    page().onNavigationStateChange?.({ url: inside, loading: false, canGoBack });
  tell(true);
  expect(mockPressBack()).toBe(true);
  expect(mockCalls).toEqual(['back']);
  tell(false);
  expect(mockPressBack()).toBe(false);
  expect(mockCalls).toEqual(['back']);
});

it('opens documents, mail and phone calls from within a modal without a question', () => {
  show(<ModalWebView content="<p>Hi</p>" />);
  // All four are kept out of the view, but `intent:` is missing from the calls below: it is
  // refused and not opened either.
  for (const url of [document, 'mailto:help@kovara.example', 'tel:1', 'intent://terms.pdf'])
    expect(ask(url)).toBe(false);
  expect(ask(outside)).toBe(true);
  expect(isAsking()).toBe(false);
  expect(mockCalls).toEqual([`open ${document}`, 'open mailto:help@kovara.example', 'open tel:1']);
});

it('lets the screen ask the question while a modal shows HTML', () => {
  show(
    <>
      <ModalBody id="uciTermsModal">
        <ModalWebView content="<p>Hi</p>" />
      </ModalBody>
      <AboutToLeaveAppModal onContinuePress={jest.fn()} />
    </>,
  );
  act(() => void showModal('uciTermsModal'));
  expect(page().source).toEqual({ html: expect.stringContaining('<p>Hi</p>') });
  // This takes the place of the terms modal in the store, and the question must show although the
  // HTML was open a moment before.
  act(() => void showModal('aboutToLeaveApp'));
  expect(isAsking()).toBe(true);
});
