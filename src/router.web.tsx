import { registerRootComponent } from 'expo';
import { ExpoRoot } from 'expo-router';
import { ctx } from 'expo-router/_ctx';
import Head from 'expo-router/head';

// A release has a file for each route. React leaves the page empty for a third of a second when it has to wait for one,
// so the routes that every start draws come first, and the others behind the first screen.
const firstRoutes = [
  './_layout.tsx',
  './index.tsx',
  './onboarding.tsx',
  './(drawer)/_layout.tsx',
  './(drawer)/dashboard.tsx',
];

const loaded = new Map<string, unknown>();

async function load(key: string): Promise<unknown> {
  const route: unknown = await ctx(key);
  loaded.set(key, route);
  return route;
}

/** One after the other, whenever the browser has nothing else to do. */
async function loadInBackground(keys: string[]): Promise<void> {
  for (const key of keys) {
    await new Promise(resolve => requestIdleCallback(resolve));
    // What doesn't come now is asked for again when somebody goes there.
    await load(key).catch(() => undefined);
  }
}

const routes = Object.assign((key: string) => loaded.get(key) ?? load(key), {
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
  await Promise.all(firstRoutes.map(load));
  registerRootComponent(App);
  // Any earlier, the page would count as loading until the last route is here.
  if (document.readyState !== 'complete') {
    await new Promise(resolve => window.addEventListener('load', resolve, { once: true }));
  }
  await loadInBackground(ctx.keys().filter((key: string) => !loaded.has(key)));
}

if (__DEV__) require('expo-router/entry');
else void start();
