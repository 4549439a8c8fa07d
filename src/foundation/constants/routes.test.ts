/*
 * Holds the route tables against the page files on disk, with paths relative to the working
 * directory.
 */
import { existsSync, readdirSync } from 'node:fs';

import { audienceOf, RouteConstants } from '.';

it('declares pages for members where the root stack asks whom they are for', () => {
  // The prefix takes in "members, unless locked" as well, but not "asks itself".
  const forMembers = Object.values(RouteConstants).filter(name => audienceOf(name).startsWith('members'));
  // Without a known name here, an empty list would pass the next check.
  expect(forMembers).toContain('changePasswordScreen');
  expect(forMembers.filter(name => !existsSync(`src/app/${name}.tsx`))).toEqual([]);
});

it('names each page, since one that it does not know is open to everybody', () => {
  const names: readonly string[] = Object.values(RouteConstants);
  // "(auth)/signIn.tsx" becomes "signIn", and "locationFilters/index.tsx" becomes
  // "locationFilters".
  const pages = readdirSync('src/app', { recursive: true })
    .map(file => String(file).replaceAll(/\(\w+\)\/|(\/?index)?\.tsx$/g, ''))
    // Folders, layouts, and what only links lead to.
    .filter(page => page && !/^\(|^\[lang\]|(^|\/)[_+]/.test(page));
  // `gallery` is the one page allowed to have no name.
  expect(pages.filter(page => !names.includes(page))).toEqual(['gallery']);
});
