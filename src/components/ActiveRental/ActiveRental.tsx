// Filled next.
export interface ActiveRentalProps {
  /** The number of the rental agreement. */
  rentalAgreement: string;
  /** The rental was found by a link, not by signing in. */
  isFromDeeplink?: boolean;
  testID?: string;
}

/** A rental under way: the car, and how and when to return it. */
export function ActiveRental(_props: ActiveRentalProps) {
  return null;
}
