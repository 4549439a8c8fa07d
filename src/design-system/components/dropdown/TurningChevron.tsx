/*
 * Draws the dropdown's arrow, which makes half a turn whenever `isUp` changes.
 */
import { Animated } from 'react-native';

import { useRotateAnimation } from '@/hooks/useRotateAnimation';

import { Colors, IconSize } from '../../theme';
import { Icon } from '../icon';

interface TurningChevronProps {
  isUp: boolean;
  testID?: string;
}

/** Points down, and up while the picker is open. */
export function TurningChevron({ isUp, testID }: TurningChevronProps) {
  // The icon itself points down: 360deg leaves it so, and 180deg turns it over.
  const { rotateDeg } = useRotateAnimation({
    isRotateUp: isUp,
    rotationPoints: [0, 1],
    outPutRangeDeg: ['360deg', '180deg'],
  });
  return (
    <Animated.View testID={testID} style={{ transform: [{ rotate: rotateDeg }] }}>
      <Icon name="chevronDown" size={IconSize.small} color={Colors.primary1} />
    </Animated.View>
  );
}
