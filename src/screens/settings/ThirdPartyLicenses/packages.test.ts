import { packages as installed } from '../../../../package-lock.json';
import packages from './packages.json';

// `npx tsx scripts/list-licences.ts` makes the list anew.

const listed = packages.map(({ packageName }) => packageName);

/** Packages for the web build, and for building the app. */
const notOnPhone = ['expo-build-properties', 'expo-system-ui', 'react-dom', 'react-native-web'];

test('names the packages as they are installed', () => {
  const present = new Set(
    Object.entries(installed).map(
      ([folder, { version }]) => `${folder.split('node_modules/').at(-1)} ${version}`,
    ),
  );
  expect(listed.filter(name => !present.has(name))).toEqual([]);
});

test('leaves out none whose code runs on the phone', () => {
  const names = new Set(listed.map(name => name.split(' ')[0]));
  const missing = Object.keys(installed[''].dependencies).filter(name => !names.has(name));
  expect(missing).toEqual(notOnPhone);
});
