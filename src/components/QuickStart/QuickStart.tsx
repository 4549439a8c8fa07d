// Filled next.
/** Begins a booking again from an earlier one, from a search or from a favourite branch. */
export function QuickStart() {
  return null;
}
