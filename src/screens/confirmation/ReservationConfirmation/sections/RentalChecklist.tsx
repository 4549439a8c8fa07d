export interface RentalChecklistProps {
  /** Whose policies the links open. */
  locationId: string;
}

export const RentalChecklist = (_props: RentalChecklistProps) => null;
