export interface LDTFilterSectionProps {
  /** Name of the class, when only one is chosen. */
  firstFilterName?: string;
  /** How many classes are chosen. */
  totalSelected: number;
  /** Nobody can choose classes for a one-way trip. */
  isVehicleClassDisabled: boolean;
}

/** The vehicle classes that the renter would like, and the way to their page. */
export function LDTFilterSection(_props: LDTFilterSectionProps) {
  return null;
}
