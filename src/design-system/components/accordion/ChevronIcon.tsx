/*
 * Draws the chevron of a section and turns it with the open state. One icon serves both
 * directions, so there is no second glyph to keep in step.
 */
import { Animated, StyleSheet, type ColorValue } from 'react-native';

import { useRotateAnimation } from '@/hooks/useRotateAnimation';

import { Icon } from '../../icons';
import { Colors, IconSize } from '../../theme';

interface ChevronIconProps {
  isExpanded: boolean;
  /** Brand green when absent. */
  color?: ColorValue;
}

/** Points down, and up while the section is open. */
export function ChevronIcon({ isExpanded, color = Colors.primary1 }: ChevronIconProps) {
  // The animated value runs from 0 to 1 and is mapped to degrees: 0 leaves the icon pointing down,
  // 1 turns it by 180 degrees to point up.
  const { rotateDeg } = useRotateAnimation({
    isRotateUp: isExpanded,
    rotationPoints: [0, 1],
    outPutRangeDeg: ['0deg', '180deg'],
  });
  return (
    <Animated.View style={[styles.icon, { transform: [{ rotate: rotateDeg }] }]}>
      <Icon name="chevronDown" size={IconSize.small} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
});
