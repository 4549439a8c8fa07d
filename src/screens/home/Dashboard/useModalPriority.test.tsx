/*
 * Checks which modal wins when several are due, against the real store with a mocked router and
 * tracking. Each test writes a whole situation with set, mounts the hook with open and reads the
 * visible modal back from the store. Fake timers stand in for the delay of the rental warning, and
 * focus decides whether the dashboard is in view.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { trackActionForAdobe } from '@/analytics';
import type { KeyPath } from '@/client-library';
import { setNuviState } from '@/client-library/actions/nuvi-state';
import {
  hideModal,
  setPromotionModalStateStatus,
  setTOUModalNeedsToBeSeen,
  toggleModal,
} from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { setIsDeeplinkTriggered } from '@/state/slices/account';
import { store } from '@/state/store';
import { useModalPriority } from './useModalPriority';

/**
 * The mocked router hands out this same object, so set can change the parameter between tests.
 * Jest lets a mock factory use an outer variable only when its name starts with "mock".
 */
const mockParams = { isSignInStatusChange: '' };

jest.mock('expo-router', () => ({
  useIsFocused: jest.fn(() => true),
  useLocalSearchParams: () => mockParams,
}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: jest.fn(),
}));

interface World {
  terms?: boolean;
  signedIn?: boolean;
  dnr?: boolean;
  email?: boolean;
  promotion?: boolean;
  /** The code of what the server said about a link. */
  link?: string;
}

/**
 * The type comes from the path alone, so a value that doesn't fit it fails to compile.
 */
function put<T>(path: KeyPath<T>, value: NoInfer<T>): void {
  globalDispatch(setNuviState(path, value));
}
const messages = (code?: string) => (code === undefined ? [] : [{ code, message: 'No' }]);

/**
 * What a test leaves out is written as absent or false, so nothing survives from the test before
 * in the shared store.
 */
function set({ terms = false, signedIn = false, dnr, email = false, promotion = false, link }: World): void {
  mockParams.isSignInStatusChange = String(signedIn);
  setTOUModalNeedsToBeSeen(terms);
  setPromotionModalStateStatus(promotion);
  setIsDeeplinkTriggered(link !== undefined);
  put(key('nuvi.session.tovo.logged_in'), signedIn);
  put(key('nuvi.session.tovo.reservation.pre_selected.messages'), messages(link));
  put(key('nuvi.session.prax.profile.messages'), messages(dnr ? 'TARQ_LOGIN_ACCOUNT_ERROR' : undefined));
  put(key('nuvi.session.prax.profile.additional_data.email_update_required'), email);
}

const shown = () => selectModalVisible(globalState());
const withStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const open = () => renderHook(useModalPriority, { wrapper: withStore });
const focus = (isFocused: boolean) => jest.mocked(useIsFocused).mockReturnValue(isFocused);

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(trackActionForAdobe).mockClear();
  focus(true);
  hideModal();
});

// The rows pin the order: a link goes before a promotion, and a missing e-mail address goes before
// the rental warning even when both are due.
test.each<[what: string, world: World, modal: string, mayDealsShow: boolean]>([
  ['nothing while new terms wait', { terms: true, promotion: true }, '', false],
  ['a promotion', { promotion: true }, 'promotionModal', false],
  ['a refused link before a promotion', { link: 'EXPIRED', promotion: true }, 'dashboardErrorModal', false],
  ['whom to call, for a return that can not be changed', { link: 'ZOMQPV00150' }, 'extendRentalModal', false],
  [
    'the missing e-mail address after a sign-in',
    { signedIn: true, dnr: true, email: true },
    'dupeEmailDashboard',
    false,
  ],
  [
    'that the member may not rent, after a sign-in',
    { signedIn: true, dnr: true, promotion: true },
    'dashboardDnrError',
    false,
  ],
  ['the deals when there is nothing else', { signedIn: true }, '', true],
])('shows %s', (_, world, modal, mayDealsShow) => {
  set(world);
  const { result } = open();
  // Exactly the delay of the rental warning; the other modals are there without it.
  act(() => jest.advanceTimersByTime(200));
  expect([shown(), result.current.showDealsModal]).toEqual([modal, mayDealsShow]);
});

test('goes on only after the message about a link was closed, and then once', () => {
  set({ link: 'EXPIRED', promotion: true });
  open();
  expect(shown()).toBe('dashboardErrorModal');
  // Closing ends the hold. The link no longer counts as triggered by then, so the promotion is
  // next.
  act(() => hideModal());
  expect(shown()).toBe('promotionModal');
  act(() => hideModal());
  expect(shown()).toBe('');
});

test.each([
  [{ signedIn: true, email: true }, 'dupeEmailDashboard'],
  [{ link: 'EXPIRED', promotion: true }, 'promotionModal'],
])('with %j, closing the phone modal that took the place of a question brings %s', (world, next) => {
  set(world);
  open();
  // Replaces the open question and raises the count of interruptions from 0 to 1, which makes the
  // hook decide anew. The e-mail question returns, but the link was already told, so the promotion
  // takes its place.
  act(() => toggleModal('callSupport'));
  expect(shown()).toBe('callSupport');
  act(() => hideModal());
  expect(shown()).toBe(next);
  act(() => hideModal());
  expect(shown()).toBe('');
});

test('waits while the user is elsewhere', () => {
  focus(false);
  set({ signedIn: true, dnr: true });
  const { rerender } = open();
  act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toBe('');

  // Leaving within the delay is no answer either.
  for (const isFocused of [true, false, true]) {
    focus(isFocused);
    rerender({});
    // Focus lasts 150 ms, is lost for 150 and comes back for 150. The delay starts over each time,
    // so the warning needs the last 50 ms to reach 200.
    act(() => jest.advanceTimersByTime(150));
  }
  expect(shown()).toBe('');
  act(() => jest.advanceTimersByTime(50));
  expect(shown()).toBe('dashboardDnrError');
  // The timer was started twice, but only the one that ran out is tracked.
  expect(trackActionForAdobe).toHaveBeenCalledTimes(1);
});
