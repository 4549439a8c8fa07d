import type { ReactNode, Ref } from 'react';
import type { ImageRequireSource, ImageURISource, StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** A part of the world: its centre, and how many degrees it is high and wide. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapViewProps {
  /** The map shows it whole, at first and whenever it changes. */
  region?: Region;
  /** Shows a dot where the phone is, if the user allows the app to know. */
  showsUserLocation?: boolean;
  /** The map can show markers and be moved. */
  onReady?: () => void;
  /** The map came to rest after a move, by the user's hand or by the app. */
  onRegionChangeComplete?: (region: Region, move: { isGesture: boolean }) => void;
  /** A press beside the markers. */
  onPress?: () => void;
  /** Of `MapMarker`s. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<MapViewHandle>;
}

export interface MapViewHandle {
  animateToRegion: (region: Region) => void;
  /** Moves so that all of these places are in sight; without any the map stays. */
  fitToCoordinates: (coordinates: Coordinate[]) => void;
}

export interface MapMarkerProps {
  coordinate: Coordinate;
  /** Shown in its own size. The middle of its lower edge is at the coordinate. */
  image: ImageURISource | ImageRequireSource;
  /** Comes with every press, also when it was the last marker pressed before. */
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}
