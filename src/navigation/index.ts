// Filled next.
import { ports, type Destination } from '@/foundation/ports';

/** Opens a route. */
export function navigateTo(destination: Destination): void {
  ports.navigateTo(destination);
}
