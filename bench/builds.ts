import { readdirSync, statSync } from 'node:fs';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

import { exportApp } from '../scripts/export-app';

const ROOT = join(__dirname, '..');
const FOLDER = join(ROOT, '.cache/bench');

/** Folders of released builds, for the web and for Android: ours, and one of an app with a single empty screen. */
export interface Builds {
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
  await exportApp(['web', 'android'], empty, await writeEmptyApp());
  return { own, empty };
}

/** The size of all files with an ending, in bytes. */
export function sizeOf(folder: string, ending: string): number {
  const files = readdirSync(folder, { recursive: true }).map(String);
  return files
    .filter(file => file.endsWith(ending))
    .reduce((total, file) => total + statSync(join(folder, file)).size, 0);
}

export const EMPTY_APP_TEXT = 'Ready';

const EMPTY_APP = {
  'package.json': JSON.stringify({ name: 'empty-app', main: 'expo-router/entry' }),
  'app.json': JSON.stringify({
    expo: { name: 'Empty', slug: 'empty', platforms: ['android', 'web'], plugins: ['expo-router'] },
  }),
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    module.exports = { ...config, watchFolders: [${JSON.stringify(join(ROOT, 'node_modules'))}] };`,
  'src/app/index.js': `
    import { Text } from 'react-native';
    export default () => <Text>${EMPTY_APP_TEXT}</Text>;`,
};

/** Written inside the project, so that it finds the same packages. */
async function writeEmptyApp(): Promise<string> {
  const folder = join(FOLDER, 'empty-app');
  await rm(folder, { recursive: true, force: true });
  for (const [name, text] of Object.entries(EMPTY_APP)) {
    await mkdir(dirname(join(folder, name)), { recursive: true });
    await writeFile(join(folder, name), text);
  }
  return folder;
}
