/*
 * Draws the map in the browser with two layers inside a clipped frame: a repeating town as ground,
 * and the pins above it. React renders the elements once, and `drawMap` then moves them by writing
 * styles directly, without rendering again. Pins take part through CSS variables that `drawMap`
 * sets on their layer. Regions from props jump there, those from the handle are animated, and both
 * go through the `DrawnMap` kept in a ref.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useSyncExternalStore } from 'react';
import type { CSSProperties } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { onPhoneChange, readPhone } from '../simulated-phone';
import type { PhoneRecord } from '../simulated-phone/record';
import { drawMap, GROUND_EDGE } from './drawn-map';
import type { DrawnMap } from './drawn-map';
import { toPoint } from './projection';
import { regionAround } from './regions';
import type { Coordinate, MapMarkerProps, MapViewProps } from './types';

export type { Coordinate, MapMarkerProps, MapViewHandle, MapViewProps, Region } from './types';

export function MapView({
  region,
  showsUserLocation = false,
  onReady,
  onRegionChangeComplete,
  onPress,
  children,
  style,
  testID,
  ref,
}: MapViewProps) {
  const element = useRef<HTMLDivElement>(null);
  const ground = useRef<HTMLDivElement>(null);
  const pins = useRef<HTMLDivElement>(null);
  const map = useRef<DrawnMap>(null);

  // Effect events call the handlers of the latest render, so the map is made once and needn't be
  // torn down when a parent passes new functions.
  const tellReady = useEffectEvent(() => onReady?.());
  const tellRest = useEffectEvent<NonNullable<typeof onRegionChangeComplete>>((...rest) =>
    onRegionChangeComplete?.(...rest),
  );

  // This effect has to stand before the one for the region: effects run in order, and `show` needs
  // the map in the ref. The map has no size measured by then, so the region only becomes its
  // start.
  useEffect(() => {
    if (!element.current || !ground.current || !pins.current) return undefined;
    const layers = { ground: ground.current, pins: pins.current };
    const drawn = drawMap(element.current, layers, {
      onReady: () => tellReady(),
      onRest: (shown, isGesture) => tellRest(shown, { isGesture }),
    });
    map.current = drawn;
    return drawn.close;
  }, []);

  // Taken apart into numbers, so that a new object with equal values doesn't move the map back
  // after the user has dragged it.
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region ?? {};
  useEffect(() => {
    // Spans of zero are left out too, since `cameraFor` divides by them.
    if (latitude === undefined || longitude === undefined || !latitudeDelta || !longitudeDelta) return;
    map.current?.show({ latitude, longitude, latitudeDelta, longitudeDelta });
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  useImperativeHandle(ref, () => ({
    animateToRegion: shown => map.current?.animateTo(shown),
    fitToCoordinates: coordinates => {
      const around = regionAround(coordinates);
      // A single place needs no case of its own here, as `regionAround` never returns a span below
      // 0.01 degrees.
      if (around) map.current?.animateTo(around);
    },
  }));

  return (
    <View style={[styles.map, style]}>
      <div ref={element} style={frame} data-testid={testID} onClick={onPress}>
        <div ref={ground} style={townGround} />
        <div ref={pins} style={layer}>
          {showsUserLocation && <UserLocation />}
          {children}
        </div>
      </div>
    </View>
  );
}

export function MapMarker({ coordinate, image, onPress, accessibilityLabel, testID }: MapMarkerProps) {
  return (
    <div style={placeAt(coordinate, 'flex-end')}>
      <Pressable role="button" onPress={onPress} accessibilityLabel={accessibilityLabel} testID={testID}>
        <Image source={image} style={styles.pin} />
      </Pressable>
    </div>
  );
}

function UserLocation() {
  const { status } = usePhone('permissions').foregroundLocation;
  const position = usePhone('position');
  // The dot needs both the permission and a position that can be read; it comes and goes as either
  // record changes.
  if (status !== 'granted' || position.fails) return null;
  return (
    <div style={placeAt(position, 'center')}>
      <div style={dot} />
    </div>
  );
}

function usePhone<F extends 'permissions' | 'position'>(facility: F): PhoneRecord[F] {
  // React compares snapshots by identity, so `readPhone` has to return the same object until the
  // record changes.
  return useSyncExternalStore(
    redraw => onPhoneChange(facility, redraw),
    () => readPhone(facility),
  );
}

/**
 * The element has no size: what stands in it hangs over its edges, around the place or, with "flex-end", above it. With
 * transforms the browser would take each pin for a layer of its own, which is slow to move.
 */
function placeAt(coordinate: Coordinate, alignItems: 'center' | 'flex-end'): CSSProperties {
  // With `--map-x` at 4 and a scale of 20, a place at x = 10 stands 120 pixels right of the
  // middle. Vertically the subtraction is turned round, because y grows to the north but `top`
  // grows downwards.
  const { x, y } = toPoint(coordinate);
  return {
    position: 'absolute',
    left: `calc(50% + (${x} - var(--map-x)) * var(--map-scale) * 1px)`,
    top: `calc(50% + (var(--map-y) - ${y}) * var(--map-scale) * 1px)`,
    display: 'flex',
    alignItems,
    justifyContent: 'center',
    width: 0,
    height: 0,
  };
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  // Nothing sticks out, and clipping each pin would cost as much as a transform.
  pin: { overflow: 'visible' },
});

/** A part of a town that fits to itself on all sides. */
const town = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">
  <path fill="#eceee8" d="M0 0h200v200H0z"/>
  <path fill="#d3e6cd" d="M72 52h50v46H72z"/>
  <path fill="#c9dfeb" d="M150 124q26-10 34 14t-18 34-26-14 10-34z"/>
  <path fill="none" stroke="#fff" stroke-width="3" d="M0 76h60M130 76h70M0 150h60M96 110v90M30 40v70M165 0v110M130 180h70"/>
  <path fill="none" stroke="#fff" stroke-width="6" d="M0 110h200M130 0v200"/>
  <path fill="none" stroke="#fbe7b2" stroke-width="9" d="M0 40h200M60 0v200"/>
</svg>`;

/**
 * Without `touchAction: 'none'` the browser would take touches for scrolling or zooming the page
 * and cancel the pointers.
 */
const frame: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'hidden',
  touchAction: 'none',
  userSelect: 'none',
};

const layer: CSSProperties = { position: 'absolute', inset: 0, willChange: 'transform' };

/**
 * The layer begins `GROUND_EDGE` outside the frame, and the background is shifted back by as much,
 * so a tile's corner lies at the frame's corner before any move.
 */
const townGround: CSSProperties = {
  ...layer,
  inset: -GROUND_EDGE,
  backgroundImage: `url('data:image/svg+xml,${encodeURIComponent(town)}')`,
  backgroundPosition: `${GROUND_EDGE}px ${GROUND_EDGE}px`,
};

const dot: CSSProperties = {
  flexShrink: 0,
  width: 14,
  height: 14,
  border: '3px solid #fff',
  borderRadius: '50%',
  backgroundColor: '#1a73e8',
  boxShadow: '0 1px 4px rgb(0 0 0 / 40%)',
};
