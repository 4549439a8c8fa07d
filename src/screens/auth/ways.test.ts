/*
 * Checks where a member is led after signing in and after the data collection notice. Navigation
 * is replaced by functions that write each call into mockWays, so a test sets the route params
 * with come, runs the real hook and compares the list. The store is the real one: modals, toasts
 * and the origin of joining go through it, while a few selectors are mocked to pick a case.
 */
import { act, renderHook } from '@testing-library/react-native';

import { shouldShowOneTrustBanner } from '@/analytics';
import type { RouteName } from '@/foundation/constants';
import * as navigation from '@/navigation';
import { wrapper } from '@/services/testing';
import { hideModal, hideToast } from '@/state/app-slices';
import { selectModalVisible, selectToastVisible } from '@/state/selectors/app-ui';
import { selectDNRError } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { store } from '@/state/store';
import { useDataCollectionNotice } from './DataCollectionNotice/useDataCollectionNotice';
import { useSignInSuccess } from './useSignInSuccess';

let mockScreensBelow = 0;
// Jest lifts these mocks above the imports and lets their factories use outer variables whose
// names begin with mock. The variables are read inside inner functions, thus not before they have
// been set.
jest.mock('expo-router', () => ({
  useNavigation: () => ({ getState: () => ({ index: mockScreensBelow }) }),
}));
/**
 * Holds the back callback of the latest render, so that a test can press the key by calling it.
 */
let mockPressBack: (() => boolean) | undefined;
jest.mock('@/navigation/useNativeBackHandler', () => ({
  useNativeBackHandler: (_: boolean, onGoBack: () => boolean) => void (mockPressBack = onGoBack),
}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  shouldShowOneTrustBanner: jest.fn(),
}));
jest.mock('@/state/selectors/profile-session', () => ({
  ...jest.requireActual<object>('@/state/selectors/profile-session'),
  selectDNRError: jest.fn(),
}));
jest.mock('@/state/selectors/reservation-session', () => ({
  ...jest.requireActual<object>('@/state/selectors/reservation-session'),
  tovoLoginStatus: jest.fn(),
}));

const mockWays: unknown[][] = [];
jest.mock('@/navigation', () => {
  // Records name, pathname and params. A call without an argument, as for the dashboard, gives two
  // undefined entries; resetRoutesToDashboard passes no pathname, so its second entry is undefined
  // as well.
  const way =
    (name: string) =>
    ({ pathname, params }: { pathname?: string; params?: object } = {}) =>
      void mockWays.push([name, pathname, params]);
  return {
    dismissToScreen: way('back to'),
    dismissToDashboard: way('to the dashboard'),
    navigateTo: way('on to'),
    resetRoutesToDashboard: way('start anew'),
    useLocalRouteParams: jest.fn(),
  };
});

const come = (params: Record<string, string>) =>
  jest.mocked(navigation.useLocalRouteParams).mockReturnValue(params);

// The store outlives a single test, so a modal or toast left visible would show up in the next
// one's expectations.
afterEach(() => {
  hideModal();
  // Shown, it would wait for its screen.
  hideToast('driverDetailSignInSuccess');
});

beforeEach(() => {
  // Emptied in place, because the mocked functions hold on to this very array.
  mockWays.length = 0;
  jest.spyOn(console, 'warn').mockImplementation();
});

const changed = { isSignInStatusChange: 'true' };

