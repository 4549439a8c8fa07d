export interface LDTAgeDropdownProps {
  /** Its rules say which ages there are to choose from. */
  countryCode: string;
  /** The branch of the pick-up. */
  locationId: string;
}

/** The age of a guest, which is part of the price. */
export function LDTAgeDropdown(_props: LDTAgeDropdownProps) {
  return null;
}
