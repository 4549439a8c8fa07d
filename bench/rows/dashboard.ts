import { getBuilds } from '../builds';
import type { Row } from '../row';
import { compareStarts } from '../starts';

export const rows: Row[] = [
  {
    name: 'dashboard of a member with three trips',
    unit: '× empty screen',
    goal: 2,
    measure: compareScreens,
  },
];

/** Both start the same app for the same member. The other screen has a title and a button. */
async function compareScreens(): Promise<number> {
  const start = { build: (await getBuilds()).own, member: 'ann@example.com' };
  return compareStarts(
    { ...start, route: '/dashboard', text: '#RA1' },
    { ...start, route: '/error', text: 'Try again' },
  );
}
