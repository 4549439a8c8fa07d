// Filled next.
export interface QuickStartModalsProps {
  /** After the question whether to clear all was answered or closed. */
  onDismiss?: () => void;
}

/** The loader of the quick start, and its question whether to clear all. Belongs beside the content of its screen. */
export function QuickStartModals(_props: QuickStartModalsProps) {
  return null;
}
