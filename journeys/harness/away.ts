import type { Traveller } from './journey';

/** Leaves the app, and comes back to it once something has happened meanwhile. */
export async function whileAway({ world }: Traveller, change?: () => Promise<unknown>): Promise<void> {
  await world.happens('app', 'state', { value: 'background' });
  await change?.();
  await world.happens('app', 'state', { value: 'active' });
}

/** Leaves the app until then. A journey begins at eight o'clock. */
export const comeBackAt = (time: string, traveller: Traveller): Promise<void> =>
  whileAway(traveller, () => traveller.world.phone({ now: `2026-06-10T${time}:00Z` }));

/** Leaves the app until the session is over, and waits until it knows that. */
export async function outliveSession(traveller: Traveller): Promise<void> {
  const { world, page } = traveller;
  let answer: Promise<unknown> | undefined;
  await whileAway(traveller, async () => {
    await world.call('POST', 'session/invalidate', {});
    answer = page.waitForResponse(/session.current/);
  });
  await answer;
}
