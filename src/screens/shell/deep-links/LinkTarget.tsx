import { useEffect } from 'react';

import { Redirect, type RouteDestination } from '@/navigation';
import { setDeeplinkLoading } from '@/state';

/** Takes away what covers the app while a link opens, and goes on to where it leads. */
export function LinkTarget(destination: RouteDestination) {
  useEffect(() => void setDeeplinkLoading(false), []);
  return <Redirect {...destination} />;
}
