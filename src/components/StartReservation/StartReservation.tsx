// Filled next.
/** The way into a new booking: a title over the location field. */
export function StartReservation() {
  return null;
}
