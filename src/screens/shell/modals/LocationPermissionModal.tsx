import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { openAppSettings } from '@/platform/links';
import { hideModal } from '@/state/app-slices';

export interface LocationPermissionModalProps {
  id: ModalId;
  title: string;
  description: string;
  settingsLabel: string;
  okLabel: string;
  /** What the test ids of its buttons begin with. */
  testIdPrefix: string;
}

/** The phone may not tell where the user is. Only they can change that, in its settings. */
export function LocationPermissionModal({ id, testIdPrefix, ...texts }: LocationPermissionModalProps) {
  const close = () => hideModal(id);
  const openSettings = () => {
    close();
    // Some phones have no such page. Then there is nothing to do about it.
    openAppSettings().catch(() => undefined);
  };
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} testID={`${testIdPrefix}_Close`} />
      <Modal.Title closeIcon title={texts.title} />
      <Modal.Description noFocus title={texts.description} />
      <Modal.Button
        label={texts.settingsLabel}
        onPress={openSettings}
        testID={`${testIdPrefix}_OpenSettingsCta`}
      />
      <Modal.Button
        variant="secondary"
        label={texts.okLabel}
        onPress={close}
        testID={`${testIdPrefix}_CancelCta`}
      />
    </Modal.Root>
  );
}
