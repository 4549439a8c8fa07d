/*
 * Shows a static map picture with a pin over it, and makes the whole of it one button. The
 * picture's address, the icon and the closed flags come in as props, while useMapView reads from
 * the store whether the branch is sold out. Both results only colour the pin; the press works in
 * every state.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import type { Branch } from '@/client-library/records';
import type { IconName } from '@/design-system';
import { tx } from '@/localization';
import { locationDetailsTestIds } from '@/state/constants/screen-test-ids';
import { selectUnavailableLocations } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { MAP_HEIGHT } from './branch-picture';
import { MapPin } from './MapPin';

interface MapViewProps {
  handleOnMapPress: () => void;
  mapIconName: IconName;
  /** Without one only the pin shows. */
  staticMapUrl: string;
  locationDetails: Branch;
  /**
   * Either of the two closed flags is enough to show the pin as closed.
   */
  isClosedAtPickup: boolean;
  isClosedAtReturn: boolean;
}

/** A picture of the map around the branch, which leads to the phone's map app. */
export function MapView(props: MapViewProps) {
  const { handleOnMapPress, mapIconName, staticMapUrl, locationDetails } = props;
  const { isClosed, isSoldOut } = useMapView(props);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={locationDetails.name}
      accessibilityHint={tx('dashboard_upcoming_rental_cell_get_directions_title')}
      onPress={handleOnMapPress}
      style={styles.map}
    >
      <Image
        source={staticMapUrl ? { uri: staticMapUrl } : undefined}
        resizeMode="contain"
        style={styles.picture}
        testID={locationDetailsTestIds.locationDetailsStaticMap}
      />
      <MapPin iconName={mapIconName} isClosed={isClosed} isSoldOut={isSoldOut} />
    </TouchableOpacity>
  );
}

/**
 * Joins what the caller knows with what the store knows, so the pin gets two plain flags.
 */
function useMapView({
  locationDetails,
  isClosedAtPickup,
  isClosedAtReturn,
}: Pick<MapViewProps, 'locationDetails' | 'isClosedAtPickup' | 'isClosedAtReturn'>) {
  // An entry counts only when its pick-up id is this branch and it says that no vehicles are
  // available. With an empty list the branch isn't sold out.
  const unavailable = useAppSelector(selectUnavailableLocations);
  return {
    isClosed: isClosedAtPickup || isClosedAtReturn,
    /** As the map found it. */
    isSoldOut: unavailable.some(
      ({ pickup_location_id, no_vehicles_available }) =>
        no_vehicles_available && pickup_location_id === locationDetails.id,
    ),
  };
}

/**
 * The same height goes into the address of the picture, so change it in MAP_HEIGHT and not here.
 */
const styles = StyleSheet.create({
  map: { height: MAP_HEIGHT },
  picture: { width: '100%', height: MAP_HEIGHT },
});
