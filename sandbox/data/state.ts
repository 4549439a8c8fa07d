/**
 * All that calls can change in a world: plain data, because every call works on a copy that replaces the
 * original only when the call succeeds.
 */
export interface WorldState {
  session: { memberNumber?: string };
}

/** The start world, relative to the given day. */
export function createState(_start: Date): WorldState {
  return { session: {} };
}
