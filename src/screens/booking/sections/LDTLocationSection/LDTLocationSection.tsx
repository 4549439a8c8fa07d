export interface LDTLocationSectionProps {
  /** "LOCATION" when absent. */
  title?: string;
  /** Shows the return branch in place of the one for pick-up. */
  isOneWay?: boolean;
  /** Asks for the dates that a one-way trip needs. */
  showBanner?: boolean;
  /** Tells that nobody can return the car here. */
  showErrorBanner?: boolean;
  /** Opens the map around the branch. */
  navigateToMap: () => void;
  testID?: string;
}

/** The branch of the booking: a press on it leads to the search, one on its map icon to the map. */
export function LDTLocationSection(_props: LDTLocationSectionProps) {
  return null;
}
