/*
 * Checks that both ways out of the welcome page, its button and the native back key, lead to the
 * same place for a given origin and clear the draft, the origin and the stored credentials.
 * Navigation is replaced by a list of calls; the store is the real one.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { ENROLLMENT_ENTRY_KEY, getStoredCredentials, setStoredCredentials } from '@/foundation/storage';
import { selectEnrollmentInfo, selectJoinedKPlusFrom } from '@/state/selectors/app-ui';
import { setDLInfo, setJoinedKPlusFrom } from '@/state/slices/account';
import { store } from '@/state/store';
import { useEnrollmentWelcome } from './useEnrollmentWelcome';

/**
 * Jest lifts its mocks above the other code and lets their factories reach outer variables only if
 * the names begin with "mock".
 */
const mockWays: unknown[][] = [];
// The hook should pass on exactly this navigation object, which the 'reset' row below looks for.
jest.mock('expo-router', () => ({ useNavigation: () => 'own' }));
jest.mock('@/navigation', () => ({
  dismissToDashboard: () => mockWays.push(['dashboard']),
  dismissToScreen: ({ pathname, params }: { pathname: string; params: object }) =>
    mockWays.push([pathname, params]),
  resetRoutesToDashboard: ({ navigation }: { navigation: unknown }) => mockWays.push(['reset', navigation]),
}));
let mockPressBack: () => boolean;
jest.mock('@/navigation/useNativeBackHandler', () => ({
  useNativeBackHandler: (_: boolean, onGoBack: () => boolean) => {
    mockPressBack = onGoBack;
  },
}));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it.each([
  ['driverDetails', ['driverDetails', { fromSignIn: 'true' }]],
  ['ldtScreen', ['ldtScreen', { successfullSignIn: 'true' }]],
  ['onboarding', ['reset', 'own']],
  ['signIn', ['dashboard']],
  ['', ['dashboard']],
] as const)('leads from "%s" back to %j, and forgets what was typed', (origin, way) => {
  // The first way out empties the store, so origin, draft and credentials are filled in again for
  // the second.
  for (const leave of ['button', 'back key']) {
    mockWays.length = 0;
    setJoinedKPlusFrom(origin);
    setDLInfo({ first_name: 'Ana' });
    setStoredCredentials({ password: 'Secret123' }, ENROLLMENT_ENTRY_KEY);
    const { result } = renderHook(useEnrollmentWelcome, { wrapper });
    act(() => void (leave === 'button' ? result.current.handleLetsGetStarted() : mockPressBack()));
    expect(mockWays).toEqual([way]);
    expect(selectJoinedKPlusFrom(store.getState())).toBe('');
    expect(selectEnrollmentInfo(store.getState()).first_name).toBeUndefined();
    expect(getStoredCredentials(ENROLLMENT_ENTRY_KEY)).toBeNull();
  }
});
