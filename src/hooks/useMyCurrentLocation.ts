/*
 * Leads a press to the map around the user. Under the loader it asks for the permission and looks
 * for the position, then hands back the step to take: a modal when the permission is missing,
 * otherwise the navigation. A position that fails or takes too long does not stop this, as the map
 * then opens without coordinates.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { requestForegroundLocationPermission } from '@/foundation/device';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { readPosition, type Position } from '@/platform/position';
import { inTime } from '@/services/in-time';
import { showModal } from '@/state/app-slices';
import { setNavigationSource } from '@/state/slices/location';
import { MapRouteType, updateFilterDatesAndTimes } from './map-route';
import { useBeginBooking } from './useBeginBooking';
import { useCallUnderLoader, type NextStep } from './useCallUnderLoader';

/** Opens the map around the user. */
export function useMyCurrentLocation(isOneWay = false) {
  const beginBooking = useBeginBooking();
  const underLoader = useCallUnderLoader();
  return {
    checkFGLocationPermissionAndGoToMap: () =>
      beginBooking(() => underLoader(() => findMapAroundUser(isOneWay), { mayLeave: true })),
  };
}

/**
 * Returns the next step instead of taking it, so that modal, filter and route stay untouched until
 * the waiting is over.
 */
async function findMapAroundUser(isOneWay: boolean): Promise<NextStep> {
  trackActionForAdobe({ action: AnalyticsAction.locationUseCurrentLocation });
  const { status } = await requestForegroundLocationPermission();
  // Ends here for any status but "granted", before the position is read.
  if (status !== 'granted') return () => showModal(ModalIds.locationFGPermissionUnavailable);

  const position = await findPosition();
  return () => {
    // From here on a branch's details offer to take the branch for the booking.
    setNavigationSource('location_input');
    // The source and the dates are stored before the navigation, so the map finds them when it
    // first draws.
    updateFilterDatesAndTimes();
    // The params travel as text: `false` becomes "false", which is truthy, and 51.5 becomes
    // "51.5". Without a position both coordinates are undefined.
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
  };
}

/** Where the phone is; nothing when it can't tell. Indoors it may look for longer than anybody waits. */
export async function findPosition(): Promise<Position | undefined> {
  try {
    // The `await` is needed: with a bare `return` a rejection would pass by the `catch` and reach
    // the caller.
    return await inTime(readPosition(), undefined);
  } catch (error) {
    kmLogWarn(LogType.Permission, 'The position cannot be read: ', reasonOf(error));
    return undefined;
  }
}
