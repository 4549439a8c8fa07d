import { Modal } from '@/design-system/components/modal';
import type { ModalId } from '@/foundation/constants';
import { openAppSettings } from '@/platform/links';
import { hideModal } from '@/state/app-slices';

interface PermissionModalProps {
  id: ModalId;
  title: string;
  description: string;
  settingsLabel: string;
  okLabel: string;
  /** What the test ids of its buttons begin with. */
  testIdPrefix: string;
  /** Of the close icon, where it doesn't follow the prefix. */
  closeTestID?: string;
}

/** The phone keeps something from the app. Only the user can change that, in the phone's settings. */
export function PermissionModal({
  id,
  testIdPrefix,
  closeTestID = `${testIdPrefix}_Close`,
  ...texts
}: PermissionModalProps) {
  const close = () => hideModal(id);
  const openSettings = () => {
    close();
    // Some phones have no such page. Then there is nothing to do about it.
    openAppSettings().catch(() => undefined);
  };
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} testID={closeTestID} />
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
