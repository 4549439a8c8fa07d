/*
 * Fills the general permission prompt with the texts and test ids for the camera.
 */
import { PermissionModal } from '@/components/NoticeModals/PermissionModal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';

/** For who has refused the camera. */
export function EnableCameraPermissionModal() {
  // Takes no visibility prop: `useCameraPermission` brings it up by calling `showModal` with this
  // same id.
  return (
    <PermissionModal
      id={ModalIds.enableCameraPermission}
      title={tx('enable_camera_permission')}
      description={tx('enable_camera_permission_body')}
      settingsLabel={tx('camera_disabled_open_settings_cta')}
      okLabel={tx('camera_disabled_cancel_cta')}
      testIdPrefix="enableCameraPermission"
      closeTestID="enableCameraPermissionCloseButton"
    />
  );
}
