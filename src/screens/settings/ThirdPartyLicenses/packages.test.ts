/*
 * Holds packages.json against the lock file and the installed folders, so that the list cannot
 * drift from what is installed. Each test collects the offending entries and compares them with a
 * list, so a failure names them.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { packages as installed } from '../../../../package-lock.json';
import packages from './packages.json';

// `npx tsx scripts/list-licences.ts` makes the list anew.

const listed = packages.map(({ packageName }) => packageName);

/** Packages for the web build, and for building the app. */
const notOnPhone = ['expo-build-properties', 'expo-system-ui', 'react-dom', 'react-native-web'];

// A nested folder such as 'node_modules/a/node_modules/b' counts as 'b', followed by its version.
test('names the packages as they are installed', () => {
  const present = new Set(
    Object.entries(installed).map(
      ([folder, { version }]) => `${folder.split('node_modules/').at(-1)} ${version}`,
    ),
  );
  expect(listed.filter(name => !present.has(name))).toEqual([]);
});

// Compares names without versions, for direct dependencies only. The order of notOnPhone matters
// too.
test('leaves out none whose code runs on the phone', () => {
  const names = new Set(listed.map(name => name.split(' ')[0]));
  const missing = Object.keys(installed[''].dependencies).filter(name => !names.has(name));
  expect(missing).toEqual(notOnPhone);
});

// An address outside the package's own folder on the file host yields no file name and passes.
test('links to no licence that its package does not bring along', () => {
  const folders = Object.keys(installed).filter(folder => folder !== '');
  const isThere = ({ packageName, licenseUrl }: (typeof packages)[number]) => {
    const [name, version] = packageName.split(' ');
    const file = licenseUrl.split(`https://unpkg.com/${name}@${version}/`)[1];
    return (
      !file ||
      folders.some(folder => folder.endsWith(`node_modules/${name}`) && existsSync(join(folder, file)))
    );
  };
  expect(packages.filter(entry => !isThere(entry))).toEqual([]);
});
