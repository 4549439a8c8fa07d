import { usePathname } from 'expo-router';
import { createContext, useLayoutEffect, useState, type ReactNode } from 'react';

/** The addresses of the routes that were shown, without their first slash, oldest first. */
export const NavigationHistoryContext = createContext<{ history: string[] }>({ history: [] });

/** Remembers every change of route. It knows one step back; a return from further away counts as a new visit. */
export function NavigationHistoryProvider({ children }: { children: ReactNode }) {
  const [context] = useState<{ history: string[] }>(() => ({ history: [] }));
  const route = usePathname().replace('/', '');

  useLayoutEffect(() => record(context.history, route), [context, route]);

  return <NavigationHistoryContext value={context}>{children}</NavigationHistoryContext>;
}

/** The list is changed in place: its readers look when they need it. */
function record(history: string[], route: string): void {
  if (history.at(-2) === route) history.pop();
  else history.push(route);
}
