/*
 * Wraps the map of react-native-maps in the props and handle that the web version has too. Native
 * events are reduced on the way out: callers get a region and whether a gesture caused it, and
 * presses without arguments.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import PhoneMapView, { Marker } from 'react-native-maps';
import { isOneSpot, regionAround } from './regions';
import type { MapMarkerProps, MapViewProps } from './types';

export type { Coordinate, MapMarkerProps, MapViewHandle, MapViewProps, Region } from './types';

export function MapView({ onReady, onRegionChangeComplete, onPress, style, ref, ...props }: MapViewProps) {
  const map = useRef<PhoneMapView>(null);

  useImperativeHandle(ref, () => ({
    animateToRegion: region => map.current?.animateToRegion(region),
    fitToCoordinates: coordinates => {
      // Spans are at least 0.01 degrees, so a single place gives 0.01 by 0.01, which counts as one
      // spot and is shown as a region.
      const region = regionAround(coordinates);
      if (!region) return;
      // Fitted to a single place, the phone's map goes as close as it can.
      if (isOneSpot(region)) map.current?.animateToRegion(region);
      else map.current?.fitToCoordinates(coordinates, { animated: true });
    },
  }));

  return (
    <PhoneMapView
      {...props}
      ref={map}
      style={[styles.map, style]}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapReady={() => onReady?.()}
      onRegionChangeComplete={(region, { isGesture = false }) =>
        onRegionChangeComplete?.(region, { isGesture })
      }
      // A press on a marker comes here too.
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
    />
  );
}

export function MapMarker({ onPress, ...props }: MapMarkerProps) {
  // The marker isn't watched for changes of its view, which would cost work for each one.
  return <Marker {...props} tracksViewChanges={false} onPress={() => onPress?.()} />;
}

const styles = StyleSheet.create({ map: { flex: 1 } });
