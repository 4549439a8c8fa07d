import { existsSync } from 'node:fs';

import { audienceOf, RouteConstants } from '.';

it('declares pages for members where the root stack asks whom they are for', () => {
  const forMembers = Object.values(RouteConstants).filter(name => audienceOf(name).startsWith('members'));
  expect(forMembers).toContain('changePasswordScreen');
  expect(forMembers.filter(name => !existsSync(`src/app/${name}.tsx`))).toEqual([]);
});
