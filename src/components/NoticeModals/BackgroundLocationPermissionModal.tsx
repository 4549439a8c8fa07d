import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { Modal } from '@/design-system/components/modal';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

export const BackgroundLocationPermissionModalTestIDs = {
  closeIcon: 'BackgroundLocationPermissionModalTestIDs_Close',
  gotItCta: 'BackgroundLocationPermissionModalTestIDs_GotItCta',
} as const;

interface BackgroundLocationPermissionModalProps {
  id: ModalId;
  /** It also has to hide the modal. */
  onContinueClicked: () => void;
  /** Keeps the modal within nine tenths of the height; true when absent. */
  headerAdjustment?: boolean;
}

/** Tells why the app asks for the position at all times, before the phone does. */
export function BackgroundLocationPermissionModal({
  id,
  onContinueClicked,
  headerAdjustment = true,
}: BackgroundLocationPermissionModalProps) {
  return (
    <Modal.Root id={id} containerStyle={headerAdjustment && errorModalStyles.heightCap}>
      <Modal.Close
        onPress={() => hideModal(id)}
        testID={BackgroundLocationPermissionModalTestIDs.closeIcon}
      />
      <Modal.Title closeIcon title={tx('background_location_prominent_disclosure_title')} />
      <Modal.Description title={tx('background_location_prominent_disclosure_text')} />
      <Modal.Button
        label={tx('alert_okay_title')}
        onPress={onContinueClicked}
        testID={BackgroundLocationPermissionModalTestIDs.gotItCta}
      />
    </Modal.Root>
  );
}
