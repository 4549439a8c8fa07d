/*
 * Draws a pin from two shapes, a square with an icon and a small turned square as its point, and
 * colours both by the state of the branch. The two flags and the icon name settle on one set of
 * colours, which the markup then applies.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';

import { Icon, type IconName } from '@/design-system';
import { Colors, IconSize, Sizes, Strokes } from '@/design-system/theme';

export const MapPinTestId = 'MapPinTestId';

interface MapPinProps {
  iconName: IconName;
  /** At the asked times. */
  isClosed: boolean;
  isSoldOut: boolean;
}

/** Marks the middle of the picture of a map. */
export function MapPin({ iconName, isClosed, isSoldOut }: MapPinProps) {
  // Sold out wins over closed: a branch that is both gets the SOLD_OUT colours.
  const state = isSoldOut ? 'SOLD_OUT' : isClosed ? 'CLOSED' : 'DEFAULT';
  // The brand's own colours hold only in the DEFAULT state. A closed or sold out branch with this
  // icon looks like the others in that state.
  const isOfZorvi = state === 'DEFAULT' && iconName === 'brandZorvi';
  const { square, border, icon, point } = isOfZorvi ? zorviColors : colors[state];
  return (
    <View testID={MapPinTestId} style={styles.pin}>
      <View style={[styles.point, { backgroundColor: point }, state === 'SOLD_OUT' && styles.linedPoint]} />
      <View style={[styles.square, { backgroundColor: square, borderColor: border }]}>
        <Icon name={iconName} size={IconSize.medium} color={icon} />
      </View>
    </View>
  );
}

interface PinColors {
  square: ColorValue;
  border: ColorValue;
  icon: ColorValue;
  point: ColorValue;
}

const colors: Record<'CLOSED' | 'SOLD_OUT' | 'DEFAULT', PinColors> = {
  CLOSED: {
    square: Colors.secondary8,
    border: Colors.primaryBlack,
    icon: Colors.secondary5,
    point: Colors.secondary8,
  },
  SOLD_OUT: {
    square: Colors.secondary4,
    border: Colors.secondary7,
    icon: Colors.primaryBlack,
    point: Colors.secondary4,
  },
  DEFAULT: {
    square: Colors.primary1,
    border: Colors.primary2,
    icon: Colors.primaryWhite,
    point: Colors.primary1,
  },
};

/**
 * Differs from DEFAULT in square and border only.
 */
const zorviColors: PinColors = {
  square: Colors.zorvi,
  border: Colors.zorvi,
  icon: Colors.primaryWhite,
  point: Colors.primary1,
};

/**
 * With top at 45 the square reaches from 45 to 77, so its middle at 61 is about that of a picture
 * 120 high.
 */
const SIZE = 32;

/**
 * The point is rendered before the square, which therefore covers the part where they overlap.
 */
const styles = StyleSheet.create({
  pin: { position: 'absolute', top: 45, alignSelf: 'center', width: SIZE, height: SIZE },
  square: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: Strokes.hairline,
  },
  point: {
    position: 'absolute',
    bottom: -Sizes.small,
    alignSelf: 'center',
    width: Sizes.medium,
    height: Sizes.medium,
    transform: [{ rotate: '45deg' }],
  },
  // Turned, these two are its lower edges.
  linedPoint: {
    borderRightWidth: Strokes.hairline,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary7,
  },
});
