import { Redirect as RouterRedirect } from 'expo-router';

import type { RouteDestination } from '@/foundation/destinations';
import { toHref } from './routes';

/** Stands in a screen's place and opens another route instead of it, as soon as the screen shows. */
export function Redirect(destination: RouteDestination) {
  return <RouterRedirect href={toHref(destination)} />;
}
