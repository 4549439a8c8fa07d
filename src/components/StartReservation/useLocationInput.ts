import { useRoute } from 'expo-router';
import { Keyboard } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { useMyCurrentLocation } from '@/hooks/useMyCurrentLocation';
import { navigateTo } from '@/navigation';
import { setNavigationSource } from '@/state/slices/location';

/** The two ways to a branch: by its name, and by the map around the user. */
export function useLocationInput(isOneWay: boolean) {
  const lastPage = useRoute().name;
  const beginBooking = useBeginBooking();
  const { checkFGLocationPermissionAndGoToMap } = useMyCurrentLocation(isOneWay);

  const enterLocation = () => {
    if (lastPage === RouteConstants.dashboard) {
      trackActionForAdobe({ action: AnalyticsAction.homePickupLocation });
    }
    Keyboard.dismiss();
    return beginBooking(() => {
      // From here on a branch's details offer to take the branch for the booking.
      setNavigationSource('location_input');
      navigateTo({
        pathname: RouteConstants.locationSearch,
        params: { lastPage, isOneWay: String(isOneWay) },
      });
    });
  };

  return { enterLocation, checkFGLocationPermissionAndGoToMap };
}
