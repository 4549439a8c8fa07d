// Filled next.
import type { RouteName } from '@/foundation/constants';

/** The navigator of the calling screen. */
export interface NavigatorWithState {
  getState(): { routes: readonly { name: string }[] } | undefined;
}

/** Opens the saved cards of a member, or the card page for a guest. */
export function navigateToPaymentMethod(): void {}

/** Opens the start of a booking, or returns to it. */
export function navigateToLdt(_navigation: NavigatorWithState, _lastPage: RouteName): void {}

export function conditionalRouteTo<Truthy, Falsy>({
  truthyRoute,
  falsyRoute,
  condition,
}: {
  truthyRoute: Truthy;
  falsyRoute: Falsy;
  condition: unknown;
}): Truthy | Falsy {
  return condition ? truthyRoute : falsyRoute;
}
