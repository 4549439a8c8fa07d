import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { requestForegroundLocationPermission } from '@/foundation/device';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { readPosition, type Position } from '@/platform/position';
import { showModal } from '@/state/app-slices';
import { setNavigationSource } from '@/state/slices/location';
import { MapRouteType, updateFilterDatesAndTimes } from './map-route';
import { useBeginBooking } from './useBeginBooking';

/** Opens the map around the user. */
export function useMyCurrentLocation(isOneWay = false) {
  const beginBooking = useBeginBooking();
  return { checkFGLocationPermissionAndGoToMap: () => beginBooking(() => openMapAroundUser(isOneWay)) };
}

async function openMapAroundUser(isOneWay: boolean): Promise<void> {
  trackActionForAdobe({ action: AnalyticsAction.locationUseCurrentLocation });
  const { status } = await requestForegroundLocationPermission();
  if (status !== 'granted') {
    showModal(ModalIds.locationFGPermissionUnavailable);
    return;
  }

  // From here on a branch's details offer to take the branch for the booking.
  setNavigationSource('location_input');
  const position = await findPosition();
  updateFilterDatesAndTimes();
  navigateTo({
    pathname: RouteConstants.map,
    params: {
      title: tx('locations_nearby_title'),
      canResetFilters: 'true',
      type: MapRouteType.nearbyLocations,
      isOneWay: String(isOneWay),
      latitude: position?.latitude.toString(),
      longitude: position?.longitude.toString(),
      showUserLocation: 'true',
    },
  });
}

/** Where the phone is; nothing when it can't tell. */
export async function findPosition(): Promise<Position | undefined> {
  try {
    return await readPosition();
  } catch (error) {
    kmLogWarn(LogType.Permission, 'The position cannot be read: ', reasonOf(error));
    return undefined;
  }
}
