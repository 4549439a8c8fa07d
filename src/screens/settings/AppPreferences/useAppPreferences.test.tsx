/*
 * Checks which modal the hook leaves visible at once and which after 200 ms, for combinations of
 * sign-in parameter, DNR error and e-mail flag. `visit` sets the situation, installs a fresh store
 * both globally and through the provider, and renders the hook. The mocks read the situation at
 * each call, so a parameter cleared by the hook is gone at the next render. Fake timers carry the
 * delay.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { fakeRouter } from '@/navigation/testing';
import { modalsReducer } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppPreferences } from './useAppPreferences';

interface Situation {
  signedIn?: boolean;
  mayNotRent?: boolean;
  needsEmail?: boolean;
}
let mockNow: Situation;
/**
 * Built once, so the mocked selector returns the same reference for the same situation and not a
 * seemingly changed value each time.
 */
const mockContacts = [{ shouldUpdateEmail: false }, { shouldUpdateEmail: true }];

jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => (mockNow.signedIn ? { isSignInStatusChange: 'true' } : {}),
  setRouteParams: () => (mockNow = { ...mockNow, signedIn: false }),
}));
jest.mock('@/state/selectors/profile-session', () => ({
  selectDNRError: () => !!mockNow.mayNotRent,
  selectContactInformation: () => mockContacts[mockNow.needsEmail ? 1 : 0],
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const visible = () => selectModalVisible(globalState());

function visit(situation: Situation) {
  mockNow = situation;
  fakeRouter.isFocused = true;
  const store = makeStore({ modal: '' }, [modalsReducer]);
  setGlobalStore(store);
  return renderHook(useAppPreferences, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
}

const email = 'dupeEmailAppSettings';
const notice = 'appPreferenceDnrError';

// With all three flags set, the e-mail modal is there at 0 ms and the notice has replaced it at
// 200 ms. A DNR error without the sign-in parameter shows nothing.
test.each<[Situation, atOnce: string, later: string]>([
  [{ signedIn: true }, '', ''],
  [{ mayNotRent: true }, '', ''],
  [{ needsEmail: true }, email, email],
  [{ signedIn: true, mayNotRent: true }, '', notice],
  [{ signedIn: true, mayNotRent: true, needsEmail: true }, email, notice],
])('with %j it shows "%s", then "%s"', (situation, atOnce, later) => {
  visit(situation);
  expect(visible()).toBe(atOnce);
  act(() => jest.advanceTimersByTime(200));
  expect(visible()).toBe(later);
});

test('says nothing over the next screen, and the notice only once', () => {
  const screen = visit({ signedIn: true, mayNotRent: true });
  const focus = (isFocused: boolean) => {
    fakeRouter.isFocused = isFocused;
    screen.rerender({});
    act(() => jest.advanceTimersByTime(200));
  };
  focus(false);
  expect(visible()).toBe('');
  focus(true);
  expect(visible()).toBe(notice);
  // The fresh store starts without a modal, so a second notice could not hide behind the first.
  setGlobalStore(makeStore({ modal: '' }, [modalsReducer]));
  focus(false);
  focus(true);
  expect(visible()).toBe('');
});
