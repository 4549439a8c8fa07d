import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { ModalIds, type ModalId } from '@/foundation/constants';

interface UnderagedDriverModalProps {
  /** What the server says. */
  message?: string;
  /** "underagedDriver" when absent. */
  id?: ModalId;
}

/** Tells a driver who is too young. They stay on the screen, with what they have typed. */
export function UnderagedDriverModal({ message, id = ModalIds.underagedDriver }: UnderagedDriverModalProps) {
  return <DefaultErrorModal modalId={id} errorMessage={message} />;
}
