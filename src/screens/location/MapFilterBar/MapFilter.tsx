export const mapFilterTestIds = {
  section: 'mapFilterSection',
  icon: 'mapFilterIcon',
  pickupButton: 'mapFilterPickupBtn',
  returnButton: 'mapFilterReturnBtn',
  pickupDateButton: 'pickupDateButton',
  returnDateButton: 'returnDateButton',
} as const;

export interface MapFilterProps {
  /** The map looks for the return branch of a one-way trip. */
  isOneWayReturn: boolean;
  /** Opens the filters. */
  onPressFilterButton: () => void;
  showOneWayCheckbox: boolean;
  /** Explains one-way trips. */
  onOneWayInfoIconPress: () => void;
}

/** Says above the map what it looks for, and leads to its filters. */
export function MapFilter(_props: MapFilterProps) {
  return null;
}
