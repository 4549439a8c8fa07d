import type { ModalId } from '@/foundation/constants';

export interface ScrollingWebModalProps {
  /** HTML of the server. */
  content?: string;
  title?: string;
  /** "uciTermsModal" when absent. */
  id?: ModalId;
}

/** Long terms to read. */
export function ScrollingWebModal(_props: ScrollingWebModalProps) {
  return null;
}
