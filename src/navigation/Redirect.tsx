import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { RouteConstants } from '@/foundation/constants';
import type { RouteAddress, RouteDestination } from '@/foundation/destinations';
import { globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { dismissToScreen } from './routes';

/**
 * Stands in a screen's place and leads to another route as soon as the screen shows: back to it where it is open, as the
 * dashboard is while the app runs.
 */
export function Redirect(destination: RouteDestination) {
  const isFocused = useIsFocused();
  const leadOn = useEffectEvent(() => dismissToScreen(destination));
  useEffect(() => {
    if (isFocused) leadOn();
  }, [isFocused]);
  return null;
}

interface FirstRedirectProps {
  /** A route of the root stack. */
  name: RouteAddress;
  /** Of a group: its route to open, with that one's parameters. */
  params?: { screen: RouteAddress; params?: object };
}

/**
 * The same for the first route. Until it has led on no other can be asked for. It names the route as the stack does,
 * since by its address the router would look for it among all others.
 */
export function FirstRedirect({ name, params }: FirstRedirectProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const leadOn = useEffectEvent(() => navigation.dispatch({ type: 'REPLACE', payload: { name, params } }));
  useEffect(() => {
    // The stack that has just been drawn begins to listen after this effect.
    if (isFocused) queueMicrotask(() => leadOn());
  }, [isFocused]);
  return null;
}

interface OnlyWithProps {
  /** What the page can't do without. */
  needed: Selector<unknown>;
  /** The page where it can be had, the dashboard when absent. */
  instead?: RouteDestination;
  /** What makes the page pointless later, as known when it opens. It is asked for whenever the page comes into sight. */
  until?: Selector<boolean>;
  children: ReactNode;
}

/**
 * A page that needs what was chosen or found before it. Whoever comes by an old link or after a reload is led on. It is
 * asked for once: who leaves may give it up while the page still shows.
 */
export function OnlyWith({
  needed,
  instead = { pathname: RouteConstants.dashboard },
  until,
  children,
}: OnlyWithProps) {
  const [{ isThere, end }] = useState(() => ({ isThere: Boolean(needed(globalState())), end: until }));
  const isFocused = useIsFocused();
  const leaveInTime = useEffectEvent(() => {
    if (end?.(globalState())) dismissToScreen(instead);
  });
  useEffect(() => {
    if (isFocused) leaveInTime();
  }, [isFocused]);
  return isThere ? children : <Redirect {...instead} />;
}
