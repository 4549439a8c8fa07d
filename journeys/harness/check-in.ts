import { knowsTheApp } from './earlier-use';
import type { Traveller } from './journey';

/** Begins the check-in of a reservation, and goes to one of its steps by a link. */
export async function openCheckInStep(traveller: Traveller, number: string, step: string): Promise<void> {
  const { open, page, world } = traveller;
  await knowsTheApp(traveller);
  await open(`/en/universal-deeplink.html?path=checkin&token=T-${number}`);
  await page.waitForURL(/checkIn(Start|Completed)/);
  await world.happens('app', 'link', { url: `kovara://${step}` });
}
