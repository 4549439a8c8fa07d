// Filled next.
export interface AboutToLeaveAppModalProps {
  /** The entry of `ModalIds` that shows it, `aboutToLeaveApp` when absent. */
  modalId?: string;
  /** An explanation under the title. */
  bodyText?: string;
  /** Runs once the modal is hidden. */
  onContinuePress: () => void;
  onCancelPress?: () => void;
}

export function AboutToLeaveAppModal(_props: AboutToLeaveAppModalProps) {
  return null;
}
