import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { ModalIds, type ModalId } from '@/foundation/constants';

interface DuplicateResModalProps {
  /** "checkinDuplicateRes" when absent. */
  id?: ModalId;
  /** What the server says. */
  message?: string;
}

/** Tells that the renter has another reservation at that time. */
export function DuplicateResModal({ id = ModalIds.checkinDuplicateRes, message }: DuplicateResModalProps) {
  return <DefaultErrorModal modalId={id} errorMessage={message} />;
}
