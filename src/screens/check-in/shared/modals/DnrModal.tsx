import type { ModalId } from '@/foundation/constants';

export interface DnrModalProps {
  /** The number to call. */
  contactUs: string;
  /** What the server says; empty when absent. */
  message?: string;
  /** "checkInDnrError" when absent. */
  id?: ModalId;
  /** What stands beside the way to the dashboard: staying ("okayBtn", when absent) or calling. */
  variant?: 'okayBtn' | 'callUsBtn';
}

/** Tells a driver who may not rent, and leads to the dashboard. */
export function DnrModal(_props: DnrModalProps) {
  return null;
}
