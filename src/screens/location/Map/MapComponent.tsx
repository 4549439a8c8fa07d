/*
 * Draws the map with its pins and passes on what the user does there. Pins wait until the map
 * reports that it is ready. A press on a pin first selects its branch and then moves the map to
 * it. Only a move by gesture reaches onMove, so the map's own animations and fitting don't count
 * as the user looking elsewhere.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Text } from '@/design-system';
import { tx } from '@/localization';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { MapView, type Coordinate, type MapViewHandle } from '@/platform/map-view';
import { globalState } from '@/state/global-store';
import { selectSpatialLocations, type FoundBranch } from '@/state/selectors/filtered-locations';
import { BranchPins, placeOf } from './BranchPins';
import { MapComponentTestIDs, styles } from './styles';

interface MapComponentProps {
  /** Where the map opens. */
  centre?: Coordinate;
  /** The map fits all branches into sight once for each. */
  startKey: string;
  /** The branches are those of the place where the map is. */
  isSettled: boolean;
  allLocations: FoundBranch[];
  selectedId?: string;
  showUserLocation: boolean;
  onLocationSelect: (id: string) => void;
  /** A touch beside the pins. */
  handleOnMapTouch: () => void;
  /** The user has moved the map. */
  onMove: (centre: Coordinate) => void;
}

/** The map with a pin for each branch. */
export function MapComponent({
  centre,
  startKey,
  isSettled,
  allLocations,
  selectedId,
  showUserLocation,
  onLocationSelect,
  handleOnMapTouch,
  onMove,
}: MapComponentProps) {
  const map = useRef<MapViewHandle>(null);
  const [isMapReady, setIsMapReady] = useState(false);

  // Reads the store when it runs, not the props of some earlier render. Branches without
  // coordinates are left out, and without a mounted map nothing happens.
  const fitAll = () => map.current?.fitToCoordinates(selectSpatialLocations(globalState()).flatMap(placeOf));
  // Both conditions matter: a map that isn't ready can't be fitted, and unsettled branches would
  // bring the wrong place into sight.
  useOnceInFocus(startKey, fitAll, !isMapReady || !isSettled);

  const onIconPress = (id: string, latitude: number, longitude: number) => {
    trackActionForAdobe({ action: AnalyticsAction.locResultsSelectLocation });
    onLocationSelect(id);
    // A quarter of a degree each way is slightly closer than the 0.3 with which the map opens.
    map.current?.animateToRegion({ latitude, longitude, latitudeDelta: 0.25, longitudeDelta: 0.25 });
  };

  return (
    <View style={styles.map}>
      <MapView
        ref={map}
        testID={MapComponentTestIDs.map}
        region={centre && { ...centre, latitudeDelta: 0.3, longitudeDelta: 0.3 }}
        showsUserLocation={showUserLocation}
        onReady={() => setIsMapReady(true)}
        onRegionChangeComplete={(region, { isGesture }) => isGesture && onMove(region)}
        onPress={handleOnMapTouch}
      >
        {isMapReady && (
          <BranchPins locations={allLocations} selectedId={selectedId} onIconPress={onIconPress} />
        )}
      </MapView>
      <View style={styles.moveAroundLabel} pointerEvents="none">
        <Text variant="allCapsSmall">{tx('map_view_move_map')}</Text>
      </View>
    </View>
  );
}
