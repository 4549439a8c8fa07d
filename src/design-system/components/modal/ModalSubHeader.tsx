// Filled next.
export interface ModalSubHeaderProps {
  title?: string;
  testId?: string;
}

/** A smaller heading in the body. */
export function ModalSubHeader(_props: ModalSubHeaderProps) {
  return null;
}
