/*
 * Measures our whole app against something smaller or easier: how soon its first screen can be
 * used, what a missing connection costs at the start, and how large its bundles are. The figures
 * are ratios, so 1 means no difference from the base. The rows share the builds that getBuilds
 * makes once, and only the frame is built apart. Small apps are all written to the same folder,
 * which is emptied first, so rows that build must not run at the same time.
 */
import { buildSmallApp, EMPTY_APP_TEXT, EMPTY_SCREEN, getBuilds, sizeOf } from '../builds';
import type { Row } from '../row';
import { compareStarts } from '../starts';

const unit = '× empty app';

export const rows: Row[] = [
  {
    name: 'first usable screen',
    unit,
    goal: 2.7,
    measure: async () => compareFirstScreen((await getBuilds()).empty),
  },
  {
    name: 'first usable screen',
    unit: '× empty frame',
    goal: 1.3,
    measure: async () => compareFirstScreen(await buildFrame()),
  },
  { name: 'first start offline', unit: '× online', goal: 1.3, measure: () => compareOffline('WELCOME!') },
  {
    name: 'later start offline',
    unit: '× online',
    goal: 1.3,
    measure: () => compareOffline('SIGN IN', true),
  },
  { name: 'web bundle', unit, measure: () => compareSizes('.js') },
  { name: 'Android bundle', unit, measure: () => compareSizes('.hbc') },
];

async function compareFirstScreen(base: string): Promise<number> {
  const { own } = await getBuilds();
  return compareStarts({ build: own, text: 'Continue as guest' }, { build: base, text: EMPTY_APP_TEXT });
}

async function compareOffline(text: string, again = false): Promise<number> {
  const { own: build } = await getBuilds();
  // Build, text and again are the same on both sides, so only the missing connection tells them
  // apart.
  return compareStarts({ build, text, again, offline: true }, { build, text, again });
}

/**
 * The group (drawer) is no part of the address, so /dashboard leads to '(drawer)/dashboard', and
 * the empty text shows inside the drawer's layout.
 */
const TO_DASHBOARD = `
  import { Redirect } from 'expo-router';
  export default () => <Redirect href="/dashboard" />;`;

/** What stands around the app's screens, with an empty dashboard inside: no start-up, no calls. */
const buildFrame = () =>
  buildSmallApp('frame', TO_DASHBOARD, '', {
    _layout: `
      import { Stack } from 'expo-router';
      import { GestureHandlerRootView } from 'react-native-gesture-handler';
      import { KeyboardProvider } from 'react-native-keyboard-controller';
      import { SafeAreaProvider } from 'react-native-safe-area-context';
      import { Provider } from 'react-redux';
      import { ThemeProvider } from '@/design-system/theme';
      import { store } from '@/state/store';
      import { NavigationHistoryProvider } from '@/hooks/navigation-history';

      export default () => (
        <Provider store={store}>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <ThemeProvider>
              <KeyboardProvider>
                <SafeAreaProvider>
                  <NavigationHistoryProvider>
                    <Stack screenOptions={{ headerShown: false }} />
                  </NavigationHistoryProvider>
                </SafeAreaProvider>
              </KeyboardProvider>
            </ThemeProvider>
          </GestureHandlerRootView>
        </Provider>
      );`,
    '(drawer)/_layout': `export { DrawerLayout as default } from '@/screens/home/Drawer/DrawerLayout';`,
    '(drawer)/dashboard': EMPTY_SCREEN,
  });

async function compareSizes(ending: string): Promise<number> {
  const { own, empty } = await getBuilds();
  // Both sums cover all files with the ending, so code split into several files counts in full: 6
  // MB against 2 MB gives 3.
  return sizeOf(own, ending) / sizeOf(empty, ending);
}
