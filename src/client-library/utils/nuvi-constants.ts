// Filled next.
import type * as constants from '../constants';

/** A plain copy of all constants, as they stand now. */
export function getNuviConstants(): Partial<typeof constants> {
  return {};
}
