// Filled next.
export interface ModalHeaderProps {
  title?: string;
  testId?: string;
}

/** A heading in the body. */
export function ModalHeader(_props: ModalHeaderProps) {
  return null;
}
