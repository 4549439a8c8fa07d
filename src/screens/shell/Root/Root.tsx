import { useNavigationContainerRef, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { StatusBar, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

// A toast that stands nowhere must not wait for the first one that does.
import '@/design-system/components/toast/missing-toasts';
import { loadFonts, ThemeProvider } from '@/design-system/theme';
import { initializeLogs } from '@/foundation/log';
import { NavigationHistoryProvider } from '@/hooks/navigation-history';
import { startApp } from '@/hooks/start-up';
import { useInitializers } from '@/hooks/useInitializers';
import { startNavigation } from '@/navigation';
import { KNotification } from '@/notifications';
import { getLaunchAddress, onLink } from '@/platform/app';
import { KeyboardProvider } from '@/platform/keyboard';
import { hideSplash, holdSplash } from '@/platform/splash';
import { HonestTaps } from '@/platform/taps';
import { handleUnhandledRejections } from '@/platform/unhandled-rejections';
import { store } from '@/state/store';
import { AppModals } from '../modals/AppModals';
import { useShowTermsOfUseModal } from '../terms-of-use/useShowTermsOfUseModal';
import { RootStack } from './RootStack';
import { fillAppPorts } from './fill-app-ports';
import { openLaunchLink, openLink } from './open-launch-link';
import { styles } from './styles';
import { tellUnhandledFailure } from './unhandled-failures';
import { useBackgroundLock } from './useBackgroundLock';

export { ErrorBoundary } from './ErrorBoundary';

const SPLASH_FADE_MS = 1000;

/** Every other screen opens above the first route, so that there is a way back. */
export const unstable_settings = { initialRouteName: 'index' };

if (__DEV__) initializeLogs();
holdSplash(SPLASH_FADE_MS);
loadFonts();
fillAppPorts();
KNotification.init();
handleUnhandledRejections(tellUnhandledFailure);
// The server answers while React prepares the first frame.
void startApp();

/** Everything that stands around all screens. */
export function Root() {
  return (
    <Provider store={store}>
      <App />
    </Provider>
  );
}

/** Nothing until the app has started; the splash screen stays up that long. */
function App() {
  const isReady = useInitializers();
  useEffect(() => void getLaunchAddress().then(openLaunchLink), []);
  useEffect(() => onLink(openLink), []);
  useEarlyNavigation(isReady);
  useBackgroundLock();
  useShowTermsOfUseModal();
  if (!isReady) return null;

  return (
    <GestureHandlerRootView style={styles.fill}>
      <HonestTaps>
        <ThemeProvider>
          <KeyboardProvider>
            <SafeAreaProvider>
              <StatusBar barStyle="light-content" />
              <View onLayout={hideSplash} />
              <NavigationHistoryProvider>
                <RootStack />
                <AppModals />
              </NavigationHistoryProvider>
            </SafeAreaProvider>
          </KeyboardProvider>
        </ThemeProvider>
      </HonestTaps>
    </GestureHandlerRootView>
  );
}

/** What was asked for during the start opens once the first route has led on: so there is a way back from it. */
function useEarlyNavigation(isReady: boolean): void {
  const container = useNavigationContainerRef();
  // Not by the path: that of a group which leads on before it has drawn a page is the same.
  const segments: readonly string[] = useSegments();
  const isOnIndex = segments.length === 0;
  useEffect(() => {
    if (!isReady || isOnIndex) return undefined;
    // The browser takes two steps at once for one, and would forget the first.
    const timer = setTimeout(() => startNavigation(container));
    return () => clearTimeout(timer);
  }, [isReady, isOnIndex, container]);
}
