export interface ConfirmationLocationProps {
  title: string;
  /** Shows the branch where the car is returned. */
  isOneWayReturn?: boolean;
  handlePressLocation: () => void;
  handleCallLocation: () => void;
  testID?: string;
}

export const ConfirmationLocation = (_props: ConfirmationLocationProps) => null;
