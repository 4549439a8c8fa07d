// Filled next.
/** The one header of all screens on which a car is booked. */
export function ReservationHeader() {
  return null;
}
