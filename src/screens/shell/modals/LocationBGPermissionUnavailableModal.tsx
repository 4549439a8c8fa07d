import { PermissionModal } from '@/components/NoticeModals/PermissionModal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';

/** Reminders on arrival need the position also while the app is closed, and only the precise one will do. */
export function LocationBGPermissionUnavailableModal() {
  const alwaysNeeded = tx(
    'location_permission_alert_modal_description',
    'This feature requires location access set to Always. Please update your device settings to continue.',
  );
  return (
    <PermissionModal
      id={ModalIds.locationBGPermissionUnavailable}
      title={tx('location_permission_alert_modal_title', 'Location Services Off')}
      description={`${alwaysNeeded} ${tx('location_precise_needed')}`}
      settingsLabel={tx('location_permission_alert_modal_settings_cta', 'Settings')}
      okLabel={tx('location_permission_alert_modal_ok_cta', 'Ok')}
      testIdPrefix="LocationBGPermissionUnavailableModalTestIDs"
    />
  );
}
