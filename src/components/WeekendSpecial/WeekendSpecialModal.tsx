// Filled next.
/** Tells once about the offer for weekends. */
export function WeekendSpecialModal() {
  return null;
}
