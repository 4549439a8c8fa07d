// Filled next.
export interface RentalInfoProps {
  /** The card of the next rental ends with a request for permissions. */
  showNotificationPrompt: boolean;
  /** The answer to that request. */
  getUpdateSectionContinueClicked: () => void;
}

/** The rental under way, else the next one. */
export function RentalInfo(_props: RentalInfoProps) {
  return null;
}
