/*
 * Turns the found branches into markers on the map. The image of a pin depends on the favourites,
 * the brand, the selection and the branch itself, and being a favourite outranks the branch's own
 * location_type.
 */
import { getLocationPin, LocationTypes } from '@/components/MapPins';
import { useFavorites } from '@/hooks/useFavorites';
import type { Coordinate } from '@/platform/map-view';
import type { FoundBranch } from '@/state/selectors/filtered-locations';
import { CustomMarker, type CustomMarkerProps } from './CustomMarker';

interface BranchPinsProps extends Pick<CustomMarkerProps, 'onIconPress'> {
  locations: FoundBranch[];
  selectedId?: string;
}

/** The pins of all branches. */
export function BranchPins({ locations, selectedId, onIconPress }: BranchPinsProps) {
  const { favorites } = useFavorites();
  const favoriteIds = new Set(favorites.map(({ id }) => id));
  return locations.flatMap(location => {
    const { id, name, brand, location_type } = location;
    const type = favoriteIds.has(id) ? LocationTypes.FAVORITE : location_type;
    const image = getLocationPin(type, brand, { isSelected: id === selectedId, location });
    // Yields no marker for a branch without coordinates. Latitude and longitude go on as two
    // numbers, because a coordinate object made anew by each search would defeat the memo of
    // CustomMarker.
    return placeOf(location).map(({ latitude, longitude }) => (
      <CustomMarker
        key={id}
        id={id}
        name={name}
        latitude={latitude}
        longitude={longitude}
        image={image}
        onIconPress={onIconPress}
      />
    ));
  });
}

/** Some branches have no coordinates. */
export const placeOf = ({ gps }: Partial<FoundBranch>): Coordinate[] => (gps ? [gps] : []);
