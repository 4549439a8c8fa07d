// Before anything is written into the log.
import './development-errors';

import { registerRootComponent } from 'expo';
import { ExpoRoot } from 'expo-router';
import { ctx } from 'expo-router/_ctx';
import Head from 'expo-router/head';
import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import * as rootLayout from './app/_layout';
import * as index from './app/index';
import { Loader } from './design-system/components/loader';
import { Colors } from './design-system/theme';
import { RouteConstants } from './foundation/constants';
import { getStorageBoolean } from './foundation/storage';
// It hears the browser's back button before the router does.
import './platform/back-press';

// A release has a file for each route. Only what every start draws comes with the app itself.
const loaded = new Map<string, RouteFile>();

interface RouteFile {
  default: ComponentType;
}

async function load(key: string): Promise<RouteFile> {
  const route = (await ctx(key)) as RouteFile;
  loaded.set(key, route);
  return route;
}

/**
 * What the router gets for a route whose file is not there yet. It is fetched when the route is drawn, and on a busy
 * line that takes seconds: by itself the router would leave the page empty so long.
 */
const standInFor = (key: string): RouteFile => ({
  default: function StandIn(props) {
    const [route, setRoute] = useState(() => loaded.get(key));
    const [failure, setFailure] = useState<{ reason: unknown }>();
    useEffect(() => {
      if (!route) load(key).then(setRoute, (reason: unknown) => setFailure({ reason }));
    }, [route]);

    // The screen in its place offers another try.
    if (failure) throw failure.reason;
    if (route) return <route.default {...props} />;
    return (
      <View style={styles.page}>
        <Loader testID="PageLoader" />
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.primaryWhite },
});

const routes = Object.assign((key: string) => loaded.get(key) ?? standInFor(key), {
  keys: ctx.keys,
  resolve: ctx.resolve,
  id: ctx.id,
});

const App = () => (
  <Head.Provider>
    <ExpoRoot context={routes} />
  </Head.Provider>
);

async function start(): Promise<void> {
  registerRootComponent(App);
  // The copy loads the layout at once, and that starts the app: before React does, which is busy for a while.
  loaded.set('./_layout.tsx', { ...rootLayout });
  loaded.set('./index.tsx', index);
  // Nobody should have to wait for a file. So the first screen's are fetched while the app still starts, and the others
  // as soon as the first screen stands.
  await Promise.all(filesOfFirstScreen().map(loadAhead));
  await firstContent();
  for (const key of ctx.keys()) {
    await new Promise(resolve => requestIdleCallback(resolve));
    await loadAhead(key);
  }
}

/** What doesn't come now is asked for again when somebody goes there. */
async function loadAhead(key: string): Promise<void> {
  if (!loaded.has(key)) await load(key).catch(() => undefined);
}

/** The screen, and the layouts around it. */
function filesOfFirstScreen(): string[] {
  const afterIndex = getStorageBoolean('hasOnboarded') ? RouteConstants.dashboard : RouteConstants.onboarding;
  const address = location.pathname.slice(1) || afterIndex;
  const keys: string[] = ctx.keys();
  const screen = keys.find(key => key.replace(/\([^)]*\)\//g, '') === `./${address}.tsx`);
  return keys.filter(key => key === screen || screen?.startsWith(key.replace(/_layout\.tsx$/, '')));
}

function firstContent(): Promise<unknown> {
  return new Promise(resolve => {
    new PerformanceObserver((list, observer) => {
      if (list.getEntriesByName('first-contentful-paint').length === 0) return;
      observer.disconnect();
      resolve(undefined);
    }).observe({ type: 'paint', buffered: true });
  });
}

if (__DEV__) require('expo-router/entry');
else void start();
