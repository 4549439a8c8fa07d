// Filled next.
export interface ModalLoaderProps {
  /** Shows the loader over the whole app. */
  visible: boolean;
  onDismiss?: () => void;
}

export function ModalLoader(_props: ModalLoaderProps) {
  return null;
}
