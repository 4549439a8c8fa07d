// Filled next.
import { createContext, type ReactNode } from 'react';

/** The addresses of the routes that were shown, without their first slash, oldest first. */
export const NavigationHistoryContext = createContext<{ history: string[] }>({ history: [] });

export function NavigationHistoryProvider({ children }: { children: ReactNode }) {
  return children;
}
