import { renderHook } from '@testing-library/react-native';

import { useCallUnderLoader, type CallUnderLoader, type LoaderHost } from './useCallUnderLoader';

/** For tests without a router: `jest.mock('expo-router', () => ({ useNavigation: () => mockScreen }))`. */
export const mockScreen = { isFocused: () => true, addListener: () => () => {} };

/** What a screen's handlers get. */
export const callUnderLoader = (host: LoaderHost): CallUnderLoader =>
  renderHook(() => useCallUnderLoader(host)).result.current;
