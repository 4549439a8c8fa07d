import { PermissionModal } from '@/components/NoticeModals/PermissionModal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';

/** Reminders on arrival need the position also while the app is closed. */
export function LocationBGPermissionUnavailableModal() {
  return (
    <PermissionModal
      id={ModalIds.locationBGPermissionUnavailable}
      title={tx('location_permission_alert_modal_title', 'Location Services Off')}
      description={tx(
        'location_permission_alert_modal_description',
        'This feature requires location access set to Always. Please update your device settings to continue.',
      )}
      settingsLabel={tx('location_permission_alert_modal_settings_cta', 'Settings')}
      okLabel={tx('location_permission_alert_modal_ok_cta', 'Ok')}
      testIdPrefix="LocationBGPermissionUnavailableModalTestIDs"
    />
  );
}
