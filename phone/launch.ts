import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, Script } from 'node:vm';

import reanimatedFlags from 'react-native-reanimated/src/featureFlags/staticFlags.json';
import workletsFlags from 'react-native-worklets/src/featureFlags/staticFlags.json';
import { version as reactNativeVersion } from 'react-native/package.json';

import config from '../app.json';
import type { ExpoModules } from './expo-modules';

/** What a phone keeps when the app is closed: texts, by the names of their stores. */
export type Disk = Map<string, Map<string, string>>;

export interface Request {
  method: string;
  url: string;
  headers: [string, string][];
  body?: string;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  text: string;
}

interface Launch {
  /** The app's code. Compiled once, it can start often. */
  code: Script;
  expoModules: ExpoModules;
  disk?: Disk;
  /** What opens the app, if it isn't its icon. */
  link?: string;
  /** The network; without it there is none. */
  send?: (request: Request) => Promise<Answer>;
}

/** The phone's switches. */
interface Phone {
  open: () => void;
  text: () => string;
  tap: (text: string, msLater?: number) => void;
  swipe: (text: string, msLater?: number) => boolean;
  settle: (text: string) => void;
  stops: () => string;
  heard: () => string | undefined;
  press: (text: string) => boolean;
  runTask: (name: string, data: string) => void;
  close: () => void;
}

export interface RunningApp {
  /** What the app asked of Expo's modules, such as "ExpoSplashScreen.hide". */
  calls: { name: string; values: unknown[] }[];
  /** What was thrown and reached nobody, and what the log calls an error. */
  failures: string[];
  /** Shows the app, as when somebody presses its icon. */
  open: () => void;
  /** Touches the text in sight, always at the same place: now, or so long after the last touch by the phone's clock. */
  tap: (text: string, msLater?: number) => void;
  /** The same with a finger that moves on, or stops what moves. Says whether the list around the text takes it over. */
  swipe: (text: string, msLater?: number) => boolean;
  /** Lets the list around the text come to rest in this moment. */
  settle: (text: string) => void;
  /** The names at which a screen reader stops, in their order. */
  stops: () => string[];
  /** The one that the app has led it to. */
  heard: () => string | undefined;
  /** Waits for one with this text in it, and presses it as a double tap does. */
  press: (text: string) => Promise<void>;
  /** Runs a task of the app, which need not be open. */
  runTask: (name: string, data: unknown) => void;
  /** Waits until the app did something that answers a question with yes. */
  until: (isSo: (app: { text: string }) => boolean) => Promise<void>;
  close: () => void;
}

const nativeSide = new Script(readFileSync(join(__dirname, 'native-side.js'), 'utf8'), {
  filename: 'native-side.js',
});
const PATIENCE_MS = 20_000;

/** Loads the app's code as a phone does: its world holds nothing but the language, and what native-side.js adds. */
export function launch({ code, expoModules, disk = new Map(), link, send }: Launch): RunningApp {
  const calls: RunningApp['calls'] = [];
  const failures: string[] = [];
  const watchers = new Set<() => void>();
  const tellWatchers = () => watchers.forEach(watch => watch());

  const world = createContext({});
  const connect = nativeSide.runInContext(world) as (outside: object) => Phone;
  const phone = connect({
    now: () => performance.now(),
    setTimeout,
    clearTimeout,
    atob,
    btoa,
    encode: (text: string) => new TextEncoder().encode(text),
    link,
    expoModules,
    reactNativeVersion,
    movementFlags: { ...workletsFlags, ...reanimatedFlags },
    manifest: JSON.stringify(config.expo),
    openStore: (name: string) => {
      const texts = disk.get(name) ?? new Map<string, string>();
      disk.set(name, texts);
      return { texts };
    },
    send: async (request: Request) => {
      if (!send) throw new Error('no network');
      const { status, headers, text } = await send(request);
      return { status, headers: JSON.stringify(headers), text };
    },
    called: (name: string, values: string) => {
      calls.push({ name, values: JSON.parse(values) as unknown[] });
      tellWatchers();
    },
    drawn: tellWatchers,
    fail: (text: string) => failures.push(text),
    log: (text: string, level: string) => {
      if (level === 'error') failures.push(text);
    },
  });
  code.runInContext(world);

  const until: RunningApp['until'] = isSo =>
    new Promise((resolve, reject) => {
      const timer = setTimeout(() => {
        watchers.delete(watch);
        reject(new Error(`It did not happen. The page says:\n${phone.text()}\n${failures.join('\n')}`));
      }, PATIENCE_MS);
      const watch = () => {
        if (!isSo({ text: phone.text() })) return;
        clearTimeout(timer);
        watchers.delete(watch);
        resolve();
      };
      watchers.add(watch);
      watch();
    });

  return {
    calls,
    failures,
    open: phone.open,
    tap: phone.tap,
    swipe: phone.swipe,
    settle: phone.settle,
    stops: () => JSON.parse(phone.stops()) as string[],
    heard: phone.heard,
    press: async text => {
      // What is in sight can be covered the next moment.
      do await until(() => phone.stops().includes(text));
      while (!phone.press(text));
    },
    runTask: (name, data) => phone.runTask(name, JSON.stringify(data)),
    until,
    close: phone.close,
  };
}
