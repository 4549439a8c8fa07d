/*
 * Shows a message as it was passed in, under a fixed title, with a single way out. The close
 * control and the button call the same handler, so the owner can't tell them apart.
 */
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

import { Modal } from '../modal';
import { errorModalStyles } from './styles';

export const ServiceModalTestIDs = { gotItCta: 'gotItCta' } as const;

export interface ServiceModalProps {
  id: ModalId;
  serviceMessage: string;
  onModalDismissed: () => void;
  /** Keeps the modal within nine tenths of the height. */
  headerAdjustment?: boolean;
}

/** Tells what the server said. */
export function ServiceModal({
  id,
  serviceMessage,
  onModalDismissed,
  headerAdjustment = false,
}: ServiceModalProps) {
  // Without headerAdjustment the containerStyle is false, which React Native ignores in styles, so
  // no height cap is added here.
  return (
    <Modal.Root id={id} containerStyle={headerAdjustment && errorModalStyles.heightCap}>
      <Modal.Close onPress={onModalDismissed} />
      <Modal.Title closeIcon title={tx('alert_service_error_title')} />
      <Modal.Description title={serviceMessage} />
      <Modal.Button
        label={tx('alert_service_error_okay')}
        onPress={onModalDismissed}
        testID={ServiceModalTestIDs.gotItCta}
      />
    </Modal.Root>
  );
}
