// The phone of the unit tests: a British one with a connection, which grants whatever it is asked for. A test that
// needs another answer gives it to the library's function, or replaces the whole adapter in src/platform/.

const mockPermission = async () => ({
  status: 'granted',
  granted: true,
  canAskAgain: true,
  expires: 'never',
});

jest.mock('react-native-mmkv', () => require('./react-native-mmkv'));
jest.mock('expo-secure-store', () => require('./expo-secure-store'));
jest.mock('expo-notifications', () => require('./expo-notifications'));

jest.mock('expo-application', () => ({ nativeApplicationVersion: '8.1.0', nativeBuildVersion: '1' }));
jest.mock('expo-device', () => ({ osVersion: '14' }));

jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: jest.fn(async () => true),
  setOptions: jest.fn(),
  hide: jest.fn(),
}));

jest.mock('expo-localization', () => ({
  getLocales: jest.fn(() => [
    {
      languageTag: 'en-GB',
      languageCode: 'en',
      languageScriptCode: null,
      regionCode: 'GB',
      languageRegionCode: 'GB',
      currencyCode: 'GBP',
      currencySymbol: '£',
      languageCurrencyCode: 'GBP',
      languageCurrencySymbol: '£',
      decimalSeparator: '.',
      digitGroupingSeparator: ',',
      textDirection: 'ltr',
      measurementSystem: 'uk',
      temperatureUnit: 'celsius',
    },
  ]),
  getCalendars: jest.fn(() => [
    { calendar: 'gregory', uses24hourClock: true, firstWeekday: 2, timeZone: 'Europe/London' },
  ]),
}));

jest.mock('expo-network', () => ({
  getNetworkStateAsync: jest.fn(async () => ({ isConnected: true, isInternetReachable: true, type: 'WIFI' })),
  addNetworkStateListener: jest.fn(() => ({ remove: () => undefined })),
}));

jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getForegroundPermissionsAsync: jest.fn(mockPermission),
  requestForegroundPermissionsAsync: jest.fn(mockPermission),
  getBackgroundPermissionsAsync: jest.fn(mockPermission),
  requestBackgroundPermissionsAsync: jest.fn(mockPermission),
  getCurrentPositionAsync: jest.fn(async () => ({
    coords: { latitude: 51.5, longitude: -0.1 },
    timestamp: 0,
  })),
}));

jest.mock('expo-camera', () => ({
  CameraView: require('react-native').View,
  Camera: {
    getCameraPermissionsAsync: jest.fn(mockPermission),
    requestCameraPermissionsAsync: jest.fn(mockPermission),
  },
}));

jest.mock('expo-media-library', () => ({
  getPermissionsAsync: jest.fn(mockPermission),
  requestPermissionsAsync: jest.fn(mockPermission),
  Asset: { create: jest.fn(async () => ({})) },
}));

jest.mock('react-native-view-shot', () => ({
  captureRef: jest.fn(async () => 'file:///receipt.png'),
  releaseCapture: jest.fn(),
}));

jest.mock('expo-calendar', () => ({
  ...jest.requireActual('expo-calendar'),
  getCalendarPermissions: jest.fn(mockPermission),
  requestCalendarPermissions: jest.fn(mockPermission),
  getCalendars: jest.fn(async () => []),
  listEvents: jest.fn(async () => []),
  createCalendar: jest.fn(async () => ({ id: '1' })),
  ExpoCalendar: { get: jest.fn(async () => ({ createEvent: jest.fn(async () => ({})) })) },
}));

jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  hasHardwareAsync: jest.fn(async () => false),
  isEnrolledAsync: jest.fn(async () => false),
  supportedAuthenticationTypesAsync: jest.fn(async () => []),
  authenticateAsync: jest.fn(async () => ({ success: false, error: 'not_available' })),
}));

// Whoever is asked for a date confirms the one that the dialog opens with.
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(({ value, onValueChange }) => onValueChange({}, value)) },
}));

// The framework's own phone has its text at twice its size.
const { Dimensions } = require('react-native');
Dimensions.set({ window: { ...Dimensions.get('window'), fontScale: 1 } });

// Nothing moves on it, so what waits for the end of an animation begins at once.
global.requestIdleCallback = task => void task();

// A busy machine is many times as slow as a free one, and the library gives up after a second.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 30_000 });
  return library;
});

// A router that only notes the ways, for `fakeRouter` to tell.
jest.mock('expo-router', () => require('@/navigation/testing').fakePackage);
jest.mock('@/navigation/routes', () => require('@/navigation/testing').fakeRoutes);
beforeEach(() => require('@/navigation/testing').renewRouter());
jest.mock('expo-router/testing-library', () => {
  if (require('expo-router').Stack) return jest.requireActual('expo-router/testing-library');
  throw new Error("To draw with the real router, begin the test with jest.unmock('expo-router').");
});

// Views that only a phone can draw.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/keyboard', () => require('../src/platform/keyboard/index.web'));
jest.mock('react-native-webview', () => {
  const { View } = require('react-native');
  return { __esModule: true, default: View, WebView: View };
});
jest.mock('react-native-maps', () => {
  const { View } = require('react-native');
  return { __esModule: true, default: View, MapView: View, Marker: View };
});
