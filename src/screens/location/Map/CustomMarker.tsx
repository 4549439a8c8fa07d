import { memo } from 'react';

import { getLocationPin, LocationTypes } from '@/components/MapPins';
import { MapMarker } from '@/platform/map-view';
import type { FoundBranch } from '@/state/selectors/filtered-locations';

export interface CustomMarkerProps {
  location: FoundBranch;
  isFavorite: boolean;
  isSelected: boolean;
  onIconPress: (location: FoundBranch) => void;
}

/** The pin of a branch. There are hundreds of them, so each draws only when its own branch changes. */
export const CustomMarker = memo(function CustomMarker({
  location,
  isFavorite,
  isSelected,
  onIconPress,
}: CustomMarkerProps) {
  const { id, name, brand, gps, location_type } = location;
  return (
    <MapMarker
      coordinate={gps}
      image={getLocationPin(isFavorite ? LocationTypes.FAVORITE : location_type, brand, {
        isSelected,
        location,
      })}
      onPress={() => onIconPress(location)}
      accessibilityLabel={name}
      testID={id}
    />
  );
});
