import { getBuilds } from '../builds';
import type { Row } from '../row';
import { compareStarts } from '../starts';

export const rows: Row[] = [
  {
    name: 'dashboard of a member with three trips',
    unit: '× empty screen',
    goal: 2,
    measure: () => compareScreens({ route: '/dashboard', text: '#RA1' }),
  },
  {
    name: 'my rentals of a member with three trips',
    unit: '× empty screen',
    goal: 2,
    // The last one in the list.
    measure: () => compareScreens({ route: '/myRentals', text: '70013' }),
  },
];

/** Both start the same app for the same member. The other screen has a title and a button. */
async function compareScreens(screen: { route: string; text: string }): Promise<number> {
  const start = { build: (await getBuilds()).own, member: 'ann@example.com' };
  return compareStarts({ ...start, ...screen }, { ...start, route: '/error', text: 'Try again' });
}
