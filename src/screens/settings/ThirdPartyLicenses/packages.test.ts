import { packages as installed } from '../../../../package-lock.json';
import packages from './packages.json';

test('names the packages as they are installed', () => {
  const present = new Set(
    Object.entries(installed).map(
      ([folder, { version }]) => `${folder.split('node_modules/').at(-1)} ${version}`,
    ),
  );
  const outdated = packages.filter(({ packageName }) => !present.has(packageName));
  // `npx tsx scripts/list-licences.ts` makes the list anew.
  expect(outdated).toEqual([]);
});
