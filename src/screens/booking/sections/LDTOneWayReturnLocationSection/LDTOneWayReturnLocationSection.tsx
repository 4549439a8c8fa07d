export interface LDTOneWayReturnLocationSectionProps {
  hasReturnLocation: boolean;
  /** Asks for the dates that a one-way trip needs. */
  showBanner: boolean;
  /** Tells that nobody can return the car at this branch. */
  showErrorBanner: boolean;
  /** Opens the map around the return branch. */
  navigateToMap: () => void;
}

/** Where a one-way trip ends: the branch, or the way to one. */
export function LDTOneWayReturnLocationSection(_props: LDTOneWayReturnLocationSectionProps) {
  return null;
}
