/*
 * Fills the shared PermissionModal with the texts for a position that is denied. It has no state
 * or handlers of its own, and its id and test id prefix differ from those of the background
 * variant, so that the two can be told apart.
 */
import { PermissionModal } from '@/components/NoticeModals/PermissionModal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';

/** The branches nearby need the position. */
export function LocationFGPermissionUnavailableModal() {
  return (
    <PermissionModal
      id={ModalIds.locationFGPermissionUnavailable}
      title={tx('locations_unvailable_error_title')}
      description={tx('location_services_always_denied_error')}
      settingsLabel={tx('alert_settings_button')}
      okLabel={tx('standard_ok_text')}
      testIdPrefix="LocationFGPermissionUnavailableModalTestIDs"
    />
  );
}
