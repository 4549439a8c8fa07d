import { memo } from 'react';

import { MapMarker, type MapMarkerProps } from '@/platform/map-view';

export interface CustomMarkerProps extends Pick<MapMarkerProps, 'image'> {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
  onIconPress: (id: string, latitude: number, longitude: number) => void;
}

/**
 * The pin of a branch. Each search finds hundreds of them anew, most as they were: those draw nothing, as long as the
 * props are plain values.
 */
export const CustomMarker = memo(function CustomMarker({
  id,
  name,
  latitude,
  longitude,
  image,
  onIconPress,
}: CustomMarkerProps) {
  return (
    <MapMarker
      coordinate={{ latitude, longitude }}
      image={image}
      onPress={() => onIconPress(id, latitude, longitude)}
      accessibilityLabel={name}
      testID={id}
    />
  );
});