describe('after a sign-in the member goes on', () => {
  // With true in the first four rows, the notice is due and yet does not come between, since these
  // origins return before it is looked at. toEqual skips undefined properties, so the
  // enrollmentStep1 row need not list from. The enrollmentStep1 rows run before setJoinedKPlusFrom
  // is called here, and count on a start value that is no special origin.
  test.each<[string, boolean, unknown[]]>([
    ['ldtScreen', true, ['back to', 'ldtScreen', { successfullSignIn: 'true' }]],
    ['appPreferences', true, ['back to', 'appPreferences', changed]],
    ['myRentals', true, ['back to', 'myRentals', { ...changed, rentalType: 'Past' }]],
    ['searchForProfile', true, ['back to', 'headStart', { fromScreen: 'checkInSignIn' }]],
    ['onboarding', true, ['on to', 'dataCollectionNotice', { nextPath: 'dashboard', from: 'onboarding' }]],
    ['onboarding', false, ['start anew', undefined, changed]],
    ['enrollmentStep1', true, ['on to', 'dataCollectionNotice', { nextPath: 'dashboard' }]],
    ['enrollmentStep1', false, ['back to', 'dashboard', changed]],
  ])('from %s, with a notice due: %s', async (lastPage, isNoticeDue, way) => {
    jest.mocked(shouldShowOneTrustBanner).mockResolvedValue(isNoticeDue);
    come({ lastPage, rentalType: 'Past' });
    await renderHook(useSignInSuccess).result.current.handleSignInSuccess();
    expect(mockWays).toEqual([way]);
  });

  test.each<[RouteName, unknown[]]>([
    ['ldtScreen', ['back to', 'ldtScreen', { successfullSignIn: 'true' }]],
    ['driverDetails', ['back to', 'driverDetails', { fromSignIn: 'true' }]],
    ['onboarding', ['start anew', undefined, changed]],
    ['aboutKovaraPlus', ['back to', 'dashboard', changed]],
  ])('from joining that began at %s, being a member already', async (origin, way) => {
    jest.mocked(shouldShowOneTrustBanner).mockResolvedValue(false);
    // The last page stays enrollmentStep1 in each row, so the stored origin alone makes the
    // difference. For aboutKovaraPlus no case matches and the dashboard is the end.
    setJoinedKPlusFrom(origin);
    come({ lastPage: 'enrollmentStep1' });
    await renderHook(useSignInSuccess).result.current.handleSignInSuccess();
    expect(mockWays).toEqual([way]);
  });

  test.each([
    [true, 'dnrError', ''],
    [false, '', 'driverDetailSignInSuccess'],
  ])('from the driver details, may not rent: %s', async (mayNotRent, modal, toast) => {
    jest.mocked(selectDNRError).mockReturnValue(mayNotRent);
    come({ lastPage: 'driverDetails' });
    await renderHook(useSignInSuccess).result.current.handleSignInSuccess();
    expect(mockWays).toEqual([['back to', 'driverDetails', { fromSignIn: 'true' }]]);
    // Exactly one of the two may show: the modal for a member who may not rent, the toast for the
    // others.
    expect([selectModalVisible(store.getState()), selectToastVisible(store.getState())]).toEqual([
      modal,
      toast,
    ]);
  });
});

describe('after the notice the user goes on', () => {
  const join = ['back to', 'dashboard', { joinNow: 'true' }];

  test.each([
    [{ nextPath: 'dashboard', from: 'onboarding' }, ['start anew', undefined, changed]],
    [{ nextPath: 'enrollmentStep1' }, join],
    [{ nextPath: 'dashboard' }, ['to the dashboard', undefined, undefined]],
  ])('to where they were heading: %j', async (params, way) => {
    come(params);
    const { result } = renderHook(useDataCollectionNotice, { wrapper });
    await act(result.current.handleContinue);
    expect(mockWays).toEqual([way]);
  });

  // Joining wins over the settings: with enrollmentStep1 ahead, both buttons of the notice lead to
  // the same place.
  test.each([
    [{ nextPath: 'dashboard' }, ['on to', 'privacyOptions', { backAction: 'dashboard' }]],
    [{ nextPath: 'enrollmentStep1' }, join],
  ])('to the privacy settings, unless they join: %j', async (params, way) => {
    come(params);
    const { result } = renderHook(useDataCollectionNotice, { wrapper });
    await act(result.current.handleChangePrivacySettings);
    expect(mockWays).toEqual([way]);
  });
  // An undefined way means that the callback must answer false and move nowhere. A member with one
  // screen below is led to the dashboard and the answer is true; with none below, or as a guest,
  // it is false.
  test.each([
    ['a member who comes from the sign-in form', true, 1, ['to the dashboard', undefined, undefined]],
    ['a guest who came from there', false, 1, undefined],
    ['a member who has just started the app', true, 0, undefined],
  ])('the back key leads %s on: %p', (_, isSignedIn, screensBelow, way) => {
    jest.mocked(tovoLoginStatus).mockReturnValue(isSignedIn);
    mockScreensBelow = screensBelow;
    come({ nextPath: 'dashboard' });
    renderHook(useDataCollectionNotice, { wrapper });
    expect([mockPressBack?.(), mockWays]).toEqual([way !== undefined, way ? [way] : []]);
  });
  test('no more when they went back while their answer was saved', async () => {
    come({ nextPath: 'dashboard' });
    const { result, unmount } = renderHook(useDataCollectionNotice, { wrapper });
    let saved: Promise<void> | undefined;
    // The promise is kept and not awaited, so that unmounting falls between the press and the end
    // of saving. The void makes act return at once and not wait for it.
    act(() => void (saved = result.current.handleContinue()));
    unmount();
    await saved;
    expect(mockWays).toEqual([]);
  });
});
