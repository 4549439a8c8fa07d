export interface NoLocationsFoundModalProps {
  /** The map looks for the return branch of a one-way trip. The filters get to know it. */
  isOneWayReturn: boolean;
}

/** Offers to change or clear filters that no branch passes. Shows as `noLocationsFoundModal`. */
export function NoLocationsFoundModal(_props: NoLocationsFoundModalProps) {
  return null;
}
