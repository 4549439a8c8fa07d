import { usePathname } from 'expo-router';
import { use } from 'react';

import { NavigationHistoryContext } from './navigation-history';

/** Where the user is, and where they came from. */
export function useAppRouter() {
  const currentRoute = usePathname().replace('/', '');
  const { history } = use(NavigationHistoryContext);
  return {
    currentRoute,
    history,
    /** One move behind right after a change of route. What happens on a press reads `history` instead. */
    previousRoute: history.at(-2),
    /** The route shown before the first visit of this one. */
    previousRouteFrom: (route: string): string | undefined => history[history.indexOf(route) - 1],
  };
}
