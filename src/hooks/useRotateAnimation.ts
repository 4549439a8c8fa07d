import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

interface RotateAnimation {
  isRotateUp: boolean;
  /** The angles at rest and turned, such as "0deg" and "180deg". */
  outPutRangeDeg: [string, string];
  /** The numbers that stand for rest and turned. */
  rotationPoints: [number, number];
}

/** An angle for a rotation transform, which springs to the other side whenever `isRotateUp` changes. */
export function useRotateAnimation({ isRotateUp, outPutRangeDeg, rotationPoints }: RotateAnimation) {
  const [atRest, turned] = rotationPoints;
  const [position] = useState(() => new Animated.Value(atRest));

  useEffect(() => {
    const spring = Animated.spring(position, {
      toValue: isRotateUp ? turned : atRest,
      useNativeDriver: true,
      // In the browser a list draws its further rows only when no interaction runs.
      isInteraction: false,
    });
    spring.start();
    return () => spring.stop();
  }, [isRotateUp, position, atRest, turned]);

  return {
    rotateDeg: position.interpolate({ inputRange: rotationPoints, outputRange: outPutRangeDeg }),
  };
}
