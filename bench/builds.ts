import { readdirSync, readFileSync, statSync } from 'node:fs';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

import { exportApp } from '../scripts/export-app';

const ROOT = join(__dirname, '..');
export const FOLDER = join(ROOT, '.cache/bench');

/** Folders of released builds, for the web and for Android: ours, and one of an app with a single empty screen. */
interface Builds {
  own: string;
  empty: string;
}

let builds: Promise<Builds> | undefined;

export function getBuilds(): Promise<Builds> {
  builds ??= build();
  return builds;
}

async function build(): Promise<Builds> {
  const own = join(FOLDER, 'own');
  const empty = join(FOLDER, 'empty-build');
  await exportApp(['web', 'android'], own);
  await exportApp(['web', 'android'], empty, await writeSmallApp(EMPTY_SCREEN));
  return { own, empty };
}

/**
 * The empty app with another screen, to see what the modules cost that it uses. What has to run before any screen stands
 * in the script `first`, and further screens in `routes`, by their names.
 */
export async function buildSmallApp(
  name: string,
  screen: string,
  first?: string,
  routes?: Record<string, string>,
): Promise<string> {
  const folder = join(FOLDER, `${name}-build`);
  await exportApp(['web'], folder, await writeSmallApp(screen, first, routes));
  return folder;
}

/** The same for the web and for Android, to see the size of what the screen uses. */
export async function buildForSizes(name: string, screen: string): Promise<string> {
  const folder = join(FOLDER, `${name}-build`);
  await exportApp(['web', 'android'], folder, await writeSmallApp(screen));
  return folder;
}

/** A module of a small app that is one of our screens, by its path below "screens". */
export const ownScreen = (path: string) =>
  `export * from '@/screens/${path}';\nexport { ${path.split('/').at(-1)} as default } from '@/screens/${path}';`;

/** The size of all files with an ending, in bytes. */
export function sizeOf(folder: string, ending: string): number {
  const files = readdirSync(folder, { recursive: true }).map(String);
  return files
    .filter(file => file.endsWith(ending))
    .reduce((total, file) => total + statSync(join(folder, file)).size, 0);
}

export const EMPTY_APP_TEXT = 'Ready';

export const EMPTY_SCREEN = `
  import { Text } from 'react-native';
  export default () => <Text>${EMPTY_APP_TEXT}</Text>;`;

const SMALL_APP = {
  'app.json': JSON.stringify({
    expo: {
      name: 'Empty',
      slug: 'empty',
      platforms: ['android', 'web'],
      plugins: ['expo-router'],
      experiments: { reactCompiler: true },
    },
  }),
  'tsconfig.json': JSON.stringify({ compilerOptions: { paths: { '@/*': ['../../../src/*'] } } }),
  'babel.config.js': `module.exports = require('../../../babel.config');`,
  // It gives the app its phone.
  'public/index.html': readFileSync(join(ROOT, 'public/index.html'), 'utf8'),
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    // The bundler remembers where the routes of an app are, and would take them for those of the next one too. Nor does it
    // see that our own settings change how modules are written.
    config.cacheVersion = __dirname + ${JSON.stringify(readFileSync(join(ROOT, 'babel.config.js'), 'utf8'))};
    module.exports = { ...config, watchFolders: ${JSON.stringify([join(ROOT, 'node_modules'), join(ROOT, 'src')])} };`,
};

/** Written inside the project, so that it finds the same packages. */
export async function writeSmallApp(
  screen: string,
  first = '',
  routes: Record<string, string> = {},
): Promise<string> {
  const folder = join(FOLDER, 'small-app');
  await rm(folder, { recursive: true, force: true });
  const files = {
    ...SMALL_APP,
    'package.json': JSON.stringify({ name: 'empty', main: 'index.js' }),
    'index.js': `${first}\nrequire('expo-router/entry');`,
    'src/app/index.js': screen,
    ...Object.fromEntries(Object.entries(routes).map(([route, text]) => [`src/app/${route}.js`, text])),
  };
  for (const [file, text] of Object.entries(files)) {
    await mkdir(dirname(join(folder, file)), { recursive: true });
    await writeFile(join(folder, file), text);
  }
  return folder;
}
