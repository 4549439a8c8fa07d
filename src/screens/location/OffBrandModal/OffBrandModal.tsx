/*
 * Lays out a prompt with one way on and two ways back. The title and both actions come from
 * `useOffBrandModal`; the cross and the cancel button share `handleDismiss`, and only the continue
 * button leads to the partner's site.
 */
import type { BrandCode } from '@/client-library/records';
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { useOffBrandModal } from './useOffBrandModal';

export const testIds = {
  close: 'offBrandModalClose',
  continueCta: 'offBrandModalContinueCta',
  cancelCta: 'offBrandModalCancelCta',
} as const;

interface OffBrandModalProps {
  /** "offBrandAlert" when absent. */
  modalId?: ModalId;
  brandType: BrandCode;
}

/** Asks before a branch of a partner opens that partner's site in the browser. */
export function OffBrandModal({ modalId = ModalIds.offBrandAlert, brandType }: OffBrandModalProps) {
  // The same `modalId` goes to the hook and to `Modal.Root`, so the modal that is shown is also
  // the one that gets hidden, whichever id the caller chose.
  const { title, handleContinue, handleDismiss } = useOffBrandModal(brandType, modalId);
  return (
    <Modal.Root id={modalId} containerStyle={errorModalStyles.heightCap}>
      <Modal.Close onPress={handleDismiss} testID={testIds.close} />
      <Modal.Title closeIcon title={title} />
      <Modal.Button
        label={tx('alert_continue_button_title')}
        onPress={handleContinue}
        testID={testIds.continueCta}
      />
      <Modal.Button
        variant="secondary"
        label={tx('alert_cancel_title')}
        onPress={handleDismiss}
        testID={testIds.cancelCta}
      />
    </Modal.Root>
  );
}
